/*
 * Keys under which the weekly quiz saves its progress in preferences and flags. They share the
 * prefix FQAM_, which QuizFeature lists in Memories; changing a value would cut players off from
 * what they have saved.
 */
namespace Corvalis.Brambleton;

/// <remarks>The quiz of the week.</remarks>
public static partial class Consts
{
    public const string FunQAManager_StartTime = "FQAM_ST";
    public const string FunQAManager_Index = "FQAM_I";
    public const string FunQAManager_GetReward = "FQAM_GR";
    public const string FunQAManager_GetFinish = "FQAM_GF";
    public const string FunQAManager_CamboReward = "FQAM_CR";
    public const string FunQAManager_GetCamboReward1 = "FQAM_GCR1";
    public const string FunQAManager_GetCamboReward2 = "FQAM_GCR2";
    public const string FunQAManager_GetCamboReward3 = "FQAM_GCR3";
    public const string FunQAManager_QuestionID = "FQAM_QID";
    public const string FunQAManager_OrderSort = "FQAM_OS";
}

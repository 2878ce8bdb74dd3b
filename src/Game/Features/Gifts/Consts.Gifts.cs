namespace Corvalis.Brambleton;

/// <remarks>What whoever comes back finds. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    /// <summary>When whoever had stayed away came back.</summary>
    public const string ReturnReward_StartTime = "RR_ST";
    public const string ReturnReward_Popup = "RR_P";
    public const string ReturnReward_Reward_ = "RR_R_";
    public const string ReturnReward_TrackEvent_ = "RR_TE_";

    public const string WelcomeBack_Pip = "WB_P";
    public const string WelcomeBack_Limit1 = "WB_L1";
    public const string WelcomeBack_Limit2 = "WB_L2";
    public const string WelcomeBack_Limit3 = "WB_L3";
    public const string WelcomeBack_Limit4 = "WB_L4";
    public const string WelcomeBack_Limit5 = "WB_L5";
}

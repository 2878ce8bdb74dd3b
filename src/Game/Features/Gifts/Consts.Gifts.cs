namespace Corvalis.Brambleton;

/// <remarks>What whoever comes back finds. A name that ends in an underscore takes a number or a name after it.</remarks>
public static partial class Consts
{
    public const string ReturnReward_Popup = "RR_P";
    public const string ReturnReward_Reward_ = "RR_R_";
    public const string ReturnReward_TrackEvent_ = "RR_TE_";
}

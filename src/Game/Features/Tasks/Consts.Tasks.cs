namespace Corvalis.Brambleton;

/// <remarks>How far the player is in his tasks. A name that ends in an underscore takes a number after it.</remarks>
public static partial class Consts
{
    // ---- For whoever comes back after a long time ----

    public const string ReturnReward_StartTime = "RR_ST";

    // ---- The little one ----

    public const string BabyRootPath = "baby_Root";
    public const string BabyHomePath = "BabyHome_Root";
}

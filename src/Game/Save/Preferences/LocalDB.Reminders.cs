namespace Corvalis.Brambleton;

/// <remarks>Of what the player was reminded already.</remarks>
public static partial class LocalDB
{
    /// <summary>Of the reward for coming back.</summary>
    public static void UpdateLoginRewardNotReceivedPushedState(bool state) => SetFlag("LgRwdPs", state);

    /// <summary>Of the shop that takes adverts.</summary>
    public static void UpdateVideoShopPushedState(bool state) => SetFlag("VideoPst", state);
}

namespace Corvalis.Brambleton;

public sealed partial class Level
{
    /// <summary>At home, drops the rewards that have waited for the player.</summary>
    [NotBuilt]
    public void TakeHomeRewardItemList(bool isAdReward) { }
}

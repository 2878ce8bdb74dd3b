namespace Corvalis.Brambleton;

public sealed partial class Level
{
    /// <summary>Called when the level's goal was shown.</summary>
    /// <returns>Whether there is a tip to be read first.</returns>
    [NotBuilt]
    public bool ShowLevelStartTipAndStartMusic() => false;
}

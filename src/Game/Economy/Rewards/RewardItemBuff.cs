namespace Corvalis.Brambleton;

/// <summary>A reward that makes things better for a while.</summary>
public sealed partial class RewardItemBuff(string iconPicName, int showNum) : RewardItem(iconPicName, showNum, RewardFromType.Default)
{
    /// <summary>What it does, in the player's words.</summary>
    public string buffText { get; set; } = "";

    public List<BuffItem> configBuffList { get; } = [];
}

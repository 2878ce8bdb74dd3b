namespace Corvalis.Brambleton;

public sealed partial class MiniBattlePassSystem
{
    /// <summary>Whether its panel opens by itself when the player comes home: there is something to claim, to do or to buy, and he hasn't switched it off for today.</summary>
    [NotBuilt]
    public static bool ShouldPopup() => false;
}

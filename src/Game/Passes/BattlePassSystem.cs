namespace Corvalis.Brambleton;

/// <summary>The way into the pass of the month.</summary>
public static partial class BattlePassSystem
{
    /// <summary>Shows its button where the pass goes on.</summary>
    [NotBuilt]
    public static void ShowOrHideSystem() { }
}

namespace Corvalis.Brambleton;

/// <remarks>Each season begins with an empty pass.</remarks>
public static partial class BattlePassActivity
{
    [NotBuilt]
    public static void Reset() { }
}

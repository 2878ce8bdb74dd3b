namespace Corvalis.Brambleton;

/// <summary>What the egg bank gives.</summary>
public static partial class QVEggBankItemDropManager
{
    [NotBuilt]
    public static void Init() { }
}

/*
 * Gives fixed answers here: an empty tag, nothing to restore and nothing to show, while loading
 * definitions does nothing.
 */
namespace Corvalis.Brambleton;

/// <summary>One offer of a shop.</summary>
public partial class ShopMenu_ItemDefinition
{
    [NotBuilt]
    public static void Init_LoadDefinitions() { }

    [NotBuilt]
    public string PermaIncrementTag => "";

    [NotBuilt]
    public bool PermaIncrementRestore => false;

    [NotBuilt]
    public bool CanShowInShop() => false;
}

/*
 * Lists the egg bank's mystery items by weight for the loot info.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_Plume_LootInfoButton
{
    public static string GetEggBankMysteryItemLootInfo() => ListByWeight(QVEggBankItemDropManager.Mysteries);
}

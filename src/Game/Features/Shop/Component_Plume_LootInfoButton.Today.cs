/*
 * Lists the mystery slot's loot by weight, pairing each offer's id with its sale-limit range.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_Plume_LootInfoButton
{
    public static string GetDuzoMysteryItemLootInfo() => ListByWeight(
        Component_Plume_TimedShopMenu.SlotMysteryMenuItemDefinitions.Select(static item => (item.LootOrPrefabId, item.Weight, item.SaleLimitRange)));
}

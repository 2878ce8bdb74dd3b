namespace Corvalis.Brambleton;

/// <remarks>Chests of the store are filled when they come.</remarks>
public static partial class CustomCalls
{
    /// <summary>The gold chest of newcomers is filled with what belongs in it.</summary>
    public static void Created_GoldChest_SetCustomLootContents(DrawnObject chest)
    {
        if (chest.LoadedFromSave || !LootListDefinition.Definitions.TryGetValue("starter_pack_goldchest_bundle", out var content)) return;
        chest.CustomLootBundle.Clear();
        chest.CustomLootBundle.AddLoot(content);
    }
}

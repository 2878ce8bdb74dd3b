namespace Corvalis.Brambleton;

/// <summary>Things that always come together, read from one row of the list sheets.</summary>
public sealed partial class LootListDefinition
{
    public static UberDictionary<string, LootListDefinition> Definitions = new(nameof(Definitions), nameof(LootListDefinition));

    public List<ItemAmountPair> Items = [];

    /// <summary>Null when there is none, which is reported.</summary>
    public static LootListDefinition? Find(string id)
    {
        if (!Definitions.TryGetValue(id, out var list)) GuiManager.ErrorMessage($"Could not find Loot List with ID: {id}");
        return list;
    }
}

namespace Corvalis.Brambleton;

/// <summary>Coins and bricks as things on the board.</summary>
public static partial class Currencies
{
    /// <summary>Turns an amount into as few things as possible: at home they come in a parcel, elsewhere they are sent home.</summary>
    public static void CreateCurrencyInCamp(CurrencyID type, int amount)
    {
        if (amount <= 0)
        {
            EngineLog.Error($"CreateCurrencyInCamp() has requested value of {amount}");
            return;
        }
        if (type is not (CurrencyID.Emblems or CurrencyID.Stone))
        {
            EngineLog.Error("Only Coins and Stone are supported by CreateCurrencyInCamp()");
            return;
        }
        var picks = PickObjectsFor(type == CurrencyID.Emblems ? CategoryID.Coins : CategoryID.StoneBricks, amount);
        if (picks.Count == 0) return;
        if (!Game.InAHomeArea)
        {
            foreach (var pick in picks) SaveLoad.AddItemToSavedBringHomeRewards(pick.PrefabName, BringHomeFromType.Level);
            return;
        }
        var parcel = new LootBundle();
        foreach (var pick in picks) parcel.AddLoot(pick.PrefabName);
        var orb = LootOrb.Create(parcel);
        if (orb) orb.SetRootPosition(GuiManager.GetScreenCenterInWorldSpace().AsVector2());
    }

    /// <summary>What didn't fit into the wallet comes back to the board, near the purse.</summary>
    public static void CreateOverflow(string prefabName, int amount)
    {
        if (amount <= 0) return;
        var purse = GuiManager.GetWorldPositionOfGUI(CommonUISystem.Instance.mainPanel.Bar_Coins.Icon);
        Globals.HandleCurrencyRemainderCreation(purse.AsVector2(), prefabName, amount);
    }

    /// <summary>The most valuable one that isn't worth more than the amount; the first of equals.</summary>
    public static MatchObjectDefinition? GetCurrencyObjectEqualToOrLessThan(IEnumerable<MatchObjectDefinition> defs, int amount) =>
        defs.Where(definition => definition.Strength <= amount).MaxBy(definition => definition.Strength);

    static List<MatchObjectDefinition> PickObjectsFor(CategoryID category, int amount)
    {
        var candidates = MatchObjectDefinition.Definitions.Values
            .Where(definition => definition.Categories.Contains(category) && definition.Strength >= 1).ToList();
        List<MatchObjectDefinition> picks = [];
        while (GetCurrencyObjectEqualToOrLessThan(candidates, amount) is { } pick)
        {
            picks.Add(pick);
            amount -= (int)pick.Strength;
        }
        return picks;
    }
}

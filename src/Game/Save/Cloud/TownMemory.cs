namespace Corvalis.Brambleton;

/// <summary>What was done for this town already, and may not be done twice: preferences without a number of their own, which go along to another machine all the same.</summary>
public static class TownMemory
{
    /// <summary>The document in which they lie in the player's account.</summary>
    public const string Name = "TownMemory";

    /// <summary>How the names begin under which the world around the game remembers what it has given.</summary>
    public const string World = "World.", Orders = "Order.";

    static string[] Names
    {
        get
        {
            string[] beginnings = [TimeInTown.Seconds, World, Orders, CodeGoods.OwedKey, Acquaintance.Met, DrawnObject.ReducedCost, LocalDB.PaidByFilms, Patience.Debts, .. Feature.AllMemories];
            return [.. Prefs.Names.Where(name => beginnings.Any(it => name.StartsWith(it, StringComparison.Ordinal)))];
        }
    }

    public static QVSyncObject Collect()
    {
        var memory = new QVSyncObject();
        foreach (string name in Names) memory.SetValue(name, Prefs.Find(name));
        return memory;
    }

    /// <summary>Another town takes the place of this one. What only this one remembers goes.</summary>
    public static void TakeOver(QVSyncObject memory)
    {
        foreach (string name in Names)
            if (!memory.ContainsKey(name)) Prefs.DeleteKey(name);
        foreach (string name in memory.GetKeys())
            switch (memory[name])
            {
                case int number: Prefs.SetInt(name, number); break;
                case float number: Prefs.SetFloat(name, number); break;
                case string text: Prefs.SetString(name, text); break;
            }
    }
}

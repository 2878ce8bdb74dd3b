namespace Corvalis.Brambleton;

/// <summary>Lets the player choose what is in an egg. The three offers stay until he has chosen.</summary>
public static class QVDecisionEggManager
{
    const int MostDraws = 10;

    static Dictionary<EggContentSlot, string?> _eggContentCache = [];

    /// <summary>He thinks of another one now.</summary>
    public static event Action? Updated;

    /// <summary>The egg that it is about.</summary>
    public static QVEggBankItemDefinition? ProcessedEgg { get; set; }

    public static EggContentSlot SelectedSlot { get; private set; }

    public static void Select(EggContentSlot slot)
    {
        if (SelectedSlot == slot) return;
        SelectedSlot = slot;
        Updated?.Invoke();
    }

    /// <summary>No two offers are the same, if the tables allow it.</summary>
    public static string? GetEgg(EggContentSlot slot)
    {
        if (_eggContentCache.TryGetValue(slot, out string? known)) return known;
        string? drawn = null;
        for (int i = 0; i < MostDraws && !Acceptable(drawn); i++) drawn = QVEggBankItemDropManager.DrawContent(slot);
        return _eggContentCache[slot] = drawn;
    }

    /// <returns>False before anything was chosen.</returns>
    public static bool Submit()
    {
        if (SelectedSlot == EggContentSlot.None || ProcessedEgg is null || GetEgg(SelectedSlot) is not { } chosen) return false;
        QVEggBankManager.Open(ProcessedEgg, chosen);
        SelectedSlot = EggContentSlot.None;
        _eggContentCache.Clear();
        return true;
    }

    static bool Acceptable(string? name) =>
        name is not (null or QVEggBankItemDefinition.InitialEgg or QVEggBankItemDefinition.DecisionEgg) && !_eggContentCache.ContainsValue(name);
}

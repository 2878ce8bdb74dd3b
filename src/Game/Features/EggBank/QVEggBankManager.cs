namespace Corvalis.Brambleton;

/// <summary>Six jewelled eggs that are opened together, for dew. Nobody gets any unless the settings say so.</summary>
public static class QVEggBankManager
{
    public const int MaxEggs = 6;

    internal const string File = "EggBank";

    static List<QVEggBankItemDefinition> CollectedEggs = [];

    /// <summary>What is in it has changed.</summary>
    public static event Action? Updated;

    public static IReadOnlyList<QVEggBankItemDefinition> Eggs => CollectedEggs;

    public static bool IsFeatureActive() => GetAbTestVariant().isEnabled;

    public static QVEggBankVariant GetAbTestVariant() => BrambletonAppConfig.EGG_BANK_DATA;

    public static bool IsFull() => CollectedEggs.Count == MaxEggs;

    /// <summary>A full bank gives something on top.</summary>
    public static bool CanGetMysteryEgg() => IsFull();

    public static int GetRemainingEggCountForMysteryEgg() => MaxEggs - CollectedEggs.Count;

    public static int GetCollectedEggsCount() => CollectedEggs.Count;

    public static bool HasUnopenedEggs() => CollectedEggs.Exists(static egg => egg.IsUnopened);

    public static bool HasDecisionEggs() => CollectedEggs.Exists(static egg => egg.IsDecision);

    public static QVEggBankItemDefinition? GetEggAt(int index) => CollectedEggs.ElementAtOrDefault(index);

    /// <returns>Null while it is empty.</returns>
    public static string? GetRandomEggName() => CollectedEggs.Count == 0 ? null : CollectedEggs.Random().Name;

    /// <summary>For all of them, or for each.</summary>
    public static int GetCost() => GetAbTestVariant().pricing is var price && price.isFlat ? price.value : price.value * CollectedEggs.Count;

    /// <param name="updateNow">Else <see cref="ConfirmUpdate"/> tells of it later.</param>
    /// <returns>False when there is no room.</returns>
    public static bool AddEgg(bool updateNow)
    {
        if (CollectedEggs.Count >= MaxEggs) return false;
        CollectedEggs.Add(new());
        if (updateNow) ConfirmUpdate();
        return true;
    }

    public static void ConfirmUpdate()
    {
        QVSaveLoad.Save(new SaveData_EggBank { m_eggs = CollectedEggs.ConvertAll(static egg => egg.Name) }, File);
        Updated?.Invoke();
    }

    /// <summary>Brings back what the player has in it.</summary>
    public static void Load() => LoadEggsFromSaveData(QVSaveLoad.Load<SaveData_EggBank>(File)?.m_eggs ?? []);

    /// <summary>Now one sees what is in it.</summary>
    public static void Open(QVEggBankItemDefinition egg, string prefabName)
    {
        egg.Name = prefabName;
        ConfirmUpdate();
    }

    /// <summary>Takes everything out.</summary>
    public static (List<string> Eggs, bool WasFull) OpenBank()
    {
        var opened = (CollectedEggs.ConvertAll(static egg => egg.Name), IsFull());
        CollectedEggs.Clear();
        ConfirmUpdate();
        return opened;
    }

    public static void LoadEggsFromSaveData(List<string> names)
    {
        if (names.Count > MaxEggs) EngineLog.Error($"[EggBank] Tried to load more than MaxEggs from save data, count={names.Count}");
        CollectedEggs = [.. names.Take(MaxEggs).Where(MatchObjectDefinition.ContainsKey).Select(static name => new QVEggBankItemDefinition { Name = name })];
    }
}

/// <summary>An egg of the bank.</summary>
public sealed class QVEggBankItemDefinition
{
    public const string InitialEgg = "JeweledEggNormal", DecisionEgg = "JeweledEggDecision";

    /// <summary>What is in it, once it was looked into.</summary>
    public string Name { get; internal set; } = InitialEgg;

    public bool IsUnopened => Name == InitialEgg;

    /// <summary>The player chooses among three.</summary>
    public bool IsDecision => Name == DecisionEgg;
}

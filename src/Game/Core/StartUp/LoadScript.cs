using static Corvalis.Brambleton.LoadScriptID;

namespace Corvalis.Brambleton;

/// <summary>Adds up the loading bar: each thing that is loaded has its weight, and tells how much of it is done.</summary>
public static class LoadScript
{
    /// <summary>What the bar shows when all steps are done; the rest is the way into the first place.</summary>
    const float ShownWhenDone = .95f;

    static readonly (float Weight, LoadScriptID[] Scripts)[] OtherWeights =
    [
        (6, [MatchObjectDefinitions]),
        (4, [MonsterDefinitions]),
        (3, [LoadScriptID.LevelData, Goals]),
        (2, [LootTables, MatchRecipes, ProjectileDefinitions, LoadObjectDefState]),
        (.5f, [LoadScriptID.EggNestChestMap, LoadTutorial]),
        (.2f, [LoadSettings, LoadInnerMetrics, LoadScriptID.SleepingTimeData, LoadScriptID.CinematicsData, EggBankItemDropData, LoadAudioManager, LoadEggBank,
            LoadPurchaseHistory, LoadWorldMap, LoadBreeds]),
        (0, [NONE]),
    ];

    static readonly float TotalLoadWeight = Enum.GetValues<LoadScriptID>().Sum(WeightOf);

    static Dictionary<LoadScriptID, float> _percentComplete = [];

    public static float GetTotalLoadProgress() => _percentComplete.Sum(static script => script.Value * WeightOf(script.Key)) / TotalLoadWeight;

    /// <param name="percentOfScriptLoaded">From 0 to 1.</param>
    public static void IncLoadProgress(LoadScriptID scriptID, float percentOfScriptLoaded = 1)
    {
        _percentComplete[scriptID] = percentOfScriptLoaded;
        Show(GetTotalLoadProgress());
    }

    public static void CleanUpAfterLoad() => Show(ShownWhenDone);

    static void Show(float progress)
    {
        if (GameLoader.Exists) GameLoader.Instance.SetLoadProgressTo(progress);
    }

    static float WeightOf(LoadScriptID scriptID)
    {
        foreach (var (weight, scripts) in OtherWeights)
            if (scripts.Contains(scriptID)) return weight;
        return 1;
    }
}

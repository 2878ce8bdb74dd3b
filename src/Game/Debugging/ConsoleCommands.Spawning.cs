/*
 * Console commands that put objects on the board, clear it, or take definitions out of the game
 * and bring them back. The spawning commands differ in how they choose: by exact name, by part of
 * a name, by list, or by a filter after a question to the player. All of them end in Spawn, which
 * makes the objects one by one and sends each to a free cell. A removed definition waits in
 * dataCache until it is added again.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    const string Vuzozuzazed = "Vuzozuzazed_1";

    static readonly string[] Flowers =
        ["Vuzozuzazed_5", "LifeTree_7", "Elder_Tree_9", "Elder_Tree_10", "Sp_Elder_Tree_7", "Green_Treen_9", "Green_Treen_4", "Green_Treen_5"];

    /// <summary>Definitions that were taken out of the game for a while.</summary>
    static Dictionary<string, MatchObjectDefinition> dataCache = [];

    /// <summary>
    /// Looks at the definitions anew each time, so removed ones are missing from it. Those who
    /// spawn from it copy it to a list first.
    /// </summary>
    static IEnumerable<MatchObjectDefinition> Spawnable => MatchObjectDefinition.Definitions.Values.Where(static kind => kind.CanSpawnDirectly);

    static Vector2 BoardCenter => new(Board.Instance.CenterX, Board.Instance.CenterY);

    public static void RemoveMatchObjectData(string prefabName)
    {
        if (!MatchObjectDefinition.Definitions.TryGetValue(prefabName, out var kind)) return;
        // The definition is put in the cache before it leaves the game, or it couldn't be brought
        // back. An entry already there is kept.
        dataCache.TryAdd(prefabName, kind);
        MatchObjectDefinition.Definitions.Remove(prefabName);
    }

    public static void ReAddMatchObjectData(string prefabName)
    {
        // Adding a name twice would throw, so one that is in the game already is left alone. The
        // cache keeps its entry, and the pair of commands can be repeated.
        if (dataCache.TryGetValue(prefabName, out var kind) && !MatchObjectDefinition.Definitions.ContainsKey(prefabName))
            MatchObjectDefinition.Definitions.Add(prefabName, kind);
    }

    public static void RemoveVuzozuzazedData() => RemoveMatchObjectData(Vuzozuzazed);

    public static void ReAddVuzozuzazedData() => ReAddMatchObjectData(Vuzozuzazed);

    public static void SpawnAllObjects() => AskToSpawn("Spawn All?", "Do you really want to spawn ALL OBJECTS?", static _ => true);

    public static void SpawnAllDragons() => AskToSpawn(
        "Spawn All Dragons?", "Do you really want to spawn ALL DRAGONS?", static kind => kind is MonsterDefinition || kind.IsEgg);

    /// <summary>A name that no object has stands for all whose names contain it.</summary>
    public static void SpawnObjectType(string prefabName, int count = 1)
    {
        if (!Game.InLevelOrHome) return;
        // "LifeTree_7" is found and spawns just that; "LifeTree", if no object is called so,
        // spawns each spawnable kind with it in its name. A kind that is found but can't spawn
        // directly gives nothing.
        if (!MatchObjectDefinition.Definitions.TryGetValue(prefabName, out var kind)) SpawnMass(prefabName, count);
        else if (kind.CanSpawnDirectly) Spawn(prefabName, count, BoardCenter);
    }

    public static void SpawnMass(string partOfName, int count = 1)
    {
        if (!Game.InLevelOrHome) return;
        // Upper and lower case count here, and the count is for each kind: 3 matches with a count
        // of 2 make 6 objects.
        foreach (var kind in Spawnable.Where(kind => kind.PrefabName.Contains(partOfName)).ToList()) Spawn(kind.PrefabName, count, BoardCenter);
    }

    /// <param name="names">With commas between them.</param>
    /// <param name="counts">As many, with commas, too.</param>
    public static void SpawnFromList(string names, string counts)
    {
        string[] templates = names.Split(',');
        // Text that isn't a number throws here, before anything is spawned. "A,B" with "2,1" gives
        // two of A and one of B.
        int[] amounts = [.. counts.Split(',').Select(int.Parse)];
        if (templates.Length == amounts.Length)
            foreach (var (template, amount) in templates.Zip(amounts)) Spawn(template, amount, default);
        else
            EngineLog.Notice("Expected 2 arrays: string array of IDs, and int array of counts. They need to match in length. Lengths were not matching.");
    }

    public static void SpawnFlowers()
    {
        foreach (string flower in Flowers) SpawnObjectType(flower, 3);
    }

    public static void DestroyAllObjects()
    {
        // Passes over icons and objects that are already gone.
        foreach (var it in DrawnObject.GetAllDrawnObjects())
            if (it && !it.IsIcon) it.TrySetToSetToDying(DeathReasonID.CheatUsed);
    }

    static void AskToSpawn(string header, string body, Func<MatchObjectDefinition, bool> isMeant)
    {
        if (!Game.InLevelOrHome) return;
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(header, body, "Do it!", obscureScreen: true, () =>
        {
            // Runs only after the player agrees, and picks the kinds at that moment.
            foreach (var kind in Spawnable.Where(isMeant).ToList()) Spawn(kind.PrefabName, 1, BoardCenter);
        }));
    }

    static void Spawn(string prefabName, int count, Vector2 from)
    {
        for (int i = 0; i < count; i++) DrawnObject.CreateAtPointAndSwoopToFreeCell(prefabName, from);
    }
}

namespace Corvalis.Brambleton;

/// <summary>A building on the island. Some sites collect what they are built from.</summary>
public partial class BuildObject : DrawnObject
{
    /// <summary>The island is open, and sites take notice of what comes.</summary>
    public static bool LevelReady { get; set; }

    /// <summary>Whether a worker may help to build it.</summary>
    [NotBuilt]
    public bool IsCanBuild => false;

    /// <summary>Whether there is room for another thing that it is built from.</summary>
    [NotBuilt]
    public bool IsCanSourceCollect => false;

    /// <returns>The site that collects a kind of thing, if there is one.</returns>
    [NotBuilt]
    public static BuildObject? TryCollectSource(string? prefabName) => null;

    /// <summary>The site that collects a kind of thing lights up, for there is another one.</summary>
    [NotBuilt]
    public static void TryExciteFake(string? prefabName) { }

    /// <summary>The site that collects each kind of thing.</summary>
    [NotBuilt]
    public static IReadOnlyDictionary<string, BuildObject> SourceFakes => new Dictionary<string, BuildObject>();

    /// <summary>Looks on the board for what it is built from.</summary>
    [NotBuilt]
    public void CheckFakeGround() { }

    [NotBuilt]
    public static void Build_SceneChangeCleanup() { }
}

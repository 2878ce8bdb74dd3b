namespace Corvalis.Brambleton;

/// <summary>What creatures say.</summary>
public static partial class Shouts
{
    [NotBuilt]
    public static void LoadShouts() { }

    /// <summary>Something of this kind, over its head.</summary>
    [NotBuilt]
    public static void Shout(ShoutCategoryID category, ShoutPrefabID style, DrawnObject obj) { }
}

/// <summary>When something is said.</summary>
public enum ShoutCategoryID
{
    EnemyAppear,
    UserDirect,
    BattleCry,
    Hi,
}

/// <summary>How it is written: each has a template of this name.</summary>
public enum ShoutPrefabID
{
    FloatingTextPro_ShoutRed,
    FloatingTextPro_ShoutYelloPurple,
}

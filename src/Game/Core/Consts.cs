namespace Corvalis.Brambleton;

/// <summary>Names that several rooms of the game share.</summary>
public static partial class Consts
{
    /// <summary>What waits for the player on the island.</summary>
    public const string SendItemsToDemonIsland = "SITDI_268";

    public const string LEVEL_HOME = "Level_Home_Ex";
    public const string LEVEL_ISLAND = "Level_DemonIsland";
    public const string LEVEL_START_1 = "Level_1_1";
    public const string LEVEL_START_1B = "Level_1_1B";
    public const string LEVEL_START_2 = "Level_1_2";
    public const string LEVEL_START_2B = "Level_1_2B";
    public const string LEVEL_START_3 = "Level_1_3";
    public const string LEVEL_START_3B = "Level_1_3B";
    public const string LEVEL_START_4 = "Level_1_4";
    public const string LEVEL_START_4B = "Level_1_4B";
    public const string LEVEL_Grasslands_2 = "Level_2_2";
    public const string LEVEL_Grasslands_2B = "Level_2_2B";
    public const string LEVEL_Grasslands_3 = "Level_2_3";
    public const string LEVEL_Grasslands_3B = "Level_2_3B";
    public const string LEVEL_Grasslands_8 = "Level_2_8";
    public const string LEVEL_Outskirts_1 = "Level_3_1";

    /// <summary>Where the first brambling hatches that goes to work in a level.</summary>
    public static bool IsThirdLevel(string id) => id is LEVEL_START_3 or LEVEL_START_3B;

    /// <summary>The first challenge.</summary>
    public static string LEVEL_START_4_CHALLENGE => LevelManager.Level_BTest ? "Level_2_1B_Challenge" : "Level_1_4_Challenge";

    public static string LEVEL_START_4_CHALLENGE_OLD => LevelManager.Level_BTest ? "Level_2_2B_Challenge" : "Level_1_4_Challenge";

    // ---- Preferences that belong to no feature ----

    public const string PU_Clicked = "PU_Click";
    public const string FirstWakeUpElf = "FirstWakeUpElf";
    public const string EP_SexOpenBefore = "EP_SOB";
    public const string HomeABTest = "HomeABTest";
    public const string LevelABTest = "LevelABTest";
}

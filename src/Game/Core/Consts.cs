namespace Corvalis.Brambleton;

/// <summary>Names that several rooms of the game share.</summary>
public static partial class Consts
{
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
}

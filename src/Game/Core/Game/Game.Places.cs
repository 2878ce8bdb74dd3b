namespace Corvalis.Brambleton;

/// <summary>Where the player is. While no level is played, all of this is false.</summary>
public sealed partial class Game
{
    /// <summary>What holds where the player is. Ask it for that, and not below which kind of place it is.</summary>
    public static Place Place => CurrentLevel?.Data.Place ?? Place.Nowhere;

    public static bool InLevelOrHome => CurrentLevel is not null;

    public static bool InAHomeArea => CurrentLevel?.Data.IsAHomeArea ?? false;

    /// <summary>Events and the island are such levels, too.</summary>
    public static bool InAwayLevel => CurrentLevel?.Data.IsALevel ?? false;

    /// <summary>At home himself, and not on his way.</summary>
    public static bool IsAtHome => InAHomeArea && GameState == GameStateID.InLevel;

    public static bool InHomeCampArea => CurrentLevelID == Consts.LEVEL_HOME;

    public static bool InDemonIsland => CurrentLevel?.Data.IsDemonIsland ?? false;

    public static bool InAnEventArea => CurrentLevel?.Data.IsEventLevel ?? false;

    public static bool InACommonEventArea => CurrentLevel?.Data.IsCommonEventLevel ?? false;

    public static bool InAFestivalArea => CurrentLevel?.Data.IsFestivalLevel ?? false;

    public static bool InAnEventArea_Type1_ResourceCollection => CurrentLevel?.Data.IsEventLevel_Type1_ResourceCollection ?? false;

    public static bool InAnEventArea_Type2_ScorePuzzle => CurrentLevel?.Data.IsEventLevel_Type2_ScorePuzzle ?? false;

    public static bool InAChallengeArea => CurrentLevel?.Data.IsChallenge ?? false;

    public static bool InLevelStart1 => CurrentLevel?.Data.IsLevelStart1 ?? false;

    public static bool InWorld => GameState == GameStateID.WorldMap;

    public static string CurrentLevelID => CurrentLevel?.ID ?? "";
}

namespace Corvalis.Brambleton;

/// <summary>What the level sheet says of one level, and how often and how well the player has done it.</summary>
public sealed partial class LevelData
{
    public string LevelID = "";

    /// <summary>A save of another version doesn't fit the map any more.</summary>
    public int MapVersion = -1;

    public bool IsAHomeArea;
    public bool IsChallenge;
    public bool IsSecret;
    public bool IsTest;
    public bool Saves = true;
    public bool StartsVisible;
    public EventTypeID EventType;

    public string LevelChainNumber = "";
    public string m_locKey_levelBanner = "";
    public string m_locKey_nameOnMapOverride = "";

    /// <summary>So many of these on the board win the level.</summary>
    public string LevelCompletion_PrefabName = "";
    public int LevelCompletion_PrefabAmount;

    /// <summary>They lie there already, asleep.</summary>
    public bool IsWonByWaking;

    public int EnergyCost;
    public string TomeTipID = "";
    public bool ShowArrowOnTomeTip;
    public string LevelStartTipID = "";
    public string DevodavTowerID = "";
    public string EnemyScenarioID = "";
    public string[] ShopTags = [];
    public bool MapTuftDisabled;
    public bool CreationLootDisabled;

    /// <summary>A row of the lights; empty for the usual one.</summary>
    public string Light = "";

    public int MusicTrackIndex = -1;
    public int LevelCompleteSoundIndex = 1;

    /// <summary>Seconds.</summary>
    public float TimeTarget_Good;
    public float TimeTarget_Great;
    public float TimeTarget_Epic;

    /// <summary>What a challenge had in its first form, which some players may still get.</summary>
    public float TimeTarget_V1;
    public int ScoreTarget_Good;
    public int ScoreTarget_Great;
    public int ScoreTarget_Epic;

    /// <summary>Where the camera looks at first, if the sheet says so.</summary>
    public (float X, float Y, float Zoom)? StartCameraVars;
    public float StartZoom4x3Override;

    /// <summary>Place in the order of levels, on the pages and on its page; all count from 1, and -1 is none.</summary>
    public int LevelIndex = -1;
    public int LevelPageIndex = -1;
    public int LevelPageBtnIndex = -1;

    /// <summary>What the wind brings; null where nothing does.</summary>
    public WindLoot? WindLootData;

    /// <summary>Its name where the publisher counts how levels are played.</summary>
    public string trackEventLevelID = "";

    /// <summary>The place in the order under which the player has chosen it.</summary>
    public int levelIdxForTutor;

    public bool HasWinCondition => LevelCompletion_PrefabName != "";

    /// <summary>Whether a merge of these may win the level. Who holds back for another star doesn't want that yet.</summary>
    public bool IsWonByMerging(MatchObjectDefinition kind) => HasWinCondition && kind.MatchRecipe?.m_defaultOutput.m_outputPrefabName == LevelCompletion_PrefabName;

    /// <summary>Whether it becomes in the end what wins, or is that.</summary>
    public bool LeadsToWin(MatchObjectDefinition kind) => HasWinCondition && kind.HasChain && MatchObjectDefinition.GetDefinition(LevelCompletion_PrefabName) is { } goal
        && goal.EnglishChainName == kind.EnglishChainName && goal.ChainPosition >= kind.ChainPosition;

    public bool HasEnemyScenario => EnemyScenarioID != "";

    public bool HasTomeTip => TomeTipID != "";

    public bool HasDevodavTower => DevodavTowerID != "";
}

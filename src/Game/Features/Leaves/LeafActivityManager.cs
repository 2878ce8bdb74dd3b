using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>The maple corner: whether the player may take part, which season it is, and what leaves are good for.</summary>
public static class LeafActivityManager
{
    /// <summary>What the season's chain begins with, and its best suitcase, as <see cref="LeafChestConfig"/> knows them.</summary>
    public const string TargetObjectType = "MapleObj_Root", Chest5LvType = "MapleChest_5";

    const string CurrentKey = "CurActType", LastKey = "LstActType", ToldKey = "MUP_B", EndedKey = "MUP_E";
    const int DragonPowerLimit = 20;

    static LeafActivityTimeData? s_seasons;
    static LeafActivityType? s_current;
    static bool activityRemoteOpened;

    /// <summary>The season that the player can take part in.</summary>
    public static LeafActivityType CurActivityType => s_current ?? UpdateActivityType();

    /// <summary>The season that panels speak of: between two of them, the last one.</summary>
    public static LeafActivityType ShownActivityType =>
        (LeafActivityType)(Prefs.GetInt(CurrentKey) is > 0 and var current ? current : Prefs.GetInt(LastKey));

    /// <summary>The season's tag: "Maple_Winter".</summary>
    public static string CurActivityTypeString => $"Maple_{CurActivityType}";

    /// <summary>Whether there is nothing left to clear; then its objects do nothing any more.</summary>
    public static bool IsFinishAllFogMap => FogMap.IsLeafFogGone;

    public static bool IsActivityNow => !IsFinishAllFogMap && CurActivityType > LeafActivityType.NONE;

    /// <summary>The fog is gone, but the book still has empty pages for this season.</summary>
    public static bool IsForBook => Game.InAHomeArea && IsFinishAllFogMap
        && MatchObjectDefinition.GetDefinition(LeafChestConfig.GetLeafChestPrefabName(CurActivityType, TargetObjectType)) is { } first && IsWantedForBook(first);

    /// <summary>A season is over, and the player hasn't heard of it yet.</summary>
    static bool HasJustEnded => LocalDB.GetFlag(EndedKey);

    public static long ActivityTimeLeftSecond => FindSeason(Clock.LocalDate) is { } season ? (long)(season.endTime - Clock.LocalDate).TotalSeconds : 0;

    /// <summary>Until the next season begins: after the last one of this year, the first one of the next.</summary>
    public static long SecondsUntilNext
    {
        get
        {
            var now = Clock.LocalDate;
            var beginnings = s_seasons?.dataList.Select(season => season.startTime > now ? season.startTime : season.startTime.AddYears(1)) ?? [];
            return (long)(beginnings.DefaultIfEmpty(now).Min() - now).TotalSeconds;
        }
    }

    /// <summary>Whether the player has been shown what grows this season.</summary>
    public static bool IsTold
    {
        get => Prefs.GetInt(ToldKey) == 1;
        set => Prefs.SetInt(ToldKey, value ? 1 : 0);
    }

    /// <summary>Whether the player can take part now.</summary>
    public static bool CheckActivityOpened() => isOnlyDragonPowerInsufficient() == 0;

    /// <returns>Why it isn't open: 1 for want of pluck, 2 before the first level is won, 3 for another reason; 0 when it is.</returns>
    public static int isOnlyDragonPowerInsufficient()
    {
        if (UIPanel_MainPanel.HomePower < DragonPowerLimit) return 1;
        if (!LevelDataManager.WasWon(Consts.LEVEL_START_1)) return 2;
        return !activityRemoteOpened || UI_TutorManager.IsTutoring ? 3 : 0;
    }

    /// <summary>Whether leaves of this kind can still become something that the player hasn't seen. Those of other seasons have to wait for theirs.</summary>
    public static bool IsWantedForBook(MatchObjectDefinition kind)
    {
        if (kind.leafActivityType <= LeafActivityType.NONE || kind.leafActivityType != CurActivityType || kind.ChainObj is not { } chain) return false;
        foreach (var step in chain.Chain)
            if (step is { m_discoveryState: DiscoveryItemStateID.NONE or DiscoveryItemStateID.Undiscovered }) return true;
        return false;
    }

    /// <summary>The season of a moment, whoever may take part in it; null between two of them.</summary>
    public static ActivityTimeData? FindSeason(DateTime time) => s_seasons?.dataList.Find(season => season.startTime < time && time < season.endTime);

    /// <summary>Reads when it is which season. The dates are those of this year.</summary>
    public static void LoadLocalConfigData()
    {
        s_seasons = DataAsset.Load<LeafActivityTimeData>();
        LeafChestConfig.LoadLeafChestConfig();
    }

    /// <summary>Whether it is switched on from afar. That is asked once in a run.</summary>
    public static void RequestConfig()
    {
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.leaf_activity) is JsonObject values && !bool.TryParse($"{values["show"]}", out activityRemoteOpened))
            EngineLog.Error($"parse leaf_activity remote config data error, json str:::{values}");
    }

    /// <summary>Whoever couldn't take part when he came home may do so by now.</summary>
    public static void Join()
    {
        if (CommonUISystem.IsPluckCounted && CurActivityType == LeafActivityType.NONE && UpdateActivityType() > LeafActivityType.NONE) GoalManager.UpdateAllLeafFogGoalState();
    }

    /// <summary>Looks which season it is. If one has ended, the player is told.</summary>
    public static LeafActivityType UpdateActivityType()
    {
        var season = LeafActivityType.NONE;
        if (CheckActivityOpened())
        {
            season = FindSeason(Clock.LocalDate)?.type ?? LeafActivityType.NONE;
            int last = Prefs.GetInt(CurrentKey);
            if (last != (int)season && last > 0) Prefs.SetInt(LastKey, last);
            if (last != (int)season) LocalDB.SetFlag(EndedKey, season == LeafActivityType.NONE);
            if (HasJustEnded) TellOfEnd();
            Prefs.SetInt(CurrentKey, (int)season);
        }
        s_current = season;
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.MapleLeafBtn.CheckStatus();
        return season;
    }

    /// <summary>Leaves fly to the fog that they clear. If it wants no more than these, the view goes along.</summary>
    public static void MapleLeafBallFlyingAnimation(DrawnObject leaves, Component_FogArea fog)
    {
        const float DelayOfSave = .3f;
        var place = fog.SceneObject.Position.AsVector2();
        int points = leaves.Definition.LeafActivityObjPoint;
        leaves.Deselect();
        leaves.TryFlyToUIAtWorldLocation(fog.SceneObject, () =>
        {
            Sounds.Play("firefly_fall");
            EffectRenderer.Play("Particle/Prefabs/fx_LootBall_MapleLeaf_bao01", place);
            Game.CurrentLevel?.UpdateLeafPoints(points);
            Game.SaveLevelOrCamp(DelayOfSave);
        });
        if (fog.m_fogGoal is { } goal && points >= goal.TimesToComplete - goal.TimesDoneSoFar) CameraManager.Instance.Lead(place);
    }

    /// <summary>For developers.</summary>
    internal static void BeginNow(LeafActivityType season)
    {
        const int Days = 28;
        var now = Clock.LocalDate;
        s_seasons = new() { dataList = [new() { type = season, startTime = now.AddSeconds(-1), endTime = now.AddDays(Days) }] };
        UpdateActivityType();
    }

    static void TellOfEnd()
    {
        IsTold = false;
        Turns.Ask(new(Moment.Gift, static () =>
        {
            LocalDB.SetFlag(EndedKey, false);
            UIManager.Instance.OpenUIPanel(UIPanel_MapleLeaf_EventEnd.Path, UILayer.Normal);
        }) { IsDue = static () => HasJustEnded });
    }
}

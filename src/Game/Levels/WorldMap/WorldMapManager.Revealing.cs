namespace Corvalis.Brambleton;

/// <remarks>What a first win has changed, shown when the player looks at the map the next time.</remarks>
public sealed partial class WorldMapManager
{
    const float k_LEVEL_COMPLETION_DELAY = 1.5f;

    /// <summary>The map is there, and nothing lies over it.</summary>
    public void OnWorldFinishedLoading()
    {
        InitFromSaveData(QVSaveLoad.LoadWorldMap());
        var completed = GetLocationForLevelID(Game.m_levelIDJustCompletedForFirstTime);
        foreach (var location in UnlockedBy(completed)) location.IsHeldBack = !location.WasWon && !WasOpenBefore(location);
        foreach (var location in worldMapLocations) location.UpdateElementVisibility();
        ShowMorning(isNew: false, isUp: HasWonAll && !completed);
        PositionMarkerPawnAtMostRecentLevel();
        InitDevodavTowers(completed);
        StartRoutine(OnLevelComplete(completed));
    }

    /// <summary>The way that the completed level has opened.</summary>
    IEnumerable<WorldMapLocation> UnlockedBy(WorldMapLocation? completed) =>
        completed ? completed.RegularLevel.Children.Where(static child => !child.IsSecret).Select(child => GetLocationForLevelID(child.LevelID)).OfType<WorldMapLocation>() : [];

    /// <summary>Another level had opened it, or the same one as a challenge.</summary>
    static bool WasOpenBefore(WorldMapLocation location) =>
        location.RegularLevel.Parents.Exists(static parent => parent.EverCompleted && parent.LevelID != Game.m_levelIDJustCompletedForFirstTime);

    IEnumerator<Wait?> OnLevelComplete(WorldMapLocation? completed)
    {
        TryShowRewardsDialog();
        TryShowRatingsDialog_AndClearLevelJustWonID();
        if (!completed) yield break;
        yield return Wait.Until(static () => UIManager.GetLastShowingUI() is UIPanel_WorldMap); // he has something to read first
        completed.AddNewlyCompletedParticles();
        Guide.SetExpression(QVZezoHud.Expression.Impressed);
        yield return Wait.Seconds(k_LEVEL_COMPLETION_DELAY);
        bool hasTip = CheckForTomeTip(Game.m_levelIDJustCompletedForFirstTime);
        Game.m_levelIDJustCompletedForFirstTime = "";
        ShootDevodavTowerPulse(completed);
        if (HasWonAll) ShowMorning(isNew: true, isUp: true);
        TriggerLocationChildrenAppearance(UnlockedBy(completed).Where(static location => location.IsHeldBack), hasTip);
        if (hasTip || NextGroup is null) yield break;
        yield return Wait.Seconds(1);
        ShowZezoQuestBubble();
    }

    void TriggerLocationChildrenAppearance(IEnumerable<WorldMapLocation> locations, bool tomeTipActive)
    {
        foreach (var (i, location) in locations.ToList().Index())
        {
            location.Appear();
            foreach (var tower in Land.Towers)
                if (tower.Location == location) tower.Show(isThere: true, isInBed: false);
            if (i > 0) continue;
            ShowMorning(isNew: true, isUp: false);
            MovePawnTo(location);
            Sounds.Play(static it => it.SFX_WorldLevelUnlock);
            if (!tomeTipActive) DelayInvoke.DelayDo(() =>
            {
                if (this && !_wasTold) Patience.ShowByItself(() => GoTo(location)); // its button may come out below his finger
            }, k_newLevelSlideOutAndPawnMoveSeconds);
        }
    }

    /// <summary>Who has won a level often enough gets something for that.</summary>
    public static void TryShowRewardsDialog()
    {
        if (LevelDataManager.LevelData.GetValueOrDefault(Game.m_levelJustWon) is not { RewardPrefabNameEarned: not "" } level) return;
        var reward = MatchObjectDefinition.GetDefinition(level.RewardPrefabNameEarned);
        level.RewardPrefabNameEarned = "";
        if (level.TimesWon == 1) return; // a first win counts twice, and has a feast of its own
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Level_MultiWinRewardGotten_Title"), Terms.Say("Script/Level_MultiWinRewardGotten_Body", reward?.Name),
            Terms.Find("Script/Button_Awesome"), obscureScreen: true, reward, showSpinningRaysForFocalObject: true, modalClosedCallback: null), hideOpenUI: false);
        Sounds.Play(static it => it.SFX_GotLevelProgressReward);
    }

    /// <summary>Nobody is asked what he thinks of the game while something lies over the map.</summary>
    void TryShowRatingsDialog_AndClearLevelJustWonID()
    {
        if (Game.m_levelJustWon != "" && UIManager.GetLastShowingUI() is UIPanel_WorldMap) Game.TryShowRatingDialog();
        Game.m_levelJustWon = "";
    }

    /// <returns>Whether somebody explains something.</returns>
    static bool CheckForTomeTip(string levelID) => TomeTip.Tips.Values.FirstOrDefault(tip => tip.m_showInWorldMapAfterLevel == levelID) is { } found && found.Show(null, showNow: true);

    /// <param name="isUp">The last level wakes the hill itself.</param>
    void ShowMorning(bool isNew, bool isUp) =>
        Land.WakeUpTo(Math.Max(0, worldMapLocations.Count(static location => location.IsAwake) - 1), isUp, isNew);
}

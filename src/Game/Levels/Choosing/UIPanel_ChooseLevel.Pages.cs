namespace Corvalis.Brambleton;

/// <remarks>What stands on the pages, and what a finished level changes there.</remarks>
public sealed partial class UIPanel_ChooseLevel
{
    const float BetweenStars = .3f, BetweenLevels = .6f;

    /// <summary>Levels that the finished one has opened, by their places in the order.</summary>
    readonly HashSet<int> _newLevels = [];

    /// <summary>The level that it is to show first; empty to stay where the player has left it.</summary>
    string _showLevelID = "";

    /// <summary>Whether a task leads him to that level, which is pointed at.</summary>
    bool _isSentThere;

    /// <summary>The level that the player looks at.</summary>
    int _target;

    static AvatarUIInfo Avatar => LevelManager.avatarUIInfo;
    static LastEnterLevelInfo? Last => LevelManager.lastEnterLevelInfo;

    /// <summary>Until the player has seen it, his picture stands where it was.</summary>
    int AvatarPlace => LevelManager.isFinishLevelCB && Avatar.isChange ? Avatar.oldMaxCanPlayLevelIndex : Avatar.newMaxCanPlayLevelIndex;

    void FollowAvatar()
    {
        Avatar.oldMaxCanPlayLevelIndex = LevelManager.GetLastEnterLevelData_MaxcanPlayIndex();
        Avatar.newMaxCanPlayLevelIndex = unlockLevelData.maxCanPlayLevelIndex;
        Avatar.isChange = Avatar.oldMaxCanPlayLevelIndex != Avatar.newMaxCanPlayLevelIndex;
        LevelManager.SetLastEnterLevelData_MaxCanPlayIndex(unlockLevelData.maxCanPlayLevelIndex);
        if (LevelManager.isFinishLevelCB) QVAnalyticsHelper.TrackOrrinEventUnlockLevel(unlockLevelData.maxCanPlayLevelIndex);
    }

    /// <summary>Only a first win opens anything, and only what no other level had opened before.</summary>
    void FindNewLevels()
    {
        _newLevels.Clear();
        if (!LevelManager.isFinishLevelCB || Last is not { } last) return;
        if (LevelDataManager.LevelData.GetValueOrDefault(last.lastEnterLevelID) is not { TimesWon: 1 } finished) return;
        foreach (var child in finished.Children)
            if (!child.IsChallenge && !child.Parents.Exists(other => other != finished && other is { IsUnLock: true, EverCompleted: true })) _newLevels.Add(child.LevelIndex);
    }

    void ScrollToStart()
    {
        int index = LevelDataManager.LevelData.TryGetValue(_showLevelID, out var level) ? level.LevelIndex
            : _target > 0 ? Math.Min(_target, unlockLevelData.maxUnlockLevelIndex) : unlockLevelData.maxUnlockLevelIndex;
        GoTo(index, glides: false);
    }

    void GoTo(int index, bool glides)
    {
        _target = index;
        if (LevelManager.GetActiveLevelData(index) is { } level) wrapContent.ShowPage(level.LevelPageIndex - 1, glides);
    }

    void PointAtTarget()
    {
        var item = Find(_target);
        if (item) item.Point();
    }

    ChooseLevelPageItem? Find(int index) => wrapContent.Pages.Select(page => page.Find(index)).FirstOrDefault(static item => item);

    /// <param name="page">From 0.</param>
    ChooseLevelPageContainer CreateItem(int page)
    {
        var levels = unlockLevelData.unlockLevelDataDict_ByPageIndex.GetValueOrDefault(page + 1) ?? [];
        int first = levels.Count > 0 ? levels[0].LevelIndex : LevelDataManager.MaxLevelIndex + 1;
        var container = new ChooseLevelPageContainer(first, isLast: page + 1 == unlockLevelData.maxLevelPageIndex, OnLevelTapped);
        container.WakeUpTo(AvatarPlace);
        bool isAsleep = false;
        for (int i = 0; i < container.Items.Count; i++)
        {
            var level = levels.ElementAtOrDefault(i);
            isAsleep |= level is not { IsUnLock: true } && !DEBUG.UnlockAllLevels;
            bool isSoon = level is null && page + 1 == unlockLevelData.maxLevelPageIndex;
            Show(container.Items[i], isAsleep ? null : level, isSoon);
        }
        return container;
    }

    void Show(ChooseLevelPageItem item, LevelData? level, bool isSoon)
    {
        bool isNew = level is not null && _newLevels.Contains(level.LevelIndex);
        if (isNew) LevelManager.newUnlockItemList.Add(new(level!, item));
        if (level is null || isNew)
        {
            item.SetLevel(null, 0, isSoon: isSoon);
            return;
        }
        bool isFinished = LevelManager.isFinishLevelCB && Last?.lastEnterLevelIndex == level.LevelIndex;
        if (!isFinished) item.SetLevel(level, level.DisplayStars, isNext: level.LevelIndex == AvatarPlace);
        else item.SetLevel(LevelDataManager.LevelData.GetValueOrDefault(Last!.lastEnterLevelID) ?? level, Last.oldStarCount, isNext: level.LevelIndex == AvatarPlace);
    }

    /// <summary>The last level has opened it, and the player sees that in a moment.</summary>
    static bool IsWakingUp(ChooseLevelPageItem item) => LevelManager.newUnlockItemList.Exists(it => it.chooseLevelPageItem == item);

    void ShowNewLevelsAtOnce()
    {
        foreach (var (level, item) in LevelManager.newUnlockItemList)
            if (item) item.SetLevel(level, level.DisplayStars, isNext: level.LevelIndex == Avatar.newMaxCanPlayLevelIndex);
        LevelManager.newUnlockItemList.Clear();
    }

    /// <summary>The stars of the finished level light up, the land wakes as far as the next one, and the player's picture goes there.</summary>
    IEnumerator<Wait?> Reveal()
    {
        yield return Wait.Seconds(BetweenStars);
        var current = Last is null ? null : Find(Last.lastEnterLevelIndex);
        if (Avatar.isChange) MoveAvatar(Avatar.oldMaxCanPlayLevelIndex, isHere: false);
        yield return Wait.Seconds(BetweenStars);
        if (current && Last is { } last && LevelDataManager.LevelData.TryGetValue(last.lastEnterLevelID, out var finished))
        {
            bool isStillNext = !Avatar.isChange && last.lastEnterLevelIndex == Avatar.newMaxCanPlayLevelIndex;
            current.SetLevel(finished, last.oldStarCount, isStillNext);
            for (int star = last.oldStarCount + 1; star <= last.newStarCount; star++)
            {
                current.LightStar(star);
                yield return Wait.Seconds(BetweenStars);
            }
            yield return Wait.Seconds(BetweenStars);
            var active = LevelManager.GetActiveLevelData(last.lastEnterLevelIndex);
            if (active is not null && active != finished) current.SetLevel(active, active.DisplayStars, isStillNext, isNew: true);
        }
        if (LevelManager.newUnlockItemList.Count > 0) GoTo(LevelManager.newUnlockItemList[^1].levelData.LevelIndex, glides: true);
        if (Avatar.isChange)
            foreach (var page in wrapContent.Pages) page.WakeUpTo(Avatar.newMaxCanPlayLevelIndex, isNew: true);
        foreach (var (level, item) in LevelManager.newUnlockItemList.ToArray())
        {
            if (item) item.SetLevel(level, level.DisplayStars, isNext: level.LevelIndex == Avatar.newMaxCanPlayLevelIndex, isNew: true);
            yield return Wait.Seconds(BetweenLevels);
        }
        LevelManager.newUnlockItemList.Clear();
        if (Avatar.isChange) MoveAvatar(Avatar.newMaxCanPlayLevelIndex, isHere: true);
        yield return Wait.Seconds(BetweenLevels);
        LevelManager.isFinishLevelCB = false; // whatever opens in front of it and closes again, it was seen
        _newLevels.Clear();
        StartRoutine(TellOfPrize(CelebrateRewards));
    }

    /// <summary>What the latest win has brought besides, if he hasn't heard of it yet.</summary>
    /// <param name="then">Comes when he has read that.</param>
    static IEnumerator<Wait?> TellOfPrize(Action then)
    {
        WorldMapManager.TryShowRewardsDialog();
        while (UIManager.GetLastShowingUI() is Component_Plume_ModalDialog1ButtonPlain) yield return null;
        then();
    }

    /// <summary>One of the levels brings something new for all others.</summary>
    void CelebrateRewards()
    {
        string? finished = Last?.lastEnterLevelID;
        bool isNew = finished is Consts.LEVEL_Grasslands_2 or Consts.LEVEL_Grasslands_2B && LevelDataManager.LevelData[finished].TimesWon == 1;
        if (!isNew || ExtraPrize.Current?.IsKnown == true)
        {
            TeachOfChests();
            return;
        }
        Component_VictoryPopup.Show(Terms.Find("Script/Celebration_RewardsUnlocked_Header"), Terms.Find("Script/Celebration_RewardsUnlocked_Bullets"), () =>
        {
            GoTo(unlockLevelData.maxUnlockLevelIndex, glides: true);
            DelayInvoke.DelayDo(TeachOfChests, SecondsUntilLesson);
        });
        Sounds.Play(static it => it.SFX_Celebrate_LevelRewardsUnlocked);
    }

    void TeachOfChests()
    {
        if (isShowUI) TeachOfSuitcases();
    }

    void MoveAvatar(int index, bool isHere)
    {
        var item = Find(index);
        if (item) item.SetAvatar(isHere);
    }
}

/*
 * Lets a winner choose what he takes home, and then sends him there. SetUpBringHomeMenuState opens
 * the challenge panel or the menu; if neither opens, it closes the score screen and calls
 * BringHomeMenuDone at once, which sets the state that leaves the level. If one does open,
 * DoneWithBringHomeMenuClicked makes that same call later, after saving. RewardsSavedToFile is
 * shared with the win screen, which opens the menu again only while it is false.
 */
namespace Corvalis.Brambleton;

/// <remarks>What a winner takes home.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilHome = .3f;

    /// <summary>Called when the player has seen his score, and again when the menu has gone before he was done with it.</summary>
    public static void SetUpBringHomeMenuState()
    {
        if (Game.CurrentLevel is not { } level) return;
        bool isOpen = level.Data.IsChallenge
            ? UIManager.Instance.OpenUIPanel(Component_Plume_ChallengeVictory.Path)
            : ShouldShowBringHomeMenu(level.Data) && OpenMenu(level.Data);
        if (isOpen) return;
        if (CommonUISystem.uiPanel_LevelComplete) UIManager.Instance.CloseUIPanel(CommonUISystem.uiPanel_LevelComplete);
        level.BringHomeMenuDone();
    }

    /// <summary>
    /// Both must hold: the level has rewards to choose from, and level rewards are unlocked.
    /// Otherwise SetUpBringHomeMenuState goes straight home.
    /// </summary>
    public static bool ShouldShowBringHomeMenu(LevelData level) => level.HasPickAndChooseRewards && LevelDataManager.UnlockedLevelRewardsYet();

    /// <summary>The player has taken what he wanted. Whatever goes wrong here, he gets home.</summary>
    public static void DoneWithBringHomeMenuClicked()
    {
        if (Game.CurrentLevel is not { RewardsSavedToFile: false } level) return;
        // Set before the work below, so that a second call returns above and the win screen
        // doesn't open the menu again during the delay before home.
        level.RewardsSavedToFile = true;
        Guard.Call(Instance, _ =>
        {
            QVSaveLoad.SaveLevel(level);
            if (QVSaveLoad.LoadBringHomeData() is not { m_drawnObjectsData.Count: > 0 }) Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount = -1;
            ReportDew(level.Data);
        });
        var menu = UIManager.GetUIByPrefabName(UIPanel_BringHomeReward.Path);
        if (menu) UIManager.Instance.CloseUIPanel(menu);
        // Outside the guarded call, since this is what leads out of the level. It ignores the time
        // scale, so a paused game can't hold the player here.
        DelayInvoke.DelayDo(level.BringHomeMenuDone, SecondsUntilHome, ignoreTimeScale: true);
    }

    static bool OpenMenu(LevelData level)
    {
        if (UIManager.Instance.OpenUIPanel(UIPanel_BringHomeReward.Path) is not UIPanel_BringHomeReward menu) return false;
        menu.AddAllMenuItems(level);
        ExtraPrize.Current?.OnOffered();
        return true;
    }

    static void ReportDew(LevelData level)
    {
        int spent = Level.trackEventFinishLevelDiamondSpend;
        // Nothing is reported for a level in which no dew was spent.
        if (spent < 1) return;
        if (level.IsChallenge) QVAnalyticsHelper.BackEndTrackEventChallengeFinishDiamondSpend(level.trackEventLevelID, spent);
        else QVAnalyticsHelper.BackEndTrackEventNormalFinishDiamondSpend(level.trackEventLevelID, spent);
    }
}

/*
 * Settles a level's event points and shows the rules of its event. PrepareEventScore forgets the
 * points where the ranks are denied; otherwise it has LostEventPoints count what is missing, and
 * GiveBackPoints decides whether the level takes it. ShowEventRules keeps one state for festivals
 * and one for common events, so having seen the rules of one doesn't hide those of the other.
 */
namespace Corvalis.Brambleton;

/// <remarks>Events bring rewards for points. Their rules are shown once.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilRules = 1;

    internal static void PrepareEventScore(LevelData data)
    {
        if (Globals.CheckEventRankDeniedFromOuterSpace())
        {
            Game.CurrentLevel!.ForgetEventScore();
            EventLevelScoreRewardManager.ScoreUpdated(checkTip: false);
            FestivalLevelScoreRewardManager.ScoreUpdated(checkTip: false);
        }
        else if (data.IsFestivalLevel)
        {
            FestivalLevelScoreRewardManager.LoadScoreRewardData();
            FestivalLevelScoreRewardManager.UpdateCurFestivalLevelInfo();
            GiveBackPoints(LostEventPoints.Count(FestivalLevelScoreRewardManager.GetScoreRewardConfigList(), FestivalLevelScoreRewardManager.scoreRewardList));
        }
        else if (data.IsCommonEventLevel)
        {
            EventLevelScoreRewardManager.LoadScoreRewardData();
            EventLevelScoreRewardManager.UpdateCurEventLevelInfo();
            GiveBackPoints(LostEventPoints.Count(EventLevelScoreRewardManager.GetScoreRewardConfigList(), EventLevelScoreRewardManager.scoreRewardList));
        }
    }

    static void GiveBackPoints(int lost)
    {
        // Only a level that stands at 0 takes lost points: with 50 lost and 20 scored already, the
        // 20 stay as they are.
        if (lost > 0 && Game.CurrentLevel is { Points: 0 } level) level.UpdateEventLevelScore(lost);
    }

    internal static void ShowEventRules(LevelData level)
    {
        if (!level.IsFestivalLevel && !level.IsCommonEventLevel) return;
        Hud.goalRewardInfo.InitIcon();
        // The icon is set before this return because it is needed on each visit, the rules only on
        // the first.
        if (level.IsFestivalLevel ? LocalDB.GetFestivalLevelHelpPushState() : LocalDB.GetEventLevelHelpPushState()) return;
        DelayInvoke.DelayDo(() =>
        {
            // The state is stored when the delay has run out, not when it is asked for, so a
            // player whose delay never ends still gets the rules next time.
            if (level.IsFestivalLevel) LocalDB.UpdateFestivalLevelHelpPushState(true);
            else LocalDB.UpdateEventLevelHelpPushState(true);
            Game.WhenNothingShows(static () => UIManager.Instance.OpenUIPanel("Prefabs/Plume/EventUI/Common/PointPanel/UIPanel_Event_GameRules", UILayer.Normal));
        }, SecondsUntilRules);
    }
}

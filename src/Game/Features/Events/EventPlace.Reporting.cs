/*
 * Reports leaving, finished goals and unlocked areas under the event "Remains", with Tag added to
 * the level's name so that newcomers' events can be told apart.
 */
namespace Corvalis.Brambleton;

/// <remarks>The publisher hears how far the player gets.</remarks>
public partial class EventPlace
{
    public override string Tag => EventLevelFirestoreConfig.NewComerTrackTag();

    public override void OnLeaving()
    {
        // An empty callback takes the place of the former one, so that one no longer runs on the
        // way home.
        UIManager.Instance.returnHomeCallBack = static () => { };
        QVAnalyticsHelper.FirebaseTrackEvent("Remains", new()
        {
            ["levelname"] = Game.CurrentLevelID + Tag,
            ["unlock_land"] = Board.Instance.LivingCells.Count,
        });
    }

    public override void OnGoalDone(Goal goal)
    {
        QVAnalyticsHelper.TrackItems("Remains", "levelname", Game.CurrentLevelID + Tag, "complete_task", goal.LocalID);
        CommonUISystem.Instance.mainPanel.goalRewardInfo.UpdateProgress();
    }

    public override void OnUnlocked() =>
        VantorSdk.TrackEvent("Remains", $"levelname,Level_Event_{Current}{Tag},unlock_area,1,{QVAnalyticsHelper.premiumUser}");
}

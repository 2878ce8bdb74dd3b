namespace Corvalis.Brambleton;

/// <summary>What is counted of a game in which much has happened. It hears of everything last.</summary>
sealed class StatisticsFeature() : Feature(order: 2000)
{
    protected internal override void OnHome(bool isNewcomer) => AdjustEvents.OnHomeUnlock();

    protected internal override void OnPlaceReady(LevelData place) => KilnCustomEventSender.Fenwold_LoadLevel(place.LevelID, success: true);

    protected internal override void OnWon(LevelData level)
    {
        if (level.TimesWon == 1) Track.LevelWin_FirstTime(level);
        AdjustEvents.OnLevelComplete(level.LevelID);
    }

    protected internal override void OnFogLifted(FogGroupID fog) => Track.Unfog(fog);

    /// <summary>Everybody at home is asleep, so the player is shown the way up the hill.</summary>
    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_AllAsleep) QVAnalyticsHelper.FirebaseTrackEventOnlyOnce("user_unlock_levelmap");
    }

    protected internal override void OnPaid(float price) => AdjustEvents.OnPurchase();
}

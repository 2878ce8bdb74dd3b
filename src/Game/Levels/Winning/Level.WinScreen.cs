/*
 * Runs the later steps of a win, from the banner to the menu of gifts. Update_Complete calls
 * Update_WinScreen when m_stateDelay has run out, and each step names its successor and the wait
 * before it through GoOn. Two steps have smaller steps of their own: m_starTallyState walks
 * through the stars, and m_pointsTallyState through counting, stamp, record and tap. A step that
 * neither resets nor replaces m_stateDelay is called again on the next frame, which the counting
 * relies on.
 */
namespace Corvalis.Brambleton;

/// <remarks>The screen that shows a win: stars fall one after another, the score counts up, and then a tap goes on.</remarks>
public sealed partial class Level
{
    const float SecondsBetweenStars = .3f, k_win_pointsPreSpeedBonusDelay = .2f, SecondsOfCounting = .5f;
    const float k_win_qualityStampDelay = .15f, k_win_newRecordStampDelay = .2f;
    /// <summary>
    /// After the first try to open the menu, so long passes before Update_WinScreen looks whether
    /// it has gone and must be opened again.
    /// </summary>
    const float SecondsUntilReminder = 1;
    const int FramesBetweenTicks = 20;

    PointsTallyStateID m_pointsTallyState;
    StarTallyStateID m_starTallyState;
    readonly Timer m_pointsTickUp = new(SecondsOfCounting);
    int soundSkipper;

    /// <summary>
    /// Each use checks that the screen exists, so the steps go on to the end without it.
    /// </summary>
    static UIPanel_LevelComplete? WinScreen => CommonUISystem.uiPanel_LevelComplete;

    /// <summary>How good the score is.</summary>
    WinStampTierID ScoreStamp =>
        Points >= Data.ScoreTarget_Epic ? WinStampTierID.Epic
        : Points >= Data.ScoreTarget_Great ? WinStampTierID.Great
        : Points >= Data.ScoreTarget_Good ? WinStampTierID.Good : WinStampTierID.NONE;

    /// <summary>Called when a step's time has come.</summary>
    void Update_WinScreen()
    {
        switch (m_completedState)
        {
            case LevelCompleteStateID.LevelWinBanner:
                ShowWinBanner();
                break;
            case LevelCompleteStateID.PauseBeforeLevelStatsScreen:
                m_starTallyState = StarTallyStateID.Star1;
                if (WinScreen) WinScreen.PrepareStars(hasStars: LevelManager.GetDisplayStarsNum(Data) > 0, isChallenge: Data.IsChallenge);
                // ShowNextStar resets this same delay after each star, so the first comes .3
                // seconds from now and the others .3 seconds apart.
                GoOn(LevelCompleteStateID.StarTally, SecondsBetweenStars);
                break;
            case LevelCompleteStateID.StarTally:
                ShowNextStar();
                break;
            // Checked each frame while the player chooses. With no panel open and nothing saved
            // yet, the menu has gone too early and would leave him stuck, so it opens again.
            case LevelCompleteStateID.BringHomeMenu when !RewardsSavedToFile && !UIManager.HasUI:
                InLevel_UIEventHandler.SetUpBringHomeMenuState();
                break;
            case LevelCompleteStateID.PointsTally:
                Update_Complete_Points();
                break;
        }
    }

    void ShowWinBanner()
    {
        // A win that finds nothing asleep skips the waking steps, and with them the other call of
        // this. Without it, _missed would stay empty and SlamStar couldn't tell what was missed. A
        // second call does nothing.
        EndSettling();
        CommonUISystem.Instance.isInLevelCompletedPanel = true;
        OrrinTween.ShakeCamera();
        CommonUISystem.Instance.TomeTipWindowComponent.Tapped(forceComplete: true);
        if (!Data.EverCompleted) Game.m_levelIDJustCompletedForFirstTime = ID;
        Game.m_levelJustWon = ID;
        Data.PlayLevelCompleteSound();
        UIManager.Instance.OpenUIPanel(UIPanel_LevelComplete.Path);
        if (WinScreen) WinScreen.ShowBanner(Data.LevelBanner);
        GoOn(LevelCompleteStateID.PauseBeforeLevelStatsScreen, SecondsOfBanner);
        ReportWin();
    }

    void ReportWin()
    {
        if (!Data.IsChallenge)
        {
            QVAnalyticsHelper.BackEndTrackEventNormalLevelSuccess(Data.trackEventLevelID, trackEventUsedSeconds);
            return;
        }
        QVAnalyticsHelper.BackEndTrackEventChallengeLevelSuccess(
            Data.trackEventLevelID, ChallengeLevelController.NumPurchasesMade, ChallengeLevelController.trackEventSpendDiamond);
    }

    /// <summary>Missing stars take their time, too, so that every win has the same beat. Those of a challenge come with its next wins, and nobody has missed them.</summary>
    void ShowNextStar()
    {
        int number = (int)m_starTallyState, places = LevelManager.GetDisplayStarsNum(Data);
        bool isEarned = number <= Data.StarsOfThisWin;
        // With three places and two stars earned, the third is shown as missing in a normal level
        // and left out in a challenge. Numbers beyond the places show nothing, but still use up
        // their beat.
        if (number <= places && (isEarned || !Data.IsChallenge)) SlamStar(number, isEarned, isLast: number == places);
        m_stateDelay.Reset();
        if (m_starTallyState != StarTallyStateID.Star3)
        {
            m_starTallyState++;
            return;
        }
        (m_pointsTallyState, soundSkipper) = (PointsTallyStateID.PlayerScoreTickUp, 0);
        m_pointsTickUp.Reset();
        if (WinScreen) WinScreen.ShowScore(Data.HighScore);
        GoOn(LevelCompleteStateID.PointsTally, k_win_pointsPreSpeedBonusDelay);
    }

    void SlamStar(int number, bool isEarned, bool isLast)
    {
        if (WinScreen && isEarned) WinScreen.StarSlam(number);
        if (!isEarned)
        {
            // Earned stars fall first, so the missed goals start after them. With one star earned,
            // star 2 skips none and star 3 skips one. Empty texts stand in if there are fewer
            // missed goals than places.
            var (picture, count, isLand) = _missed.Skip(number - Data.StarsOfThisWin - 1).FirstOrDefault(("", "", false));
            if (WinScreen) WinScreen.ShowMissing(number, picture, count, isLand);
            Sounds.Play(static it => it.SFX_EmptyStarAppearsOnWinScreen);
            return;
        }
        OrrinTween.ShakeCamera(2);
        Sounds.Play(number switch
        {
            1 => static audio => audio.SFX_StarAppearsOnWinScreen_Star1,
            2 => static audio => audio.SFX_StarAppearsOnWinScreen_Star2,
            _ => static audio => audio.SFX_StarAppearsOnWinScreen_Star3,
        });
        Sounds.Play(static it => it.SFX_StarAppearsOnWinScreen_SupplementImpact);
        // Earned stars have the lowest numbers, so an earned last one means that none is missing.
        if (isLast) Sounds.Play(static it => it.SFX_GotAllStarsOnWinScreen);
    }

    void Update_Complete_Points()
    {
        switch (m_pointsTallyState)
        {
            case PointsTallyStateID.PlayerScoreTickUp:
                CountPointsUp();
                break;
            case PointsTallyStateID.PlayerScoreQualityStamp:
                if (WinScreen) WinScreen.AttachQualityStamp(ScoreStamp);
                Sounds.Play(static it => AudioBundle.GetClip(it.SFX_Bundle_WinQualityStamps, BundlePlayTypeID.Sequential));
                CheckHighScore();
                break;
            case PointsTallyStateID.NewHighScoreRecord:
                if (WinScreen) WinScreen.ShowNewHighScore();
                Sounds.Play(static it => it.SFX_WinNewHighScore);
                WaitForContinueTap();
                break;
            // Without a screen there is nobody to wait for, so it goes on at once.
            case PointsTallyStateID.WaitForContinueTap when !WinScreen || WinScreen.IsDone:
                m_pointsTallyState = PointsTallyStateID.NONE;
                // Must come before the menu is set up: if no menu opens, that call sets
                // ReturnToWorldMap at once, and GoOn afterwards would overwrite it.
                GoOn(LevelCompleteStateID.BringHomeMenu, SecondsUntilReminder);
                InLevel_UIEventHandler.SetUpBringHomeMenuState();
                break;
        }
    }

    void CountPointsUp()
    {
        if (m_pointsTickUp.Going)
        {
            m_pointsTickUp.Update(Clock.FrameTime, clamp: true);
            // The share of time gone is the share of points shown: 1000 points stand at 500 after
            // a quarter of a second.
            if (WinScreen) WinScreen.SetScore((int)(Points * m_pointsTickUp.PercentElapsed));
            // Sounds on the first frame and each 20th after it. At 60 frames a second, the half
            // second of counting has about 30 frames, so two ticks.
            if (soundSkipper++ % FramesBetweenTicks == 0) Sounds.Play(static it => it.SFX_WinScreenTickUps);
            return;
        }
        // Reached once per win, since both branches below leave PlayerScoreTickUp.
        LevelUtils.EndLevel(this, EnumLevelEndStatus.SUCCESS);
        if (ScoreStamp == WinStampTierID.NONE) CheckHighScore();
        else (m_pointsTallyState, m_stateDelay) = (PointsTallyStateID.PlayerScoreQualityStamp, new(k_win_qualityStampDelay));
    }

    void CheckHighScore()
    {
        // A score that only equals the old record is no new one, and goes straight to waiting for
        // the tap.
        if (Points > Data.HighScore) (m_pointsTallyState, m_stateDelay) = (PointsTallyStateID.NewHighScoreRecord, new(k_win_newRecordStampDelay));
        else WaitForContinueTap();
    }

    void WaitForContinueTap()
    {
        m_pointsTallyState = PointsTallyStateID.WaitForContinueTap;
        if (WinScreen) WinScreen.LetGoOn();
    }
}

/// <summary>The star that falls next.</summary>
public enum StarTallyStateID
{
    /// <summary>
    /// Takes the value 0, so that Star1 to Star3 equal the star's number. ShowNextStar casts them
    /// and steps by adding one, so their order and values matter.
    /// </summary>
    NONE,
    Star1,
    Star2,
    Star3,
}

/// <summary>How far the score is told.</summary>
public enum PointsTallyStateID
{
    NONE,
    SpeedBonusTickUp,
    SpeedBonusQualityStamp,
    PlayerScoreTickUp,
    PlayerScoreQualityStamp,
    NewHighScoreRecord,
    WaitForContinueTap,
}

/// <summary>How good a score is.</summary>
public enum WinStampTierID
{
    /// <summary>
    /// Below the lowest target. CountPointsUp then leaves out the stamp and goes straight to the
    /// high score.
    /// </summary>
    NONE,
    Good,
    Great,
    Epic,
}

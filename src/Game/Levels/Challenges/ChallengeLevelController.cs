namespace Corvalis.Brambleton;

/// <summary>Lets a challenge run against its clock. It stands still whenever the board does.</summary>
public static partial class ChallengeLevelController
{
    /// <summary>With less than this, in seconds, nothing can be won any more.</summary>
    const float LastMoment = .2f;

    const float SecondsUntilOffer = 1, MusicFade = 1;

    static LevelState levelState = LevelState.Disabled;
    static float totalTimeInSeconds;
    static float _secondsUntilOffer;

    enum LevelState
    {
        Intro,
        Running,
        Paused,
        Finished,
        Disabled,
    }

    /// <summary>Below 0 as long as no time was set.</summary>
    public static float TimeLeftInSeconds { get; private set; } = -1;

    public static bool IsTimeUp => TimeLeftInSeconds < LastMoment;

    /// <summary>Seconds of play, also of those that were bought.</summary>
    public static float TotalTimeTaken { get; private set; }

    static Component_TopLevelTime Display => CommonUISystem.Instance.mainPanel.TopLevelTime;

    /// <summary>Each level begins with it: a saved one with what it had, a new one with a full clock.</summary>
    public static void SetSavedData(float timeLeft, int numPurchases)
    {
        (TimeLeftInSeconds, NumPurchasesMade) = (timeLeft, numPurchases);
        (levelState, ShopTutorialState) = (LevelState.Intro, TutorialState.Disabled);
    }

    /// <summary>The clock starts, with what was left of it when the level was saved.</summary>
    public static void Init(float totalSeconds)
    {
        totalTimeInSeconds = totalSeconds;
        if (TimeLeftInSeconds < 0) TimeLeftInSeconds = totalSeconds;
        TotalTimeTaken = Game.CurrentLevel?.PlayerTime ?? 0; // he may have begun in an earlier run
        levelState = LevelState.Running;
        PrepareShopTutorial();
        Display.SceneObject.Active = true;
    }

    /// <summary>Other levels have no clock.</summary>
    public static void SetAsDisabled() => levelState = LevelState.Disabled;

    /// <summary>Called by the level in each frame while it is played.</summary>
    public static void SetPaused(bool isPaused)
    {
        if (levelState is LevelState.Intro or LevelState.Running or LevelState.Paused) levelState = isPaused ? LevelState.Paused : LevelState.Running;
        Update(isPaused);
    }

    /// <summary>The level is won: nothing runs out any more.</summary>
    public static void Deactivate()
    {
        if (levelState != LevelState.Disabled) Display.SceneObject.Active = false;
        SetAsDisabled();
    }

    public static void AwardMoreTime(float seconds)
    {
        levelState = LevelState.Running;
        TimeLeftInSeconds += seconds;
        Sounds.Play(static it => it.SFX_Challenge_TimeAdded);
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeIn(MusicFade, forceToNoVolumeFirst: false);
    }

    static void Update(bool isPaused)
    {
        if (levelState == LevelState.Disabled) return;
        if (levelState == LevelState.Running) CountDown();
        else if (levelState == LevelState.Finished && !isPaused) OfferTime();
        GoOnWithShopTutorial();
        Display.SetTimerValue(TimeLeftInSeconds, totalTimeInSeconds, levelState == LevelState.Paused);
    }

    static void CountDown()
    {
        (TimeLeftInSeconds, TotalTimeTaken) = (TimeLeftInSeconds - Clock.FrameTime, TotalTimeTaken + Clock.FrameTime);
        TryStartShopTutorial();
        if (TimeLeftInSeconds >= 0) return;
        (TimeLeftInSeconds, levelState, _secondsUntilOffer) = (0, LevelState.Finished, SecondsUntilOffer);
        InLevel_UIEventHandler.ShowBanner(Terms.Find("UI/Challenge/TimeUp"));
        Sounds.Play(static it => it.SFX_Challenge_OutOfTime);
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeOut(MusicFade, 0, pauseAfterFade: false);
    }

    /// <summary>Nobody plays on without a clock: however the offer was closed, it comes again.</summary>
    static void OfferTime()
    {
        _secondsUntilOffer -= Clock.FrameTime;
        if (_secondsUntilOffer > 0) return;
        _secondsUntilOffer = SecondsUntilOffer;
        CommonUISystem.Instance.mainPanel.HeadlineGeneric_Transitioner.HideImmediate();
        Patience.ShowByItself(InLevel_UIEventHandler.ShowBuyTimePopup, isCounted: false); // he may be in the middle of a merge
    }
}

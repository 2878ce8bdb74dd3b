/*
 * Runs the two ways a level ends without a win, defeat and reset, each as a small state machine
 * that Update moves on by at most one step a frame. Update calls Update_Defeat while State is
 * Defeat and Update_Resetting while it is Resetting. Both count their waits on the shared
 * m_stateDelay and send guests away through Update_Instant_UnSummonAll. Both end in Leave, which
 * saves the end of the level, sets State to NONE, so that no further step runs, and asks for the
 * home scene.
 */
namespace Corvalis.Brambleton;

/// <remarks>A level is lost when all its land has fallen asleep, and begins anew when the player wants it to.</remarks>
public sealed partial class Level
{
    /// <summary>
    /// The waits add up: the banner comes 6 seconds after the onslaught, the camera fade at 10, the
    /// way home at 11. SecondsOfHeadline is also the pause after a challenge whose time is up.
    /// </summary>
    const float k_defeat_pauseBeforeDefeatBanner = 6, SecondsOfHeadline = 4, k_defeat_cameraFade = 5, SecondsUntilHome = 1;
    const float k_resetDelayAfterUnsummon = 2, SecondsUntilAdvert = .5f;
    const float MusicFadeAfterDefeat = 1;

    LevelDefeatedStateID m_defeatedState;
    ResettingStateID m_resettingState;
    SpecialStateID m_specialStateID;

    /// <summary>
    /// Built anew at each call, so a loop over it isn't disturbed if UnSummon changes
    /// Monster.Monsters.
    /// </summary>
    static List<Monster> Guests => [.. Monster.Monsters.Where(static creature => creature && creature.HasAHome)];

    /// <summary>Read when a reset begins.</summary>
    public void SetSpecialState(SpecialStateID state) => m_specialStateID = state;

    void Update_Defeat()
    {
        // Asked once a frame, before the switch; a step that calls GoOn replaces the timer
        // afterwards, so the new wait begins with the next frame.
        bool isTime = m_stateDelay.IsUpdateDone(Clock.FrameTime);
        switch (m_defeatedState)
        {
            case LevelDefeatedStateID.SummonOnslaught:
                // The state moves on before the work is done, so this step can't run twice, even
                // if the work throws.
                GoOn(LevelDefeatedStateID.ShowDefeatHeadline, k_defeat_pauseBeforeDefeatBanner);
                SummonOnslaught();
                break;
            case LevelDefeatedStateID.ShowDefeatHeadline when isTime:
                GoOn(LevelDefeatedStateID.CameraFade, SecondsOfHeadline);
                InLevel_UIEventHandler.ShowBanner(Terms.Find("UI/Level/Lost"));
                Sounds.Play(static it => it.SFX_Defeated_BannerAppears);
                Update_Instant_UnSummonAll();
                break;
            case LevelDefeatedStateID.CameraFade when isTime:
                GoOn(LevelDefeatedStateID.ReturnToWorldMap, SecondsUntilHome);
                CommonUISystem.Instance.mainPanel.HeadlineGeneric_Transitioner.HideImmediate();
                OrrinTween.FadeCameraOut(k_defeat_cameraFade);
                break;
            case LevelDefeatedStateID.ReturnToWorldMap when isTime:
                // The result and the loss are noted before Leave, because Leave saves the end of
                // the level.
                LevelUtils.EndLevel(this, EnumLevelEndStatus.LOSE);
                Data.TimesLost++;
                Leave();
                break;
        }
    }

    /// <summary>Where there are enemies, all of them come to see it, and stand along the shore.</summary>
    void SummonOnslaught()
    {
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeOut(MusicFadeAfterDefeat, 0, pauseAfterFade: false);
        if (!Data.HasEnemyScenario) return;
        var shore = Board.Instance.OutterRingCells;
        int room = shore.Count - DrawnObject.GetAllDrawnObjects().Count(static it => it is Enemy);
        // At least 2 and at most 12 are asked for: with 40 shore cells and 10 enemies room is 30,
        // half of it 15, so 12 come; room 9 gives 4, and room 3 or less, even below zero, gives 2.
        int coming = room < 4 ? 2 : Math.Min(room / 2, 12);
        // Free cells go first, in random order; occupied ones are used only when the free ones run
        // out.
        foreach (var cell in shore.OrderBy(static cell => cell.Occupied).ThenBy(static _ => Globals.RandomFloat()).Take(coming)) EnemyDirector.ForceAnEnemy(cell.Center);
        OrrinTween.ShakeCamera_Defeated();
        Sounds.Play(static it => it.SFX_Defeated_CameraRumble);
    }

    void Update_Resetting()
    {
        switch (m_resettingState)
        {
            case ResettingStateID.StartReset:
                bool isLate = Data.IsChallenge && ChallengeLevelController.IsTimeUp;
                if (isLate) InLevel_UIEventHandler.ShowBanner(Terms.Find("UI/Challenge/Lost"));
                // The call stands before isLate on purpose: the other way round, || would skip it
                // when time is up and the guests would stay. With no guests and time left there is
                // no pause, and the timer set next goes unread.
                m_resettingState = Update_Instant_UnSummonAll() || isLate ? ResettingStateID.PauseBeforeExit : ResettingStateID.ResetAndExit;
                m_stateDelay = new(isLate ? SecondsOfHeadline : k_resetDelayAfterUnsummon);
                LevelUtils.EndLevel(this, m_specialStateID == SpecialStateID.ResetIsASuccess ? EnumLevelEndStatus.SUCCESS : EnumLevelEndStatus.RESTART);
                break;
            case ResettingStateID.PauseBeforeExit when m_stateDelay.IsUpdateDone(Clock.FrameTime):
                m_resettingState = ResettingStateID.ResetAndExit;
                break;
            case ResettingStateID.ResetAndExit:
                // Set before Leave, which asks for the home scene.
                UIManager.Instance.returnHomeCallBack = static () =>
                {
                    LevelManager.ShowFinishedLevel();
                    DelayInvoke.DelayDo(ShowAdvert, SecondsUntilAdvert, ignoreTimeScale: true);
                };
                Leave();
                break;
        }
    }

    /// <returns>Whether there was anybody.</returns>
    static bool Update_Instant_UnSummonAll()
    {
        var guests = Guests;
        foreach (var guest in guests) OwnedMonsterManager.UnSummon(guest);
        return guests.Count > 0;
    }

    /// <summary>
    /// State and timer change together; seconds is how long the next state waits, not the one being
    /// left.
    /// </summary>
    void GoOn(LevelDefeatedStateID next, float seconds) => (m_defeatedState, m_stateDelay) = (next, new(seconds));
}

/// <summary>How far a defeat is.</summary>
public enum LevelDefeatedStateID
{
    /// <summary>
    /// Has no case in Update_Defeat, so nothing happens in it.
    /// </summary>
    NONE,
    SummonOnslaught,
    ShowDefeatHeadline,
    CameraFade,
    ReturnToWorldMap,
}

/// <summary>How far a new beginning is.</summary>
public enum ResettingStateID
{
    NONE,
    StartReset,
    PauseBeforeExit,
    ResetAndExit,
}

/// <summary>What a new beginning counts as.</summary>
public enum SpecialStateID
{
    /// <summary>
    /// The reset is reported as RESTART.
    /// </summary>
    NONE,
    /// <summary>
    /// Only the reported result differs, SUCCESS in place of RESTART; the way home is the same and
    /// doesn't go through CountWin.
    /// </summary>
    ResetIsASuccess,
}

namespace Corvalis.Brambleton;

/// <summary>A hand that leads newcomers through their first levels. It shows each move, and waits until it was made, or became needless.</summary>
public static partial class GuidePlayManager
{
    static IEnumerator<bool>? _script;

    /// <summary>Off holds it where it is.</summary>
    public static bool IsGuideActive { get; set; } = true;

    /// <summary>Goes on where the last run ended. Whoever has played before there was a guide needs none.</summary>
    public static void Begin()
    {
        bool hasPlayed = QVSyncManager.Instance is { } saves && saves.GameStateHasData(QVSaveLoad.PLAYER);
        SetStep(Prefs.GetInt(Key_Guide_Step, hasPlayed ? GUIDE_INTERRUPT : GUIDE_GAME_START));
    }

    public static void SetStep(int step)
    {
        MoveHud(isOut: IsWithoutHud(step), wasOut: IsWithoutHud(GuideStep));
        (GuideStep, GuideSubStep) = (step, 0);
        HideFinger();
        _script?.Dispose();
        _script = ScriptOf(step);
    }

    /// <param name="step">What has ended; 0 stands for the current step.</param>
    public static void FinishStep(int step)
    {
        Prefs.SetInt($"{Key_Guide_Step}{GuideStep}", 1);
        SetStep(OnNextStep(step == 0 ? GuideStep : step));
        Prefs.SetInt(Key_Guide_Step, GuideStep);
        Prefs.SetInt(Key_guide_subStep, GuideSubStep);
    }

    /// <summary>Called in each frame. While the player reads something, the hand waits.</summary>
    public static void UpdatePlaying()
    {
        if (_script is null || !IsGuideActive || Component_Plume_IsModal.AreAnyPopupsShowing || TomeTip.AnyTutorialShowing) return;
        if (GuideStep is >= GUIDE_BLACK_FINGELMOVE and <= GUIDE_ENTER_LEVEL && !Game.InAHomeArea) return; // it waits until he is back
        bool isWon = Game.CurrentLevel is { State: LevelStateID.Complete };
        if (isWon || Game.CurrentLevelID != LevelOf(GuideStep) || !_script.MoveNext()) FinishStep(0);
    }

    /// <summary>The player has another save now: the guide ends.</summary>
    public static void ReloadGameLoad()
    {
        SetStep(GUIDE_INTERRUPT);
        if (Component_MainIconMove.Exists) Component_MainIconMove.Instance.OnEndMoveAction();
    }

    /// <summary>The first steps at home have the screen to themselves.</summary>
    static bool IsWithoutHud(int step) => step is >= 2 and <= GUIDE_TOME_ESSENCE;

    static void MoveHud(bool isOut, bool wasOut)
    {
        if (isOut == wasOut || !CommonUISystem.Exists) return;
        var mover = Component_MainIconMove.Of(CommonUISystem.Instance.mainPanel);
        if (isOut) mover.SetMoveOut();
        else mover.SetDefault();
    }

    static int OnNextStep(int step) => step switch
    {
        GUIDE_GAME_START => GUIDE_START_PLAYANIMATION,
        <= 6 or (>= GUIDE_LEVEL_START_1 and <= GUIDE_LEVEL_START_3) or (>= GUIDE_LEVEL_START_1B and <= GUIDE_LEVEL_START_3B) => GUIDE_INTERRUPT,
        _ => step + 1,
    };

    static void FinishSubStep() => GuideSubStep++;

    static string LevelOf(int step) => step switch
    {
        GUIDE_LEVEL_START_1 => Consts.LEVEL_START_1,
        GUIDE_LEVEL_START_1B => Consts.LEVEL_START_1B,
        GUIDE_LEVEL_START_2 => Consts.LEVEL_START_2,
        GUIDE_LEVEL_START_2B => Consts.LEVEL_START_2B,
        GUIDE_LEVEL_START_3 => Consts.LEVEL_START_3,
        GUIDE_LEVEL_START_3B => Consts.LEVEL_START_3B,
        >= GUIDE_BLACK_FINGELMOVE and <= GUIDE_WAIT_ENTER_LEVEL => Consts.LEVEL_HOME,
        _ => "",
    };
}

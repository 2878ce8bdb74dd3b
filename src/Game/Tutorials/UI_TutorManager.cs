namespace Corvalis.Brambleton;

/// <summary>Plays one lesson at a time.</summary>
public sealed partial class UI_TutorManager : Singleton<UI_TutorManager>
{
    /// <summary>The running lesson, or none.</summary>
    public static TutorStep currentTutorStep = TutorStep.None;

    /// <summary>How far the running lesson has got.</summary>
    public static int CurrentRunningDataIndex_ = -1;

    /// <summary>A lesson of the island asks for a touch.</summary>
    public static bool IslandTouchEnableTag;

    public static bool IsTutoring => currentTutorStep != TutorStep.None;

    /// <summary>Whether the lesson is still to come.</summary>
    [NotBuilt]
    public static bool GetTutorState(TutorStep tutorStep) => false;

    [NotBuilt]
    public static void UpdateTutorState(TutorStep tutorStep, bool isPending) { }

    [NotBuilt]
    public static void RunTutorWithTutorStep(TutorStep tutorStep) { }

    /// <summary>The player has done what the running lesson waited for.</summary>
    [NotBuilt]
    public static void GoNextTutor() { }
}

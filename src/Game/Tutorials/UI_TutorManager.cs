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

    /// <summary>Whoever knows all that isn't taught it.</summary>
    public static void MarkDone(params ReadOnlySpan<TutorStep> lessons)
    {
        foreach (var lesson in lessons) UpdateTutorState(lesson, isPending: false);
    }

    [NotBuilt]
    public static void RunTutorWithTutorStep(TutorStep tutorStep) { }

    /// <summary>Whether this player has never played before. Nobody else is taught what he knows.</summary>
    [NotBuilt]
    public static bool CheckNewPlayer() => false;

    /// <summary>The player has done what the running lesson waited for.</summary>
    [NotBuilt]
    public static void GoNextTutor() { }
}

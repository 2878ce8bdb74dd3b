namespace Corvalis.Brambleton;

/// <summary>Plays one lesson at a time.</summary>
public sealed partial class UI_TutorManager : Singleton<UI_TutorManager>
{
    /// <summary>Whether a lesson is running.</summary>
    [NotBuilt]
    public static bool IsTutoring => false;

    /// <summary>Whether the lesson is still to come.</summary>
    [NotBuilt]
    public static bool GetTutorState(TutorStep tutorStep) => false;
}

using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>What the player has learnt. A lesson that nobody has written counts as learnt.</remarks>
public sealed partial class UI_TutorManager
{
    /// <summary>Set when the game begins for the very first time on this device.</summary>
    public const string KeyFirstGamePlay = "_game_firstplay_fortutor";

    const string KeyPrefix = "Tutor_", FirstTasksAreDone = "NTTS_FAT";

    /// <summary>They are asked for in every frame, and a number's own way to its name makes garbage.</summary>
    static readonly string[] Names = Enum.GetNames<TutorStep>(), Keys = [.. Names.Select(static name => KeyPrefix + name)];

    static bool? _isNewPlayer;

    /// <summary>The running lesson, or none.</summary>
    public static TutorStep currentTutorStep = None;

    public static bool IsTutoring => currentTutorStep != None;

    /// <summary>Small tasks still lead him around at home. He has no other goals there before.</summary>
    public static bool HasFirstTasks
    {
        get => !LocalDB.GetFlag(FirstTasksAreDone);
        set => LocalDB.SetFlag(FirstTasksAreDone, !value);
    }

    /// <summary>Whether the lesson is still to come.</summary>
    public static bool IsPending(TutorStep tutorStep) => IsWritten(Names[(int)tutorStep]) && IsUnmarked(tutorStep);

    /// <summary>Whether nobody has noted it as learnt. The word on fog is no lesson, and is noted all the same.</summary>
    public static bool IsUnmarked(TutorStep tutorStep) => Prefs.GetInt(Keys[(int)tutorStep], 1) > 0;

    public static void UpdateTutorState(TutorStep tutorStep, bool isPending) => UpdateTutorState(Names[(int)tutorStep], isPending);

    public static void UpdateTutorState(string tutorStep, bool isPending) => Prefs.SetInt($"{KeyPrefix}{tutorStep}", isPending ? 1 : 0);

    /// <summary>Whoever knows all that isn't taught it.</summary>
    public static void MarkDone(params ReadOnlySpan<TutorStep> lessons)
    {
        foreach (var lesson in lessons) UpdateTutorState(lesson, isPending: false);
    }

    /// <summary>What it gives is his from now on, and only once.</summary>
    public static void Learn(TutorStep lesson)
    {
        if (!IsPending(lesson)) return;
        MarkDone(lesson);
        foreach (var gift in Lessons.GetTutorAtomData($"{lesson}")!.gives) Guard.Call(Instance, _ => gift.OnLeftOut());
    }

    /// <summary>He learns it without being taught.</summary>
    static void LeaveOut(TutorStep lesson)
    {
        Learn(lesson);
        Feature.Tell(it => it.OnLessonLeftOut(lesson));
    }

    /// <summary>He may have missed the moment of a lesson, or left before its turn. Nothing stays shut because of that.</summary>
    internal static void LeaveOutWhatLiesBehind()
    {
        foreach (var data in Lessons.Values.Where(static it => it.behind.Length > 0).OrderBy(static it => it.turn))
            if (Enum.Parse<TutorStep>(data.Name) is var lesson && IsPending(lesson) && LessonTerms.Hold(data.behind, moment: "")) LeaveOut(lesson);
    }

    /// <summary>Whoever has played before is taught nothing; only the island is new to all.</summary>
    public static void SpareVeteran() =>
        MarkDone([.. Enum.GetValues<TutorStep>().Where(static step => step != None && !$"{step}".StartsWith("Tip_DemonIsland", StringComparison.Ordinal))]);

    /// <summary>Whether this player began with the lessons. Nobody else is taught what he knows.</summary>
    public static bool CheckNewPlayer()
    {
        if (_isNewPlayer is { } known) return known;
        _isNewPlayer = Prefs.GetInt(KeyFirstGamePlay) > 0;
        if (_isNewPlayer == false) SpareVeteran();
        return _isNewPlayer == true;
    }
}

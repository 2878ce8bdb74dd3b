namespace Corvalis.Brambleton;

/// <remarks>Lessons.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>The player knows all that lessons and the owl teach, as if he had played before there were any. Nor does today's news come in his way.</summary>
    public static void SkipLessons()
    {
        if (UI_TutorManager.IsTutoring) UI_TutorManager.StopCurrentTutor();
        UI_TutorManager.MarkDone([.. Enum.GetValues<TutorStep>().Where(static step => step != TutorStep.None)]);
        Feature.Tell(static it => it.OnVeteran());
        CommonUISystem.SkipsNews = true;
        Game.TutorialOn = false;
        if (Game.CurrentLevel is { } level) CommonUISystem.Instance.ResetHud(level.Data);
    }

    /// <summary>The player knows nothing any more of what some lessons teach.</summary>
    /// <param name="lessons">How their names begin: "Tip_DemonIsland_".</param>
    public static void Teach(string lessons)
    {
        foreach (string lesson in Enum.GetNames<TutorStep>().Where(name => name.StartsWith(lessons, StringComparison.Ordinal))) UI_TutorManager.UpdateTutorState(lesson, isPending: true);
    }

    /// <summary>A lesson begins, whether or not it has been learnt; the one that runs makes way for it.</summary>
    public static void ShowLesson(string name)
    {
        if (UI_TutorManager.IsTutoring) UI_TutorManager.StopCurrentTutor();
        UI_TutorManager.RunTutorWithName(name);
        if (!UI_TutorManager.IsTutoring) throw new FormatException($"There is no lesson {name}, or a panel is in its way.");
    }

    /// <summary>Tells how the town fell asleep.</summary>
    public static void PlayStory() => ChangeAnimation.Play();
}

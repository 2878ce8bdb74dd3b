namespace Corvalis.Brambleton;

/// <remarks>What shows itself unasked, without waiting for its turn.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>A lesson begins, whether or not it has been learnt; the one that runs makes way for it.</summary>
    public static void ShowLesson(string name)
    {
        if (UI_TutorManager.IsTutoring) UI_TutorManager.StopCurrentTutor();
        UI_TutorManager.RunTutorWithName(name);
        if (!UI_TutorManager.IsTutoring) throw new FormatException($"There is no lesson {name}, or a panel is in its way.");
    }

    /// <summary>A feature greets the player with all that is due today.</summary>
    /// <param name="feature">The name of its class: "TodayFeature".</param>
    public static void ShowGreeting(string feature)
    {
        Turn[] due = [.. Feature.GreetingsOf(feature).Where(static it => it.IsDue())];
        if (due.Length == 0) throw new FormatException($"No greeting of {feature} is due.");
        foreach (var greeting in due) greeting.Show();
    }
}

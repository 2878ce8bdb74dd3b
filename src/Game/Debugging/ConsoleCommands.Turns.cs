namespace Corvalis.Brambleton;

/// <remarks>Greetings, without waiting for their turn.</remarks>
public static partial class ConsoleCommands
{
    /// <summary>A feature greets the player with all that is due today.</summary>
    /// <param name="feature">The name of its class: "GiftsFeature".</param>
    public static void ShowGreeting(string feature)
    {
        Turn[] due = [.. Feature.GreetingsOf(feature).Where(static it => it.IsDue())];
        if (due.Length == 0) throw new FormatException($"No greeting of {feature} is due.");
        foreach (var greeting in due) greeting.Show();
    }
}

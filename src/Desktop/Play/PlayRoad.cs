using System.Collections;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Takes whoever plays by a script to a place, by the game's own way.</summary>
static class PlayRoad
{
    /// <summary>Game time after which a place counts as never reached.</summary>
    const int Patience = 60 * Clock.Rate;

    static bool CanPlay => Board.Exists;

    /// <summary>Goes on from the start until a place can be played.</summary>
    public static IEnumerable Enter() => WaitFor(static () => CanPlay, "No place can be played");

    public static IEnumerable GoTo(string place)
    {
        if (!Game.Open(place)) throw new PlayMistake($"There is no level {place}.");
        yield return null;
        foreach (var step in WaitFor(() => Scenes.Loaded == place || Game.CurrentLevelID == place && CanPlay, $"{place} can't be played")) yield return step;
    }

    static IEnumerable WaitFor(Func<bool> isThere, string trouble)
    {
        for (int i = 0; !isThere(); i++)
        {
            if (i == Patience) throw new PlayMistake($"{trouble}: the game stands in {Scenes.Loaded}.");
            yield return null;
        }
    }
}

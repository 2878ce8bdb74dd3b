using System.Collections;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Takes whoever plays by a script to a place, by the game's own way.</summary>
static class PlayRoad
{
    /// <summary>Game time after which a place counts as never reached.</summary>
    const int Patience = 60 * Clock.Rate;

    static bool CanPlay => Game.IsPlayable && !InLevel_UIEventHandler.IsAnnouncingGoal && !CommonUISystem.Instance.IsOpeningCloudShowing;

    /// <summary>Goes on from the start until a place can be played, or the game says why it can't.</summary>
    public static IEnumerable Enter()
    {
        foreach (var step in WaitFor(static () => CanPlay || Game.HasFailed || Interface.Find("enterBtn"), "Nobody is let in")) yield return step;
        var button = Interface.Find("enterBtn");
        if (button) button.Tapped!();
        foreach (var step in WaitFor(static () => CanPlay || Game.HasFailed, "No place can be played")) yield return step;
    }

    public static IEnumerable GoTo(string place)
    {
        foreach (var step in WaitFor(static () => Game.IsLoaded, "The game isn't there")) yield return step;
        if (!Game.GoTo(place)) throw new PlayMistake($"There is no level {place}.");
        foreach (var step in WaitFor(() => Scenes.Loaded == place || Game.CurrentLevelID == place && CanPlay, $"{place} can't be played")) yield return step;
    }

    /// <summary>From home up the hill, through a level, and home again with its gifts, by drags and taps alone.</summary>
    public static IEnumerable Win(string name)
    {
        const int MostMinutes = 60;
        var level = LevelDataManager.LevelData.GetValueOrDefault($"Level_{name}") ?? throw new PlayMistake($"There is no level {name}.");
        if (!level.IsUnLock) throw new PlayMistake($"{name} isn't open yet.");
        int end = Clock.Frame + MostMinutes * 60 * Clock.Rate;
        foreach (var step in new GreedyPlayer().Win(level.LevelIndex))
        {
            if (Clock.Frame > end) throw new PlayMistake($"{name} isn't won after an hour.");
            yield return step;
        }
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

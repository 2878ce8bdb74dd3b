using System.Diagnostics;

namespace Corvalis.Brambleton;

/// <remarks>How everything is read behind the loading screen.</remarks>
public sealed partial class Game
{
    const float SecondsToDailyStart = 10;

    static bool _hasStartedLoading;

    /// <summary>Whether all definitions and the player's data are there.</summary>
    public static bool IsLoaded { get; private set; }

    /// <summary>Begins at the very beginning, as a double click does.</summary>
    public static void StartUp()
    {
        GameScenes.Define();
        Scenes.Load(GameScenes.AppLoader);
    }

    /// <summary>Steps are done back to back, but for those after which the loading screen is drawn.</summary>
    static IEnumerator<Wait?> Coroutine_LoadGameData()
    {
        yield return null;
        var times = new List<string>();
        int next = 0;
        while (next < StartUpSteps.All.Length)
        {
            var step = StartUpSteps.All[next];
            long begin = Stopwatch.GetTimestamp();
            bool isDone = Take(step, next + 1);
            times.Add($"{step.Label} {Stopwatch.GetElapsedTime(begin).TotalMilliseconds:0.0}");
            if (isDone) next++;
            if (!isDone || step.EndsFrame) yield return null;
        }
        DEBUG.LogFormat("Start-up steps, in milliseconds: {0}", string.Join(", ", times));

        LoadScript.CleanUpAfterLoad();
        MatchObjectDefinition.CleanUpAfterLoad();
        yield return null;
        IsLoaded = true;

        yield return Wait.Seconds(SecondsToDailyStart);
        LocalDB.CheckNewDay();
    }

    /// <summary>A step that fails is skipped, and its share of the bar stays empty.</summary>
    /// <returns>False if it has to be called again.</returns>
    static bool Take(StartUpStep step, int number)
    {
        if (GameLoader.Exists) GameLoader.Instance.TryShowDebugLoadText(step.Label);
        try
        {
            float share = step.Work();
            LoadScript.IncLoadProgress(step.Bar, share);
            return share >= 1;
        }
        catch (Exception exception)
        {
            EngineLog.Error($"[InitializeNextScript error]scriptCount:::{number}, error msg:::{exception.Message}, error stack trace:::{exception.StackTrace}");
            return true;
        }
    }
}

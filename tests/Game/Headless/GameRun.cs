using System.Collections;

namespace Corvalis.Brambleton.Tests;

/// <summary>One run of the program; an error that it logs fails the test.</summary>
sealed class GameRun : IDisposable
{
    const int Patience = 1200;

    readonly LoggedErrors _errors;
    readonly TemporaryFolder? _own;

    /// <param name="folder">Where the game is saved; null for a folder that goes with the run.</param>
    /// <param name="now">What the player's clock shows.</param>
    /// <param name="isTaught">Newcomers get lessons, which would lie over whatever a test looks at.</param>
    /// <param name="world">Puts the game into a world that answers it.</param>
    public GameRun(string? folder = null, bool isTaught = false, DateTime? now = null, Action? world = null)
    {
        folder ??= (_own = new()).Path;
        FreshStatics.Restore();
        world?.Invoke();
        if (now is { } time) Clock.Set(new(time, TimeSpan.Zero));
        _errors = [];
        QVFileHandler.PersistentPath = folder;
        OpenSaves(folder);
        if (!isTaught)
        {
            UI_TutorManager.MarkDone(Enum.GetValues<TutorStep>());
            NewTutorTaskSystem.FinishAllNewTutorTask();
        }
        CommonUISystem.SkipsNews = true;
        Game.StartUp();
    }

    /// <summary>Looks on while somebody plays.</summary>
    public Action? AfterFrame { get; set; }

    public void Step(int frames)
    {
        for (int i = 0; i < frames; i++) Step();
    }

    /// <summary>Does what somebody wants to do, step by step.</summary>
    /// <returns>Whether there was anything.</returns>
    public bool Do(IEnumerable? steps)
    {
        foreach (var _ in steps ?? Array.Empty<object>()) Step();
        return steps is not null;
    }

    public void Until(Func<bool> isThere)
    {
        for (int i = 0; i < Patience && !isThere(); i++) Step();
        Assert.True(isThere());
    }

    public string[] TakeErrors()
    {
        string[] errors = [.. _errors];
        _errors.Clear();
        return errors;
    }

    public void Enter()
    {
        Until(() => Interface.Find("enterBtn"));
        Interface.Find("enterBtn")!.Tapped!();
        Until(() => Game.IsPlayable);
    }

    public void Dispose()
    {
        FrameLoop.Quit();
        QVSyncManager.Instance?.Dispose();
        _own?.Dispose();
        Assert.Empty(_errors);
    }

    void Step()
    {
        FrameLoop.Step();
        AfterFrame?.Invoke();
    }

    static void OpenSaves(string folder)
    {
        try
        {
            QVSyncManagerSQLite.Open(folder);
        }
        catch (SaveStoreException trouble)
        {
            Game.Refuse(trouble);
        }
    }
}

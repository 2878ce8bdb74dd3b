namespace Corvalis.Brambleton.Desktop;

/// <summary>Plays a script in the real game, on a clock of its own: as fast as it can, or in a window so that one can watch.</summary>
sealed class PlayRun(GameWindow window, CommandLine commandLine)
{
    /// <summary>In milliseconds: the system may want the game to end meanwhile.</summary>
    const int LongestWait = 100;

    /// <summary>Without a window, only each tenth frame is drawn: enough to meet what can't be drawn.</summary>
    const int FramesToPicture = 10;

    readonly WindowEvents _events = new(window);
    readonly PlayPictures _pictures = new(window, commandLine.Pictures);
    readonly PlayFrames _measured = new(window);
    int _frames;

    public void Run(string script)
    {
        Clock.Set(commandLine.Date ?? Now);
        using var file = script == CommandLine.StandardInput ? null : File.OpenText(script);
        var lines = file ?? Console.In; // closing that would wait for a line that may never come
        new PlayScript(new(_pictures, _measured), Step).Run(() => ReadLine(lines));
        _pictures.SaveFilms();
    }

#pragma warning disable RS0030 // From here on, the game's own clock goes on by itself.
    static DateTimeOffset Now => DateTimeOffset.Now;
#pragma warning restore RS0030

    /// <summary>The game stands still meanwhile, but not its window.</summary>
    string? ReadLine(TextReader lines)
    {
        var line = Task.Run(lines.ReadLine);
        while (!line.IsCompleted && !FrameLoop.HasEnded)
            if (commandLine.IsShown) ShowWindow();
            else Task.WaitAny([line], LongestWait);
        return line.IsCompleted ? line.Result : null;
    }

    /// <summary>The script's clock may run far ahead of the disk, which would look broken then.</summary>
    void Step()
    {
        if (_measured.IsMeasuring) _measured.Step();
        else FrameLoop.Step();
        if (QVSyncManager.Instance is { IsConnected: true } saves) saves.Flush();
        if (commandLine.IsShown) ShowWindow();
        else if (!_measured.IsMeasuring && ++_frames % FramesToPicture == 0) window.Draw(Game.Draw);
    }

    void ShowWindow()
    {
        _events.PumpWithoutInput();
        window.Draw(Game.Draw);
        window.Present();
    }
}

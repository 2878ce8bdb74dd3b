using System.Collections;

namespace Corvalis.Brambleton.Desktop;

/// <summary>
/// Plays in place of a player. Each line happens when the one before is done, and is answered at once:
/// <code>
/// enter                     goes on from the start until a place can be played
/// level Level_Home_Ex       goes to a level, or home
/// win 7_1                   goes up the hill, wins a level and comes home, by drags and taps alone
/// wait 2.5                  lets seconds of game time pass
/// tap 960 540               also: hold X Y SECONDS, drag X Y X2 Y2, on the logical screen: 1920 by 1080 in a window of 16:9
/// dragcell 2 4 2 3          also: tapcell X Y, and tapthing Life_Orb_1_Root for one of a kind, wherever it lies
/// work 14 5                 taps a thing, and the first button that opens over it
/// press settingBtn          taps the widget with this name or text
/// tour                      opens everything that stands on the screen, with all its pages; "tour NAME" puts pictures of it on one sheet
/// wheel -3                  turns the wheel; forward comes nearer
/// key Escape                also: type TEXT
/// size 1024 768             changes the window
/// state                     says how the game stands, in a line of JSON
/// objects Vuzozuzazed_1     says what stands on the board; without a name, all of it
/// frames                    says how long the frames since the last such line took, and how much garbage they made
/// land                      shows which land is awake (.), asleep (:) or in fog (?), row by row from the top
/// shot merged               saves a picture to pictures/merged.png; also: shot FOLDER/FILE.png
/// expect 2 3 Rose           it is an error if no rose stands there
/// see Modal_Shop            it is an error if no such widget can be seen
/// console TEXT              a command of the developer console
/// quit                      as does the end of the script; "kill" saves nothing
/// </code>
/// Lines with numbers happen in those frames, side by side. They count from the start, or after a plus from the last line without one:
/// <code>
/// +1 cell 2 4               the pointer is over the middle of a cell; "over settingBtn" over a widget
/// +2 down
/// +4 glide 2 3 10           the pointer moves to another cell within ten frames
/// +40 up
/// +1-140 film merge 6       puts every sixth picture on one sheet
/// </code>
/// </summary>
sealed class PlayScript(PlayCommands commands, Action step)
{
    readonly List<PlayLine> _gathered = [];
    int _frame;

    /// <summary>Plays until the script ends, or the game.</summary>
    public void Run(Func<string?> readLine)
    {
        Step();
        for (int number = 1; !FrameLoop.HasEnded && readLine() is { } text; number++)
            if (PlayLine.Read(number, text) is { } line) Take(line);
        PlayGathered();
    }

    /// <summary>Lines for certain frames are gathered until one comes that has to wait for them.</summary>
    void Take(PlayLine line)
    {
        if (line.HasFrame)
        {
            _gathered.Add(line.CountsFromNow ? line.Later(_frame - 1) : line);
            return;
        }
        PlayGathered();
        _gathered.Add(line.Later(_frame));
        PlayGathered();
    }

    void PlayGathered()
    {
        var coming = new Queue<PlayLine>(_gathered.OrderBy(line => line.First));
        var running = new List<(PlayLine Line, IEnumerator Steps)>();
        _gathered.Clear();
        while (!FrameLoop.HasEnded)
        {
            while (coming.TryPeek(out var next) && next.First <= _frame) running.Add((coming.Dequeue(), Begin(next).GetEnumerator()));
            running.RemoveAll(it => !TryAdvance(it.Line, it.Steps));
            if (coming.Count + running.Count == 0) return;
            Step();
        }
    }

    /// <summary>Nothing happens before the first step, so that whatever is wrong with the line comes to light there.</summary>
    IEnumerable Begin(PlayLine line)
    {
        if (line.First < _frame) throw new PlayMistake($"Frame {line.First} is over.");
        foreach (var step in commands.Begin(line)) yield return step;
    }

    /// <returns>Whether it goes on in the next frame.</returns>
    static bool TryAdvance(PlayLine line, IEnumerator steps)
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception mistake) when (mistake is PlayMistake or IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"Line {line.Number}, '{line.Text}': {mistake.Message}");
            return false;
        }
    }

    void Step()
    {
        step();
        _frame++;
    }
}

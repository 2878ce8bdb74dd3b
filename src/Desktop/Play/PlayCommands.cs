/*
 * Turns the name of a script line into the steps that carry it out. Begin looks the name up in a
 * table and gives back a sequence; whoever runs the script takes one step after another, and each
 * null yielded stands for a frame that passes. Do acts and lets a frame pass, Look acts without
 * using one, and longer commands string together the steps of others. Mistakes in a line come as
 * PlayMistake.
 */
using System.Collections;

namespace Corvalis.Brambleton.Desktop;

/// <summary>What the lines of a play script do. Each step of a command takes a frame.</summary>
sealed class PlayCommands
{
    /// <summary>
    /// Shared by all commands, so "down", "glide" and "up" on separate lines move one and the same
    /// pointer.
    /// </summary>
    readonly PlayHand _hand = new();
    readonly PlayPictures _pictures;
    /// <summary>
    /// The numbers given to a line are places of words, and a point or cell takes two: "hold 300
    /// 200 1.5" has its point at 0 and its seconds at 2. What stands outside a lambda passed to Do
    /// or Look is read in Begin already; what stands inside waits for the first step.
    /// </summary>
    readonly Dictionary<string, Func<PlayLine, IEnumerable>> _all;

    public PlayCommands(PlayPictures pictures, PlayFrames measured)
    {
        _pictures = pictures;
        _all = new()
        {
            ["enter"] = static _ => PlayRoad.Enter(),
            ["level"] = static line => PlayRoad.GoTo(line.Word(0)),
            ["win"] = static line => PlayRoad.Win(line.Word(0)),
            ["wait"] = static line => Wait(line.Frames(0)),

            ["tap"] = line => _hand.Tap(line.Point(0)),
            ["hold"] = line => _hand.Hold(line.Point(0), line.Frames(2)),
            ["drag"] = line => _hand.Drag(line.Point(0), line.Point(2)),
            ["tapcell"] = line => TapCell(line.Cell(0)),
            ["tapthing"] = line => TapCell(PlayTargets.CellOf(line.Word(0))),
            ["work"] = line => Work(line.Cell(0)),
            ["dragcell"] = line => DragCell(line.Cell(0), line.Cell(2)),
            ["press"] = line => _hand.Tap(PlayTargets.Button(line.Rest).PlaceOnScreen),
            ["tour"] = line => new PlayTour(_hand, look: () => { if (line.Rest != "") _pictures.AddToFilm(line.Rest, isWhole: true); }).Go(),
            ["wheel"] = static line => Do(() => Input.Turn(line.Value(0))),
            ["key"] = static line => Do(() => Input.Strike(line.Key(0))),
            ["size"] = line => Do(() => _pictures.Resize((int)line.Value(0), (int)line.Value(1))),
            ["type"] = static line => Do(() => Input.Type(line.Rest)),

            ["cell"] = line => Do(() => _hand.Move(PlayTargets.Cell(line.Cell(0)))),
            ["over"] = line => Do(() => _hand.Move(PlayTargets.Widget(line.Rest).PlaceOnScreen)),
            ["down"] = _ => Do(_hand.Press),
            ["glide"] = line => _hand.Glide(PlayTargets.Cell(line.Cell(0)), (int)line.Value(2)),
            ["up"] = _ => Do(_hand.Release),

            ["console"] = static line => Do(() => Console.WriteLine(Tell(line.Rest))),
            ["objects"] = static line => Look(() => Console.WriteLine(PlayReport.Objects(line.Rest))),
            ["frames"] = _ => Look(() => Console.WriteLine(measured.Tell())),
            ["land"] = static _ => Look(static () => Console.WriteLine(PlayReport.Land())),
            ["state"] = static _ => Look(static () => Console.WriteLine(PlayReport.State())),
            ["see"] = static line => Look(() => PlayTargets.Widget(line.Rest)),
            ["expect"] = static line => Look(() => PlayTargets.Expect(line.Cell(0), line.Word(2))),
            ["shot"] = line => Look(() => _pictures.Save(line.Rest)),
            ["film"] = Film,

            ["end"] = static _ => Look(FrameLoop.End),
            ["quit"] = static _ => Look(FrameLoop.End),
            ["kill"] = static _ => Look(AbruptEnd.Come),
        };
    }

    /// <exception cref="PlayMistake">It can't be carried out; that may also show in one of its steps.</exception>
    public IEnumerable Begin(PlayLine line) => _all.TryGetValue(line.Name, out var command)
        ? command(line)
        : throw new PlayMistake($"There is no command '{line.Name}'.");

    /// <summary>The view may have to go there first.</summary>
    IEnumerable TapCell((int X, int Y) cell)
    {
        // Called for its effect on the view, not for its result. The grip is looked up after a
        // frame has passed, as a place found earlier could be out of date.
        PlayTargets.Cell(cell);
        yield return null;
        foreach (var step in _hand.Tap(PlayTargets.Grip(cell))) yield return step;
    }

    /// <summary>The first button of what opens over a thing.</summary>
    IEnumerable Work((int X, int Y) cell)
    {
        const int FramesUntilOpen = 60; // the view may go there first
        foreach (var step in TapCell(cell)) yield return step;
        foreach (var step in Wait(FramesUntilOpen)) yield return step;
        // Looked up after the waiting, since the button isn't there before the tap has opened it.
        foreach (var step in _hand.Tap(PlayTargets.ButtonOverThings)) yield return step;
    }

    /// <summary>Looking for the one end may have moved the other, and beyond the land the view springs back.</summary>
    IEnumerable DragCell((int X, int Y) from, (int X, int Y) to)
    {
        PlayTargets.Cell(from);
        PlayTargets.Cell(to);
        yield return null;
        var grip = PlayTargets.Grip(from, isLifted: true);
        // The pointer ends as far from the second cell as it began from the first. With a grip at
        // (310, 190) and cells at (300, 200) and (400, 200) it goes to (410, 190), so the thing
        // lands where it is meant to.
        foreach (var step in _hand.Drag(grip, PlayTargets.OnScreen(to) + grip - PlayTargets.OnScreen(from))) yield return step;
    }

    /// <summary>
    /// With 0 frames it is over at once, and no frame passes.
    /// </summary>
    static IEnumerable Wait(int frames)
    {
        for (int i = 0; i < frames; i++) yield return null;
    }

    /// <summary>The game gets to know it in this frame.</summary>
    static IEnumerable Do(Action action)
    {
        action();
        yield return null;
    }

    /// <summary>Builds for players have no console until a script wants one.</summary>
    static string Tell(string command)
    {
        if (!DeveloperConsole.Exists) DeveloperConsole.Build();
        return DeveloperConsole.Instance.Run(command);
    }

    /// <summary>
    /// Yields nothing, so the look takes no frame. It still happens when the first step is asked
    /// for and not when the command begins, because this is an iterator.
    /// </summary>
    static IEnumerable Look(Action look)
    {
        look();
        yield break;
    }

    /// <summary>
    /// Adds a picture at every so many frames, the first and last frame of the line included.
    /// "5-140 film merge 6" lasts 136 frames and takes pictures at i = 0, 6 and so on up to 132,
    /// which makes 23. A line without frames has First and Last at 0 and gives a single picture.
    /// </summary>
    IEnumerable Film(PlayLine line)
    {
        for (int i = 0; i <= line.Last - line.First; i++)
        {
            if (i % (int)line.Value(1) == 0) _pictures.AddToFilm(line.Word(0));
            yield return null;
        }
    }
}

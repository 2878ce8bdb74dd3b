using System.Collections;

namespace Corvalis.Brambleton;

/// <remarks>What his hands can do: drag, tap, and bring into view what lies out of reach.</remarks>
public sealed partial class GreedyPlayer
{
    /// <summary>Takes a thing along with the pointer, and lets it go somewhere else.</summary>
    /// <param name="way">In units of the board.</param>
    public IEnumerable Drag(DrawnObject thing, Vector2 way)
    {
        foreach (var step in Reach(thing, way)) yield return step;
        if (!thing) yield break;
        var (from, end) = WayOf(thing, way);
        foreach (var step in _hand.Drag(from, end)) yield return step;
        foreach (var step in Wait(rest)) yield return step;
    }

    /// <summary>What doesn't go by that is left alone until something has changed.</summary>
    IEnumerable Touch(DrawnObject thing)
    {
        foreach (var step in Reach(thing, default)) yield return step;
        if (!thing) yield break;
        foreach (var step in Tap(Globals.GetGripOf(thing), rest * 4 / 5)) yield return step;
        if (thing) _tried.Add((thing, null));
    }

    IEnumerable Tap(Vector2 place, int framesAfter)
    {
        foreach (var step in _hand.Tap(place)) yield return step;
        foreach (var step in Wait(framesAfter)) yield return step;
    }

    /// <summary>What was in the way may have gone meanwhile.</summary>
    IEnumerable Wait()
    {
        foreach (var step in Wait(rest * 4 / 5)) yield return step;
        _tried.Clear();
    }

    static IEnumerable Wait(int frames)
    {
        for (int i = 0; i < frames; i++) yield return null;
    }

    /// <summary>Where the pointer takes a thing, and where it lets it go.</summary>
    static (Vector2 From, Vector2 To) WayOf(DrawnObject thing, Vector2 way)
    {
        var grip = Globals.GetGripOf(thing);
        return (grip, grip + OnScreen(way) - OnScreen(default));
    }

    /// <summary>Not under a button, and not where a dragged thing pushes the view on.</summary>
    static bool IsInReach(Vector2 place)
    {
        const float Border = .08f;
        var share = place / Screen.Size;
        return share.X is > Border and < 1 - Border && share.Y is > Border and < 1 - Border && !Pointer.FindAt(place);
    }

    /// <summary>Moves the view until a thing and its goal can be got at: farther away if they lie far apart, nearer if buttons still cover them.</summary>
    IEnumerable Reach(DrawnObject thing, Vector2 way)
    {
        const int MostTries = 6;
        const float Notches = 1.5f, Much = .5f, Little = 30;
        if (jumps)
        {
            (CameraManager.Instance.Position2D, CameraManager.Instance.Zoom) = (thing.Position2D + way / 2, Math.Max(5, 1.2f * way.Length()));
            yield return null;
            yield break;
        }
        for (int i = 0; i < MostTries && thing; i++)
        {
            var (from, to) = WayOf(thing, way);
            if (IsInReach(from) && IsInReach(to)) yield break;
            var (back, apart) = (Screen.Middle - (from + to) / 2, Vector2.Abs(to - from) / Screen.Size);
            bool isFar = Math.Max(apart.X, apart.Y) > Much;
            foreach (var step in isFar || back.Length() < Little ? Turn(isFar ? -Notches : Notches) : Pull(back)) yield return step;
        }
    }

    IEnumerable Turn(float notches)
    {
        _hand.Move(FindFreePlace(Screen.Middle));
        yield return null;
        Input.Turn(notches);
        yield return null;
    }

    /// <summary>Takes the view at a place that holds nothing, and draws it along.</summary>
    IEnumerable Pull(Vector2 way)
    {
        const float Longest = .6f;
        way = Vector2.Clamp(way, -Screen.Size * Longest, Screen.Size * Longest);
        var from = FindFreePlace(Screen.Middle - way / 2);
        return _hand.Drag(from, from + way);
    }

    /// <summary>The nearest place from which a drag takes the view along, and no thing.</summary>
    static Vector2 FindFreePlace(Vector2 near)
    {
        const int Steps = 24;
        var places = from row in Enumerable.Range(1, Steps - 1)
                     from column in Enumerable.Range(1, Steps - 1)
                     let place = Screen.Size * new Vector2(column, row) / Steps
                     orderby Vector2.DistanceSquared(place, near)
                     select place;
        return places.FirstOrDefault(static place => !Pointer.FindAt(place) && !HoldsThing(place), near);
    }

    static bool HoldsThing(Vector2 place)
    {
        var thing = Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y);
        return thing && thing!.IsInADraggableState();
    }
}

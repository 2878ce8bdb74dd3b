using System.Collections;

namespace Corvalis.Brambleton;

/// <summary>The hand of whoever plays without being a person. It is as quick as a player's, and each step of a gesture takes a frame.</summary>
public sealed class PlayHand
{
    const int TapFrames = 4;
    const int DragFrames = 20;
    const int RestFrames = 10;

    Vector2 _place;

    public void Move(Vector2 to)
    {
        _place = to;
        Input.Move(to);
    }

    public void Press() => Input.Press(_place);

    public void Release() => Input.Release(_place);

    public IEnumerable Tap(Vector2 at) => Hold(at, TapFrames);

    public IEnumerable Hold(Vector2 at, int frames)
    {
        Move(at);
        yield return null;
        Press();
        for (int i = 0; i < frames; i++) yield return null;
        Release();
        yield return null;
        yield return null; // what the tap called for begins
    }

    /// <summary>It rests before it lets go, so that the game has seen where it went.</summary>
    public IEnumerable Drag(Vector2 from, Vector2 to)
    {
        Move(from);
        yield return null;
        Press();
        for (int i = 0; i < TapFrames; i++) yield return null;
        foreach (var step in Glide(to, DragFrames)) yield return step;
        for (int i = 0; i < RestFrames; i++) yield return null;
        Release();
        yield return null;
        yield return null;
    }

    public IEnumerable Glide(Vector2 to, int frames)
    {
        var from = _place;
        for (int i = 1; i <= frames; i++)
        {
            Move(Vector2.Lerp(from, to, (float)i / frames));
            yield return null;
        }
    }
}

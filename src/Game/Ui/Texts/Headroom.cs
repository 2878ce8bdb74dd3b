namespace Corvalis.Brambleton;

/// <summary>The room that words over the board take. Whoever speaks later stands above those that are still being read, or below them if the bars are there.</summary>
sealed class Headroom : Component
{
    const int MostSteps = 6;
    const float Gap = .12f; // letters have broad edges

    static List<Headroom> _taken = [];

    Bounds _box;

    /// <param name="middle">Where the words would like to stand, once they have risen.</param>
    /// <returns>How much higher there is room for them.</returns>
    public static float Take(SceneObject words, Vector2 middle, Vector2 size)
    {
        const float Little = .01f;

        var box = Find(new(middle, size), isAbove: true);
        if (box.Center.Y > middle.Y && FloatingText.KeepOnScreen(box.Center, size).Y < box.Center.Y - Little) box = Find(new(middle, size), isAbove: false);
        words.Add<Headroom>(it => it._box = box);
        return box.Center.Y - middle.Y;
    }

    /// <summary>How far words can rise to their place without crossing others below it.</summary>
    public static float ClearRise(Vector2 middle, Vector2 size, float rise)
    {
        var place = new Bounds(middle, size);
        var way = place.Around(place with { Center = middle - new Vector2(0, rise) });
        foreach (var other in _taken)
            if (other.WayUp is var taken && taken.Max.Y <= place.Min.Y && taken.Intersects(way)) rise = MathF.Min(rise, place.Min.Y - taken.Max.Y);
        return rise;
    }

    /// <summary>Nobody stands in the way of those that are still rising.</summary>
    static Bounds Find(Bounds box, bool isAbove)
    {
        float half = box.Size.Y / 2 + Gap;
        for (int step = 0; step < MostSteps; step++)
        {
            int other = _taken.FindIndex(it => it.WayUp.Intersects(box));
            if (other < 0) break;
            var taken = _taken[other].WayUp;
            box = box with { Center = box.Center with { Y = isAbove ? taken.Max.Y + half : taken.Min.Y - half } };
        }
        return box;
    }

    /// <summary>Whether these words, which take no room themselves, cover others.</summary>
    public static bool IsTaken(WordsRenderer words)
    {
        if (_taken.Count == 0) return false;
        var box = new Bounds(words.SceneObject.Position.AsVector2(), words.Size);
        foreach (var other in _taken)
            if (other.WayUp.Intersects(box)) return true;
        return false;
    }

    /// <summary>Takes away all that is being read: something else wants to be looked at.</summary>
    public static void Hush()
    {
        foreach (var words in _taken.ToArray()) words.SceneObject.Destroy();
    }

    /// <summary>From where the words are now to where they will stand.</summary>
    Bounds WayUp => _box.Around(_box with { Center = SceneObject.Position.AsVector2() });

    protected override void OnCreated() => _taken.Add(this);

    protected override void OnDestroyed() => _taken.Remove(this);
}

namespace Corvalis.Brambleton;

/// <summary>In what the jobs of craftsmen differ.</summary>
/// <param name="Sound">Of its beginning.</param>
public sealed record JobKind(string Sound)
{
    /// <summary>A site becomes a building. What was done is lost if it is stopped.</summary>
    public static readonly JobKind Build = new("worker_build") { IsLong = true, CanBeStopped = true };

    /// <summary>A castle is emptied.</summary>
    public static readonly JobKind Collect = new("worker_dig") { Glints = true };

    public static readonly JobKind Dig = Collect;

    /// <summary>A mine is made ready for its next round.</summary>
    public static readonly JobKind Rebuild = new("worker_build") { IsLong = true };

    /// <summary>A step of something that is in the way.</summary>
    public static readonly JobKind Clear = new("work_appear") { IsClearing = true };

    /// <summary>Its last step. What it has cost is lost if it is stopped.</summary>
    public static readonly JobKind ClearAway = Clear with { IsLong = true, CanBeStopped = true };

    /// <summary>A clock hangs over it, and the player can hurry it: for dew, with a film, and for nothing at its end.</summary>
    public bool IsLong { get; private init; }

    public bool CanBeStopped { get; private init; }

    /// <summary>Something is just coming out.</summary>
    public bool Glints { get; private init; }

    /// <summary>Something goes out of the way, also behind an open panel. All else waits there for its end.</summary>
    public bool IsClearing { get; private init; }
}

namespace Corvalis.Brambleton;

/// <summary>A step that changes something over its time.</summary>
public abstract class ActionMotion : ActionStep
{
    public float Duration = 1;

    /// <summary>Whether its values are added to how things stand.</summary>
    public bool Relative = true;

    /// <summary>Whether it comes from there, and ends as things are now.</summary>
    public bool From;

    public override float Length => Duration;

    /// <param name="now">How it stands.</param>
    /// <param name="value">What is written down.</param>
    protected Action<float> Lead(Vector3 now, Vector3 value, Action<Vector3> show)
    {
        var far = Relative ? now + value : value;
        var (start, end) = From ? (far, now) : (now, far);
        var ease = EaseType.Curve();
        return time => show(Vector3.Lerp(start, end, ease(Duration > 0 ? Math.Clamp(time / Duration, 0, 1) : 1)));
    }
}

public sealed class ActionScale : ActionMotion
{
    public float X = 1, Y = 1;

    public override Action<float> Begin(SceneObject thing) => Lead(new(thing.Scale, 0), new(X, Y, 0), size => thing.Scale = size.AsVector2());
}

/// <summary>A way that isn't written down is none: so it may lead along one axis.</summary>
public sealed class ActionMove : ActionMotion
{
    public float? X, Y, Z;
    public bool UseWorldCoordinate;

    public override Action<float> Begin(SceneObject thing)
    {
        var now = UseWorldCoordinate ? thing.Position : thing.LocalPosition;
        var stay = Relative ? default : now;
        return Lead(now, new(X ?? stay.X, Y ?? stay.Y, Z ?? stay.Z), place =>
        {
            if (UseWorldCoordinate) thing.Position = place;
            else thing.LocalPosition = place;
        });
    }
}

public sealed class ActionRotate : ActionMotion
{
    public float Degrees;

    public override Action<float> Begin(SceneObject thing) => Lead(new(thing.Rotation), new(Degrees), turn => thing.Rotation = turn.X);
}

/// <summary>Lets a widget or a picture fade.</summary>
public sealed class ActionFade : ActionMotion
{
    public float Opacity = 1;

    public override Action<float> Begin(SceneObject thing)
    {
        var (widget, picture) = (thing.Get<Widget>(), thing.Get<Picture>());
        if (widget) return Lead(new(widget.Alpha), new(Opacity), it => widget.Alpha = it.X);
        return picture ? Lead(new(picture.Alpha), new(Opacity), it => picture.Alpha = it.X) : static _ => { };
    }
}

using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>A step of a written motion. It begins when the one before has ended, or at a time of its own.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "Do")]
[JsonDerivedType(typeof(ActionSequence), "All"), JsonDerivedType(typeof(ActionWait), "Wait"), JsonDerivedType(typeof(ActionCall), "Call")]
[JsonDerivedType(typeof(ActionScale), "Scale"), JsonDerivedType(typeof(ActionMove), "Move"), JsonDerivedType(typeof(ActionRotate), "Rotate")]
[JsonDerivedType(typeof(ActionFade), "Fade")]
public abstract class ActionStep
{
    /// <summary>Seconds after the beginning of its sequence; null to wait for the step before.</summary>
    public float? ParallelTime;

    public float DelayTime;
    public EaseType EaseType = EaseType.linear;

    /// <summary>In seconds, without its delay.</summary>
    public abstract float Length { get; }

    /// <summary>Looks how things stand, and returns what brings them to each moment from 0 to its length.</summary>
    public abstract Action<float> Begin(SceneObject thing);

    /// <summary>Plays it, and all that belongs to it.</summary>
    public Tween Run(SceneObject thing, string name = "GameAction")
    {
        float length = DelayTime + Length;
        Action<float>? show = null;
        return Tween.Value(thing, name, length, share =>
        {
            float time = share * length - DelayTime;
            if (time >= 0) (show ??= Begin(thing))(time);
        });
    }
}

/// <summary>Nothing happens.</summary>
public sealed class ActionWait : ActionStep
{
    public override float Length => 0;

    public override Action<float> Begin(SceneObject thing) => static _ => { };
}

/// <summary>Something happens at once.</summary>
public sealed class ActionCall : ActionStep
{
    /// <summary>Goes to the log.</summary>
    public string Log = "";

    /// <summary>Leads to another place.</summary>
    public string Scene = "";

    /// <summary>Whether the thing is there from now on.</summary>
    public bool? Activate;

    public bool Destroy;

    public override float Length => 0;

    public override Action<float> Begin(SceneObject thing)
    {
        if (Log != "") DEBUG.Log(Log);
        if (Activate is { } isActive) thing.Active = isActive;
        if (Destroy) thing.Destroy();
        if (Scene != "") Scenes.Load(Scene);
        return static _ => { };
    }
}

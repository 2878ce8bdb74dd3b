namespace Corvalis.Brambleton;

/// <summary>Where somebody goes.</summary>
public readonly record struct QVDestination(Vector3 position);

/// <summary>Lets something stroll from place to place, with a rest in between.</summary>
public sealed class QVWanderer : Component
{
    float speed, speedFactor;
    RangeF idleTimeRange = new(0, 0);
    Func<QVDestination>? getDestination;
    Routine? _loop;

    public QVWanderer() => StopWandering();

    /// <param name="speed">In units a second.</param>
    /// <param name="idleTimeRange">How many seconds it rests.</param>
    public void Init(float speed, float speedFactor, RangeF idleTimeRange, Func<QVDestination> getDestination) =>
        (this.speed, this.speedFactor, this.idleTimeRange, this.getDestination) = (speed, speedFactor, idleTimeRange, getDestination);

    public void StartWandering()
    {
        IsOn = true;
        StopRoutine(_loop);
        _loop = StartRoutine(Loop());
    }

    public void StopWandering()
    {
        IsOn = false;
        StopRoutine(_loop);
    }

    IEnumerator<Wait?> Loop()
    {
        while (IsOn && getDestination is not null)
        {
            yield return Wait.Seconds(idleTimeRange.Random());
            var walk = WanderLoop(getDestination().position);
            while (walk.MoveNext()) yield return walk.Current;
        }
    }

    /// <summary>Goes straight there. Who stands there already stays.</summary>
    IEnumerator<Wait?> WanderLoop(Vector3 destination)
    {
        while (true)
        {
            var way = destination - SceneObject.Position;
            float step = speed * speedFactor * Clock.FrameTime;
            if (way.Length() <= step) break;
            SceneObject.Position += Vector3.Normalize(way) * step;
            yield return null;
        }
        SceneObject.Position = destination;
    }
}

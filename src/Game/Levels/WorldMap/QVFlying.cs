namespace Corvalis.Brambleton;

/// <summary>Lets something bob up and down for as long as it is there.</summary>
public sealed class QVFlying : Component
{
    const string Bobbing = "Fly";

    float displacementY, animationDuration;
    RangeF animationDelayRange = new(0, 0);
    Routine? _loop;

    /// <param name="displacementY">How far up it goes.</param>
    /// <param name="animationDuration">Seconds for one way.</param>
    /// <param name="animationDelayRange">Seconds before it begins, so that a crowd isn't in step.</param>
    public QVFlying Init(float displacementY, float animationDuration, RangeF animationDelayRange)
    {
        (this.displacementY, this.animationDuration, this.animationDelayRange) = (displacementY, animationDuration, animationDelayRange);
        return this;
    }

    public void StartFlying()
    {
        StopFlying();
        _loop = StartRoutine(FlyingLoop());
    }

    public void StopFlying()
    {
        StopRoutine(_loop);
        Tween.Stop(SceneObject, Bobbing);
    }

    IEnumerator<Wait?> FlyingLoop()
    {
        yield return Wait.Seconds(animationDelayRange.Random());
        OrrinTween.MoveBy(SceneObject, Bobbing, animationDuration, 0, displacementY, LoopType.pingPong, EaseType.easeInOutQuad);
    }
}

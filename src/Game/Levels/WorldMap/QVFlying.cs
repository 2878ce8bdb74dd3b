namespace Corvalis.Brambleton;

/// <summary>Lets something bob up and down for as long as it is there.</summary>
public sealed class QVFlying : Component
{
    const string Bobbing = "Fly";

    /// <param name="displacementY">How far up it goes.</param>
    /// <param name="animationDuration">Seconds for one way.</param>
    public void StartFlying(float displacementY, float animationDuration)
    {
        StopFlying();
        OrrinTween.MoveBy(SceneObject, Bobbing, animationDuration, 0, displacementY, LoopType.pingPong, EaseType.easeInOutQuad);
    }

    public void StopFlying() => Tween.Stop(SceneObject, Bobbing);
}

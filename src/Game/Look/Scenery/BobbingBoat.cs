namespace Corvalis.Brambleton;

/// <summary>A boat that is only out for a sail. Whoever taps it makes it bob.</summary>
sealed class BobbingBoat : Component, IGameObjectInputListener
{
    const float Seconds = 1, Depth = .24f;

    public void On_GameObject_Tapped() => Bob();

    public void On_GameObject_DoubleTapped() => Bob();

    protected override void OnCreated() => SceneObject.Add<Collider>(static it => (it.Middle, it.Size) = (new(0, .4f), new(1, 1.3f)));

    void Bob()
    {
        Sounds.Play("object_drop");
        OrrinTween.PunchPosition(SceneObject, "Bob", Seconds, 0, -Depth);
    }
}

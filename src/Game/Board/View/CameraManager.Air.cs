namespace Corvalis.Brambleton;

/// <remarks>Some places have something in the air.</remarks>
public sealed partial class CameraManager
{
    SceneObject? _air;

    /// <summary>Hangs it before the view, and takes away what the last place had there.</summary>
    public void DisplayEventParticles()
    {
        const float Size = 2.5f;

        if (_air) _air.Destroy();
        _air = Game.Place.Air is { } air ? Templates.Find(air)?.Copy(SceneObject) : null;
        if (_air) _air.Scale = new(Size);
    }
}

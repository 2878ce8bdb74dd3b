namespace Corvalis.Brambleton;

/// <summary>Shifts something far away a little when the player leans, as long as the camera is still.</summary>
public sealed class AccelerometerParallaxLayer : Component
{
    const float K_ACCELEROMETER_CLAMP = 1;

    /// <summary>So much of the way back it goes in a frame while the camera moves.</summary>
    const float K_COLLAPSE_RATE = .3f;

    Vector3 m_startingLocalPosition;

    /// <summary>Units for a tilt of 1.</summary>
    public float m_acclerometerSensitivity { get; set; } = 1;

    protected override void OnStarted() => m_startingLocalPosition = SceneObject.LocalPosition;

    protected override void OnLateUpdate()
    {
        if (!Accelerometer.Exists) return;
        var shift = SceneObject.LocalPosition - m_startingLocalPosition;
        var tilt = Accelerometer.Instance;
        if (tilt.CameraConsideredStill)
        {
            var lean = Vector2.Clamp(tilt.CameraRestDeltaSmoothed, new(-K_ACCELEROMETER_CLAMP), new(K_ACCELEROMETER_CLAMP));
            shift = new(lean * m_acclerometerSensitivity, 0);
        }
        else shift *= 1 - K_COLLAPSE_RATE;
        SceneObject.LocalPosition = m_startingLocalPosition + shift;
    }
}

namespace Corvalis.Brambleton;

/// <summary>Lets something sway, turn and swell as long as it is on, though it is no thing of the board.</summary>
public sealed class Component_GameObjBaseAnimTween : Component
{
    const string Swing = "BaseAnimTween";

    Vector2? _size;
    float _delay;
    bool _isPlaying;

    /// <summary>The longest pause before it begins, in seconds; each is another.</summary>
    public float RandomAnimDelayMax { get; set; }

    /// <summary>Where it goes and comes back from, in units.</summary>
    public Vector2 TweenPos { get; set; }

    /// <summary>Seconds for one way.</summary>
    public float AnimTimePos { get; set; } = 1;

    /// <summary>Degrees.</summary>
    public float TweenRot { get; set; }

    public float AnimTimeRot { get; set; } = 1;

    /// <summary>How large it gets; 1 is as it is.</summary>
    public float TweenScale { get; set; } = 1;

    public float AnimTimeScale { get; set; } = 1;

    protected override void OnEnabled() => (_isPlaying, _delay) = (false, Globals.Random(RandomAnimDelayMax));

    protected override void OnUpdate()
    {
        if (_isPlaying || (_delay -= Clock.FrameTime) > 0) return;
        _isPlaying = true;
        if (TweenPos != default) Tween.Move(SceneObject, Swing, AnimTimePos, SceneObject.LocalPosition + new Vector3(TweenPos, 0), Ease.Soft).Swings = true;
        if (TweenRot != 0) Tween.Rotate(SceneObject, Swing, AnimTimeRot, SceneObject.Rotation + TweenRot, Ease.Soft).Swings = true;
        if (TweenScale == 1) return;
        SceneObject.Scale = _size ??= SceneObject.Scale; // it may have been stopped halfway
        Tween.Scale(SceneObject, Swing, AnimTimeScale, _size.Value * TweenScale, Ease.Soft).Swings = true;
    }

    protected override void OnDisabled() => Tween.Stop(SceneObject, Swing);
}

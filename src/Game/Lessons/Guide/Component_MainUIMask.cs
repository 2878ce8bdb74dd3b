namespace Corvalis.Brambleton;

/// <summary>Raises one control above the dusk. A hand taps on it until the player does.</summary>
public sealed class Component_MainUIMask : Component
{
    const float SecondsOfPlay = 2.5f, Speed = 6, Reach = .15f, Lift = .1f;

    readonly UIFinger FingerTF = new();
    Widget? forceUIComponent;
    float _time;

    public Component_MainUIMask()
    {
        Kit.Pin(SceneObject, .5f, .5f, FingerTF).SceneObject.Depth = UI_TutorManager.DepthOfTip;
        Pointer.WasTapped += TouchMask;
    }

    /// <summary>Whether the player has tapped the control.</summary>
    public bool IsTouchMask { get; private set; }

    /// <summary>Whether he has been shown it often enough.</summary>
    public bool TimesEnd => _time > 3 * SecondsOfPlay;

    public void SetForceUIWithFinger(Widget control)
    {
        (forceUIComponent, IsTouchMask, _time) = (control, false, 0);
        UI_TutorManager.Instance.HighLightUIItem(control);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (!forceUIComponent) return;
        _time += Clock.FrameTime;
        var size = forceUIComponent.Size;
        FingerTF.Tap(forceUIComponent.PlaceOnScreen + BesideWords(size), size.Y * Reach, size.Y * Lift * (1 + MathF.Sin(_time * Speed))); // never beside it
    }

    protected override void OnDestroyed()
    {
        Pointer.WasTapped -= TouchMask;
        if (UI_TutorManager.Exists) UI_TutorManager.Instance.EndHightLightUI();
    }

    /// <summary>What is wider than high has its words in the middle: there, the hand taps at the corner.</summary>
    static Vector2 BesideWords(Vector2 size) => size.X > size.Y * 1.5f ? new(size.X * .36f, 0) : default;

    void TouchMask(Widget tapped) => IsTouchMask |= forceUIComponent && (tapped == forceUIComponent || TutorControl.IsIn(tapped, forceUIComponent));
}

namespace Corvalis.Brambleton;

/// <summary>A hill as large as the screen. When more of it is awake, the new morning fades in over the last one.</summary>
sealed class Mornings : Widget
{
    const float SecondsOfMorning = .8f;

    readonly List<Drawing> _mornings = [];

    /// <param name="isNew">The player sees it happen.</param>
    public void Show(Action<SKCanvas, SKRect> paint, bool isNew)
    {
        var morning = Hold(new Drawing(Screen.Width, Screen.Height, paint) { Softness = .7f, IsSlow = true });
        _mornings.Add(morning);
        Resize();
        if (!isNew) ForgetOthers();
        else Tween.Value(morning.SceneObject, "Morning", SecondsOfMorning, share => morning.Alpha = share).Done = ForgetOthers;
    }

    protected override Vector2 Measure(float room) => Screen.Size;

    protected override void Arrange(Vector2 size)
    {
        foreach (var morning in _mornings) Put(morning, SKRect.Create(size.X, size.Y));
    }

    void ForgetOthers()
    {
        foreach (var old in _mornings.SkipLast(1)) old.SceneObject.Destroy();
        _mornings.RemoveRange(0, _mornings.Count - 1);
    }
}

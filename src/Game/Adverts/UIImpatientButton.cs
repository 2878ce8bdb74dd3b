using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A button that presses itself after a while, and says how soon: "Watch (5)".</summary>
public sealed class UIImpatientButton : UIAssembly
{
    /// <summary>The first number is to be read, too.</summary>
    const float Grace = .5f;

    readonly UIPrice _button;
    readonly Action _pressed;
    double? _end;
    int _shown = -1;

    public UIImpatientButton(Action pressed, float width)
    {
        _pressed = pressed;
        Whole = _button = new(Press, width);
    }

    public void Begin(float seconds)
    {
        _end = Clock.RealTime + seconds + Grace;
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (_end is not { } end) return;
        int left = Math.Max(0, (int)(end - Clock.RealTime));
        if (left != _shown) _button.Say("Script/Dialog_AutoToAd_Play", Green).Button.Text = Terms.Say("Script/Dialog_AutoToAd_Play", _shown = left);
        if (Clock.RealTime >= end) Press();
    }

    void Press()
    {
        _end = null;
        _pressed();
    }
}

using System.Collections.Frozen;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A small bar over a thing on the board, with a picture of what it counts.</summary>
public sealed class Component_ProgressMeter : Component
{
    /// <summary>Steps in which the bar is painted anew.</summary>
    const int Steps = 80;

    static readonly Vector2 Size = new(1.3f, .5f);

    static readonly FrozenDictionary<string, (string Icon, Tone Tone)> Looks = new Dictionary<string, (string, Tone)>
    {
        ["WorldUI_Slider_HealLand"] = ("2728", Green),
        ["WorldUI_Slider_Harvest"] = ("1f33e", Green),
        ["WorldUI_Slider_Build"] = ("1f528", Yellow),
        ["WorldUI_Slider_Emit"] = ("1f331", Green),
        ["WorldUI_Slider_Sleep"] = ("1f4a4", Blue),
        ["WorldUI_Slider_Fog"] = ("1f32b-fe0f", Violet),
        ["WorldUI_HP_Normal"] = ("1f49c", Red),
        ["WorldUI_DeadeningTile"] = ("1f319", Violet),
        ["WorldUI_TimedownMeter"] = ("23f0", Yellow),
    }.ToFrozenDictionary();

    MarkerRenderer _marker = null!;
    Action<Component_ProgressMeter>? _callback;
    Component_SpeedUpButton? m_speedUpComponent;

    /// <summary>The template of its bar, with or without the folder.</summary>
    public string Bar { get; set; } = "";

    /// <summary>0 is empty, 1 full.</summary>
    public float Value
    {
        get;
        set
        {
            bool looksAlike = (int)(value * Steps) == (int)(field * Steps);
            field = Math.Clamp(value, 0, 1);
            if (!looksAlike) _marker.Repaint();
        }
    }

    public string Text
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _marker.Repaint();
        }
    } = "";

    /// <param name="height">In units over its anchor, with which it goes along.</param>
    public static Component_ProgressMeter Create(SceneObject anchor, string bar, float height)
    {
        const float Lift = .3f;
        var made = new SceneObject(bar, anchor) { LocalPosition = new(0, height + Lift, 0) };
        return made.Add<Component_ProgressMeter>(it => it.Bar = bar);
    }

    /// <summary>Called in each frame, to set value and text.</summary>
    public Component_ProgressMeter CallOnUpdate(Action<Component_ProgressMeter> callback)
    {
        _callback = callback;
        return this;
    }

    /// <summary>Offers to hurry it; what that costs is asked for by whoever waits.</summary>
    public void TryInitSpeedUpButton(Action event_SpeedUpButtonClicked)
    {
        if (m_speedUpComponent) m_speedUpComponent.SceneObject.Destroy();
        m_speedUpComponent = Component_SpeedUpButton.Create(SceneObject, Size.X / 2, event_SpeedUpButtonClicked);
    }

    /// <summary>It was paid for: there is nothing more to hurry.</summary>
    public void ActivateSpeedUp()
    {
        if (m_speedUpComponent) m_speedUpComponent.SceneObject.Active = false;
        else GuiManager.ErrorMessage("Could not find the speed up button when trying to hide it.");
    }

    public void DetachProgressBar() => SceneObject.Destroy();

    protected override void OnCreated() => _marker = SceneObject.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Size, Paint));

    protected override void OnUpdate() => _callback?.Invoke(this);

    void Paint(SKCanvas canvas, SKRect box)
    {
        var (icon, tone) = Looks.GetValueOrDefault(Bar[(Bar.LastIndexOf('/') + 1)..], ("", Green));
        var bar = new SKRect(box.Left + box.Height * .6f, box.MidY - 13, box.Right - 2, box.MidY + 13);
        UIProgress.PaintBar(canvas, bar, Value, tone);
        canvas.Write(Text, bar, new(18, White, Tokens.Ink));
        if (icon != "") canvas.Picture(icon, SKRect.Create(box.Left, box.Top, box.Height, box.Height).Inset(4), shadow: 3);
    }
}

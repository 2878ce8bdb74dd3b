using System.Collections.Frozen;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A small bar over a thing on the board, with a picture of what it counts.</summary>
public sealed class Component_ProgressMeter : Component, IGameObjectInputListener
{
    /// <summary>Steps in which the bar is painted anew.</summary>
    const int Steps = 80;

    const string Pulse = "Pulse";

    const float UsualWidth = 1.3f, Height = .5f;

    /// <summary>Pixels on each side of the words.</summary>
    const float Margin = 10;

    static readonly TextStyle Words = new(21, White, Tokens.Night);

    static readonly FrozenDictionary<string, (string Icon, Tone Tone)> Looks = new Dictionary<string, (string, Tone)>
    {
        ["WorldUI_Slider_HealLand"] = ("2728", Green),
        ["WorldUI_Slider_Harvest"] = ("1f9fa", Green),
        ["WorldUI_Slider_Build"] = ("1f528", Yellow),
        ["WorldUI_Slider_Emit"] = ("1f331", Green),
        ["WorldUI_Slider_Sleep"] = ("1f4a4", Blue),
        ["WorldUI_Slider_Fog"] = ("1f32b-fe0f", Violet),
        ["WorldUI_Slider_HP_Normal"] = ("1f49c", Red),
        ["WorldUI_DeadeningTile"] = ("1f319", Violet),
        ["WorldUI_TimedownMeter"] = ("23f0", Yellow),
        ["WorldUI_TimedownMeter_Dupe"] = ("23f3", Yellow),
    }.ToFrozenDictionary();

    static List<Component_ProgressMeter> _all = [];

    MarkerRenderer _marker = null!;
    MarkerRenderer _icon = null!;
    WordsRenderer? _header;
    Action<Component_ProgressMeter>? _callback;
    Action? _tapped;
    Component_SpeedUpButton? m_speedUpComponent;

    /// <summary>What it takes with its buttons, in units.</summary>
    Bounds _room;

    /// <summary>Hangs beside the one that hurries.</summary>
    public WorldButton? SecondButton { get; set; }

    /// <summary>The template of its bar, with or without the folder.</summary>
    public string Bar { get; set; } = "";

    (string Icon, Tone Tone) Look => Looks.GetValueOrDefault(Bar[(Bar.LastIndexOf('/') + 1)..], ("", Green));

    /// <summary>In units, as its height.</summary>
    float Width { get; set; } = UsualWidth;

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
            FitWords();
            _marker.Repaint();
        }
    } = "";

    /// <summary>Counts down in its text, which is only written when a second is over.</summary>
    public long SecondsLeft
    {
        set
        {
            if (field == value) return;
            field = value;
            Text = UIGlobal.GetFormatTime(value);
        }
    } = -1;

    /// <summary>Stands at its left end; the template's own otherwise.</summary>
    public string Icon
    {
        get => field == "" ? Look.Icon : field;
        set
        {
            field = value;
            _icon.Repaint();
        }
    } = "";

    /// <summary>Stands over the bar: what is waited for, say.</summary>
    public string Header
    {
        get => _header ? _header.Text : "";
        set
        {
            if (!_header) _header = new SceneObject("Header", SceneObject) { LocalPosition = new(0, Height * .7f, 0) }
                .Add<WordsRenderer>(static it => (it.Layer, it.Style) = (BoardLayer.Texts, new(Small, White, Tokens.Ink)));
            _header.Text = value;
        }
    }

    /// <param name="height">In units over its anchor, with which it goes along.</param>
    public static Component_ProgressMeter Create(SceneObject anchor, string bar, float height, float width = UsualWidth)
    {
        const float Lift = .3f;
        var made = new SceneObject(bar, anchor) { LocalPosition = new(0, height + Lift, 0) };
        return made.Add<Component_ProgressMeter>(it => (it.Bar, it.Width) = (bar, width));
    }

    /// <summary>How high the bars reach that are seen over a place of the board, if any is; all in units.</summary>
    public static float? TopAt(Bounds place, Component_ProgressMeter? besides = null)
    {
        float? top = null;
        foreach (var meter in _all)
            if (meter != besides && meter._marker.Alpha > 0 && meter._room.Intersects(place)) top = MathF.Max(top ?? meter._room.Max.Y, meter._room.Max.Y);
        return top;
    }

    /// <summary>Called in each frame, to set value and text.</summary>
    public Component_ProgressMeter CallOnUpdate(Action<Component_ProgressMeter> callback)
    {
        _callback = callback;
        return this;
    }

    /// <summary>What it says can be tapped, too.</summary>
    public Component_ProgressMeter CallOnTap(Action callback)
    {
        _tapped = callback;
        SceneObject.Add<Collider>(it => it.Size = new(Width, Height));
        return this;
    }

    /// <summary>Off while a tap would bring nothing: what lies behind it can be had then.</summary>
    public bool IsTouchable
    {
        set
        {
            if (SceneObject.Get<Collider>() is var touched && touched && touched.IsOn != value) touched.IsOn = value;
        }
    }

    void IGameObjectInputListener.On_GameObject_Tapped() => _tapped?.Invoke();

    /// <summary>Lets it run out with the time that is left, and says when that is over.</summary>
    /// <param name="readTime">Called in each frame, with the clock to set.</param>
    public Component_ProgressMeter CountDown(Action<ProgressMeter_TimeDown> readTime)
    {
        var clock = SceneObject.Add<ProgressMeter_TimeDown>();
        return CallOnUpdate(_ => readTime(clock));
    }

    /// <summary>Offers to hurry it; what that costs is asked for by whoever waits.</summary>
    public void TryInitSpeedUpButton(Action event_SpeedUpButtonClicked)
    {
        if (m_speedUpComponent) m_speedUpComponent.SceneObject.Destroy();
        m_speedUpComponent = Component_SpeedUpButton.Create(SceneObject, _marker.Size.X / 2, event_SpeedUpButtonClicked);
    }

    /// <summary>In units; null when there is nothing to hurry.</summary>
    public Vector2? PlaceOfSpeedUpButton => m_speedUpComponent && m_speedUpComponent.SceneObject.Active ? m_speedUpComponent.SceneObject.Position.AsVector2() : null;

    /// <summary>It was paid for: there is nothing more to hurry.</summary>
    public void ActivateSpeedUp()
    {
        if (m_speedUpComponent) m_speedUpComponent.SceneObject.Active = false;
        else EngineLog.Error("Could not find the speed up button when trying to hide it.");
    }

    public void DetachProgressBar() => SceneObject.Destroy();

    /// <summary>Lets its picture beat, because the thing below waits for a tap.</summary>
    public void UpdateIslandFogProgressBarTween(bool flag)
    {
        Tween.Stop(_icon.SceneObject, Pulse);
        _icon.SceneObject.Scale = Vector2.One;
        if (flag) Tween.Scale(_icon.SceneObject, Pulse, .5f, new(1.25f), Ease.OutQuad).Swings = true;
    }

    protected override void OnEnabled() => _all.Add(this);

    protected override void OnDisabled() => _all.Remove(this);

    protected override void OnCreated()
    {
        _marker = SceneObject.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (new(Width, Height), Paint));
        _icon = new SceneObject("Icon", SceneObject) { LocalPosition = new((Height - Width) / 2, 0, 0) }
            .Add<MarkerRenderer>(it => (it.Size, it.Paint) = (new(Height), PaintIcon));
    }

    protected override void OnUpdate()
    {
        _callback?.Invoke(this);
        _room = _marker.Bounds;
        if (PlaceOfSpeedUpButton is { } button) _room = _room.Around(new(button, Component_SpeedUpButton.Size));
        if (SecondButton is var second && second && second.SceneObject.Active) _room = _room.Around(new(second.SceneObject.Position.AsVector2(), WorldButton.Size));
        _marker.Alpha = _icon.Alpha = GoodsShipManager.HasShipOver(SceneObject) || IsBelowAnother() ? 0 : UIPanel_MainPanel.Clearance(_marker.Bounds);
        if (m_speedUpComponent) m_speedUpComponent.Alpha = _marker.Alpha;
        if (SecondButton) SecondButton.IsShown = _marker.Alpha > 0;
        if (_header) _header.Alpha = TopAt(new(_header.SceneObject.Position.AsVector2(), _header.Size), besides: this) is null ? _marker.Alpha : 0;
    }

    /// <summary>Bars that would cover each other can't be read: a button goes first, then the foremost, which a lesson may be about, then whoever was there first.</summary>
    bool IsBelowAnother()
    {
        float depth = SceneObject.Position.Z;
        bool isOlder = false;
        for (int i = _all.Count - 1; i >= 0; i--)
        {
            var other = _all[i];
            if (other == this)
            {
                isOlder = true;
                continue;
            }
            if (other._marker.Alpha <= 0 || !other._room.Intersects(_room)) continue;
            float itsDepth = other.SceneObject.Position.Z;
            if (other.IsButton != IsButton ? other.IsButton : itsDepth != depth ? itsDepth < depth : isOlder) return true;
        }
        return false;
    }

    bool IsButton => m_speedUpComponent || SceneObject.Get<Collider>() is var touched && touched && touched.IsOn;

    /// <summary>Some languages need a longer bar. It doesn't shrink again: else it would tremble while it counts.</summary>
    void FitWords()
    {
        float width = (Words.Measure(Text) + 2 * Margin) / MarkerRenderer.PixelsPerUnit + Height * .7f;
        if (width <= _marker.Size.X) return;
        _marker.Size = new(width, Height);
        _icon.SceneObject.LocalPosition = new((Height - width) / 2, 0, 0);
        if (m_speedUpComponent) m_speedUpComponent.SceneObject.LocalPosition = new(width / 2, 0, -.1f);
        if (SceneObject.Get<Collider>() is var touched && touched) touched.Size = _marker.Size;
    }

    void Paint(SKCanvas canvas, SKRect box)
    {
        const float Radius = 15;

        float room = box.Height * .6f;
        var bar = Icon == "" ? new SKRect(box.Left + room / 2, box.MidY - Radius, box.Right - room / 2, box.MidY + Radius)
            : new SKRect(box.Left + room, box.MidY - Radius, box.Right - 4, box.MidY + Radius);
        canvas.Shadow(bar, Radius, 3, 110);
        UIProgress.PaintBar(canvas, bar, Value, Look.Tone);
        canvas.Rim(bar, Radius, 2, White.WithAlpha(60), White.WithAlpha(130));
        canvas.Write(Text.Replace(' ', '\u00A0'), SKRect.Inflate(bar, -Margin, 0), Words); // there is no room for a second line
    }

    void PaintIcon(SKCanvas canvas, SKRect box)
    {
        if (Icon != "") canvas.Picture(Icon, box.Inset(4), shadow: 3);
    }
}

using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A flame rises from where power was gained, and flies in an arc to the fog that asks for it.</summary>
sealed class PowerFlight
{
    const float Rise = .8f; // units
    const float UnitsASecond = 7;
    const float Flame = 80; // pixels

    static readonly TextStyle Words = new(44, White, Green.Edge);

    readonly Component_FogArea _area;
    readonly Vector2 _start;
    readonly Vector2 _end;
    readonly float _bend;
    readonly float _seconds;
    readonly float _pace;
    readonly bool _isFollowed;
    readonly Vector2 _view = CameraManager.Instance.Position2D;

    /// <param name="side">1 or -1: to which side it bends.</param>
    public PowerFlight(Vector2 start, Component_FogArea area, int side, bool isFollowed, bool isFast)
    {
        (_area, _start, _end) = (area, start, area.DragonPowerIcon);
        (_isFollowed, _pace) = (isFollowed, isFast ? .25f : 1);
        float way = Vector2.Distance(_start, _end);
        _bend = way / 6 * side;
        _seconds = Math.Clamp(way / UnitsASecond, .5f, .8f) * _pace;
    }

    public void Start(string text, Action arrived)
    {
        var flame = new SceneObject("SceneWorldUITitle_ElfPoweCollect", _area.SceneObject.Parent) { Scale = default };
        flame.Position = new(_start, 0);
        flame.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (SizeWith(text), (canvas, box) => Paint(canvas, box, text)));

        var raised = _start + new Vector2(0, Rise);
        new Sequence(flame)
            .Then(() => Tween.Value(flame, "Rise", .3f * _pace, share =>
            {
                flame.Scale = new(share);
                flame.Position = new(Vector2.Lerp(_start, raised, share), 0);
            }, static time => Ease.Out(time, Ease.InSine)))
            .ThenCall(static () => Sounds.Play("lotto_common"))
            .ThenWait(.2f * _pace)
            .Then(() => Tween.Value(flame, "Fly", _seconds, share =>
            {
                flame.Position = new(EMath.Parabola(raised, _end, _bend, share), 0);
                if (_isFollowed) CameraManager.Instance.Position2D = Vector2.Lerp(_view, _end, share);
            }, Ease.InSine))
            .ThenCall(() =>
            {
                flame.Destroy();
                Sounds.Play("add_elfpower");
                EffectRenderer.Play("ParticleSystem_HomeLand_UnlockGlow", _end);
                arrived();
            })
            .Start();
    }

    /// <summary>The flame is its middle, the words stand at its right.</summary>
    static Vector2 SizeWith(string text) => new Vector2(Flame + 2 * (Words.Measure(text) + 2 * Near), Flame) / MarkerRenderer.PixelsPerUnit;

    static void Paint(SKCanvas canvas, SKRect box, string text)
    {
        canvas.Picture("1f525", SKRect.Create(box.MidX - Flame / 2, box.Top, Flame, Flame), shadow: 3);
        canvas.Write(text, new(box.MidX + Flame / 2, box.Top, box.Right, box.Bottom), Words);
    }
}

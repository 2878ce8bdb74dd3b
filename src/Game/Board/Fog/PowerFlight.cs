using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A flame rises from where power was gained, and flies in an arc to the fog that asks for it. How much it was stays behind to be read.</summary>
sealed class PowerFlight
{
    const float Rise = .8f, Flame = .8f, Gap = .08f; // units
    const float UnitsASecond = 7;
    const float SecondsToRead = 1;

    /// <summary>Whoever has just come stands still by then, and what is said over him, too.</summary>
    const float SecondsToLand = .3f;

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
        flame.Add<MarkerRenderer>(static it => (it.Size, it.Paint) = (new(Flame), static (canvas, box) => canvas.Picture("1f525", box, shadow: 3)));
        var words = new SceneObject("Gain", _area.SceneObject.Parent) { Scale = default }
            .Add<WordsRenderer>(it => (it.Layer, it.Style, it.Text) = (BoardLayer.Texts, Words, text));
        var beside = new Vector2(Flame / 2 + Gap + words.Size.X / 2, 0);
        var (raised, rise) = (_start + new Vector2(0, Rise), Rise);

        new Sequence(flame)
            .ThenWait(text == "" ? 0 : SecondsToLand * _pace)
            .ThenCall(() =>
            {
                if (text != "") (raised, rise) = FindRoom(words);
            })
            .Then(() => Tween.Value(flame, "Rise", .3f * _pace, share =>
            {
                var place = raised - new Vector2(0, rise * (1 - share));
                (flame.Position, flame.Scale) = (new(place, 0), new(share));
                if (words) (words.SceneObject.Position, words.SceneObject.Scale) = (new(place + beside, 0), new(share)); // a lesson may have hushed them
            }, static time => Ease.Out(time, Ease.InSine)))
            .ThenCall(static () => Sounds.Play("lotto_common"))
            .ThenWait(.2f * _pace)
            .ThenCall(() =>
            {
                if (words) Tween.Value(words.SceneObject, "Fade", SecondsToRead * _pace, share => words.Alpha = Math.Min(1, 4 * (1 - share))).Done = words.SceneObject.Destroy;
            })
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

    /// <summary>Whoever is new there says so, too: one stands above the other.</summary>
    /// <returns>Where the flame waits, and how far it rises to that place.</returns>
    (Vector2 Raised, float Rise) FindRoom(WordsRenderer words)
    {
        var size = new Vector2(Flame + Gap + words.Size.X, Flame);
        var middle = _start + new Vector2((size.X - Flame) / 2, Rise);
        words.SceneObject.Position = new(middle, 0);
        float lift = Headroom.Take(words.SceneObject, middle, size);
        middle.Y += lift;
        return (_start + new Vector2(0, Rise + lift), Headroom.ClearRise(middle, size, Rise));
    }
}

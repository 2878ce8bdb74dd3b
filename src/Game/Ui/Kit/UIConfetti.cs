/*
 * Holds a fixed set of paper bits and moves them by a step in each update, without a tween.
 * Enabling the widget or calling Throw puts each bit back in the middle with its starting push;
 * Fall then applies drag, gravity and turning until the bit has faded out. It takes no room in a
 * layout.
 */
namespace Corvalis.Brambleton;

/// <summary>Coloured paper that falls once over the whole screen.</summary>
public sealed class UIConfetti : Widget
{
    const int Count = 90;
    const float Gravity = 9;
    const float Drag = .98f;

    static readonly Tone[] Tones = [Tokens.Green, Tokens.Yellow, Tokens.Blue, Tokens.Red, Tokens.Violet];

    readonly Bit[] _bits;

    public UIConfetti()
    {
        // The fixed seed gives the same pushes and spins for each new instance; changing the order
        // of the draws in Bit changes them.
        var random = new Random(7);
        _bits = [.. Enumerable.Range(0, Count).Select(index => new Bit(Hold(Paper(index)), random))];
    }

    /// <summary>Throws it up from the middle.</summary>
    public void Throw()
    {
        foreach (var bit in _bits) bit.Throw();
    }

    protected override void OnEnabled() => Throw();

    protected override void OnUpdate()
    {
        foreach (var bit in _bits) bit.Fall();
    }

    protected override Vector2 Measure(float room) => default;

    protected override void Arrange(Vector2 size)
    {
        foreach (var bit in _bits) Put(bit.Widget, Boxes.Around(0, 0, 18, 28));
    }

    static Drawing Paper(int index)
    {
        var tone = Tones[index % Tones.Length];
        return new(18, 28, (canvas, place) => canvas.Box(place, 5, tone.Light, tone.Full));
    }

    /// <summary>One bit of paper, with its way and its turning.</summary>
    sealed class Bit(Widget widget, Random random)
    {
        /// <summary>
        /// Up is positive here: sideways from -32 to 32, upwards from 14 to 44 per update.
        /// </summary>
        readonly Vector2 _push = new((random.NextSingle() - .5f) * 64, 14 + random.NextSingle() * 30);
        readonly float _spin = (random.NextSingle() - .5f) * 14;
        readonly float _flutter = .08f + random.NextSingle() * .12f;

        Vector2 _speed;
        int _age;

        public Widget Widget => widget;

        public void Throw()
        {
            (_speed, _age) = (_push, 0);
            widget.Alpha = 1;
            widget.SceneObject.LocalPosition = default;
        }

        public void Fall()
        {
            // A faded bit rests until Throw restores its alpha.
            if (widget.Alpha <= 0) return;
            _age++;
            _speed = _speed * Drag - new Vector2(0, Gravity / Clock.Rate * 5);
            _speed.Y = MathF.Max(_speed.Y, -7);
            var paper = widget.SceneObject;
            paper.LocalPosition += new Vector3(_speed, 0);
            paper.Rotation += _spin;
            // The cosine passes through zero and below, so the paper seems to tumble.
            paper.Scale = new(1, MathF.Cos(_age * _flutter));
            // Stays at 1 or more until age 240, is half at 270 and reaches 0 at 300.
            widget.Alpha = (300 - _age) / 60f;
        }
    }
}

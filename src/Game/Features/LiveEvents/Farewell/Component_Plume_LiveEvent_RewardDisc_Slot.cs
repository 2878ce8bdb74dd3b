using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A prize that was won, and a reel below it that says whether it comes twice.</summary>
public sealed class Component_Plume_LiveEvent_RewardDisc_Slot : UIAssembly
{
    const float SecondsOfTheFirst = 1.2f, SecondsMoreForEach = .2f, Jitter = .1f, BlurredUntil = .8f;

    /// <summary>Turns of the reel until it rests at either face.</summary>
    const float AtTwo = 5, AtOne = 5.5f;

    readonly UIPrize _prize;
    readonly Reel _reel = new();

    public Component_Plume_LiveEvent_RewardDisc_Slot(string prize) => Whole = Column(0, _prize = new UIPrize(150).Show(prize, 0), _reel);

    /// <summary>Shows at once how it has come to rest.</summary>
    public void SetWheel(bool isDoubled)
    {
        _reel.Turn(isDoubled ? AtTwo : AtOne, isBlurred: false);
        _prize.State = isDoubled ? PrizeState.Ready : PrizeState.Coming;
    }

    /// <param name="isDoubled">Where it ends.</param>
    /// <param name="slotIndex">The farther right, the longer it turns.</param>
    public void SpinTheWheel(bool isDoubled, Action done, int slotIndex)
    {
        _prize.State = PrizeState.Coming;
        float end = isDoubled ? AtTwo : AtOne, seconds = SecondsOfTheFirst + SecondsMoreForEach * slotIndex + Globals.Random(0, Jitter);
        Tween.Value(SceneObject, "Spin", seconds, share => _reel.Turn(end * share, share < BlurredUntil), Ease.OutBack).Done = () =>
        {
            SetWheel(isDoubled);
            done();
        };
    }

    /// <summary>A window in the paper. Behind it, two numbers go round.</summary>
    sealed class Reel : Widget
    {
        const int Traces = 4;

        float _turn = AtOne;
        bool _isBlurred;

        public void Turn(float turn, bool isBlurred)
        {
            (_turn, _isBlurred) = (turn, isBlurred);
            Repaint();
        }

        protected override Vector2 Measure(float room) => new(132, 96);

        protected override void Paint(SKCanvas canvas, SKRect place)
        {
            canvas.Hollow(place, 22);
            using var clip = canvas.ClipTo(place.Inset(4), 20);
            for (int trace = _isBlurred ? Traces : 1; trace > 0; trace--)
            {
                Write("×2", _turn - trace * .05f + .05f, Yellow.Edge);
                Write("×1", _turn - trace * .05f - .45f, null);
            }
            canvas.Box(place with { Bottom = place.Top + 26 }, 0, Tokens.Ink.WithAlpha(70), Tokens.Ink.WithAlpha(0));
            canvas.Box(place with { Top = place.Bottom - 26 }, 0, Tokens.Ink.WithAlpha(0), Tokens.Ink.WithAlpha(70));

            void Write(string number, float turn, SKColor? edge)
            {
                float away = turn - MathF.Round(turn); // of a whole turn, in which both numbers pass
                if (MathF.Abs(away) >= .5f) return;
                var color = edge is null ? Soft : White;
                canvas.Write(number, place with { Top = place.Top + away * 2 * place.Height, Bottom = place.Bottom + away * 2 * place.Height },
                    new TextStyle(Headline, _isBlurred ? color.WithAlpha(90) : color, _isBlurred ? null : edge));
            }
        }
    }
}

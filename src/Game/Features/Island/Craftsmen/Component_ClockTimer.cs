/*
 * Draws the clock over an island job and passes taps on it to that job. Create hangs it over the
 * workplace, and Show then gives it the seconds left or the word for free. Paint draws from
 * _words, _isFree and _haste, so whoever changes one of these has to ask the marker to repaint.
 * SetVeryFastEffect makes it swell and flash green for a moment when somebody helps.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Hangs over a job that takes its time. In the last seconds it is a button: whoever has waited so long needs to wait no longer.</summary>
public sealed class Component_ClockTimer : Component, IGameObjectInputListener
{
    /// <summary>Where the middle of its picture is, from its left end.</summary>
    const float Inset = 23;

    const float Round = 24, Letters = 30;
    /// <summary>
    /// Two names, so that the flashing can be stopped while the scale runs on.
    /// </summary>
    const string Rush = "clockScale", Haste = "clockColor";

    /// <summary>
    /// In units, for the collider and the picture alike, so the whole box takes taps and not just
    /// the pill.
    /// </summary>
    static readonly Vector2 Size = new(2, .72f);

    IslandJob _job = null!;
    MarkerRenderer _marker = null!;
    SceneObject _hourglass = null!;
    /// <summary>
    /// Empty at first, so the first words given to Show differ from it and get drawn.
    /// </summary>
    string _words = "";
    bool _isFree;

    /// <summary>How green its words are.</summary>
    float _haste;

    public static Component_ClockTimer Create(Workplace place, IslandJob job)
    {
        const float Gap = .3f;

        var made = new SceneObject(nameof(Component_ClockTimer), job.SceneObject) { LocalPosition = new(0, place.TopOverRoot + Gap, -.1f) };
        made.Add<Collider>(static it => it.Size = Size);
        return made.Add<Component_ClockTimer>(it =>
        {
            it._job = job;
            it._marker = made.Add<MarkerRenderer>(marker => (marker.Size, marker.Paint) = (Size, it.Paint));
            it._hourglass = Component_Hourglass.Create(made);
        });
    }

    /// <param name="isFree">Whether the rest is a present.</param>
    public void Show(int seconds, bool isFree)
    {
        string words = isFree ? Terms.Find("UI/Btn/Free") : UIGlobal.GetFormatTime(seconds);
        // The same words need no new picture, so calling this often costs little.
        if (words == _words) return;
        (_words, _isFree) = (words, isFree);
        _hourglass.Active = !isFree;
        // Depends on Width and so on the new words, which must be set before. At a width of 160
        // the hourglass sits 23 - 80 = -57 pixels from the middle.
        _hourglass.LocalPosition = new((Inset - Width / 2) / MarkerRenderer.PixelsPerUnit, 0, -.01f);
        _marker.Repaint();
    }

    /// <summary>Somebody helps: the clock can't wait to be at the end.</summary>
    public void SetVeryFastEffect()
    {
        // A helper may come while the clock is still swollen from the last one, so it starts from
        // its plain size.
        SceneObject.Scale = Vector2.One;
        Tween.Stop(SceneObject, Haste);
        Tween.Value(SceneObject, Haste, .25f, ShowHaste).Swings = true;
        new Sequence(SceneObject)
            .Then(() => Tween.Scale(SceneObject, Rush, .25f, new(1.25f), Ease.OutQuad))
            .ThenWait(1.5f)
            .Then(() => Tween.Scale(SceneObject, Rush, .25f, Vector2.One, Ease.InQuad))
            .ThenCall(() =>
            {
                // The flashing could stop at any shade, so it is stopped first and then the words
                // are set back to white.
                Tween.Stop(SceneObject, Haste);
                ShowHaste(0);
            })
            .Start();
    }

    public void On_GameObject_Tapped() => _job.Tapped();

    /// <summary>
    /// Rounded up to steps of 8, so the pill doesn't twitch with each new digit: text of 100 gives
    /// 176, text of 101 gives 184.
    /// </summary>
    float Width => MathF.Ceiling((new TextStyle(Letters, White, White).Measure(_words) + 76) / 8) * 8;

    void ShowHaste(float share)
    {
        _haste = share;
        _marker.Repaint();
    }

    void Paint(SKCanvas canvas, SKRect box)
    {
        var tone = Green;
        var style = new TextStyle(Letters, Tints.Mix(White, Green.Light, _haste), _isFree ? tone.Edge : Tokens.Ink);
        var pill = SKRect.Create(box.MidX - Width / 2, box.MidY - Round, Width, 2 * Round);
        if (_isFree) canvas.Candy(pill, Round, tone);
        else canvas.Glass(pill, Round);
        // The present is 62 wide and centred where the hourglass would be, so it juts out 8 pixels
        // to the left of the pill and 7 above and below.
        if (_isFree) canvas.Picture("1f381", SKRect.Create(pill.Left + Inset - 31, pill.MidY - 31, 62, 62), shadow: 3);
        // The margins take 64 of the 76 pixels that Width adds, which leaves the words at least 12
        // to spare.
        canvas.Write(_words, pill with { Left = pill.Left + 52, Right = pill.Right - 12 }, style);
    }
}

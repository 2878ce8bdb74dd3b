/*
 * Shows one level of the pass as a column and reports taps on its prizes through the callback
 * given at construction. Show hands a step to the prizes, keeps it in _shown and repaints. Paint
 * takes its progress from _shown, and the next Show compares with it to tell which prizes have
 * changed.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level of the pass: above, what the golden pass pays, below, what everybody gets. Side by side they make two lanes.</summary>
public sealed class UI_BattlePassItem : Widget
{
    public const float Width = 172;
    const float Height = 470;
    const float PrizeSize = 128;
    const float SmallSize = 84;
    const float BeadSize = 76;

    readonly UIPrize _gold;
    readonly UIPrize _free;
    readonly Action<int, bool> _claimed;
    readonly int _level;
    UIPrize? _second;
    PassStep _shown;

    /// <param name="claimed">Runs when a prize that is ready is tapped: of which level, and whether it is a golden one.</param>
    public UI_BattlePassItem(int level, Action<int, bool> claimed)
    {
        (_level, _claimed) = (level, claimed);
        _gold = Hold(new UIPrize(PrizeSize, ClaimGold));
        _free = Hold(new UIPrize(PrizeSize, () => claimed(level, false)));
    }

    /// <summary>Where a prize stands, for what flies from it.</summary>
    public Vector3 PlaceOf(bool isGolden) => (isGolden ? _gold : _free).SceneObject.Position;

    public void Show(in PassStep step)
    {
        // Gold must hold at least one prize. A missing second one comes back as a default tuple,
        // whose null Name marks it as absent.
        var (gold, second) = (step.Gold[0], step.Gold.ElementAtOrDefault(1));
        Show(_gold, gold, _shown.Gold?[0], step.GoldState);
        Show(_free, step.Free, _shown.Free, step.FreeState);
        // Made when a step first has two golden prizes, then kept: later steps without a second
        // one only hide it.
        if (!_second && second.Name is not null) _second = Hold(new UIPrize(SmallSize, ClaimGold));
        if (_second && second.Name is not null) Show(_second, second, _shown.Gold?.ElementAtOrDefault(1), step.GoldState);
        if (_second) _second.SceneObject.Active = second.Name is not null;
        // Stored after the comparisons above, which need the previous step, and before the
        // repaint, which reads the new one.
        _shown = step;
        Repaint();
    }

    void ClaimGold() => _claimed(_level, true);

    /// <summary>A thing that stands there already isn't made anew.</summary>
    static void Show(UIPrize prize, (string Name, int Count) thing, (string Name, int Count)? shown, PrizeState state)
    {
        if (thing == shown) prize.State = state;
        else prize.Show(thing.Name, thing.Count, state);
    }

    protected override Vector2 Measure(float room) => new(Width, Height);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_gold, size.X / 2, size.Y * .22f);
        PutAround(_free, size.X / 2, size.Y * .79f);
        if (_second) PutAround(_second, size.X * .82f, size.Y * .36f);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        float middle = place.Height * .505f;
        bool isOpen = _shown.Done > 0;
        // The extra unit laps over the neighbouring item, so that the lanes join without a gap.
        canvas.PaidLane(new(0, 0, place.Width + 1, middle), isOpen);
        canvas.FreeLane(new(0, middle, place.Width + 1, place.Height), isOpen);
        canvas.Box(new(0, middle - 9, place.Width + 1, middle + 9), 0, Tints.Rgb(0x4A3552));
        // Below 1 the bar stays left of the middle, where the bead sits: Done of .5 on a width of
        // 172 gives 43, plus 1. From 1 on it spans the whole width.
        if (isOpen) canvas.Box(new(0, middle - 6, place.Width * (_shown.Done < 1 ? .5f * _shown.Done : 1) + 1, middle + 6), 0, Green.Light, Green.Full);
        var bead = Boxes.Around(place.MidX, middle, BeadSize, BeadSize);
        canvas.Candy(bead, BeadSize / 2, _shown.Done >= 1 ? Green : isOpen ? Yellow : Grey, isOpen ? ButtonState.Normal : ButtonState.Disabled);
        canvas.Write($"{_level}", bead with { Bottom = bead.Bottom - 7 }, new(34, White, _shown.Done >= 1 ? Green.Edge : isOpen ? Yellow.Edge : Grey.Edge));
    }
}

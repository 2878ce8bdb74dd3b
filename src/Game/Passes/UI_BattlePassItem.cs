/*
 * Draws one level as a tile of fixed size: two prize widgets that it holds as children, and behind
 * them two lanes, a progress line and a numbered bead that it paints itself. Show passes content
 * and state to the prizes, while Done changes only what is painted, so the caller has to keep the
 * two in agreement.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A level of the pass: above, what the golden pass pays, below, what everybody gets. Side by side they make two lanes.</summary>
public sealed class UI_BattlePassItem : Widget
{
    const float Width = 172;
    const float Height = 470;
    const float PrizeSize = 128;
    const float BeadSize = 76;

    readonly UIPrize _gold;
    readonly UIPrize _free;
    readonly int _level;

    public UI_BattlePassItem(int level, Action goldClaimed, Action freeClaimed)
    {
        _level = level;
        _gold = Hold(new UIPrize(PrizeSize, goldClaimed));
        _free = Hold(new UIPrize(PrizeSize, freeClaimed));
    }

    /// <summary>How far this level is done: 1 is reached.</summary>
    public float Done
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    public void Show((string Name, int Count, PrizeState State) gold, (string Name, int Count, PrizeState State) free)
    {
        _gold.Show(gold.Name, gold.Count, gold.State);
        _free.Show(free.Name, free.Count, free.State);
    }

    protected override Vector2 Measure(float room) => new(Width, Height);

    protected override void Arrange(Vector2 size)
    {
        PutAround(_gold, size.X / 2, size.Y * .22f);
        PutAround(_free, size.X / 2, size.Y * .79f);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        // The seam between the lanes and the centre of the bead, a little below half: about 237 of
        // 470.
        float middle = place.Height * .505f;
        bool isOpen = Done > 0;
        // One wider than the tile, so that neighbours in a row overlap instead of leaving a gap
        // between their lanes.
        canvas.PaidLane(new(0, 0, place.Width + 1, middle), isOpen);
        canvas.FreeLane(new(0, middle, place.Width + 1, place.Height), isOpen);
        canvas.Box(new(0, middle - 9, place.Width + 1, middle + 9), 0, Tints.Rgb(0x4A3552));
        // The bead sits in the middle, so an unfinished level fills at most the half before it:
        // Done at .67 gives .335 of 172, about 58, plus the overlap of 1. From 1 on, the line
        // crosses the whole tile.
        if (isOpen) canvas.Box(new(0, middle - 6, place.Width * (Done < 1 ? .5f * Done : 1) + 1, middle + 6), 0, Green.Light, Green.Full);
        var bead = Boxes.Around(place.MidX, middle, BeadSize, BeadSize);
        canvas.Candy(bead, BeadSize / 2, Done >= 1 ? Green : isOpen ? Yellow : Grey, isOpen ? ButtonState.Normal : ButtonState.Disabled);
        canvas.Write($"{_level}", bead with { Bottom = bead.Bottom - 7 }, new(34, White, Done >= 1 ? Green.Edge : isOpen ? Yellow.Edge : Grey.Edge));
    }
}

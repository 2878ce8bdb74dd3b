/*
 * Draws one card of the lucky draw in three states: face down, covered, or turned with its sips.
 * Reward and IsCovered hold the state; Paint picks the ground from them, while the pot and the
 * number are child widgets that appear by their alpha. The panel calls Show for earlier draws,
 * Turn for a new one and Cover for those left over. Each of these takes the tap away, except Cover
 * with false.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card that lies on its face until it is drawn. The others can't be had until the next time.</summary>
public sealed class UI_EnergyShop_LuckyDraw_Item : Widget
{
    const float Radius = 28;

    static readonly Vector2 Card = new(216, 268);

    readonly Widget _pot = Icon("1fad6", 130, 6);
    readonly UILabel RewardCount = Label("", Headline, White, Night);

    public UI_EnergyShop_LuckyDraw_Item(Action drawn)
    {
        (IsSolid, Tapped) = (true, drawn);
        Hold(_pot);
        Hold(RewardCount);
        Cover(false);
    }

    /// <summary>How many sips it has brought; 0 as long as it lies on its face.</summary>
    public int Reward
    {
        get;
        private set
        {
            field = value;
            (_pot.Alpha, RewardCount.Alpha) = value > 0 ? (1, 1) : (0, 0);
            // The number is written even for 0, but its alpha keeps it out of sight then.
            RewardCount.Text = $"{value}";
            Repaint();
        }
    }

    public bool IsCovered { get; private set; }

    public void Show(int reward)
    {
        Reward = reward;
        Tapped = null;
    }

    /// <summary>Goes over on its back.</summary>
    public void Turn(int reward)
    {
        const string Turning = "Turn";
        const float HalfATurn = .14f;

        // Taken away before the tween starts, so a second tap during the turn does nothing.
        Tapped = null;
        // The card narrows to a hundredth of its width in 0.14 seconds and then widens again in
        // 0.28, so the whole turn takes 0.42.
        Tween.Scale(SceneObject, Turning, HalfATurn, new(.01f, 1.08f), Ease.InSine).Done = () =>
        {
            Show(reward);
            Tween.Scale(SceneObject, Turning, 2 * HalfATurn, Vector2.One, Ease.OutBack);
        };
        Reward = reward; // nobody else may take it meanwhile
    }

    /// <summary>Somebody else was drawn.</summary>
    public void Cover(bool isCovered)
    {
        (Reward, IsCovered) = (0, isCovered);
        // Uncovering doesn't give the tap back; the constructor relies on its handler being left
        // alone by Cover(false).
        if (isCovered) Tapped = null;
        Repaint();
    }

    /// <summary>
    /// Holds just what Paint chooses by. The number of sips isn't part of it, because the label
    /// draws that. A new state that changes the ground has to be added here as well.
    /// </summary>
    protected override object PaintKey => (typeof(UI_EnergyShop_LuckyDraw_Item), Reward > 0, IsCovered);

    protected override Vector2 Measure(float room) => Card;

    protected override void Arrange(Vector2 size)
    {
        // On a card of 216 by 268 the pot is centred at 108, 112.56 and the number at 108, 209.04.
        PutAround(_pot, size.X / 2, size.Y * .42f);
        PutAround(RewardCount, size.X / 2, size.Y * .78f);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (Reward > 0)
        {
            UISlot.PaintGround(canvas, place, isBest: true);
            return;
        }
        var tone = IsCovered ? Grey : Violet;
        canvas.Candy(place, Radius, tone);
        // The stitched line keeps 18 from the edge, but 26 from the bottom.
        var inner = place.Inset(18) with { Bottom = place.Bottom - 26 };
        using var stitches = Paints.Line(White.WithAlpha(150), 4);
        using var dashes = SKPathEffect.CreateDash([14, 13], 0);
        stitches.PathEffect = dashes;
        canvas.DrawRoundRect(inner, Radius - 8, Radius - 8, stitches);
        canvas.Picture("1f319", Boxes.Around(inner.MidX, inner.MidY, 96, 96), 4, IsCovered ? Pictures.Faded(.6f) : null);
    }
}

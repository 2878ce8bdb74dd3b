/*
 * Builds the ship once as layers, back, icons, front and number, where the order of the Hold calls
 * decides what covers what; Show then only refills those icons, and Arrange places each by the
 * slot of the same index.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The ship in a panel, with the first things that it has on board and the number of all.</summary>
public sealed class UIPostBoat : Widget
{
    readonly Component_Plume_DrawnObjectIcon[] iconPosList;
    readonly Widget _back, _front;
    readonly UILabel numTxt = Label("", 44, Tokens.White, Tokens.Ink);

    public UIPostBoat()
    {
        _back = Hold(new Drawing(PostBoat.Width, PostBoat.Height, PostBoat.PaintBack));
        iconPosList = [.. PostBoat.Slots.Reverse().Select(slot => Hold(new Component_Plume_DrawnObjectIcon(slot.Size)))]; // the first lies in front
        // Back in slot order, since Show and Arrange pair icon i with slot i.
        Array.Reverse(iconPosList);
        _front = Hold(new Drawing(PostBoat.Width, PostBoat.Height, PostBoat.PaintFront));
        Hold(numTxt);
    }

    public void Show(IReadOnlyList<string> goods)
    {
        numTxt.Text = PostBoat.CountOf(goods.Count);
        for (int i = 0; i < iconPosList.Length; i++)
        {
            // The count is checked first, so short lists are never overrun; an icon that can't be
            // shown is cleared like an unused one.
            bool isFull = i < goods.Count && iconPosList[i].Show(goods[i]);
            if (!isFull) iconPosList[i].DestroyDrawnObject();
        }
    }

    protected override Vector2 Measure(float room) => new(PostBoat.Width, PostBoat.Height);

    protected override void Arrange(Vector2 size)
    {
        Put(_back, SKRect.Create(size.X, size.Y));
        for (int i = 0; i < iconPosList.Length; i++)
        {
            var (foot, side) = PostBoat.Slots[i];
            // Slots give the lower edge, so the middle lies half a side higher: 200 - 112 / 2 =
            // 144 for the first.
            PutAround(iconPosList[i], foot.X, foot.Y - side / 2);
        }
        Put(_front, SKRect.Create(size.X, size.Y));
        PutAround(numTxt, 292, 238);
    }
}

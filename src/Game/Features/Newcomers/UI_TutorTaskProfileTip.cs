/*
 * Builds a strip of fixed height with an icon beside a line of text. SetData fills both from one
 * task item and can be called again for the next.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says below the player's picture what his task is about.</summary>
public sealed class UI_TutorTaskProfileTip : HudFeature
{
    const float Height = 84;

    /// <summary>
    /// Four fifths of the strip's height: 84 * .8 = 67.2.
    /// </summary>
    readonly Component_Plume_DrawnObjectIcon drawIcon = new(Height * .8f);
    readonly UILabel lab_content = Label(size: Small);

    public UI_TutorTaskProfileTip() : base(HudGroup.Picture, order: 10, HudPlace.Home) =>
        Whole = new Surface(static (canvas, place) => canvas.Frame(place, place.Height / 2, 6), new(26, 6, 34, 6), Row(Near, drawIcon, lab_content)) { Height = Height };

    public void SetData(NewTutorTaskDataItem item)
    {
        drawIcon.Show(item.TipIconPrefab, anchorToBottomOfBounds: false);
        lab_content.Text = Terms.Find(item.Key_Tip);
    }
}

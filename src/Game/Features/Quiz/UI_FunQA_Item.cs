/*
 * Draws one quiz answer as a rounded plate with a label. A tap only runs the action it was given;
 * the owner has to set isSelected, which repaints the plate in its other colours.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An answer to choose.</summary>
public sealed class UI_FunQA_Item : Widget
{
    const float Height = 104, Radius = 32;

    readonly UILabel answerText;

    public UI_FunQA_Item(string term, Action tapped)
    {
        (IsSolid, Tapped) = (true, tapped);
        answerText = Hold(Text(term));
    }

    public bool isSelected
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>
    /// Holds what Paint reads besides its place. Anything new that changes the look belongs in here
    /// as well.
    /// </summary>
    protected override object PaintKey => (typeof(UI_FunQA_Item), isSelected);

    /// <summary>
    /// Takes all the width it is offered, at a fixed height.
    /// </summary>
    protected override Vector2 Measure(float room) => new(room, Height);

    protected override void Arrange(Vector2 size) => Put(answerText, new(32, 0, size.X - 32, size.Y));

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.Shadow(place, Radius, 3, 40);
        canvas.Box(place, Radius, White, Tints.Rgb(isSelected ? 0xDDF3FFu : 0xFFF3DCu));
        canvas.Rim(place, Radius, isSelected ? 6 : 3, isSelected ? Blue.Light : White, isSelected ? Blue.Full : Tints.Rgb(0xE8C48C));
    }
}

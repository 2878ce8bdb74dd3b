/*
 * Shows one answer of a quiz question as a plate that reports taps through the callback it was
 * given. The owner decides what is selected by setting isSelected, which repaints the plate; the
 * item never selects itself. For a Custom question the first answer becomes a text field instead
 * of a label.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An answer to choose, or a line for the player's own.</summary>
public sealed class UI_FunQA_Item : Widget
{
    const float Height = 104, Radius = 32;

    readonly Widget _inner;
    readonly UITextField? inputTxt;

    /// <param name="chosen">Called when the player taps it, or has typed in it.</param>
    public UI_FunQA_Item(FunQAData question, int index, Action<UI_FunQA_Item> chosen)
    {
        (answerIndex, IsSolid, Tapped) = (index, true, () => chosen(this));
        string term = question.Answers[index];
        if (question.Type == FunQAType.Custom && isCorrectAnswer)
        {
            inputTxt = Field(term, 900);
            inputTxt.Limit = 40;
            // Typing counts as choosing, so the player need not tap the plate as well.
            inputTxt.Changed = _ => chosen(this);
            _inner = Hold(inputTxt);
        }
        else _inner = Hold(Text(term));
    }

    /// <summary>Among the question's answers, of which the first is the right one.</summary>
    public int answerIndex { get; }

    public bool isCorrectAnswer => answerIndex == 0;

    public string InputTxt => inputTxt ? inputTxt.Text.Trim() : "";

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
    /// Carries isSelected because Paint draws by it.
    /// </summary>
    protected override object PaintKey => (typeof(UI_FunQA_Item), isSelected);

    protected override Vector2 Measure(float room) => new(room, Height);

    /// <summary>
    /// The field gets 18 of space above and below, which leaves it 68 of the 104 in height; a label
    /// gets the full height.
    /// </summary>
    protected override void Arrange(Vector2 size) => Put(_inner, new(32, inputTxt ? 18 : 0, size.X - 32, size.Y - (inputTxt ? 18 : 0)));

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        canvas.Shadow(place, Radius, 3, 40);
        canvas.Box(place, Radius, White, Tints.Rgb(isSelected ? 0xDDF3FFu : 0xFFF3DCu));
        canvas.Rim(place, Radius, isSelected ? 6 : 3, isSelected ? Blue.Light : White, isSelected ? Blue.Full : Tints.Rgb(0xE8C48C));
    }
}

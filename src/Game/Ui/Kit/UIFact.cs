using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A number on paper with the picture of what it counts: pluck, stars, likes.</summary>
public sealed class UIFact : UIAssembly
{
    readonly UILabel _number;

    public UIFact(string picture, string number = "", float size = Body)
    {
        _number = Label("", size);
        Whole = Row(8, Icon(picture, size * 1.45f, 2), _number);
        Text = number;
    }

    public string Text
    {
        get => _number.Text;
        set => _number.Text = value;
    }
}

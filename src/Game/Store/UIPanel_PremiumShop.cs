/*
 * Lays out one row of cards that scrolls sideways: two tall cards, then a grid of six small jars.
 * The constructor only wraps the row; Refresh fills it, and only the first time. Large and Jar
 * both take their picture from Thing, and each price gets the empty Nothing as its action.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The shop's page for dew: today's gift first, then what lasts, then dew by the jar.</summary>
public sealed class UIPanel_PremiumShop : UIAssembly
{
    const float Height = 626;

    readonly Row _cards = Row(Gap, Space(Gap));

    public UIPanel_PremiumShop() => Whole = Scroll(_cards, Screen.Width, across: true);

    // A sample, until the rules fill it.
    public void Refresh()
    {
        // The row starts with one spacer, so more than one child means that the cards are there
        // already. Without this, each Refresh would add them again.
        if (_cards.SceneObject.Children.Count > 1) return;
        var free = Large("Premium_1_Root", "UI/Dew/Daily", "UI/Dew/DailyNote", Blue, new UIPrice(Nothing).Say("UI/Claim", Yellow));
        var month = Large("Premium_5_Root", "UI/Dew/Month", "UI/Dew/MonthNote", Violet, new UIPrice(Nothing).AskMoney("$4.99"));
        (string Name, int Amount, string Price)[] jars =
        [
            ("Premium_1_Root", 50, "$0.99"), ("Premium_2_Root", 280, "$4.99"), ("Premium_3_Root", 600, "$9.99"),
            ("Premium_4_Root", 1300, "$19.99"), ("Premium_6_Root", 3500, "$49.99"), ("Premium_7_Root", 7500, "$99.99"),
        ];
        _cards.Add(free);
        _cards.Add(month);
        _cards.Add(Grid(3, Gap, [.. jars.Select(static jar => Jar(jar.Name, jar.Amount, jar.Price))]));
        _cards.Add(Space(Gap));
    }

    static UICard Large(string prefabName, string title, string note, Tone tone, UIPrice price)
    {
        var card = new UICard(Thing(prefabName, 210), price, height: Height) { Tone = tone };
        (card.Title.Text, card.Note) = (Terms.Find(title), Terms.Find(note));
        return card;
    }

    static UICard Jar(string prefabName, int amount, string price)
    {
        // Six jars in three columns make two rows, and two of these heights with the gap between
        // them come to Height, level with the large cards.
        var card = new UICard(Thing(prefabName, 104), new UIPrice(Nothing, height: 72).AskMoney(price), 316, (Height - Gap) / 2, 112) { Tone = Violet };
        card.Title.Text = $"{amount:n0}";
        return card;
    }

    static Component_Plume_DrawnObjectIcon Thing(string prefabName, float size)
    {
        var icon = new Component_Plume_DrawnObjectIcon(size);
        icon.Show(prefabName);
        return icon;
    }

    static void Nothing() { }
}

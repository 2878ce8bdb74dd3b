/*
 * Builds a window with three cards side by side, each for one way to get the island's tea, and
 * fills in their words. The constructor makes the price and the two buttons first, then the cards
 * that hold them. OnRefresh writes sample titles, notes, a price and a count into those same
 * widgets, so it can run again without adding cards.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where island tea comes from: bought, for a film, or by luck.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_EnergyShop")]
public sealed class UIPanel_EnergyShop : PopupUIBase
{
    /// <summary>Priced in coins or gems, whichever is due.</summary>
    readonly UIPrice _price;
    readonly UIPrice adBtn;
    readonly UIButton LuckyBtn;
    readonly UICard _bought;
    readonly UICard _film;
    readonly UICard _draw;

    public UIPanel_EnergyShop()
    {
        (_price, adBtn, LuckyBtn) = (new(Event_BuyClicked), new(Event_ClickADBtn), Button(Blue, "UI/Pot/Draw", Event_LuckyDrawClicked));
        // The price and both buttons must exist by now: each card takes its own as an argument and
        // would otherwise get null.
        Window("UI/DemonIsland/Vigor", 1400, close: Event_Close, content: Row(Far,
            _bought = Card("1fad6", "100", _price, Yellow), _film = Card("1f3ac", "30", adBtn, Blue), _draw = Card("1f0cf", "?", LuckyBtn, Violet)));
    }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        (_bought.Title.Text, _bought.Note) = (Terms.Find("UI/Pot/Full"), Terms.Find("UI/Pot/FullNote"));
        (_film.Title.Text, _film.Note) = (Terms.Find("UI/Pot/Film"), Terms.Find("UI/Pot/FilmNote"));
        (_draw.Title.Text, _draw.Note) = (Terms.Find("UI/Pot/Luck"), Terms.Find("UI/Pot/LuckNote"));
        _film.Left = Terms.Say("UI/Shop/Left", "2");
        _price.Ask(CurrencyID.Emblems, 1000);
        _price.Button.IsFocused = true;
        adBtn.Say("UI/Balloon/Watch", Blue);
    }

    static UICard Card(string picture, string amount, Widget button, Tone tone)
    {
        // The amount is plain text such as "100" or "?", not a key for Terms, so it is set through
        // Text.
        var much = Label("", Headline, White, Night);
        much.Text = amount;
        return new(Over(Icon(picture, 200, 9), .86f, .86f, much), button, 400, 550, 260) { Tone = tone };
    }

    void Event_Close() => UIManager.Instance.CloseUIPanel(this);

    void Event_BuyClicked() { }

    void Event_ClickADBtn() { }

    void Event_LuckyDrawClicked() { }
}

/*
 * Builds a page with a countdown and a row of three sample packs, each a card with a fixed amount
 * of dew and places for chosen things. Refresh makes the cards through Pack, once only. An empty
 * name among the choices stands for a place still to be filled, and it decides what the pack's
 * button says.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Three packs a week: the dew is fixed, the rest is the player's choice.</summary>
public sealed class UIPanel_BoosterPack : UIAssembly
{
    readonly UICountdown timeLeft = new(static () => 2 * 86400 + 5 * 3600, "UI/Offer/Ends");
    readonly Row PacksGrid = Row(Far);

    public UIPanel_BoosterPack() => Whole = Column(Gap, Row(Far, Text("UI/Booster/Note", left: true), timeLeft), PacksGrid);

    // A sample, until the rules fill it.
    public void Refresh()
    {
        // The panel around this calls Refresh on each of its own refreshes; without this check
        // three more cards would be added every time.
        if (PacksGrid.SceneObject.Children.Count > 0) return;
        PacksGrid.Add(Pack("Premium_2_Root", 100, "$0.99", 3, "Vuzozuzazed_5"));
        PacksGrid.Add(Pack("Premium_3_Root", 200, "$1.99", 3, "Green_Tree_5", ""));
        PacksGrid.Add(Pack("Premium_4_Root", 400, "", 0, "Life_Orb_5_Root", "Mystery_Egg_2", "Green_Tree_7"));
    }

    static UICard Pack(string dew, int amount, string price, int left, params string[] chosen)
    {
        var icon = new Component_Plume_DrawnObjectIcon(150);
        icon.Show(dew);
        UI_BoosterPack_Item[] slots = [.. chosen.Select(_ => new UI_BoosterPack_Item(Nothing))];
        for (int i = 0; i < slots.Length; i++) slots[i].Show(chosen[i], 8);
        var button = new UIPrice(Nothing);
        // The first case that fits wins: none left refuses, even with an empty place; an empty
        // place asks for a choice; only a full pack shows its price and takes the focus.
        if (left == 0) button.Refuse("UI/Shop/SoldOut");
        else if (chosen.Contains("")) button.Say("UI/Booster/Choose", Blue);
        else button.AskMoney(price).Button.IsFocused = true;
        var card = new UICard(icon, button, 420, 580, 220, Row(Near, slots)) { Tone = Violet };
        card.Title.Text = Terms.Find("UI/Shop/DewAmount").Replace("{0}", $"{amount}");
        card.Left = left == 0 ? "" : Terms.Find("UI/Shop/Left").Replace("{0}", $"{left}");
        return card;
    }

    static void Nothing() { }
}

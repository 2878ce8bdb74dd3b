/*
 * Draws one card of the shop in one of three states, each with its own public method. All three
 * first call the private Show for picture, title, note and tone, then add what belongs to their
 * state: a price, an unlock button or a count of stars. They expect a fresh card, as lock, tag and
 * fading are set here but not taken back.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card of the shop: locked behind stars, ready to be unlocked, or for sale.</summary>
public sealed class Component_Plume_ShopMenu_Scroll_Item : UIAssembly
{
    readonly Component_Plume_DrawnObjectIcon m_drawnShopItemIcon = new(210);
    readonly UIPrice _buyContainerGO;
    readonly UICard _card;

    public Component_Plume_ShopMenu_Scroll_Item()
    {
        _buyContainerGO = new(Event_Pressed);
        Whole = _card = new(m_drawnShopItemIcon, _buyContainerGO);
    }

    /// <param name="left">How many can still be had.</param>
    public void ShowUnlocked(string prefabName, string note, CurrencyID currency, int cost, string left = "")
    {
        Show(prefabName, note, currency == CurrencyID.Premium ? Violet : Yellow);
        // An empty text shows no limit; "3" takes the place of {0} in the translated line.
        _card.Left = left == "" ? "" : Terms.Find("UI/Shop/Left").Replace("{0}", left);
        _buyContainerGO.Ask(currency, cost);
    }

    /// <summary>The stars are there; a tap opens it for good.</summary>
    public void ShowReady(string prefabName, string note)
    {
        Show(prefabName, note, Yellow);
        _card.Tag.Text = Terms.Find("HUD/New");
        _buyContainerGO.Say("UI/Shop/Unlock", Yellow).Button.IsFocused = true;
    }

    public void ShowLocked(string prefabName, string note, int stars, int starsNeeded)
    {
        Show(prefabName, note, Grey);
        _card.IsLocked = true;
        m_drawnShopItemIcon.Filter = Pictures.Faded(.5f);
        // With 128 stars of 150 the button's place reads "128/150".
        _buyContainerGO.Count("2b50", $"{stars}/{starsNeeded}");
    }

    void Show(string prefabName, string note, Tone tone)
    {
        m_drawnShopItemIcon.Show(prefabName);
        // The prefab name must have a definition, because the exclamation mark only quiets the
        // compiler.
        _card.Title.Text = MatchObjectDefinition.Definitions[prefabName]!.Name;
        _card.Note = Terms.Find(note);
        _card.Tone = tone;
    }

    void Event_Pressed() { }
}

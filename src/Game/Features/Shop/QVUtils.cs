/*
 * Shows a one-button popup with the gems credited and, for a 30-day offer, opens the daily gems
 * panel once that popup is closed.
 */
namespace Corvalis.Brambleton;

/// <summary>Tells the player what a purchase has brought.</summary>
public static class QVUtils
{
    /// <param name="is30DayOffer">Whether there will be more tomorrow.</param>
    public static void ShowGemsAwardedPopup(int gemAmount, int coinAmount, int stoneAmount, bool is30DayOffer)
    {
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Say("Script/GemCredit_Header"), Say(is30DayOffer ? "Script/GemCredit_Friends_Body" : "Script/GemCredit_Body"),
            Terms.Find("Script/Button_Okay"), obscureScreen: true, modalClosedCallback: ShowDewOfTheDay));

        string Say(string term) => Terms.Say(term, gemAmount);

        void ShowDewOfTheDay()
        {
            // Without a DailyPass there is nothing to collect from, so even a 30-day offer ends
            // with the popup.
            if (is30DayOffer && DailyPass.Instance is not null) UIManager.Instance.OpenUIPanel(Component_Plume_ModalCollectDailyGems.Path, UILayer.PopupNear);
        }
    }
}

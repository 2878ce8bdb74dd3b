/*
 * Turns a tapped candle into a random number of tokens, shown as floating text and added to the
 * saved count.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    /// <summary>A candle for the birthday, or some.</summary>
    public void CustomCall_StarStickTapped()
    {
        const string Candles = "AST268";
        int found = Globals.RandomInt(3, 5);
        m_owner.Deselect();
        FloatingText.CreateInfoText($"+{found}", InfoTextColorID.Yellow, m_owner);
        // Adding the tokens and using up the object belong to one deal, so neither is meant to
        // happen alone.
        Deal.Close(() =>
        {
            Prefs.SetInt(Candles, Prefs.GetInt(Candles) + found);
            UseUp();
        });
        VantorSdk.TrackEvent("token", $"get_token,{found},{QVAnalyticsHelper.premiumUser}");
    }
}

namespace Corvalis.Brambleton;

/// <remarks>Advice on the HUD, in the words of the player's language.</remarks>
public sealed partial class CommonUISystem
{
    string currentTipHeadLineStrKey = "";

    public void CreateOrRefreshTipHeadLine(string strKey)
    {
        if (strKey == "") DEBUG.LogError("str key is null or empty");
        currentTipHeadLineStrKey = strKey;
        RefreshTipHeadLine();
        mainPanel.Headline_TipTransitioner.Show();
    }

    public void RefreshTipHeadLine() => mainPanel.Headline_Text.Text = Terms.Find(currentTipHeadLineStrKey);

    /// <summary>Called after a change of language. Whatever was made from a term has changed by itself.</summary>
    public void Refresh_ByChangeLanguage()
    {
        RefreshTipHeadLine();
        mainPanel.RefreshBars();
    }
}

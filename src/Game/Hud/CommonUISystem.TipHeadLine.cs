namespace Corvalis.Brambleton;

/// <remarks>Advice on the HUD, in the words of the player's language.</remarks>
public sealed partial class CommonUISystem
{
    string currentTipHeadLineStrKey = "";

    public void CreateOrRefreshTipHeadLine(string strKey)
    {
        if (strKey == "") EngineLog.Error("str key is null or empty");
        currentTipHeadLineStrKey = strKey;
        RefreshTipHeadLine();
        mainPanel.Headline_TipTransitioner.Show();
    }

    public void RefreshTipHeadLine() => mainPanel.Headline_Text.Text = Terms.Find(currentTipHeadLineStrKey);

    protected override void OnCreated() => LanguageManager.Changed += Refresh_ByChangeLanguage;

    protected override void OnDestroyed() => LanguageManager.Changed -= Refresh_ByChangeLanguage;

    /// <summary>Labels with a term change by themselves; this is for those that were put together, and for letters, which the post writes anew.</summary>
    public void Refresh_ByChangeLanguage()
    {
        if (currentTipHeadLineStrKey != "") RefreshTipHeadLine();
        mainPanel.RefreshBars();
        mainPanel.ObjectInfoBar.ForceUpdataCurrent_ShowInfo();
        mainPanel.ToWinPanel.Translate();
        if (Game.CurrentLevel?.Data is { } level) GoalManager.SetLevelGoalsTextAndState(level.ActiveStarGoals, level.LevelID);
        if (Board.Exists)
            foreach (var fog in Board.Instance.m_fogMap.FogAreas.Values) fog.UpdateCountText();
        Globals.RequestMailData(null);
    }
}

namespace Corvalis.Brambleton;

/// <summary>The way into the pass of the week. It opens with the creatures' power.</summary>
[Listens(nameof(Listen))]
public sealed class UI_MiniBattlePass_Btn() : HudFeature(HudGroup.Offers, order: 110)
{
    public override void OnPlaceReady()
    {
        MiniBattlePassSystem.Initialize(force: false);
        CheckStats(refreshBar: true, updateNewComerData: false);
    }

    [NotBuilt]
    public void CheckStats(bool refreshBar, bool updateNewComerData) { }

    /// <summary>Points itself out to those who haven't been there.</summary>
    [NotBuilt]
    public void UpdateFlash() { }

    static void Listen() => GameActionHandler.OnCount += static (deed, _) =>
    {
        if (deed == GameActionTypeID.DragonPower && Game.InAHomeArea) CommonUISystem.Instance.mainPanel.MiniBattlePassBtn.CheckPower();
    };

    void CheckPower()
    {
        if (Prefs.GetInt(Consts.MBP_UnlockBefore) == 0) CheckStats(refreshBar: true, updateNewComerData: false);
        if (Prefs.GetInt(Consts.MBP_OpenBefore) == 0) UpdateFlash();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_MiniBattlePass_Btn MiniBattlePassBtn { get; } = new();
}

namespace Corvalis.Brambleton;

/// <remarks>The merging magic comes to those whose creatures have pluck enough.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string MergeAssistant = $"{Folder}PremiumShop/UIPanel_MergeAssist";
    internal const int PowerForMagic = 20;
    const string Magic = "1f9f9";

    /// <summary>Once the magic was open, it stays so for the run.</summary>
    bool dragonPowerLimitOpenTrigger;

    /// <summary>The pluck of the home camp, even while the player is away.</summary>
    internal static int HomePower => Game.InAHomeArea ? DrawnObject.TotalDragonPower : LocalDB.GetHomeDataBeforeEnterLevel()[0];

    /// <summary>In an event one sees at once that the magic is still locked.</summary>
    public void ShowMagicLock() => mergeAssistantBtn.Picture = Game.InAnEventArea && HomePower < PowerForMagic && !LocalDB.subscribeState ? Locked : Magic;

    void OnMergeAssistantBtnClick()
    {
        dragonPowerLimitOpenTrigger |= HomePower >= PowerForMagic || LocalDB.subscribeState;
        UIManager.Instance.OpenUIPanel(dragonPowerLimitOpenTrigger ? MergeAssistant : $"{MergeAssistant}_OpenTips", UILayer.Normal);
    }
}

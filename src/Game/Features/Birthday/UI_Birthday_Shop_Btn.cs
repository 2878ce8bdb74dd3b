namespace Corvalis.Brambleton;

/// <summary>Somebody's birthday: its tasks pay in candles, and so do merges. The button is there as long as it lasts.</summary>
public sealed partial class UI_Birthday_Shop_Btn : HudFeature
{
    public const string TokenPrefabName = "Element_Birthday_StarStick_1";

    readonly UIHudButton _button;

    public UI_Birthday_Shop_Btn() : base(HudGroup.Offers, order: 60) => Whole = _button = new UIHudButton("1f382", "HUD/Cake", Event_OnClicked);

    public override void OnPlaceReady() => CheckStatus();

    public void CheckStatus()
    {
        SceneObject.Active = isOpen && Game.IsAtHome;
        if (SceneObject.Active) ShowNews();
    }

    /// <summary>Shows what waits there: candles to claim, or something that they buy.</summary>
    public static void UpdatePip()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.BirthdayShopBtn.ShowNews();
    }

    void ShowNews() => _button.News = AnniversaryTasks.Count(static task => task.State == PrizeState.Ready) + (CanRewardInShop ? 1 : 0);

    static void Event_OnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_Birthday_Shop.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Birthday_Shop_Btn BirthdayShopBtn { get; } = new();
}

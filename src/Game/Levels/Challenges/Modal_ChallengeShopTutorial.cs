/*
 * Sends the player to the shop: the button and going back both close the panel and call
 * OpenShopOfTutorial. Meanwhile the shop button of the main panel is hidden, from OnShowBegin
 * until OnHideBegin.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Leads to the shop whoever runs short of time for the first time.</summary>
[Panel(Path)]
public sealed class Modal_ChallengeShopTutorial : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UberShopTutorial";

    readonly UIButton _shop;

    public Modal_ChallengeShopTutorial() => Window("UI/Challenge/ShopTitle", 760, Column(Far,
        Wide(Row(Far, Icon("1f9f3", 160, 6), Text("UI/Challenge/ShopBody", left: true))),
        _shop = Button(Green, "UI/Challenge/ExitShop", OnShopTutorialButtonPressed, 340)));

    static UIHudButton OtherWay => CommonUISystem.Instance.mainPanel.UberShopButton;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    /// <summary>There is one way to the shop now.</summary>
    public override void OnShowBegin()
    {
        _shop.IsFocused = true;
        OtherWay.SceneObject.Active = false;
    }

    /// <summary>
    /// Has to undo what OnShowBegin did, or the main panel would be left without its shop button.
    /// </summary>
    public override void OnHideBegin() => OtherWay.SceneObject.Active = true;

    /// <summary>
    /// Going back is no refusal here; it leads to the shop as well.
    /// </summary>
    public override void GoBack() => OnShopTutorialButtonPressed();

    void OnShopTutorialButtonPressed()
    {
        // The panel is told to close before the shop is opened.
        UIManager.Instance.CloseAssignUI(this);
        ChallengeLevelController.OpenShopOfTutorial();
    }
}

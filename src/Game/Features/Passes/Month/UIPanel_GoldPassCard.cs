/*
 * Offers the golden pass on one card, with a prize from the player's VIP level as its picture.
 * OnRefresh asks the price, or refuses if the pass is owned, and a press on it closes the card
 * before the purchase begins.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers the golden pass alone, with the best that it pays.</summary>
[Panel(Path)]
public sealed class UIPanel_GoldPassCard : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_GoldPassCard";

    readonly UIPrize drawnObjectContainer = new(260);
    readonly UIPrice _buy;

    public UIPanel_GoldPassCard() => Window("UI/Pass/Gold", 760, close: ClickCloseBtn, isFeast: true, tone: Yellow, content: Column(Far,
        Over(new UISun(340), .5f, .5f, drawnObjectContainer), Text("UI/Pass/GoldNote"), _buy = new(ClickBuyBtn, 380, 100)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        // Takes the last prize in the list for the best, so the list's order matters. It must not
        // be empty, or [^1] throws.
        var best = BattlePassActivity.GetRewardPaysByLevel(BattlePassActivity.VipLevel)[^1];
        drawnObjectContainer.Show(best.PrefabName, best.Num);
        if (BattlePassActivity.IsPayGoldPass) _buy.Refuse("UI/Btn/Active");
        else _buy.AskMoney(Offer.PriceOf(MonthlyPassOffer.GoldPass));
    }

    void ClickBuyBtn()
    {
        ClickCloseBtn();
        BattlePassSystem.BuyGoldPass();
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

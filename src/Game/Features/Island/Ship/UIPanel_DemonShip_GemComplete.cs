using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The ship is at sea: how long it takes, what it costs not to wait, a way back for those who have sent it, and one for the player himself, who never has to wait for it.</summary>
[Panel(Path)]
public sealed class UIPanel_DemonShip_GemComplete : PopupUIBase
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonShip_GemComplete";

    readonly UIPrice cost;
    readonly UIButton cancelBtn;
    int gemCost;

    public UIPanel_DemonShip_GemComplete()
    {
        var timeLeft = new UICountdown(static () => DemonShipManager.ShippingTimeLeft, "UI/Ship/There") { Ended = Event_OnBtnCloseClicked };
        Window("UI/Ship/AtSea", 860, close: Event_OnBtnCloseClicked, content: Column(Far,
            Wide(Row(Far, Over(new UISun(230), .5f, .5f, Icon("1f6a2", 170, 8)), Fill(Column(Gap, Text("UI/Ship/AtSeaNote", left: true), timeLeft)))),
            Row(Gap, cancelBtn = Button(Paper, "UI/Ship/Back", Event_CancelClicked, 320), cost = new(Event_ConfirmClicked, 320)),
            Button(Blue, "UI/Ship/Along", Event_GoAlong, 320)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    static int PriceNow => UIUtils.GetSkipTimeCrystal(DemonShipManager.ShippingTimeLeft);

    /// <summary>The price is that of the moment in which the question was asked.</summary>
    public override void OnRefresh()
    {
        cancelBtn.SceneObject.Active = !DemonShipManager.IsOurs;
        gemCost = PriceNow;
        if (gemCost > 0) cost.Ask(CurrencyID.Premium, gemCost);
        else cost.Say("UI/Btn/Free", Green);
    }

    /// <summary>Time that has passed since then costs nothing.</summary>
    void Event_ConfirmClicked()
    {
        gemCost = Math.Min(gemCost, PriceNow);
        if (gemCost > 0 && !Currencies.CanAffordOrTip(CurrencyID.Premium, gemCost, useInfoText: true)) return;
        UIManager.Instance.CloseUIPanel(this);
        DemonShipManager.FastShip(gemCost);
    }

    void Event_CancelClicked()
    {
        UIManager.Instance.CloseUIPanel(this);
        DemonShipManager.CancelShip();
    }

    void Event_GoAlong()
    {
        UIManager.Instance.CloseUIPanel(this);
        if (ShipKeeper.Here) ShipKeeper.Here.GoThere();
    }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows whoever has finished a pass without paying what he could have besides.</summary>
public abstract class PassReminder : PopupUIBase
{
    const float PrizeSize = 132, SeenLength = 1000, TimeAtEnd = .5f;

    readonly Row UiGrid = Row(Near);
    readonly UIScroll scrollView;
    readonly UIPrice VIPGemCost;

    readonly string _pass;
    bool _hasShownBest;

    /// <param name="body">Says what is missing.</param>
    /// <param name="pass">How it is called that pays it.</param>
    protected PassReminder(string body = "UI/Pass/Reminder/Body", string pass = "UI/Pass/Gold")
    {
        _pass = pass;
        Window("UI/Pass/Reminder/Title", 1120, close: ClickCloseBtn, isFeast: true, tone: Yellow, content: Column(Far,
            Text(body), scrollView = Scroll(UiGrid, SeenLength, across: true), VIPGemCost = new(ClickBuyBtn, 420, 100)));
    }

    /// <summary>All that the golden pass pays, level by level.</summary>
    protected abstract IEnumerable<(string Name, int Count)> Rewards { get; }

    protected abstract int BillingId { get; }

    /// <summary>Whether the pass waits for an answer before the next one begins.</summary>
    protected abstract bool IsOver { get; }

    /// <summary>The pass that it lies over.</summary>
    static PassPanel? Father => UIManager.GetAllShowingUI().OfType<PassPanel>().FirstOrDefault();

    public override void InitPanel()
    {
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        foreach (var (name, count) in Rewards) UiGrid.Add(new UIPrize(PrizeSize).Show(name, count));
    }

    public override void OnRefresh() => VIPGemCost.AskMoney(Offer.PriceOf(BillingId), _pass);

    /// <summary>The back key asks nothing: whoever presses it has decided.</summary>
    public override void GoBack()
    {
        Refuse();
        UIManager.Instance.CloseUIPanel(this);
    }

    /// <summary>The best comes last, so it is shown first. Whoever then looks closer at a prize keeps his place.</summary>
    public override void OnShowEnd()
    {
        if (_hasShownBest) return;
        _hasShownBest = true;
        scrollView.GlideTo(1, done: () => DelayInvoke.DelayDo(() =>
        {
            if (this) scrollView.GlideTo(0, TimeAtEnd);
        }, TimeAtEnd));
    }

    /// <summary>The pass is paid for: what waits there comes, and the reminder goes.</summary>
    protected static void AfterPurchase(string path)
    {
        if (!UIManager.Exists || UIManager.GetUIByPrefabName(path) is not PassReminder reminder) return;
        Guard.Call(reminder, static it => it.Collect());
        UIManager.Instance.CloseUIPanel(reminder);
    }

    /// <summary>Gives all that is due.</summary>
    protected virtual void Collect()
    {
        var pass = Father;
        if (pass) pass.ReceiveAllUnlockedReward();
    }

    /// <summary>The same, and the next pass begins.</summary>
    protected virtual void End()
    {
        var pass = Father;
        if (pass) pass.EndSeason();
    }

    protected abstract void ClickBuyBtn();

    /// <summary>While the pass runs, its golden row is still for sale there.</summary>
    void ClickCloseBtn()
    {
        if (IsOver) UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BuyBPTips, confirmed: Refuse);
        else GoBack();
    }

    /// <summary>What everybody gets comes all the same.</summary>
    void Refuse()
    {
        if (IsOver) End();
        else Collect();
    }
}

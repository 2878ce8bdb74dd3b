using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A pass is over, and one level was nearly reached: for dew, it counts as done.</summary>
/// <remarks>The pass that it lies over goes on to the next one when the player has answered.</remarks>
public abstract class PassReclaimPanel : PopupUIBase
{
    readonly UIPrize DrawnObjectIconA = new(190), DrawnObjectIconB = new(190);
    readonly UIPrice VIPGemCost;

    protected PassReclaimPanel() => Window("UI/Pass/Nearly", 820, close: ClickCloseBtn, content: Column(Far,
        Text("UI/Pass/NearlyNote"), Row(Gap, DrawnObjectIconB, DrawnObjectIconA), VIPGemCost = new(Event_Buy_Pressed, 320)));

    /// <summary>What the level pays to everybody; null when all are reached.</summary>
    protected abstract (string Name, int Count)? Free { get; }

    /// <summary>What it pays besides; null without the golden row.</summary>
    protected abstract (string Name, int Count)? Golden { get; }

    /// <summary>Where today's dew is counted, if it is.</summary>
    protected abstract GemSpendTo? SpentFor { get; }

    /// <summary>Only what everybody gets is paid for.</summary>
    protected int GemCost => Free is var (name, count) ? Math.Max(0, MatchObjectDefinition.GetDefinition(name)?.TakeHomeCost ?? 0) * count : 0;

    static PassPanel? Father => UIManager.GetAllShowingUI().OfType<PassPanel>().FirstOrDefault();

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        Show(DrawnObjectIconA, Golden);
        Show(DrawnObjectIconB, Free);
        VIPGemCost.Ask(CurrencyID.Premium, GemCost);
    }

    /// <summary>He has to answer.</summary>
    public override void GoBack() { }

    /// <summary>Reaches the level.</summary>
    protected abstract void Complete();

    /// <summary>Gives what is due, and goes on to the next pass.</summary>
    protected virtual void End()
    {
        var pass = Father;
        if (pass) pass.EndSeason();
    }

    static void Show(UIPrize prize, (string Name, int Count)? reward)
    {
        prize.SceneObject.Active = reward is not null;
        if (reward is var (name, count)) prize.Show(name, count);
    }

    void Event_Buy_Pressed()
    {
        if (Free is null) return;
        int cost = GemCost;
        bool isPaid = Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.UNLOCK, () =>
        {
            Complete();
            if (SpentFor is { } purpose) LocalDB.UpdateGemSpendInOneDay(purpose, cost);
        });
        if (!isPaid)
        {
            Currencies.CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: true);
            return;
        }
        Sounds.Play(static it => it.SFX_BuyFromShop);
        End();
        UIManager.Instance.CloseUIPanel(this);
    }

    void ClickCloseBtn() => UIPanel_SecondConfirm.Ask(this, UIPanel_SecondConfirm.KeyType.BPReclaim, confirmed: End);
}

/*
 * Shows three steps of the older shelf in a row and lets the player take the first, for money or
 * for free. Index, kept in Prefs, is the place of that step; a free claim raises it, and so does
 * BuySucceedCallBack after a payment. UpdateItemTween then finds that the first card differs from
 * the step at Index, marks it as taken and starts MoveUp, which redraws the cards after a wait.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The older shelf: three steps of it, and behind the last one the end begins again.</summary>
[Panel(Path)]
public sealed class Component_UIPanel_EndlessTreasure : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EndlessTreasure";

    const int Cards = 3, MostThings = 5;
    const float SecondsUntilMove = 1.2f, SecondsOfMove = .5f;

    readonly UI_EndlessTreasure_Item[] UI_EndlessItems;
    readonly UICountdown TimeLeftText = new(static () => Button.SecondsLeft, "UI/Offer/Ends");

    public Component_UIPanel_EndlessTreasure()
    {
        // This has to come first, because the layout below reads oldDirection from the settings.
        Button.InitData();
        UI_EndlessItems = [.. Enumerable.Range(0, Cards).Select(_ => new UI_EndlessTreasure_Item(Event_ClickBtn, MostThings))];
        // Reversing changes only the places in the row: the first step then stands at the right
        // end, but it is still element 0 of the array.
        Window("UI/Shelf/Title", 960, close: Event_OkayClicked, tone: Yellow, content: Column(Far,
            Row(Far, Text("UI/Shelf/Note", left: true), TimeLeftText),
            Row(Near, [.. Button.oldDirection ? UI_EndlessItems.Reverse() : UI_EndlessItems])));
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .84f) };
    }

    static UI_EndlessTreasureBtn_old Button => CommonUISystem.Instance.mainPanel.endlessTreasureBtnOld;

    static int Index
    {
        get => Prefs.GetInt(Consts.ET_ItemBuyIndex);
        set => Prefs.SetInt(Consts.ET_ItemBuyIndex, value);
    }

    /// <summary>
    /// It is -1 if no step costs anything. OnRefresh then leaves the cards empty, and
    /// UpdateItemTween stops before it gets to StepAt, which would read at place -1.
    /// </summary>
    static int LastPaid => Button.EndlessRewardItems.FindLastIndex(static step => !step.freeReward);

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Who has come to the end goes on from the last step that costs something.</summary>
    public override void OnRefresh()
    {
        if (LastPaid < 0) EngineLog.Error("无尽计费点 无尽循环模式bug 无法找到最后一个计费点");
        else if (Index >= Button.EndlessRewardItems.Count) Index = LastPaid;
        for (int i = 0; i < Cards; i++) UI_EndlessItems[i].InitData(LastPaid < 0 ? null : StepAt(Index + i), isFirst: i == 0);
        TimeLeftText.SceneObject.Active = Button.SecondsLeft > 0;
    }

    /// <summary>He may come back from paying.</summary>
    public override void OnShowBegin() => UpdateItemTween();

    /// <summary>One of its steps was paid for. An order that comes late doesn't take away a step that was never had.</summary>
    public void BuySucceedCallBack(int billingId)
    {
        if (UI_EndlessItems[0].Step?.BillingID != billingId) return;
        Index++;
        UpdateItemTween();
    }

    static EndlessRewardItem StepAt(int place)
    {
        var steps = Button.EndlessRewardItems;
        // Places behind the end go round from the last paid step. With 8 steps and LastPaid 6, the
        // places 8, 9 and 10 give the steps 6, 7 and 6.
        return place < steps.Count ? steps[place] : steps[LastPaid + (place - steps.Count) % (steps.Count - LastPaid)];
    }

    void Event_ClickBtn(UI_EndlessTreasure_Item card)
    {
        if (card.Step is not { } step) return;
        // A paid step leaves Index alone until the order has come. For a free one, Claim is told
        // whether the card still shows the step at Index, which is no longer so once it was taken.
        if (card != UI_EndlessItems[0]) card.Refuse();
        else if (!step.freeReward) Billing.PayWithPayload(Offer.Pack(step.BillingID, step.rewardGroup.groupData));
        else if (RewardItemSystem.Claim(step == StepAt(Index), step.rewardGroup, RewardFromType.None, card, static () => Index++)) UpdateItemTween();
    }

    void UpdateItemTween()
    {
        if (!SceneObject.ActiveInTree || LastPaid < 0 || UI_EndlessItems[0].Step == StepAt(Index)) return;
        UI_EndlessItems[0].SetTaken();
        StartRoutine(MoveUp());
    }

    IEnumerator<Wait?> MoveUp()
    {
        yield return Wait.Seconds(SecondsUntilMove);
        OnRefresh();
        foreach (var card in UI_EndlessItems) card.Come(SecondsOfMove, isNew: card == UI_EndlessItems[^1], fromLeft: Button.oldDirection);
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>What was paid for on the older shelf. While that is closed, it changes nothing there.</summary>
public sealed class OldEndlessSteps : PaidOffer
{
    /// <summary>
    /// These are the numbers 501 to 508, as the second argument is a count.
    /// </summary>
    public override IEnumerable<int> BillingIds => Enumerable.Range(501, 8);

    public override void OnBought(BillingData bought)
    {
        if (UIManager.GetUIByPrefabName(Component_UIPanel_EndlessTreasure.Path) is Component_UIPanel_EndlessTreasure panel && panel)
            panel.BuySucceedCallBack(bought.billingId);
    }
}

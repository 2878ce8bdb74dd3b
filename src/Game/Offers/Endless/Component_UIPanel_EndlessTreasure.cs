/*
 * Shows three steps in a row from the list that the HUD's button holds, beginning at a saved
 * index; only the first card can be taken. A free step is claimed on the click, while a paid one
 * goes through Billing and comes back by OldEndlessSteps.OnBought. Either way the index moves on
 * first, then the front card is marked as taken, and after a wait all three cards are filled anew.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The older shelf: three steps of it, and behind the last one the end begins again.</summary>
[Panel(Path)]
public sealed class Component_UIPanel_EndlessTreasure : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EndlessTreasure";

    const int Cards = 3;
    const float SecondsUntilMove = 1.2f, SecondsOfMove = .5f;

    readonly UI_EndlessTreasure_Item[] UI_EndlessItems;

    public Component_UIPanel_EndlessTreasure()
    {
        UI_EndlessItems = [.. Enumerable.Range(0, Cards).Select(_ => new UI_EndlessTreasure_Item(Event_ClickBtn))];
        Window("UI/Shelf/Title", 960, close: Event_OkayClicked, tone: Yellow, content: Column(Far, Text("UI/Shelf/Note"), Row(Near, UI_EndlessItems)));
    }

    static UI_EndlessTreasureBtn_old Button => CommonUISystem.Instance.mainPanel.endlessTreasureBtnOld;

    /// <summary>
    /// Place of the front step, kept in Prefs. After the last step it equals the count of steps,
    /// until OnRefresh sets it back.
    /// </summary>
    static int Index
    {
        get => Prefs.GetInt(Consts.ET_ItemBuyIndex);
        set => Prefs.SetInt(Consts.ET_ItemBuyIndex, value);
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Who has come to the end goes on from the last step that costs something.</summary>
    public override void OnRefresh()
    {
        // Without a paid step there is nowhere to go back to, so the cards get null instead of a
        // step. Otherwise, with ten steps and the last paid one at 7, an index of 10 becomes 7.
        if (LastPaid < 0) EngineLog.Error("无尽计费点 无尽循环模式bug 无法找到最后一个计费点");
        else if (Index >= Button.EndlessRewardItems.Count) Index = LastPaid;
        for (int i = 0; i < Cards; i++) UI_EndlessItems[i].InitData(LastPaid < 0 ? null : StepAt(Index + i), isFirst: i == 0);
    }

    /// <summary>One of its steps was paid for. While it is closed, that changes nothing here.</summary>
    public static void BuySucceedCallBack()
    {
        if (UIManager.GetUIByPrefabName(Path) is not Component_UIPanel_EndlessTreasure panel || !panel) return;
        Index++;
        panel.UpdateItemTween();
    }

    static int LastPaid => Button.EndlessRewardItems.FindLastIndex(static step => !step.freeReward);

    static EndlessRewardItem StepAt(int place)
    {
        var steps = Button.EndlessRewardItems;
        // Places behind the end run round from the last paid step: with ten steps and that one at
        // 7, places 10, 11, 12 and 13 give 7, 8, 9 and 7. This needs a LastPaid of at least 0.
        return place < steps.Count ? steps[place] : steps[LastPaid + (place - steps.Count) % (steps.Count - LastPaid)];
    }

    void Event_ClickBtn(UI_EndlessTreasure_Item card)
    {
        // Claim is told whether the card's step is still the one at Index, since Index moves at
        // once but the cards follow only after the wait.
        if (card.Step is not { } step) return;
        if (card != UI_EndlessItems[0]) card.Refuse();
        else if (!step.freeReward) Billing.PayWithPayload(Offer.Pack(step.BillingID, step.rewardGroup.groupData));
        else if (RewardItemSystem.Claim(step == StepAt(Index), step.rewardGroup, RewardFromType.None, card, static () => Index++)) UpdateItemTween();
    }

    void UpdateItemTween()
    {
        UI_EndlessItems[0].SetTaken();
        StartRoutine(MoveUp());
    }

    IEnumerator<Wait?> MoveUp()
    {
        // The wait leaves the front card standing as taken for 1.2 seconds, before OnRefresh
        // overwrites it.
        yield return Wait.Seconds(SecondsUntilMove);
        OnRefresh();
        foreach (var card in UI_EndlessItems) card.ComeFromRight(SecondsOfMove);
    }

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

/// <summary>What was paid for on the older shelf.</summary>
public sealed class OldEndlessSteps : PaidOffer
{
    public override IEnumerable<int> BillingIds => Enumerable.Range(501, 8);

    public override void OnBought(BillingData bought) => Component_UIPanel_EndlessTreasure.BuySucceedCallBack();
}

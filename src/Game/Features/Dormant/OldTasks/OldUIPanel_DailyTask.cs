/*
 * Shows the state of OldDailyChestTask and passes the player's clicks on to it. The constructor
 * builds the fixed frame once, and OnRefresh fills it from the current state and makes the task
 * rows anew. A click calls a method of OldDailyChestTask, directly or after a confirmation, and
 * its bool result goes to Do, which refreshes the panel only on success. No progress is kept here,
 * so the panel can be redrawn at any time.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.Activity;

/// <summary>The first list of the day: the large chest with its points, the small ones, and the tasks below them.</summary>
[Panel(Path)]
public sealed class OldUIPanel_DailyTask : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/OldUIPanel_DailyTask";

    readonly UIPrize chestBuildContainer;
    readonly UIProgress chestScoreSlider = Wide(Progress(Yellow, 300, 44));
    /// <summary>
    /// Position i here, in _waits and in dailyChestList means the same chest, so the three have to
    /// agree in number.
    /// </summary>
    readonly UIPrize[] dailyGiftRoot;
    readonly UICountdown[] _waits;
    readonly Column rewardTaskRoot = Column(Near);

    public OldUIPanel_DailyTask()
    {
        chestBuildContainer = new(132, ClickBigChestBtn);
        dailyGiftRoot = [.. Enumerable.Range(0, 3).Select(i => new UIPrize(100, () => ClickChest(i)))];
        _waits = [.. Enumerable.Range(0, 3).Select(static i => new UICountdown(() => SecondsUntil(i)))];
        Window("UI/DailyTask/Title", 1300, close: HideUIPanel, content: Column(Gap,
            Wide(Row(Gap, chestBuildContainer, Fill(Column(0, chestScoreSlider)), Row(Gap, [.. dailyGiftRoot.Zip(_waits, static (prize, wait) => Column(4, prize, wait))]))),
            Scroll(rewardTaskRoot, 560)));
        ShipSetting = new() { homeShipPos = ShipPlace(.925f, .82f) };
    }

    /// <summary>
    /// Holds only after OldDailyChestTask.Initialize; OnRefresh and SecondsUntil test IsOpen before
    /// they use it.
    /// </summary>
    static OldDailyChestTask Tasks => OldDailyChestTask.Instance!;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (!OldDailyChestTask.IsOpen) return;
        // Without a chest the divisor is 1, not 0. The bar stops at full while the text goes on:
        // 130 points of 100 show a full bar and "130/100".
        int wanted = Tasks.chestData?.conditionScore ?? 1;
        (chestScoreSlider.Value, chestScoreSlider.Text) = (Math.Min(1, (float)Tasks.chestScore / wanted), $"{Tasks.chestScore}/{wanted}");
        chestBuildContainer.Show(Tasks.chestData?.chestName ?? "", 1, Tasks.IsReceiveBigChest ? PrizeState.Ready : PrizeState.Coming);
        for (int i = 0; i < dailyGiftRoot.Length; i++)
        {
            var chest = Tasks.dailyChestList[i];
            bool isNext = i == Tasks.CurrentChest;
            // The turn counts as well as the time: a later chest keeps the stamp of its creation
            // until the one before it is taken, so IsReceive alone would show it as ready too
            // early.
            dailyGiftRoot[i].Show(OldDailyChestTask.SmallChest, 1, chest.Receive ? PrizeState.Taken : isNext && chest.IsReceive ? PrizeState.Ready : PrizeState.Coming);
            _waits[i].SceneObject.Active = isNext && !chest.IsReceive;
        }
        rewardTaskRoot.Clear();
        foreach (var task in Tasks.dailyTaskList) rewardTaskRoot.Add(Wide(EntryOf(task)));
        // A new day fills the list only to 3 of its 6 places, so this row for buying another task
        // stands below the rest until all are taken.
        if (Tasks.CanBuyTask) rewardTaskRoot.Add(Wide(new UIEntry(new UISlot("1f512", 100), new UICountdown(OldDailyChestTask.GetTaskNextTime, "UI/DailyTask/NewIn"),
            new UIPrice(ClickBuyNextTaskBtn, 190, 80).Ask(CurrencyID.Premium, OldDailyChestTask.CostBuyTask))));
    }

    /// <summary>
    /// Falls below zero once the chest's time has passed; OnRefresh hides the countdown then.
    /// </summary>
    static long SecondsUntil(int chest) => OldDailyChestTask.IsOpen ? (long)(Tasks.dailyChestList[chest].stamp.ConvertUtcTime() - Clock.UtcDate).TotalSeconds : 0;

    /// <summary>
    /// The row is a snapshot: its numbers and buttons stay as they are until OnRefresh builds it
    /// again.
    /// </summary>
    UIEntry EntryOf(OldDailyTask task)
    {
        var data = task.Data;
        var picture = new UICommonIconItem(100);
        picture.InitIcon(data.IconPrefabName, count: 0);
        var progress = Wide(Progress(Green, 300, 34));
        (progress.Value, progress.Text) = ((float)task.TimesDoneSoFar / data.TimesToComplete, $"{task.TimesDoneSoFar}/{data.TimesToComplete}");
        // Shows 0 if the sheet row no longer lists the currency that was drawn for the task.
        var pay = new UITally(task.randomReward == CurrencyID.Premium ? "1f4a7" : "1fa99") { Text = $"{data.rewardList.GetValueOrDefault(task.randomReward)}" };
        var claim = Button(Yellow, "UI/Claim", () => Do(Tasks.ReceiveTask(task)), 190, height: 80);
        claim.IsEnabled = task.Complete;
        var replace = new UIPrice(() => ClickRefreshBtn(task), 150, 80);
        if (Tasks.ReplaceCost == 0) replace.Say("UI/DailyTask/Replace", Blue);
        else replace.Ask(CurrencyID.Premium, Tasks.ReplaceCost);
        // A finished task can only be claimed; ReplaceOtherTask refuses it too.
        replace.SceneObject.Active = !task.Complete;
        var entry = new UIEntry(picture, progress, pay, replace, claim) { State = task.Complete ? PrizeState.Ready : PrizeState.Coming };
        entry.Title.Text = data.Text;
        return entry;
    }

    void ClickBigChestBtn() => Do(Tasks.ReceiveBigChest(chestBuildContainer));

    void ClickChest(int index) => Do(Tasks.ReceiveDailyChest(index, dailyGiftRoot[index]));

    void ClickBuyNextTaskBtn() => Confirm("SceneUI/DailyTask/RefreshTask", OldDailyChestTask.CostBuyTask, () => Do(Tasks.BuyNextTask()));

    void ClickRefreshBtn(OldDailyTask task)
    {
        // The free exchange goes through without a question. ReplaceOtherTask works out the price
        // again when it runs, so the cost shown in the dialog is not handed on to it.
        if (Tasks.ReplaceCost == 0) Do(Tasks.ReplaceOtherTask(task));
        else Confirm("SceneUI/DailyTask/RefreshTask2", Tasks.ReplaceCost, () => Do(Tasks.ReplaceOtherTask(task)));
    }

    /// <summary>
    /// Takes no payment itself: the confirmed action does, through Deal.Buy.
    /// </summary>
    static void Confirm(string question, int price, Action confirmed) => UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
        Terms.Find("UI/DailyTask/Title"), Terms.Say(question, price), CurrencyID.Premium, price, obscureScreen: true, null,
        showSpinningRaysForFocalObject: false, confirmed, null), hideFirstUI: false, uiLayer: UILayer.Tip);

    /// <summary>
    /// The claim or purchase is the argument, so it has already run when the panel is redrawn.
    /// </summary>
    void Do(bool hasChanged)
    {
        if (hasChanged) OnRefresh();
    }

    void HideUIPanel() => UIManager.Instance.CloseUIPanel(this);
}

/*
 * Draws one card for each day's present and lets the player take those whose day has come.
 * InitPanel keeps the popup that holds the page, builds the cards if there are none, and sets
 * their state. The cards hold only their index and reward data; how many days have come is read
 * from UI_FreeRewards_Btn, and what was taken from the saved flags. A successful claim therefore
 * has the page refresh all its cards.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The page for whoever was away for long: a present on each day.</summary>
public sealed class UIPanel_ReturnReward : UIAssembly
{
    const int CardsInARow = 4;

    readonly Grid UiGrid = Grid(CardsInARow, Gap);
    readonly List<UI_ReturnReward_Item> returnRewardItems = [];

    public UIPanel_ReturnReward() => Whole = Column(Far,
        Row(Gap, Text("UI/ReturnReward/Note", Lead), new UICountdown(static () => Button.SecondsLeft)), UiGrid);

    internal static UI_FreeRewards_Btn Button => CommonUISystem.Instance.mainPanel.FreeRewardsBtn;

    PopupUIBase? PopupUiBase { get; set; }

    public void InitPanel(PopupUIBase popupUiBase)
    {
        PopupUiBase = popupUiBase;
        InitAllReward();
    }

    public void InitAllReward()
    {
        // Cards are built once; later calls only refresh them. If there was no reward data the
        // first time, the list is still empty and building is tried again.
        if (returnRewardItems.Count == 0) SetItemInfo();
        UpdateItemInfo();
    }

    public void SetItemInfo()
    {
        for (int i = 0; i < Button.RewardDataCount; i++)
        {
            var item = new UI_ReturnReward_Item(this, i);
            returnRewardItems.Add(item);
            UiGrid.Add(item);
        }
    }

    public void UpdateItemInfo()
    {
        foreach (var item in returnRewardItems) item.UpdateItemInfo();
    }

    public void Event_OkayClicked()
    {
        // Does nothing until InitPanel has handed over a popup.
        if (PopupUiBase) UIManager.Instance.CloseUIPanel(PopupUiBase);
    }
}

/// <summary>One of his days.</summary>
public sealed class UI_ReturnReward_Item : UIAssembly
{
    const int PrizesShown = 3;

    readonly UIPanel_ReturnReward father;
    readonly int index;
    readonly ReturnRewardDataItem DataItem;
    readonly UIPrize[] IconItems;
    /// <summary>
    /// Seconds until the next local midnight: at 22:30 it gives 5400.
    /// </summary>
    readonly UICountdown TimeLeft = new(static () => (long)(Clock.LocalDate.Date.AddDays(1) - Clock.LocalDate).TotalSeconds);

    /// <param name="index">Counted from 0.</param>
    public UI_ReturnReward_Item(UIPanel_ReturnReward father, int index)
    {
        (this.father, this.index) = (father, index);
        // The data group is not null here, because SetItemInfo counts up to RewardDataCount, which
        // is 0 without a group.
        DataItem = UIPanel_ReturnReward.Button.ReturnRewardDataGroup!.ReturnRewardDataItems[index];
        IconItems = [.. (DataItem.RewardList?.groupData ?? []).Take(PrizesShown).Select(_ => new UIPrize(92, Event_Receive))];
        var day = Label("", Body, Soft);
        day.Text = Terms.Say("Script/Login_Bonus_Day", index + 1);
        Whole = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(16, 14, 16, 20), Column(Near, day, Row(Near, IconItems), TimeLeft))
        {
            Width = 346,
            Height = 240,
        };
    }

    public void UpdateItemInfo()
    {
        int reached = UIPanel_ReturnReward.Button.rewardUnlockCount;
        // Taken is asked first, so it wins over the day count. With 3 days reached, indexes 0 to 2
        // are Ready unless taken, 3 is Coming and 4 onwards is Locked.
        var state = UI_FreeRewards_Btn.WasReceived(index + 1) ? PrizeState.Taken
            : index < reached ? PrizeState.Ready
            : index == reached ? PrizeState.Coming : PrizeState.Locked;
        for (int i = 0; i < IconItems.Length; i++)
        {
            // RewardList cannot be null inside this loop: without it, the constructor made no
            // icons.
            var prize = DataItem.RewardList!.groupData[i];
            IconItems[i].Show(prize.name, prize.count, state);
        }
        TimeLeft.SceneObject.Active = index == reached;
    }

    public void Event_Receive()
    {
        int day = index + 1;
        // Flags count days from 1, the index from 0. Being due is worked out anew on each click,
        // since the icons may show an older state.
        bool isDue = !UI_FreeRewards_Btn.WasReceived(day) && index < UIPanel_ReturnReward.Button.rewardUnlockCount;
        if (!RewardItemSystem.Claim(isDue, DataItem.RewardList, RewardFromType.ReturnBack, this, mark: () => LocalDB.SetFlag($"{Consts.ReturnReward_Reward_}{day}", true))) return;
        father.UpdateItemInfo();
        Component_Plume_FreeRewards.RefreshOpenOne();
        QVAnalyticsHelper.TrackItems("comeback", $"getgift_{day}", 1);
    }
}

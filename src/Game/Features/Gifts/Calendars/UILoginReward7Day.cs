/*
 * Shows the seven days with either a claim button or a note in its place. InitPanel comes first:
 * it keeps the popup that OnClose needs, pairs goods with items by position and refreshes. The
 * button and the prizes share ClaimNormalReward, which claims the day that LocalDB counts, then
 * refreshes this page, the HUD button and the open gift panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A new player's calendar: six days, and a large present for the seventh.</summary>
public sealed class UILoginReward7Day : UIAssembly
{
    readonly UILoginReward7DayItem[] reward7DayItems;
    readonly UIButton claimBtn;
    readonly UILabel nextDayBtn = Text("UI/SignIn/DaysHere", Body, Soft);

    public UILoginReward7Day()
    {
        reward7DayItems = [.. Enumerable.Range(0, 7).Select(day => new UILoginReward7DayItem(day == 6 ? 290 : 164, ClaimNormalReward))];
        claimBtn = Button(Yellow, "UI/Claim", ClaimNormalReward, 380, height: 96);
        Whole = Column(Far,
            Row(Far * 2, Grid(3, Far, reward7DayItems[..6]), Over(new UISun(440), .5f, .5f, reward7DayItems[6])),
            Row(0, claimBtn, nextDayBtn));
    }

    PopupUIBase? PopupUiBase { get; set; }

    public void InitPanel(PopupUIBase popupUiBase)
    {
        PopupUiBase = popupUiBase;
        var goods = LoginReward7DayData.Instance.GetGoodsList();
        // The shorter of the two sets the end: five goods leave the last two items without any,
        // and an eighth is ignored.
        for (int i = 0; i < Math.Min(reward7DayItems.Length, goods.Count); i++) reward7DayItems[i].InitItemData(goods[i], i);
        OnShowBegin();
    }

    public void OnShowBegin() => UpdateItemState();

    public void OnClose()
    {
        if (PopupUiBase) UIManager.Instance.CloseUIPanel(PopupUiBase, firstUIShowTween: false);
    }

    public void UpdateItemState()
    {
        bool isOpen = LocalDB.hasNormalLoginReward7Day;
        claimBtn.SceneObject.Active = claimBtn.IsFocused = isOpen;
        nextDayBtn.SceneObject.Active = !isOpen;
        foreach (var item in reward7DayItems) item.UpdateState();
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.UpdatePIP();
    }

    public void ClaimNormalReward()
    {
        int day = LocalDB.loginReward7DayIdx;
        var calendar = LoginReward7DayData.Instance;
        bool isDue = LocalDB.hasNormalLoginReward7Day && calendar.Of(day) is not null;
        // The remainder keeps the index within the array, so a day of 7 points at item 0; whether
        // anything is due is settled by the line above.
        var shownAt = reward7DayItems[day % reward7DayItems.Length];
        if (!RewardItemSystem.Claim(isDue, calendar.PrizeOf(day), RewardFromType.DailyReward, shownAt, LocalDB.ClaimNormalLoginReward7Day)) return;
        UpdateItemState();
        Component_Plume_FreeRewards.RefreshOpenOne();
    }
}

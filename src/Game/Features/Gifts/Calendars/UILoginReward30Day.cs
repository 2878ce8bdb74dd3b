/*
 * Draws the month's calendar and lets the player claim today's present, plain or by way of a film.
 * InitPanel must come first, as it gives the cells their goods; after that UpdateItemState redraws
 * everything from the flags in LocalDB. Both claims end in Claim, which has RewardItemSystem pay
 * and mark the day, then redraws. While enabled, the panel also listens for missed days that were
 * bought back.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The month's calendar: a present for each day, and today's one large beside it.</summary>
public sealed class UILoginReward30Day : UIAssembly, MsgMediator
{
    const int DaysInARow = 8;
    const float SecondsForAFilm = 3;

    /// <summary>The missed day that the player wants back; -1 for none.</summary>
    public static int readyReissueDayIdx = -1;

    readonly UILoginReward30DayItem[] reward30DayItems;
    readonly UIPrize _today;
    readonly UILabel _day = Label("", Title);
    readonly UIButton claimBtn;
    readonly UIButton videoBtn;
    readonly UILabel nextDayBtn = Text("UI/SignIn/Tomorrow", Small, Soft);
    PopupUIBase? PopupUiBase;
    Routine? _filmWatch;

    public UILoginReward30Day()
    {
        // Builds cells for the longest month; InitPanel hides those that the current one lacks.
        reward30DayItems = [.. Enumerable.Range(0, 31).Select(_ => new UILoginReward30DayItem(ClaimNormalReward))];
        _today = new(210, ClaimNormalReward);
        var present = Over(new UISun(290), .5f, .5f, _today);
        var today = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(28, 24, 28, 28), Column(Gap,
            _day, present,
            claimBtn = Button(Yellow, "UI/Claim", ClaimNormalReward, 300),
            videoBtn = Button(Paper, "UI/SignIn/Double", ClaimVideoReward, 300, "1f3ac", 76), nextDayBtn)) { Width = 360 };
        Whole = Row(Far, Grid(DaysInARow, Near, reward30DayItems), today);
    }

    static LoginReward30DayData Calendar => LoginReward30DayData.Instance;

    static int Today => LocalDB.DayIdxInCurrentMonth;

    public void InitPanel(PopupUIBase popupUiBase)
    {
        PopupUiBase = popupUiBase;
        for (int i = 0; i < reward30DayItems.Length; i++)
        {
            reward30DayItems[i].SceneObject.Active = i < LocalDB.DayCountInCurrentMonth;
            // Calendar.Of begins again past the end of its list, so the check leaves later days
            // empty instead of repeating presents. The cell itself counts from 1.
            reward30DayItems[i].InitItemData(i < Calendar.GetGoodsList().Count ? Calendar.Of(i) : null, i + 1);
        }
        UpdateItemState();
    }

    public void OnShowBegin()
    {
        MsgFacade.RegistorMediator(this);
        readyReissueDayIdx = -1;
        UpdateItemState();
        if (LocalDB.hasNormalLoginReward30Day) QVAnalyticsHelper.FirebaseTrackEvent("sign_video_show");
    }

    public void OnHideBegin()
    {
        // Otherwise the wait for a film would go on for a hidden panel.
        _filmWatch?.Stop();
        MsgFacade.RemoveMediator(this);
    }

    public void OnClose()
    {
        if (PopupUiBase) UIManager.Instance.CloseUIPanel(PopupUiBase, firstUIShowTween: false);
    }

    public void UpdateItemState()
    {
        bool isOpen = LocalDB.hasNormalLoginReward30Day, isFilmOpen = LocalDB.hasVideoLoginReward30Day;
        claimBtn.SceneObject.Active = isOpen;
        videoBtn.SceneObject.Active = isFilmOpen;
        nextDayBtn.SceneObject.Active = !isOpen && !isFilmOpen;
        // Must follow the switching of videoBtn, because OfferFilm waits for a film only if that
        // button is visible.
        OfferFilm();
        foreach (var item in reward30DayItems)
            if (item.SceneObject.Active) item.UpdateState();
        var good = Calendar.Of(Today - 1);
        // If the plain present is taken but the film is still open, the prize shows as Coming;
        // only when both are gone is it Taken.
        _today.Show(LoginRewardData.IconOf(good), good?.goodsCount ?? 0, isOpen ? PrizeState.Ready : isFilmOpen ? PrizeState.Coming : PrizeState.Taken);
        _day.Text = Terms.Say("UI/DayCount", Today);
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.UpdatePIP();
    }

    public void ClaimNormalReward() => Claim(LocalDB.hasNormalLoginReward30Day, times: 1, LocalDB.ClaimNormalLoginReward30Day);

    /// <summary>The film first pays twice at once; the film afterwards pays once more.</summary>
    public void ClaimVideoReward()
    {
        if (!LocalDB.hasVideoLoginReward30Day) return;
        QVAnalyticsHelper.FirebaseTrackEvent("sign_video_click");
        if (Calendar.Of(Today - 1) is not null) AdManager.PlayAd(ADTag.Default, () =>
        {
            QVAnalyticsHelper.FirebaseTrackEvent("sign_video_success");
            // The flag is read when the film has ended: 2 if the plain present is still open,
            // which the mark then closes as well, else 1.
            Claim(LocalDB.hasVideoLoginReward30Day, LocalDB.hasNormalLoginReward30Day ? 2 : 1, LocalDB.ClaimVideoLoginReward30Day);
        });
    }

    /// <summary>The cell of a day, from which its present flies.</summary>
    public Widget? GetDayItemTransform(int dayIdx) => dayIdx < 1 || dayIdx > LocalDB.DayCountInCurrentMonth ? null : reward30DayItems[dayIdx - 1];

    /// <summary>A missed day was bought back.</summary>
    public void HandleMsg(MsgType type, object? payload, params Action[] callbacks)
    {
        if (type != MsgType.UpdateDailyRewardItemState) return;
        UpdateItemState();
        // The payload counts days from 1, Of from 0. Only premium goods fly to the bar.
        if (payload is not int day || Calendar.Of(day - 1) is not { goodsType: GoodsType.Premium } dew) return;
        var cell = GetDayItemTransform(day);
        if (cell) UICollectEffect.StartPlay(UICollectEffectType.Premium, cell.SceneObject, CommonUISystem.Instance.mainPanel.Bar_Premium.Icon, dew.goodsCount);
    }

    protected override void OnEnabled() => OnShowBegin();

    protected override void OnDisabled() => OnHideBegin();

    void Claim(bool isOpen, int times, Action mark)
    {
        int day = Today - 1;
        var prize = Calendar.PrizeOf(day, times);
        // If nothing could be claimed, the display stays as it is.
        if (!RewardItemSystem.Claim(isOpen && Calendar.Of(day) is not null, prize, RewardFromType.DailyReward, reward30DayItems[day], mark)) return;
        UpdateItemState();
        Component_Plume_FreeRewards.RefreshOpenOne();
    }

    void OfferFilm()
    {
        // Every redraw comes through here, so the old wait is stopped lest several run at once.
        _filmWatch?.Stop();
        bool isReady = AdManager.CanShowAD();
        ShowFilm(isReady, isComing: !isReady);
        if (!isReady && videoBtn.SceneObject.ActiveInTree) _filmWatch = StartRoutine(UpdateADLoading());
    }

    /// <summary>
    /// Asks just once more, after three seconds of real time; if there is still no film, the button
    /// says so until the next redraw.
    /// </summary>
    IEnumerator<Wait?> UpdateADLoading()
    {
        yield return Wait.RealSeconds(SecondsForAFilm);
        ShowFilm(AdManager.CanShowAD(), isComing: false);
    }

    void ShowFilm(bool isReady, bool isComing)
    {
        // While a film may yet come, the button keeps its usual text but can't be pressed.
        videoBtn.Text = Terms.Find(isReady || isComing ? "UI/SignIn/Double" : "UI/EnergyInfo/NoFilm");
        videoBtn.IsEnabled = isReady;
    }
}

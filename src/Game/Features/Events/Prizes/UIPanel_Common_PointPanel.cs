/*
 * Lists the steps of an event whose prize the player has received, and sells that prize once more.
 * OnRefresh rebuilds the row with one UIScoreRewardItem for each such step, while ShowPrizes only
 * updates the items already there. Each item reads its state from Feast.Progress and its price
 * from the feast; buying and watching films go back through the feast, and UpdateState draws the
 * result.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Second helpings: a prize of an event that the player has had once can be bought once more, and films make it cheaper.</summary>
[Panel(Path)]
public sealed class UIPanel_Common_PointPanel : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/PointPanel/UIPanel_Common_PointPanel";

    /// <summary>So much less for each film.</summary>
    public const int VIDEO_GEM_REDUCE = 15;

    readonly Row rewardItemGrid = Row(Gap);

    public UIPanel_Common_PointPanel()
    {
        Window("UI/Event/More/Title", 1240, close: Close, content: Column(Far, Text("UI/Event/More/Note"), Scroll(rewardItemGrid, 1130, across: true)));
        ShipSetting = new() { homeShipPos = ShipPlace(.93f, .86f), onlyHomeShip = true, closeToCollectToShipImmediately = false };
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        LocalDB.RequestServerPDTTime();
        rewardItemGrid.Clear();
        // Steps count from 1 and the list from 0, so step 3 reads Progress[2]. Steps bought a
        // second time stay in the row, where UpdateState shows them as taken.
        for (int step = 1; step <= Feast.Progress.Count; step++)
            if (Feast.Progress[step - 1] is { isCompleted: true, rewardReceivedTimes: > 0 }) rewardItemGrid.Add(new UIScoreRewardItem(Feast, step));
    }

    public override void ShowPrizes()
    {
        foreach (var item in rewardItemGrid.SceneObject.GetAll<UIScoreRewardItem>()) item.UpdateState();
    }
}

/// <summary>One of them, with its price.</summary>
public sealed class UIScoreRewardItem : UIAssembly
{
    const int Pause = 300; // seconds between two films

    readonly Feast _feast;
    readonly int _step;
    readonly UIPrize iconItem = new(150);
    readonly UIPrice buyBtn;
    readonly UIButton videoBtn;
    readonly UICountdown videoTimeBtn;

    public UIScoreRewardItem(Feast feast, int step)
    {
        (_feast, _step) = (feast, step);
        buyBtn = new(OnBuy, 220);
        videoBtn = Button(Paper, "", OnWatchVideo, 220, icon: "1f3ac", height: 72);
        // A film seen at second 1000 leaves 200 seconds at 1100 and none from 1300 on. At 900 the
        // sum would be 400, more than a whole pause, and so counts as 0.
        videoTimeBtn = new(() => SecondsLeft) { Ended = UpdateState };
        Whole = Sized(Plate(Column(Gap, iconItem, buyBtn, videoBtn, videoTimeBtn)), 280, 440);
        // Comes last, since it writes to the widgets made above.
        UpdateState();
    }

    EventLevelScoreReward Progress => _feast.Progress[_step - 1];

    /// <summary>A film that was seen while the clock was ahead keeps nobody waiting.</summary>
    long SecondsLeft => Progress.watchVideoSecTime + Pause - LocalDB.GetServerSecTimeNow() is > 0 and <= Pause and var left ? left : 0;

    public void UpdateState()
    {
        var (name, count) = _feast.Show(_step).Free;
        // Received exactly once means that the second helping is still to be had; at 2 it is gone.
        bool isOffered = Progress.rewardReceivedTimes == 1;
        int price = _feast.PriceOfMore(_step);
        iconItem.Show(name, count, isOffered ? PrizeState.Coming : PrizeState.Taken);
        if (!isOffered) buyBtn.Refuse("UI/Event/More/Had");
        else if (price > 0) buyBtn.Ask(CurrencyID.Premium, price);
        else buyBtn.Say("Script/FreeExclamation", Green);
        // Never promises more than is left to pay: a price of 40 shows −15, a price of 10 shows
        // −10.
        videoBtn.Text = $"−{Math.Min(price, UIPanel_Common_PointPanel.VIDEO_GEM_REDUCE)}";
        bool canBeCheaper = isOffered && price > 0;
        // The film button and the countdown take turns. Both are hidden when the step has been
        // bought again or costs nothing any more.
        videoBtn.SceneObject.Active = canBeCheaper && SecondsLeft == 0;
        videoTimeBtn.SceneObject.Active = canBeCheaper && SecondsLeft > 0;
        if (videoBtn.SceneObject.Active) QVAnalyticsHelper.FirebaseTrackEvent("remains_point_double_show");
    }

    void OnBuy()
    {
        // After a refused purchase this call is made for its tip alone; its answer isn't used.
        if (!_feast.BuyAgain(_step)) Currencies.CanAffordOrTip(CurrencyID.Premium, _feast.PriceOfMore(_step), useInfoText: true);
        else Sounds.Play(static it => it.SFX_BuyFromShop);
    }

    void OnWatchVideo()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("remains_point_double_click");
        AdManager.PlayAd(ADTag.Default, () =>
        {
            _feast.CountFilm(_step);
            QVAnalyticsHelper.FirebaseTrackEvent("remains_point_double_success");
            // The item may have been cleared from the row while the film ran. The film is counted
            // all the same, and only the drawing is skipped.
            if (SceneObject) UpdateState();
        });
    }
}

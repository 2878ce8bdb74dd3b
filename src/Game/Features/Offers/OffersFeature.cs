using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>What is sold for money. One offer at a time shows itself, and the player finds the others behind their buttons.</summary>
sealed class OffersFeature() : Feature(order: 100)
{
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>What was paid may come in parts, and some of it is sold only so often.</summary>
    protected override IEnumerable<string> Memories =>
    [
        "TD_", "TDN_", "PP_", "BPack_", Consts.BlackFriday_StartTime, Consts.BlackFriday_BuyTimes_, Consts.DeluxeOptionalChest_CountBuyTime, CRMOfferSource.Finished,
    ];

    internal override IEnumerable<(Type Interface, IService Service)> GetServices() => [(typeof(IBundleService), new BundleService())];

    protected internal override void OnCopying(SaveData_PlayerMetaData player) =>
        (player.endlessTreasureBuyIndex, player.endlessTreasureTime) = (Prefs.GetInt(Consts.ETN_ItemBuyIndex), Prefs.GetString(Consts.ETN_DayTime, "19700101"));

    protected internal override void OnCopyTaken(SaveData_PlayerMetaData player)
    {
        if (!string.IsNullOrEmpty(player.endlessTreasureTime)) Prefs.SetString(Consts.ETN_DayTime, player.endlessTreasureTime);
        Prefs.SetInt(Consts.ETN_ItemBuyIndex, player.endlessTreasureBuyIndex);
    }

    protected internal override void OnDay(bool isNew)
    {
        CRMOfferSource.AskAgain();
        if (CommonUISystem.Exists) Hud.EndlessTreasureBtn.AskAgain();
        if (!isNew) return;
        TimeLimitedPackData.BeginDay();
        DeluxeNewbieChest.BeginDay();
    }

    /// <summary>One offer is for those who have paid before.</summary>
    protected internal override void OnPaid(float price)
    {
        if (TimeLimitedPackData.GetRemainSeconds() > 0) Hud.StartCountDownTimeLimitedPackTime();
    }

    /// <summary>Who has merged creatures may be offered more of the kind, but not at once: it has no turn of its own.</summary>
    protected internal override void OnMerged(DrawnObject leader, DrawnObject result, bool hasMergedFive)
    {
        const int EnoughPower = 14;
        string made = result.Definition.PrefabName;
        bool isMeant = Game.InAHomeArea && leader.m_matchInputs is MonsterDefinition { ChainPosition: >= 2 and <= 4 }
            && DrawnObject.TotalDragonPower + result.Definition.DragonPower >= EnoughPower
            && !CommonUISystem.IsResourcePackInUIQueue && UIPanel_ResourcePack.CheckMeetConditions(made);
        if (isMeant) UIPanel_ResourcePack.Remember(made, hasMergedFive);
    }

    protected internal override void OnDayOver(List<object> figures)
    {
        DeluxeNewbieChest.TellDay();
        ElfShop.TellDay();
    }

    /// <summary>Newcomers have a pack of their own, once they have seen everybody asleep.</summary>
    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson == TutorStep.Tip_AllAsleep) LocalDB.SetFlag(Consts.ThreeDaysNewbie_CheckNewPlayerShouldShow, true);
    }

    protected internal override void OnLessonLeftOut(TutorStep lesson) => OnLesson(lesson);

    protected internal override void OnFocused() => TimeLimitedPackData.ResetRemainSeconds();

    protected internal override void OnDate(int pluck) => CRMOfferManager.UpdateLoginCounter();

    protected internal override void OnPlaceReady(LevelData place)
    {
        ChestAutomaticRegister.InitData();
        Hud.CountDownPack(place);
    }

    protected internal override IEnumerable<Turn> GetGreetings() =>
    [
        new(Moment.Price, DeluxeNewbieChest.ShowItself) { Rank = 100, IsDue = static () => DeluxeNewbieChest.CanPopupToday() && DeluxeNewbieChest.IsOpen(out _) },
        new(Moment.Price, Hud.ThreeDaysNewbiePackBtn.Event_BtnClicked) { Rank = 120, IsDue = Hud.ThreeDaysNewbiePackBtn.ShouldPopup },
        Repeat(Hud.EndlessTreasureBtn, rank: 130, Hud.EndlessTreasureBtn.ShouldPopup),
        Repeat(Hud.PrimaryPackBtn, rank: 140, static () => UIPanel_PrimaryPack.IsOpen),
    ];

    /// <summary>What shows itself again and again. The second time, it makes way for more of the bramblings that he has merged.</summary>
    static Turn Repeat(OfferButton offer, int rank, Func<bool> isDue) => new(Moment.Price, () =>
    {
        string name = offer.GetType().Name;
        bool makesWay = Prefs.GetString(Consts.Offer_Latest) == name && UIPanel_ResourcePack.HasRemembered;
        Prefs.SetString(Consts.Offer_Latest, makesWay ? "" : name);
        if (makesWay) UIPanel_ResourcePack.OpenRemembered();
        else offer.Event_BtnClicked();
    }) { Who = offer, Rank = rank, IsDue = isDue };

    /// <summary>He hears of visitors only.</summary>
    protected internal override void OnHomeAgain()
    {
        if (Hud.BillingGroupBtn.ValueBpElfPackBtn.TryOpen()) Turns.Ask(UI_BillingGroup_Btn.Greeting);
    }

    /// <summary>Whoever has won his first level may see what newcomers are offered.</summary>
    protected internal override void OnFirstTask(string task)
    {
        if (task == "CompleteLevel") Turns.Ask(new(Moment.Price, Hud.ThreeDaysNewbiePackBtn.Event_BtnClicked) { IsDue = Hud.ThreeDaysNewbiePackBtn.ShouldPopup });
    }

    protected internal override void OnFogLifted(FogGroupID fog)
    {
        if (fog == FogGroupID.E) DeluxeNewbieChest.Uncover();
    }
}

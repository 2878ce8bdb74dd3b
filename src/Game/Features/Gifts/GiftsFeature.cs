namespace Corvalis.Brambleton;

/// <summary>All that is free each day: the calendar, films, a time without sleep.</summary>
sealed class GiftsFeature() : Feature(order: 100)
{
    bool _hasOfferedEnergy;

    protected override IEnumerable<string> Memories => ["WB_"];

    /// <summary>Whoever was away from this machine may have played on another one.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => AskForAbsence();

    protected internal override void OnDay(bool isNew)
    {
        AskForAbsence();
        _hasOfferedEnergy = false;
        if (!isNew) return;
        if (Prefs.HasKey(Consts.ReturnReward_Popup)) Prefs.SetInt(Consts.ReturnReward_Popup, 0);
        UI_WelcomeBack_Btn.BeginDay();
    }

    protected internal override IEnumerable<Turn> GetGreetings()
    {
        int day = LocalDB.GetLoginDayCount();
        yield return Energy;
        if (day > 1) yield return new(Moment.Day, static () => UIManager.Show(Doors.Gifts, Doors.Calendar))
        {
            Rank = Turn.Today, IsDue = static () => UI_FreeRewards_Btn.HasClaim && !Component_Plume_FreeRewards.IsCalendarLocked,
        };
        if (day > 3) yield return Greeting;
        yield return new(Moment.Price, static () => UIManager.Show(Doors.Gifts, Doors.Films)) { Rank = 300, IsDue = static () => HasFilm };
    }

    protected internal override void OnHomeAgain() => Turns.Ask(Energy);

    /// <summary>Daily life begins with them, whatever else is new since he came home.</summary>
    protected internal override void OnFogLifted(FogGroupID fog)
    {
        if (fog != FogGroupID.E) return;
        Acquaintance.Make(nameof(UI_FreeRewards_Btn));
        CommonUISystem.Instance.mainPanel.FreeRewardsBtn.CheckStatus();
    }

    static void AskForAbsence()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.FreeRewardsBtn.AskAgain();
    }

    static bool HasFilm => UI_FreeRewards_Btn.HasFilmGift || Component_Plume_VideoReward.HasSomethingLeft;

    /// <summary>Whoever comes home to sleepers is offered a time without sleep, once in a run and on each day. On the first day, its button is enough.</summary>
    Turn Energy => new(Moment.Offer, OfferEnergy) { IsDue = () => !_hasOfferedEnergy && LocalDB.GetLoginDayCount() > 1 && UI_ElvesLimitlessWork.IsWanted };

    /// <summary>On the day on which he comes back it belongs to the greeting, behind the calendar. Later, he knows where his presents are.</summary>
    static Turn Greeting
    {
        get
        {
            var gifts = CommonUISystem.Instance.mainPanel.FreeRewardsBtn;
            bool isBack = gifts.returnRewardOpen && gifts.returnDate == Clock.LocalDate.Date;
            return new(isBack ? Moment.Day : Moment.Offer, Welcome) { Rank = isBack ? Turn.Today : 110, IsDue = gifts.ShouldPushedToday };
        }
    }

    void OfferEnergy()
    {
        _hasOfferedEnergy = true;
        UIManager.Show(Doors.Gifts, Doors.Energy);
    }

    static void Welcome()
    {
        UIManager.Instance.OpenUIPanel(UIPanel_ReturnReward_WelcomeBack.Path, UILayer.Normal);
        LocalDB.SetFlag(Consts.ReturnReward_Popup, true);
    }
}

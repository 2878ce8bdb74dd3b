namespace Corvalis.Brambleton;

/// <summary>All that is free each day: the calendar, films, a time without sleep.</summary>
sealed class GiftsFeature() : Feature(order: 100)
{
    /// <summary>The time without sleep is offered once in a run.</summary>
    bool _hasOfferedEnergy;

    protected internal override void OnDay(bool isNew)
    {
        if (isNew && Prefs.HasKey(Consts.ReturnReward_Popup)) Prefs.SetInt(Consts.ReturnReward_Popup, 0);
    }

    /// <summary>On the first day the time without sleep goes before everything else, and later offers go before it.</summary>
    protected internal override IEnumerable<Greeting> GetGreetings()
    {
        int day = LocalDB.GetLoginDayCount();
        bool isNewDay = LocalDB.isNewDay, isFree = !LocalDB.isELF_LimitlessWork;
        if (day > 3) yield return new(110, CommonUISystem.Instance.mainPanel.FreeRewardsBtn.ShouldPushedToday, Welcome);
        if (day == 1 && (isNewDay || (isFree && UI_ElvesLimitlessWork.TimesLeft > 1)) && OfferEnergy()) yield return Energy(rank: 0);
        if (day == 2 && isFree && OfferEnergy()) yield return Energy(rank: 300);
        else if (day == 3 && isNewDay) yield return new(300, static () => HasPrize, static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Calendar)) { IsEarned = true };
        else if (day > 2 || (day == 2 && !isNewDay)) yield return new(300, static () => HasFilm, static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Films));
    }

    static bool HasPrize => LocalDB.hasNormalLoginReward7Day || LocalDB.hasVideoLoginReward7Day;

    static bool HasFilm => UI_FreeRewards_Btn.HasFilmGift || Component_Plume_VideoReward.HasSomethingLeft;

    static Greeting Energy(int rank) => new(rank, static () => UI_ElvesLimitlessWork.IsLimitlessAvailable, static () => Component_Plume_FreeRewards.OpenAt(Component_Plume_FreeRewards.Energy));

    bool OfferEnergy()
    {
        if (_hasOfferedEnergy || !UI_ElvesLimitlessWork.IsLimitlessAvailable) return false;
        return _hasOfferedEnergy = true;
    }

    static void Welcome()
    {
        UIManager.Instance.OpenUIPanel(UIPanel_ReturnReward_WelcomeBack.Path, UILayer.Normal);
        LocalDB.SetFlag(Consts.ReturnReward_Popup, true);
    }
}

namespace Corvalis.Brambleton;

/// <summary>Festivals have their day of the year. Their ticket costs money.</summary>
public sealed class FestivalFeast() : Feast(FeastKeys.Festival)
{
    /// <summary>Ends a preference: the one for which he has asked for a ticket.</summary>
    const string TicketFor = "TicketFor";

    public override bool IsHere => Game.InAFestivalArea;

    protected override string Names => "FestivalCarnival";

    protected override string Document => "festival_config";

    internal override string File => QVSaveLoad.FestivalScoreRewards;

    protected override string Functions => "festivalrank-";

    protected override string ReclaimPath => UIPanel_Common_ReclaimPanel.FestivalPath;

    protected override RewardFromType PrizeSource => RewardFromType.FestivalLevelScoreReward;

    protected override RewardFromType RankSource => RewardFromType.FestivalLevelRankReward;

    protected override RewardFromType GoalSource => RewardFromType.FestivalLevelGoalReward;

    public override void BuyTicket(FeastSteps steps)
    {
        if (steps.HasTicket) return;
        Prefs.SetString(KeyOf(TicketFor), $"{steps.Level}");
        Billing.PayWithPayload(new(FestivalTicket.BillingId));
    }

    public override void ShowPriceOfTicket(UIPrice price) => price.AskMoney(Offer.PriceOf(FestivalTicket.BillingId));

    /// <summary>The order may come from an earlier run.</summary>
    public void OnTicketPaid()
    {
        LoadPrizes();
        var steps = Left is { } left && Prefs.GetString(KeyOf(TicketFor)) == $"{left.Level}" ? left : Steps;
        if (!steps.HasTicket) TakeTicket(steps);
        Track("bp_reward_buy", $"{Prefs.GetInt(FeastKeys.Festival.Tickets)}");
        ShowPrizes();
    }

    /// <summary>It goes by the event of its name. The schedule may name it by its number, too.</summary>
    protected override EventLevelID FindTheme(string name) =>
        Enum.TryParse<FestivalLevelID>(name, ignoreCase: true, out var festival) && Enum.TryParse<EventLevelID>($"{festival}", out var level) ? level : EventLevelID.NONE;

    protected override void OnScheduleRead() => BringWind();

    /// <summary>The wind at home brings what belongs to it, as long as it is on.</summary>
    internal void BringWind()
    {
        if (IsOn) WindLoot.UpdateFestivalGardenWindLoot(Info!);
    }

    protected override void ForgetCurrent() => LocalDB.ResetCurFestivalLevelData();

    protected override void ForgetLast() => LocalDB.ResetLastFestivalLevelData();

    protected override void LoadLevel() => LevelManager.EnterFestivalLevel();

    protected override void ReadProgress() => Read<SaveData_FestivalLevelScoreRewardList, SaveData_FestivalLevelScoreReward>();

    internal override SaveRecord? GetRecord() => Write<SaveData_FestivalLevelScoreRewardList, SaveData_FestivalLevelScoreReward>();
}

/// <summary>The golden prizes of a festival.</summary>
sealed class FestivalTicket : PaidOffer
{
    public const int BillingId = 436;

    public override IEnumerable<int> BillingIds => [BillingId];

    public override bool IsTold => false;

    public override TimeSpan? TimeLeft => TimeSpan.FromSeconds(Feast.Festival.SecondsLeft);

    public override void OnBought(BillingData bought) => Feast.Festival.OnTicketPaid();
}

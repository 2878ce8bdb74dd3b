/*
 * Gives Feast what is particular to events: names, files, reward sources, a ticket paid in premium
 * currency, and the newcomers' events. Those are kept by NewcomerEvent and take precedence:
 * CheckNewcomer replaces Info after a schedule is read, and Attend sets the board. Ranks, rewards
 * and profiles are first looked for among them; the Try methods return false for any other board,
 * and RequestProfile falls back to the base.
 */
namespace Corvalis.Brambleton;

/// <summary>Events come each month. Two of them come to newcomers by themselves, whatever the schedule says. A ticket costs dew.</summary>
public sealed class EventFeast() : Feast(FeastKeys.Event)
{
    const int PriceOfTicket = 600;

    public override bool IsHere => Game.InACommonEventArea;

    public override string Tag => Info is { IsNewComer: true } ? "_NewComer" : "";

    protected override string Names => "Event";

    protected override string Document => "event_config";

    internal override string File => QVSaveLoad.EventScoreRewards;

    protected override string Functions => "rank-";

    protected override string ReclaimPath => UIPanel_Common_ReclaimPanel.Path;

    protected override RewardFromType PrizeSource => RewardFromType.EventLevelScoreReward;

    protected override RewardFromType RankSource => RewardFromType.EventLevelRankReward;

    protected override RewardFromType GoalSource => RewardFromType.EventLevelGoalReward;

    public override void BuyTicket(FeastSteps steps)
    {
        // Stops if the ticket is already held, if a purchase dialog is open, so that no second one
        // is stacked on it, or if the player can't pay. Nothing is charged until he confirms and
        // Buy runs.
        if (steps.HasTicket || UIManager.GetUIByPrefabName(Component_Plume_ModalConfirmPurchase.Path)
            || !Currencies.CanAffordOrTip(CurrencyID.Premium, PriceOfTicket, useInfoText: false)) return;
        UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", Terms.Find("UI/EventReward/Title")),
            CurrencyID.Premium, PriceOfTicket, obscureScreen: true, focalObject: null, showSpinningRaysForFocalObject: false, () => Buy(steps), null), UILayer.MostTop, hideOpenUI: false);
    }

    public override void ShowPriceOfTicket(UIPrice price) => price.Ask(CurrencyID.Premium, PriceOfTicket);

    public override void RequestProfile(string id, Action<SaveData_RankUserExtraInfo?> answered)
    {
        if (NewcomerEvent.ProfileOf(id) is { } rival) answered(rival);
        else base.RequestProfile(id, answered);
    }

    /// <summary>
    /// Case doesn't matter: "atlantis" gives Atlantis. A name that can't be read gives NONE.
    /// </summary>
    protected override EventLevelID FindTheme(string name) => Enum.TryParse<EventLevelID>(name, ignoreCase: true, out var level) ? level : EventLevelID.NONE;

    protected override List<ScoreRewardData> ChoosePrizes(EventLevelScoreRewardData all, EventLevelID level) =>
        Info is { IsNewComer: true } ? all.GetNewPlayerRewardList(level) : base.ChoosePrizes(all, level);

    /// <summary>A newcomer's event goes before all others.</summary>
    protected override void OnScheduleRead() => CheckNewcomer();

    /// <summary>Puts the event that has come to the player by itself in the place of the scheduled one.</summary>
    public void CheckNewcomer()
    {
        // With no newcomer's event running, Info stays as the schedule left it.
        if (NewcomerEvent.Running is { } newcomer) Info = newcomer.Info;
    }

    public override void Attend()
    {
        // The base goes first, so that the board set below is the one that stays.
        base.Attend();
        if (NewcomerEvent.Running is { } newcomer && newcomer.Level == Current) Board = LastBoard = newcomer.BoardId;
        else if (NewcomerEvent.Find(Board) is not null) Board = LastBoard = ""; // of an event that older versions have put him on without a visit
    }

    /// <summary>As soon as another one is announced, the ranks of the newcomers' event are over.</summary>
    public override void OnTold(EventLevelID level, long end) => NewcomerEvent.All.FirstOrDefault(static it => it is { IsOver: false, End: > 0 })?.GiveWay(level, end);

    public override bool IsAtHand(EventLevelID level) => NewcomerEvent.All.Any(it => it.Level == level);

    /// <summary>
    /// Besides the base's cases, a newcomers' event comes first for less than a day (86400 seconds)
    /// after its end, provided no other event has taken over: either none is current, or the
    /// current one has the same level and start. At 86399 seconds it still counts, at 86400 no
    /// longer.
    /// </summary>
    protected override bool IsShownFirst(EventRankRewardInfo owed) => base.IsShownFirst(owed)
        || NewcomerEvent.All.Any(it => it.BoardId == owed.EventRankId && Now - it.End < 86400 && (Current < (EventLevelID)1 || (Current == it.Level && Start == it.Start)));

    /// <summary>Nobody else knows the ranks of newcomers, also when another event has taken their place.</summary>
    protected override bool TryRankHere(string board)
    {
        // The points count only while he stands in that very event; otherwise the ranking is made
        // with 0.
        if (NewcomerEvent.Find(board) is not { } newcomer) return false;
        (Ranks, Place) = newcomer.Rank(IsHere && Current == newcomer.Level ? Game.CurrentLevel!.Points : 0);
        RankRewards = [.. NewcomerEvent.Rewards.Select((text, i) => RankRewardData.Read(text, i, name => EventObjectConfig.GetEventObjPrefabName(newcomer.Level, name)))];
        // Ranks, place and rewards must all be set before this.
        ShowPlace();
        return true;
    }

    protected override bool TryRewardHere(EventLevelID level, string board, Action<RankRewardData?> answered)
    {
        const float Pause = .5f;

        // True means that the board is handled here, not that an answer follows: without a place,
        // answered isn't called. With one, it comes half a second later, after this method has
        // returned.
        if (NewcomerEvent.Find(board) is not { } newcomer || newcomer.Level != level) return false;
        if (newcomer.Place > 0) DelayInvoke.DelayDo(() => answered(ReadReward(level, newcomer.Reward)), Pause);
        return true;
    }

    protected override void ForgetCurrent() => LocalDB.ResetCurEventLevelData();

    protected override void ForgetLast() => LocalDB.ResetLastEventLevelData();

    protected override void LoadLevel() => LevelManager.EnterEventLevel();

    /// <summary>
    /// Reading and writing must name the same pair of types, or saved progress can't be read back.
    /// </summary>
    protected override void ReadProgress() => Read<SaveData_EventLevelScoreRewardList, SaveData_EventLevelScoreReward>();

    internal override SaveRecord? GetRecord() => Write<SaveData_EventLevelScoreRewardList, SaveData_EventLevelScoreReward>();

    void Buy(FeastSteps steps)
    {
        // The ticket is checked again, since time passes between the dialog and its confirmation.
        // It is taken inside the deal, and the reports below are sent only if the deal went
        // through.
        if (steps.HasTicket || !Deal.Buy(CurrencyID.Premium, PriceOfTicket, EnumEconSpendType.BUY_ITEM, () =>
        {
            TakeTicket(steps);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, PriceOfTicket);
        })) return;
        Track("bp_reward_buy", $"{Prefs.GetInt(FeastKeys.Event.Tickets)}");
        Track("remain_bpreward", $"{PriceOfTicket}");
        ShowPrizes();
    }
}

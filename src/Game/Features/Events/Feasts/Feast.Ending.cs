namespace Corvalis.Brambleton;

/// <remarks>At home it is looked whether the player's one is over. Then he gets what he has earned, and the next one can be his.</remarks>
public abstract partial class Feast
{
    const long EarliestTime = 888, Day = 86400;
    const float SecondsUntilSize = .8f, SecondsUntilNext = 13;
    const float SecondsUntilAnswer = 1, SecondsUntilNextFeast = 6;

    bool _isSettled;
    Routine? _following, _claiming;

    /// <summary>For a day after its end, its ranks are shown, and the prize can be taken by hand.</summary>
    public bool ShowsRanks => Last > 0 && LastEnd <= Now && Now - LastEnd < Day && (Current < (EventLevelID)1 || Current == Last && Board == LastBoard);

    bool HasEnded => Current > 0 && Current == Last && Now >= LastEnd && Start > EarliestTime && Start < LastEnd;

    /// <summary>Whether something that is over still has to be settled.</summary>
    public bool IsOwing => HasEnded || OwedRewards.Values.Any(static it => !it.Claimed);

    protected abstract RewardFromType RankSource { get; }

    protected abstract string ReclaimPath { get; }

    /// <summary>As long as he is at home, one begins and ends in its own second, whether his pluck, the schedule or only the clock has brought that about.</summary>
    public void Follow()
    {
        _following?.Stop();
        _following = CommonUISystem.Instance.StartRoutine(FollowDates());
    }

    IEnumerator<Wait?> FollowDates()
    {
        (EventLevelInfo?, EventState)? known = null;
        while (Game.InAHomeArea)
        {
            bool isOpen = EventLevelConfig.CheckEventOpened();
            if (known != (Info, State) && (isOpen || IsOwing)) // what he has earned doesn't wait for the pluck that the next one asks for
            {
                known = (Info, State);
                Check();
                if (isOpen) RequestSchedule(); // the next one may be on already
            }
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>Ends what is over, and makes the one of these days the player's.</summary>
    public void Check()
    {
        if (HasEnded && !_isSettled) Settle();
        if (HasEnded && IsOn) Close(isAsked: false); // the next one waits for nobody
        if (!HasEnded && Info is { } info) TakeOver(info);
        if (Left is { } left)
        {
            ClaimPrizes(left); // his ticket may have come only now
            OfferWhatWasMissed(left.Level);
        }
        WhatsOnFeature.Invite();
        ShowOnHud();
        _claiming?.Stop();
        _claiming = CommonUISystem.Instance.StartRoutine(ClaimRankRewards());
    }

    /// <summary>Its doors at home look again.</summary>
    internal static void ShowOnHud()
    {
        foreach (var button in (OfferButton[])[Hud.eventLevelBtn, Hud.festivalLevelBtn, Hud.homeEventRankBtn, Hud.homeFestivalRankBtn, Hud.EventPullDataBtn]) button.CheckStatus();
    }

    /// <summary>The player is on its island: from now on, he takes part.</summary>
    public virtual void Attend()
    {
        if (Own is not { } info) return;
        Last = info.EventId;
        LastEnd = info.EndSecTime;
        Prefs.SetString(AttendedKey, OccasionOf(info));
    }

    /// <summary>The hub tells the player of one.</summary>
    public virtual void OnTold(EventLevelID level, long end) { }

    /// <summary>Its ranks stay for a day, and all else makes room for the next one.</summary>
    /// <param name="isAsked">Whether the player has seen what he has missed, whatever he has made of it.</param>
    public void Close(bool isAsked = true)
    {
        if (HasEnded) MakeRoom(isAsked);
        else if (isAsked && Settled is { } last) Settled = last with { IsOpen = false };
    }

    void MakeRoom(bool isAsked)
    {
        string attended = Prefs.GetString(AttendedKey, $"{Last}{Start}");
        bool hasComeBetween = Info is { } next && GoesOn(next) && OccasionOf(next) != attended; // he was only there by a wrong date
        if (!hasComeBetween)
        {
            LoadPrizes();
            Prefs.SetString(_keys.Settled, attended);
            Settled = new(Progress, HasTicket, HasGoals, Last, IsOpen: !isAsked && Steps.HasBegun);
        }
        ForgetCurrent();
        bool isAwaited = Now - LastEnd <= Day && (Info is not { } info || info.EventId == Last);
        if (!isAwaited) ForgetLast();
    }

    /// <summary>What its ranks still owe him, by the names of the events.</summary>
    public Dictionary<string, EventRankRewardInfo> OwedRewards => LocalDB.ReadRankRewards(_keys.Owed);

    /// <summary>What his last place has brought, as long as he may take it himself; null when nothing waits for him.</summary>
    public EventRankRewardInfo? PrizeOfPlace => ShowsRanks ? OwedRewards.Values.FirstOrDefault(it => !it.Claimed && it.EventRankId == LastBoard) : null;

    /// <summary>Hands over what a place has brought. The mark and the goods reach the disk together, so it comes once, whoever asks for it.</summary>
    /// <param name="claimed">Runs when that is settled, also if it has brought nothing.</param>
    public void ClaimRankReward(EventRankRewardInfo owed, Action? claimed = null)
    {
        if (!Enum.TryParse<EventLevelID>(owed.LevelId, out var level)) return;
        RequestRankReward(level, EventLevelInfo.KeyOf(level, owed.RankEndSecTime), owed.EventRankId, reward =>
        {
            bool isDue = OwedRewards.GetValueOrDefault(owed.LevelId) is { Claimed: false } known && known.EventRankId == owed.EventRankId;
            if (!Deal.Claim(isDue, () => SendHome(reward?.goodsList ?? [], RankSource, GoodsShipType.FullScreen), () => LocalDB.KeepRankReward(_keys.Owed, owed with { Claimed = true }))) return;
            ShowOnHud();
            claimed?.Invoke();
        });
    }

    void Settle()
    {
        if (EventLevelConfig.rankOpend && LastBoard != "") Owe(new($"{Last}", LastBoard, LastEnd, Claimed: false));
        LoadPrizes();
        if (ClaimPrizes().Count > 0) GoodsShipManager.CheckCurrentLevelAllGoodsShip();
        if (!Steps.HasBegun) Close(); // he wasn't close to anything
        _isSettled = true;
    }

    /// <summary>Whether it needs nothing that would have to be fetched.</summary>
    public virtual bool IsAtHand(EventLevelID level) => false;

    /// <summary>What is settled already doesn't become open again.</summary>
    internal void Owe(EventRankRewardInfo owed)
    {
        if (OwedRewards.GetValueOrDefault(owed.LevelId) is { } known && known with { Claimed = false } == owed) return;
        LocalDB.KeepRankReward(_keys.Owed, owed);
    }

    void OfferWhatWasMissed(EventLevelID level)
    {
        if (IsAtHand(level)) Offer();
        else if (!RemoteController.UpdateCatlogSuccess) Close();
        else
        {
            bool isHere = false;
            RemoteController.RequestSize($"{level}", size => isHere = size < 1);
            DelayInvoke.DelayDo(() =>
            {
                if (isHere) Offer();
                else Close();
            }, SecondsUntilSize);
        }

        void Offer() => Turns.Ask(new(Moment.Gift, () =>
        {
            UIManager.Instance.OpenUIPanel(ReclaimPath, UILayer.Normal, hideOpenUI: false);
            DelayInvoke.DelayDo(() => Turns.Ask(Moment.Free, CheckSoon), SecondsUntilAnswer);
        }) { Who = ReclaimPath, IsDue = () => Left is not null });
    }

    /// <summary>He has answered. If he stays at home, the next one can be his.</summary>
    void CheckSoon() => DelayInvoke.DelayDo(() => Turns.Ask(new(Moment.Free, Check) { IsDue = static () => Game.IsAtHome }), SecondsUntilNextFeast);

    void TakeOver(EventLevelInfo info)
    {
        var state = info.GetState(checkVersion: true);
        bool isActive = IsActive(state);
        if (Last > 0 && (Now - LastEnd > Day || Current < (EventLevelID)1 && isActive)) ForgetLast();
        if (!isActive) return;
        _isSettled = false;
        if (Current > 0 && Current == Last && info.EventId != Current) MakeRoom(isAsked: false);
        bool isNew = Current != info.EventId || Start != info.StartSecTime;
        Length = info.TotalSeconds;
        Current = info.EventId;
        Start = info.StartSecTime;
        LoadPrizes();
        if (isNew) GoOn(info);
        if (state != EventState.Notice) Turns.Ask(Moment.Free, static () => Globals.RequestMailData(null)); // Olive writes to all who take part, but nobody takes his letters away while he reads them
        if (isNew && Current != Last) foreach (string key in (string[])[_keys.HasEntered, LocalDB.REMAINS_UNLOCK]) LocalDB.SetFlag(key, false);
    }

    /// <summary>Claims one after the other what the ranks of past events have brought, and shows the place that did it.</summary>
    IEnumerator<Wait?> ClaimRankRewards()
    {
        while (Game.InAHomeArea)
        {
            yield return Wait.Seconds(1);
            foreach (var owed in OwedRewards.Values)
            {
                if (!Game.InAHomeArea) yield break;
                if (owed.Claimed || !LocalDB.serverTimeRequestedBefore || IsShownFirst(owed)) continue;
                ClaimRankReward(owed, () => ShowRanks(owed));
                yield return Wait.Seconds(2);
            }
            if (OwedRewards.Values.All(static it => it.Claimed)) yield break;
            yield return Wait.Seconds(SecondsUntilNext);
        }
    }

    /// <summary>For a day, the player may take it himself where he sees his place.</summary>
    protected virtual bool IsShownFirst(EventRankRewardInfo owed) => owed.EventRankId == LastBoard && Now - owed.RankEndSecTime < Day;

    void ShowRanks(EventRankRewardInfo owed) => Turns.Ask(Moment.Gift, () =>
    {
        if (Enum.TryParse<EventLevelID>(owed.LevelId, out var level)) UIPanel_Common_EventLevelRank.Open(this, level, owed.RankEndSecTime, owed.EventRankId);
    });
}

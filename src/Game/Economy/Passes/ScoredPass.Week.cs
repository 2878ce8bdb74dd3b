using System.Globalization;
using System.Text.Json.Nodes;
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>By the server's clock, weeks begin on Sunday. As a rule there are two passes in each: until Wednesday noon, and until Saturday night.</remarks>
public abstract partial class ScoredPass
{
    const int DaysOfWeek = 7;

    /// <summary>So many are saved in the cloud.</summary>
    const int MostLevels = 10;

    protected static readonly TimeSpan HalfADay = TimeSpan.FromHours(12);

    static readonly TimeSpan HalfAWeek = TimeSpan.FromDays(3.5);

    string[] _taskGroups = [];
    DateTime _startTime;

    /// <summary>Whether there are two passes in a week.</summary>
    public bool PlusBP_Open { get; private set; }

    public bool isOpenByRemoteConfig { get; private set; }

    /// <summary>Whether the next one won't come.</summary>
    public bool shouldCloseAfter { get; private set; }

    /// <summary>0 in the first half of the week, 1 in the second.</summary>
    public int PlusIndex
    {
        get => Prefs.GetInt(_keys.PlusIndex);
        private set => Prefs.SetInt(_keys.PlusIndex, value);
    }

    /// <summary>Whether its time is over, and the next one waits.</summary>
    public bool ReclaimReady => isOpenByRemoteConfig && Now > ReclaimTime;

    /// <summary>When this pass is over; the end of time while nobody knows.</summary>
    protected DateTime ReclaimTime
    {
        get => ReadTime(_keys.End) ?? DateTime.MaxValue;
        set => DateForm.Second.Store(_keys.End, value);
    }

    protected static DateTime Now => Tools.ConvertTimeStampToDateTime(LocalDB.GetServerSecTimeNow());

    /// <summary>Whether the pass has an end, though none is stored.</summary>
    protected abstract bool HasBegun { get; }

    /// <summary>The lists of the second half of a week, of the first, and of older games, which had one for both.</summary>
    protected abstract (List<BattlePassDataGroup> Usual, List<BattlePassDataGroup> Plus, List<BattlePassDataGroup> Former)? Groups { get; }

    /// <summary>The next pass is told of, and nothing counts.</summary>
    public virtual bool VerifyForecast() => Now is var now && PlusBP_Open
        ? (now.DayOfWeek == DayOfWeek.Sunday && now.Hour < 12) || (now.DayOfWeek == DayOfWeek.Wednesday && now.TimeOfDay > HalfADay)
        : now.DayOfWeek == DayOfWeek.Wednesday;

    /// <param name="isUI">Asks whether there is something to be seen, not whether deeds count.</param>
    public virtual bool VerifyServerTime(bool isUI) => PlusBP_Open ? isUI || !VerifyForecast() : Now.DayOfWeek >= (isUI ? DayOfWeek.Wednesday : DayOfWeek.Thursday);

    /// <param name="IncludeNotice">Counts to the end of the pass that is only told of, not to its beginning.</param>
    public virtual TimeSpan TimeLeft(bool IncludeNotice = false)
    {
        var now = Now;
        if (ReclaimReady || (!PlusBP_Open && now.DayOfWeek < DayOfWeek.Thursday)) return TimeSpan.Zero;
        if (!IncludeNotice && VerifyForecast()) return (now.DayOfWeek == DayOfWeek.Sunday ? now.Date + HalfADay : now.Date.AddDays(1)) - now;
        return EndOfPeriod(now).End - now;
    }

    /// <summary>Called where the pass can be played.</summary>
    /// <returns>Whether the old pass has to be opened once more.</returns>
    public bool CheckReclaim()
    {
        if (!ReclaimReady) return false;
        if (TaskFinishedButNotReceived) return true;
        BeginNext();
        return false;
    }

    /// <summary>Whoever comes to its place hears that it is over.</summary>
    public void Greet()
    {
        if (CheckReclaim()) Turns.Ask(new(Moment.Change, Open) { Who = PanelPath, IsDue = CheckReclaim, Arrives = Settle, Debt = () => Prefs.GetString(_keys.End) });
    }

    void Open() => UIManager.Instance.OpenUIPanel(PanelPath, UILayer.Normal);

    /// <summary>Gives what is due, and begins the next one.</summary>
    public void Settle()
    {
        ReceiveAllUnlockedReward();
        BeginNext();
    }

    /// <summary>The old pass is settled.</summary>
    public void BeginNext()
    {
        UpdateReclaimTime();
        LoadOrReset(isSettled: true);
        Refresh();
    }

    /// <summary>Moves the end on.</summary>
    public virtual void UpdateReclaimTime()
    {
        var now = Now;
        if (ReclaimTime == DateTime.MaxValue) ReclaimTime = EndOfPeriod(now).End;
        else if (shouldCloseAfter) ReclaimTime = DateTime.MaxValue;
        else if (ReclaimTime + HalfAWeek > now) ReclaimTime += HalfAWeek;
        else (PlusIndex, ReclaimTime) = EndOfPeriod(now);
    }

    /// <summary>Reads how the publisher wants the pass.</summary>
    /// <returns>The setting, for what else is in it.</returns>
    protected JsonNode? ReadSettings()
    {
        var settings = RemoteConfigData.GetRemoteConfigJsonData(_settings, ForceRequst: true);
        string state = TextOf("state", "0");
        if (state is not ("0" or "1" or "2")) EngineLog.Error($"{_settings} has an unknown state: {state}");
        (isOpenByRemoteConfig, shouldCloseAfter) = (state is "1" or "2", state == "2");
        _taskGroups = TextOf("type", "1").Split(',');
        PlusBP_Open = int.TryParse(TextOf("plus", "0"), CultureInfo.InvariantCulture, out int plus) && plus > 0;
        var start = DateForm.Day.Read(TextOf("start_time", ""));
        if (start is null) EngineLog.Error($"{_settings} has no date to start at.");
        _startTime = start ?? default;
        isOpenByRemoteConfig &= _startTime <= Now;
        return settings;

        string TextOf(string name, string fallback) => settings?[name]?.ToString() ?? fallback;
    }

    /// <summary>Goes on with the pass that runs, or begins the one whose time has come.</summary>
    /// <param name="isSettled">Whether the last one has given what it owed. Before that, none takes its place, whatever the date is.</param>
    protected void LoadOrReset(bool isSettled = false)
    {
        PutClockRight();
        bool isNew = TryBeginPeriod(isSettled);
        if (isNew)
        {
            if (shouldCloseAfter)
            {
                (isOpenByRemoteConfig, BattlePassDataGroup) = (false, null);
                return;
            }
            (Score, isBuyVip) = (0, false);
            for (int level = 0; level < MostLevels; level++)
                foreach (bool isGolden in (bool[])[false, true])
                {
                    Prefs.SetInt(KeyOf(level, isGolden), 0);
                    Prefs.DeleteKey(PaidKeyOf(level, isGolden));
                }
            Prefs.SetInt(_keys.Joined, 0);
            Prefs.SetInt(ListsOfToday, Number);
        }
        if (_goldenDays.Hold(Now)) isBuyVip = true; // only a wrong date has ended it; now it ends with the pass, once that is settled
        BattlePassDataGroup = ChooseGroup();
        ParseRewards();
        if (isNew) OnBegun();
    }

    /// <summary>A pass that began while the clock was far ahead is over now, and waits to be settled.</summary>
    protected virtual void PutClockRight()
    {
        if (IsFromWrongClock(ReclaimTime)) ReclaimTime = EndOfPeriod(Now).End - (PlusBP_Open ? HalfAWeek : TimeSpan.FromDays(DaysOfWeek));
    }

    /// <summary>No pass lasts longer than a week.</summary>
    protected static bool IsFromWrongClock(DateTime end) => end < DateTime.MaxValue && end > Now.AddDays(DaysOfWeek);

    protected void ParseRewards()
    {
        foreach (var (level, item) in (BattlePassDataGroup?.BattlePassDataItems ?? []).Index())
        {
            item.freeRewardList = PaidBy(level, isGolden: false) ?? Parse(item, isGolden: false);
            item.vipRewardList = PaidBy(level, isGolden: true) ?? Parse(item, isGolden: true);
        }
    }

    protected abstract List<RewardItemSystem.RewardID> Parse(BattlePassDataItem item, bool isGolden);

    protected virtual void OnBegun() { }

    /// <summary>Moves on to the next one if its time has come. The old one stays until it is settled.</summary>
    /// <returns>Whether it begins now.</returns>
    protected virtual bool TryBeginPeriod(bool isSettled)
    {
        var now = Now;
        if (!isSettled && ReclaimTime < DateTime.MaxValue && Prefs.HasKey(_keys.Index)) return false;
        if (shouldCloseAfter && ReclaimTime == DateTime.MaxValue && Prefs.HasKey(_keys.End)) return true; // the last one is settled
        if (ReclaimTime == DateTime.MaxValue && HasBegun) (PlusIndex, ReclaimTime) = EndOfPeriod(now);
        if (now > ReclaimTime) return false;
        int week = Math.Max(0, (now.Date - _startTime).Days / DaysOfWeek);
        int half = EndOfPeriod(now).Half;
        if (Prefs.HasKey(_keys.Index) && week == Prefs.GetInt(_keys.Index))
        {
            if (!PlusBP_Open || PlusIndex == 1 || half == 0) return false;
            PlusIndex = 1;
            return true;
        }
        if (shouldCloseAfter) return true;
        Prefs.SetInt(_keys.Index, week);
        if (PlusBP_Open) PlusIndex = half;
        return true;
    }

    /// <summary>The publisher says which group has its turn.</summary>
    protected virtual BattlePassDataGroup? ChooseGroup()
    {
        if (Groups is not var (usual, plus, former)) return null;
        var groups = Prefs.GetInt(ListsOfToday, -1) != Number ? former : HasPlusGroups && PlusIndex == 0 ? plus : usual;
        if (int.TryParse(Turn, CultureInfo.InvariantCulture, out int number) && number >= 1 && number <= groups.Count) return groups[number - 1];
        EngineLog.Error($"{_settings} names a group that isn't there: {Turn}");
        return groups.FirstOrDefault();
    }

    protected virtual bool HasPlusGroups => true;

    /// <summary>Preference: the latest pass that has begun with the lists of today. One that has begun in an older game, also on another machine, ends with those of then.</summary>
    string ListsOfToday => $"{_keys.Vip}{Days}List";

    /// <summary>No other pass has it.</summary>
    int Number => 2 * Prefs.GetInt(_keys.Index) + PlusIndex;

    /// <summary>The group of this week, as the publisher numbers them; none before the pass has begun, though it may be paid by then.</summary>
    string Turn => _taskGroups.Length == 0 ? "" : _taskGroups[Prefs.GetInt(_keys.Index) % _taskGroups.Length];

    /// <summary>What statistics call this pass: its group, and the half of the week.</summary>
    public string GetTrackEventIndexString() => $"{Turn}{PlusIndex}";

    protected static DateTime? ReadTime(string key) => DateForm.Second.Read(Prefs.GetString(key)) is { Year: < 9999 } time ? time : null;

    (int Half, DateTime End) EndOfPeriod(DateTime now)
    {
        var sunday = now.Date.AddDays(-(int)now.DayOfWeek);
        if (!PlusBP_Open) return (1, now.DayOfWeek == DayOfWeek.Sunday ? sunday : sunday.AddDays(DaysOfWeek));
        return now < sunday + HalfAWeek ? (0, sunday + HalfAWeek) : (1, sunday.AddDays(DaysOfWeek));
    }
}

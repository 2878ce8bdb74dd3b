using static Corvalis.Brambleton.Answer;

namespace Corvalis.Brambleton;

/// <summary>Whatever shows itself unasked waits here for its turn: windows, words, lessons, and what follows from the player's own deeds. <see cref="Manners"/> has a rule for each <see cref="Moment"/>.</summary>
public static class Turns
{
    const float SecondsBetweenLooks = .25f, LongestWait = 120;

    static List<Waiting> _waiting = [];
    static double _nextLook;

    /// <summary>Shows something as soon as its moment is there, which may be now.</summary>
    public static void Ask(Moment moment, Action show) => Ask(new(moment, show));

    public static void Ask(Turn turn)
    {
        var before = _waiting.Find(it => it.Turn.Who.Equals(turn.Who));
        turn = Patience.CountDebt(before?.Turn ?? turn);
        if (before?.Turn == turn) return;
        if (before is not null) _waiting.Remove(before);
        if (!UIManager.Exists)
        {
            if (turn.IsDue()) turn.Show();
            return;
        }
        var asked = new Waiting(turn);
        int next = _waiting.FindIndex(it => Order(it.Turn).CompareTo(Order(turn)) > 0);
        _waiting.Insert(next < 0 ? _waiting.Count : next, asked);
        _nextLook = 0;
        if (!turn.Manners.IsUnasked && Calm.IsFree && !_waiting.Exists(it => it.Turn.Rank == Turn.First && it != asked && it.IsHere)) Try(asked);

        static (bool, int) Order(Turn turn) => (turn.Moment == Moment.Price, turn.Rank);
    }

    /// <summary>Called in every frame. A word that only waits until it may take the view isn't overtaken by others.</summary>
    internal static void Look()
    {
        Calm.Watch();
        if (_waiting.Count == 0 || Clock.Time < _nextLook || !CommonUISystem.Exists) return;
        _nextLook = Clock.Time + SecondsBetweenLooks;
        if (Game.IsAtHome) Patience.CountPrizes();
        bool isHeldUp = false;
        for (int i = 0; i < _waiting.Count && Calm.HasLasted;)
        {
            var it = _waiting[i];
            bool givesWay = it.Turn.IsSpoken ? isHeldUp : it.Turn.IsReminder && IsNewsToCome;
            if (!givesWay) isHeldUp |= Try(it) == InAPause && it.Turn.Moment == Moment.Word;
            if (i < _waiting.Count && _waiting[i] == it) i++;
        }
    }

    static bool IsNewsToCome => Patience.HasNewsLeft && _waiting.Exists(static it => it.Turn.Moment == Moment.News && it.IsHere);

    /// <summary>Whoever fails is forgotten, and the others go on.</summary>
    static Answer Try(Waiting it)
    {
        var answer = Never;
        try
        {
            answer = Judge(it);
            it.IsPostponed |= answer == NextTime;
            if (answer == InAPause) it.Since ??= Clock.Time;
            if (answer is Now or Never) _waiting.Remove(it);
            if (answer == Now) Patience.Give(it.Turn);
        }
        catch (Exception exception)
        {
            _waiting.Remove(it);
            EngineLog.Error($"{it.Turn.Who}: {exception}");
        }
        return answer;
    }

    static Answer Judge(Waiting it)
    {
        var (turn, manners) = (it.Turn, it.Turn.Manners);
        if (!it.IsHere) return NotNow;
        if (!manners.HasRoom()) return manners.Otherwise;
        if (!turn.IsDue()) return Never;
        return manners.IsCalm() && (!turn.TakesView || Calm.HasPaused || it.HasWaitedForLong) ? Now : InAPause;
    }

    /// <summary>The player goes elsewhere.</summary>
    internal static void Leave()
    {
        _waiting.RemoveAll(static it => !it.IsForHome && !it.Turn.ComesAnywhere);
        foreach (var it in _waiting) it.IsPostponed |= it.Turn.Manners.Otherwise == NextTime;
    }

    /// <summary>He is home again, and there is nothing to learn.</summary>
    internal static void BringPostponed()
    {
        foreach (var it in _waiting) it.IsPostponed = false;
    }

    internal static void ForgetHome() => _waiting.RemoveAll(static it => it.IsForHome && !it.Turn.Manners.IsUnasked);

    sealed class Waiting(Turn turn)
    {
        public Turn Turn => turn;

        /// <summary>What is forgotten when he leaves isn't.</summary>
        public bool IsForHome { get; } = turn.IsForHome || turn.Manners.IsUnasked && Game.InAHomeArea;

        /// <summary>It comes when he is home again.</summary>
        public bool IsPostponed { get; set; }

        /// <summary>Since when it only waits for a pause.</summary>
        public double? Since { get; set; }

        /// <summary>He never pauses, and the next lesson may be his way on. But it doesn't come in the middle of a chain.</summary>
        public bool HasWaitedForLong => Clock.Time > Since + LongestWait && !Calm.IsEngrossed;

        /// <summary>What comes anywhere doesn't come where he is led away by itself, after a win or a defeat, nor at a friend's, from where nothing is sent.</summary>
        public bool IsHere => !IsPostponed && (Turn.ComesAnywhere ? Game.CurrentLevel is { State: LevelStateID.Playing } : !IsForHome || Game.IsAtHome);
    }
}

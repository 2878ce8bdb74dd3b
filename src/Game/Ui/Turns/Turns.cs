namespace Corvalis.Brambleton;

/// <summary>Whatever shows itself unasked waits here for its turn: windows, words, lessons, and what follows from the player's own deeds. <see cref="Calm"/> tells when it may come, <see cref="Patience"/> how much of it he can bear.</summary>
public static class Turns
{
    const float SecondsBetweenLooks = .25f;

    static List<Turn> _waiting = [];
    static double _nextLook;

    /// <summary>Shows something as soon as its moment is there, which may be now.</summary>
    public static void Ask(Moment moment, Action show) => Ask(new(moment, show));

    public static void Ask(Turn turn)
    {
        if (turn.Who != "" && _waiting.Exists(it => it.Who == turn.Who)) return;
        if (!UIManager.Exists)
        {
            if (turn.IsDue()) turn.Show();
            return;
        }
        int next = _waiting.FindIndex(it => Order(it).CompareTo(Order(turn)) > 0);
        _waiting.Insert(next < 0 ? _waiting.Count : next, turn);
        if (!turn.IsSpoken && Calm.IsFree && !_waiting.Exists(it => it.Rank == Turn.First && it != turn && IsItsPlace(it))) Try(turn);

        static (bool, int) Order(Turn turn) => (turn.Moment == Moment.Price, turn.Rank);
    }

    /// <summary>Called in every frame. Whoever only waits until he may take the view isn't overtaken by other words.</summary>
    internal static void Look()
    {
        if (_waiting.Count == 0 || Clock.Time < _nextLook || !CommonUISystem.Exists) return;
        _nextLook = Clock.Time + SecondsBetweenLooks;
        if (Game.IsAtHome) Patience.CountPrizes();
        bool isHeldUp = false;
        for (int i = 0; i < _waiting.Count && Calm.HasLasted;)
        {
            var turn = _waiting[i];
            if (!isHeldUp || !turn.IsSpoken) Try(turn);
            isHeldUp |= turn is { TakesView: true, WaitsForPauseSince: not null };
            if (i < _waiting.Count && _waiting[i] == turn) i++;
        }
    }

    /// <summary>Shows it if its moment is there. What isn't due any more is forgotten then.</summary>
    static void Try(Turn turn)
    {
        if (!IsItsPlace(turn) || !IsItsMoment(turn)) return;
        bool isDue = turn.IsDue() && (turn.Moment != Moment.Price || Patience.IsTimeForPrice);
        if (isDue && turn.NeedsPause && !Calm.HasPausedFor(turn)) return;
        if (isDue && turn.IsOffer && !Patience.HasRoom())
        {
            (turn.IsForHome, turn.IsPostponed) = (true, true);
            return;
        }
        _waiting.Remove(turn);
        if (isDue) Guard.Call(UIManager.Instance, _ => Patience.Give(turn));
    }

    /// <summary>Whether the board has been seen, and whether he can bear it. Whether there is room for an offer is only asked when all else suits it.</summary>
    static bool IsItsMoment(Turn turn) => turn.Moment switch
    {
        Moment.Free => true,
        Moment.Gift => Patience.HasRoom(turn.Windows),
        Moment.Word => Calm.HasSeenIt && Patience.IsTimeForWords,
        Moment.News => Calm.HasSeenIt && Patience.IsTimeForWords && Patience.IsTimeForNews,
        _ => Calm.HasSeenIt,
    };

    /// <summary>The player goes elsewhere. What he mustn't miss waits for him at home, and what nobody misses until he comes home again.</summary>
    internal static void Leave()
    {
        _waiting.RemoveAll(static it => !it.IsForHome && it.Moment <= Moment.Seen);
        foreach (var turn in _waiting) (turn.IsForHome, turn.IsPostponed) = (true, turn.IsPostponed || turn.IsOffer);
    }

    /// <summary>He is home again, and there is nothing to learn.</summary>
    /// <returns>Whether something has waited for that.</returns>
    internal static bool BringPostponed()
    {
        bool isAny = false;
        foreach (var turn in _waiting) (isAny, turn.IsPostponed) = (isAny || turn.IsPostponed, false);
        return isAny;
    }

    internal static void ForgetHome() => _waiting.RemoveAll(static it => it.IsForHome && it.Moment <= Moment.Seen);

    static bool IsItsPlace(Turn turn) => !turn.IsPostponed && (!turn.IsForHome || Game.IsAtHome);
}

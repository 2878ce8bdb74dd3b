namespace Corvalis.Brambleton;

/// <summary>Something that shows itself, though the player hasn't asked for it just now.</summary>
public sealed record Turn(Moment Moment, Action Show)
{
    /// <summary>The rank of what comes before all others. After it, a day is greeted with what it brings itself, and then with what has begun: that may lead him away from home.</summary>
    public const int First = -3, Today = -2, Beginning = -1;

    /// <summary>Nobody waits twice. It is what it shows; whoever shows many things in the same way says which of them this is.</summary>
    public object Who { get; init; } = Show;

    /// <summary>The lowest comes first, and what has a price comes last.</summary>
    public int Rank { get; init; }

    /// <summary>Asked when its turn comes, which may be much later. What isn't due then is forgotten.</summary>
    public Func<bool> IsDue { get; init; } = static () => true;

    /// <summary>He can neither move the view nor do anything else meanwhile. So it comes when he pauses, or at last if he never does.</summary>
    public bool TakesView { get; init; }

    /// <summary>It comes at home, wherever it was asked for. Otherwise it belongs to the place that asked.</summary>
    public bool IsForHome { get; init; }

    /// <summary>It comes wherever he is by then.</summary>
    public bool ComesAnywhere { get; init; }

    /// <summary>How what he is owed, or what opens for him, comes without its window, which may never have a turn. Then <see cref="Who"/> is a name that the next run knows, too.</summary>
    public Action? Arrives { get; init; }

    /// <summary>Which debt of his it is just now, if the same window tells of one after the other. Each waits anew, however he has settled the last.</summary>
    public Func<string> Debt { get; init; } = static () => "";

    /// <summary>It only shows what he finds behind its button. So it lets news go first that open something.</summary>
    public bool IsReminder { get; init; } = Moment is Moment.Offer or Moment.Price;

    internal Manners Manners => Manners.Of(Moment);

    internal bool IsSpoken => Moment is Moment.Word or Moment.News;
}

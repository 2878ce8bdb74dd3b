namespace Corvalis.Brambleton;

/// <summary>Something that shows itself, though the player hasn't asked for it just now.</summary>
public sealed record Turn(Moment Moment, Action Show)
{
    /// <summary>The rank of what comes before all others.</summary>
    public const int First = -1;

    /// <summary>Nobody waits twice.</summary>
    public string Who { get; init; } = "";

    /// <summary>The lowest comes first, and what has a price comes last.</summary>
    public int Rank { get; init; }

    /// <summary>Asked when its turn comes, which may be much later. What isn't due then is forgotten.</summary>
    public Func<bool> IsDue { get; init; } = static () => true;

    /// <summary>He can neither move the view nor do anything else meanwhile. So it comes when he pauses, or at last if he never does.</summary>
    public bool TakesView { get; init; }

    /// <summary>It waits until he is at home. Otherwise it comes where it was asked for; if he leaves, what follows from his deeds is forgotten, and all else waits at home.</summary>
    public bool IsForHome { get => field || IsSpoken; set; }

    /// <summary>How many he will have to close.</summary>
    public int Windows { get; init; } = 1;

    /// <summary>It comes when he is home again.</summary>
    internal bool IsPostponed { get; set; }

    internal bool IsOffer => Moment is Moment.Offer or Moment.Price;

    internal bool NeedsPause => TakesView || IsOffer || Moment == Moment.News;

    internal bool IsSpoken => Moment is Moment.Word or Moment.News;

    /// <summary>Since when it waits for nothing but a pause.</summary>
    internal double? WaitsForPauseSince { get; set; }
}

namespace Corvalis.Brambleton;

/// <summary>What it is to the player that shows itself. <see cref="Manners"/> tells when each of them comes.</summary>
public enum Moment
{
    /// <summary>It follows from his own deeds.</summary>
    Free,

    /// <summary>The same, but he looks first at what he has just made, or at where he is.</summary>
    Seen,

    /// <summary>One of the windows with which a day begins, or what follows on them.</summary>
    Day,

    /// <summary>A window about a time that is over, with what he has earned in it, or that begins. It follows on the greeting.</summary>
    Change,

    /// <summary>A window that he mustn't miss, or that won't be there for long.</summary>
    Gift,

    /// <summary>A window that he finds behind its button, too.</summary>
    Offer,

    /// <summary>As an offer, but it costs money, dew, or the time of a film.</summary>
    Price,

    /// <summary>A word that helps him with what he does.</summary>
    Word,

    /// <summary>A word about something that he hasn't asked for, and that can wait.</summary>
    News,
}

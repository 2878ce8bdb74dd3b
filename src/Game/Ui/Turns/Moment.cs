namespace Corvalis.Brambleton;

/// <summary>How calm it has to be before something shows itself. In all of them, nothing else shows, and the player's hand is free.</summary>
public enum Moment
{
    /// <summary>For what follows from his own deeds.</summary>
    Free,

    /// <summary>The same, once he has seen what he has just made, or where he is.</summary>
    Seen,

    /// <summary>He can bear another window. For what he mustn't miss: it waits as long as he plays.</summary>
    Gift,

    /// <summary>He can bear another window, and pauses; else it comes when he is home again. For what he finds behind its button, too.</summary>
    Offer,

    /// <summary>As an offer, but it costs money, dew, or the time of a film. Once a week is enough, and what comes too early for that is forgotten.</summary>
    Price,

    /// <summary>He is at home, and has played since the last word.</summary>
    Word,

    /// <summary>As a word, but about something that he hasn't asked for. Those come far apart.</summary>
    News,
}

namespace Corvalis.Brambleton.Offline;

/// <summary>What has happened between the player and one of his neighbours. Days are counted as <see cref="Calendar"/> counts them; 0 is never.</summary>
sealed class Acquaintance
{
    /// <summary>Since when they are friends; null if they aren't.</summary>
    public DateTime? Friends { get; set; }

    /// <summary>When the player has asked him.</summary>
    public DateTime? Invited { get; set; }

    /// <summary>One of them didn't want to, so he doesn't ask again by himself.</summary>
    public bool IsRefused { get; set; }

    public bool HasSaidNo { get; set; }

    /// <summary>The player likes his garden.</summary>
    public bool IsLiked { get; set; }

    /// <summary>The day of the latest gift that the player has taken.</summary>
    public int GiftOf { get; set; }

    // When it was last done.
    public int GiftTaken { get; set; }
    public int GiftSent { get; set; }
    public int Helped { get; set; }
}

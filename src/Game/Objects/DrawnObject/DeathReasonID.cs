namespace Corvalis.Brambleton;

/// <summary>Why an object has left the board.</summary>
public enum DeathReasonID
{
    None,
    LifeTimedOut,
    HarvestedAway,

    /// <summary>It has led a merge.</summary>
    MasterMatched,

    /// <summary>It has taken part in a merge.</summary>
    SlaveMatched,

    /// <summary>It has arrived where it was flying to.</summary>
    ReachedTarget,

    /// <summary>It has no taps left.</summary>
    Tapped,

    Replaced,
    SoldOrTrashed,

    /// <summary>It has done what it was made for.</summary>
    PurposeFulfilled,

    /// <summary>A creature was sent away; the player keeps it.</summary>
    UnSummoned,

    CheatUsed,
    Sold,
    NoHPLeft,

    /// <summary>It lies in a parcel now.</summary>
    LootOrbExchange,

    SourceCollected,
    Error,
    DemonShip,
}

namespace Corvalis.Brambleton;

/// <summary>How rare a kind of object is.</summary>
public enum RarityID
{
    NONE, Common, Uncommon, Rare, Epic, Legendary, Mythical, Premium, Event, DemonIsland,
}

namespace Corvalis.Brambleton;

/// <summary>What kind of event a level belongs to. Written by number in the level sheet.</summary>
public enum EventTypeID
{
    NONE,
    Type1_ResourceCollection,
    Type2_ScorePuzzle,
    CommonScoreCollection,
    FestivalScoreCollection,
    DemonIsland,
}

/*
 * Checks which class of place a level's data leads to, by its two flags and its type of event.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>
/// IsType wants exactly the named class, so a derived one fails. With no event, the flags choose
/// between home, challenge and plain level; two of the event types share EventPlace, while festival
/// and island have their own.
/// </summary>
public sealed class PlaceTests
{
    /// <summary>The place decides what is saved, and how. So each level is one kind, and only one.</summary>
    [Theory]
    [InlineData(typeof(HomePlace), true, false, EventTypeID.NONE)]
    [InlineData(typeof(LevelPlace), false, false, EventTypeID.NONE)]
    [InlineData(typeof(ChallengePlace), false, true, EventTypeID.NONE)]
    [InlineData(typeof(EventPlace), false, false, EventTypeID.Type1_ResourceCollection)]
    [InlineData(typeof(EventPlace), false, false, EventTypeID.CommonScoreCollection)]
    [InlineData(typeof(FestivalPlace), false, false, EventTypeID.FestivalScoreCollection)]
    [InlineData(typeof(IslandPlace), false, false, EventTypeID.DemonIsland)]
    public void EachLevelIsOneKindOfPlace(Type place, bool isHome, bool isChallenge, EventTypeID kind) =>
        Assert.IsType(place, new LevelData { IsAHomeArea = isHome, IsChallenge = isChallenge, EventType = kind }.Place);
}

/*
 * Checks when a breed counts as discovered and how its members are found from one another. Member
 * builds a definition for one place in the chain "Hens", and DiscoveryChain files it under that
 * name and place. The chains are static, so the constructor clears them before each test.
 */
namespace Corvalis.Brambleton.Tests;

public class DiscoveryChainTests
{
    public DiscoveryChainTests() => FreshStatics.Restore();

    /// <summary>Members are eggs (e) or creatures (c); the capitals E and C are known, N is an egg to look up in the book.</summary>
    [Theory]
    [InlineData("ecc", false)]
    [InlineData("Ecc", false)]
    [InlineData("Ncc", true)]
    [InlineData("EcC", true)]
    [InlineData("e.C", false)]
    public void ABreedIsKnownByItsCreaturesOrByNews(string members, bool isKnown)
    {
        for (int i = 0; i < members.Length; i++)
            if (members[i] != '.') DiscoveryChain.AddToChain(Member(members[i], i + 1));
        Assert.Equal(isKnown, DiscoveryChain.IsDiscoveredBreed("Hens"));
    }

    [Fact]
    public void AGapEndsTheWayUpAndIsSkippedOnTheWayDown()
    {
        var kinds = new[] { 1, 2, 4 }.ToDictionary(static place => place, static place => Member('c', place));
        // The definition has to hold its chain entry before its neighbours can be asked for.
        foreach (var kind in kinds.Values) kind.ChainObj = DiscoveryChain.AddToChain(kind);
        // Places 1, 2 and 4 are filled. Upwards from 2 the search stops at the empty place 3;
        // downwards from 4 it passes over it and finds 2.
        Assert.Equal([kinds[2], null, null], kinds.Values.Select(DiscoveryChain.GetNextAfter));
        Assert.Equal([null, kinds[1], kinds[2]], kinds.Values.Select(DiscoveryChain.GetPreNotNullBegin));
        Assert.Equal(kinds.Values, DiscoveryChain.GetChainsListByChainName("Hens"));
    }

    static MatchObjectDefinition Member(char kind, int place) => new()
    {
        m_locKey_Chain = "Hens",
        ChainPosition = place,
        IsEgg = kind is 'e' or 'E' or 'N',
        m_discoveryState = kind switch
        {
            'N' => DiscoveryItemStateID.JustDiscoveredAndUnlockable,
            'E' or 'C' => DiscoveryItemStateID.Discovered,
            _ => DiscoveryItemStateID.Undiscovered,
        },
    };
}

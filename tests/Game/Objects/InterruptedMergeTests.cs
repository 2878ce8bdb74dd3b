/*
 * Starts a merge of three by dragging, disturbs it after a few frames, and checks what is left
 * once everything has come to rest. The rows of a board text run from top to bottom while y counts
 * from below, so in a text of two rows the first one is y = 1. The deeds are kept in a table under
 * the names the test cases use. Each test ends by asking that everything is idle, since a partner
 * left waiting would never be.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>While partners fly together, the world around them goes on.</summary>
public class InterruptedMergeTests
{
    /// <summary>
    /// Each deed gets one member of the running merge, either its leader or a partner.
    /// </summary>
    static readonly Dictionary<string, Action<DrawnObject>> Deeds = new()
    {
        ["the skipper collects"] = static _ =>
        {
            DailyQuestManager.Load(new() { hasActiveQuest = true, requestedItemId = "a", requestedItemCount = 1 });
            DailyQuestManager.CollectAvailableItemsFromCamp();
        },
        ["it was still selected, and is let go"] = static it => it.Deselect(),
        ["what had stood there is bought back"] = static it =>
        {
            // The newcomer takes the very cell the member stands on, and whoever is there has to
            // give way.
            var returned = DrawnObject.Create("x")!;
            returned.MainInitialization();
            returned.TryOccupyCancelMetaCellByPushingOccupants(new(it.m_metaCell!.Anchor));
        },
        ["it turns into something else"] = static it => TurnIntoX(it),
        ["it turns into something else, and the others were still selected"] = static it =>
        {
            TurnIntoX(it);
            foreach (var other in DrawnObject.GetAllDrawnObjects()) other.Deselect();
        },
    };

    /// <summary>
    /// x picks the member: 2 is the one just dropped, which leads, and 0 is a partner. The result
    /// is the top row, followed by whatever lies in parcels. In "aax. a" two stay on the board, x
    /// has its place and the third is in a parcel, so all three are accounted for.
    /// </summary>
    [Theory]
    [InlineData("the skipper collects", 2, "..b.")]
    [InlineData("the skipper collects", 0, "..b.")]
    [InlineData("it was still selected, and is let go", 2, "..b.")]
    [InlineData("it was still selected, and is let go", 0, "..b.")]
    [InlineData("what had stood there is bought back", 2, "aax. a")]
    [InlineData("what had stood there is bought back", 0, "xaa. a")]
    [InlineData("it turns into something else", 2, "aax.")]
    [InlineData("it turns into something else", 0, "xaa.")]
    [InlineData("it turns into something else, and the others were still selected", 2, "aax.")]
    public void NothingIsLostDoubledOrStuck(string deed, int x, string after)
    {
        using var folder = new TemporaryFolder();
        using var game = new HeadlessGame("aa..\n..a.", folder.Path, isHome: true);
        game.Press((2, 0));
        game.Move((2, 1));
        game.Step(30);
        game.Lift((2, 1));
        // Long enough for the merge to begin and too short for it to end. The assertion below
        // makes sure of both, or the deed would interrupt nothing.
        game.Step(3);
        var member = Board.Instance.GetCell(x, 1)!.Occupant!;
        Assert.Equal((MatchStateID.Matching, x == 2), (member.MatchState, member.IsMatchLeader));
        Deeds[deed](member);
        game.Step(300);
        var things = DrawnObject.GetAllDrawnObjects();
        Assert.Equal(after, $"{game.Board.Split('\n')[0]} {string.Join(' ', things.SelectMany(static it => it.CustomLootBundle.GetAllListPrefabNames()))}".Trim());
        // Parcels have no cell. Everything else must have arrived at the middle of its own.
        Assert.All(things, static it => Assert.True(it.Idle && (it.m_metaCell is null || it.Position2D == it.m_metaCell.Center)));
    }

    /// <summary>It lies on its twin, so one of them has to make way.</summary>
    [Theory]
    [InlineData(false, false, "xa..\n.a..")]
    [InlineData(false, true, "ax..\n.a..")]
    [InlineData(true, false, "xa..\n.a..")]
    [InlineData(true, true, "ax..\n.a..")]
    public void WhoeverTurnsIntoSomethingElseIsNoPartner(bool isDropped, bool isLeader, string after)
    {
        using var game = new HeadlessGame("aa..\n..a.");
        game.Press((2, 0));
        // Held over (1, 1), which is taken, it forms a group with the twin there and the one at
        // (0, 1).
        game.Move((1, 1));
        game.Step(30);
        if (isDropped) game.Lift((1, 1));
        game.Step(3);
        // Only the leader lists both of the others. Single would throw if no group had formed, or
        // more than one.
        var leader = DrawnObject.GetAllDrawnObjects().Single(static it => it.MatchPartners.Count == 2);
        TurnIntoX(isLeader ? leader : Board.Instance.GetCell(0, 1)!.Occupant!);
        // In the other cases the change came while the player was still holding the thing, so he
        // lets go only now.
        if (!isDropped) game.Lift((1, 1));
        game.Step(300);
        Assert.Equal(after, game.Board);
        Assert.All(DrawnObject.GetAllDrawnObjects(), static it => Assert.True(it.Idle && it.Position2D == it.m_metaCell!.Center));
    }

    /// <summary>He has just lifted it when something lands beside it that would merge with it. Drawn out of that merge, it would leave the others waiting for ever.</summary>
    [Fact]
    public void WhatThePlayerHoldsIsHis()
    {
        // The three a become a b at (1, 1), right above the b at (1, 0). With the one at (0, 0)
        // that would make three, but that one is in the player's hand.
        using var game = new HeadlessGame("a.a..\nbb.a.");
        game.Press((3, 0));
        game.Move((1, 1));
        game.Step(30);
        game.Lift((1, 1));
        game.Press((0, 0));
        // A small move, so that the press becomes a drag while the first merge is still under way.
        Input.Move(Input.Pointer + new Vector2(12, 0));
        game.Until(() => game.Board.StartsWith(".b") && DrawnObject.GetAllDrawnObjects().TrueForAll(static it => it.Idle));
        // Gives a merge with the held b time to start, if there were going to be one.
        game.Step(4);
        game.Move((4, 0));
        game.Step(30);
        game.Lift((4, 0));
        game.Step(300);
        // All three b are still there, and the held one lies where it was let go.
        Assert.Equal(".b...\n.b..b", game.Board);
        Assert.All(DrawnObject.GetAllDrawnObjects(), static it => Assert.True(it.Idle));
    }

    static void TurnIntoX(DrawnObject it) => it.DestroyAndReplaceWith(MatchObjectDefinition.Definitions["x"], wasConstructed: false);
}

/*
 * Follows single objects through their lives: listing, replacement, ageing, death, jumping, saving
 * and loading, and display as an icon. The tests do not depend on each other; each builds a small
 * board from text, steps the game by frames and compares the board or the fields afterwards.
 * Letters on the board are the names of kinds.
 */
namespace Corvalis.Brambleton.Tests;

public class ObjectLifeTests
{
    [Fact]
    public void WhatIsOnTheBoardIsOnTheLists()
    {
        using var game = new HeadlessGame("aab..");
        Assert.Equal((2, 1), (Count("a"), Count("b")));

        Occupant(0).DestroyDrawnObject(DeathReasonID.Sold);
        game.Step();
        Assert.Equal((1, ".ab.."), (Count("a"), game.Board));

        static int Count(string kind) => DrawnObject.GetDefObject(kind)!.Count;
    }

    /// <summary>
    /// A valid successor takes the cell without a report. With "q" the old object stays where it is
    /// and one error is reported, so a failed replacement loses nothing.
    /// </summary>
    [Theory]
    [InlineData("by its like", "b", "b..\n...", 0)]
    [InlineData("by nothing larger", "q", "a..\n...", 1)]
    public void AnObjectIsReplaced(string what, string successor, string after, int reports)
    {
        using var game = new HeadlessGame("a..\n...");
        Board.Instance.GetCell(0, 1)!.Occupant!.DestroyAndReplaceWith(MatchObjectDefinition.GetDefinition(successor), wasConstructed: false);
        game.Step(90);
        // The name of the case is compared with itself only so that a failure shows it.
        Assert.Equal((what, after, reports), (what, game.Board, game.TakeErrors()));
    }

    [Fact]
    public void WhoseTimeIsOverShrinksAndGoes()
    {
        using var game = new HeadlessGame("a....");
        var old = Occupant(0);
        // The kind needs a lifetime as well as the object its timer. Both are set by hand to keep
        // the wait short.
        old.Definition.LifetimeRange = new(1, 1);
        old.m_deathTimer = new(1);
        old.WakeUp();
        game.Step(62);
        Assert.True(old.IsDying);
        // Once it is dying, a second cause is refused, so the first reason is still there at the
        // end.
        Assert.False(old.TrySetToSetToDying(DeathReasonID.Tapped));
        game.Step(32);
        Assert.Equal((DeathReasonID.LifeTimedOut, "....."), (old.m_deathReason, game.Board));
    }

    /// <summary>
    /// One save comes soon after dying begins and one much later. Both must hold what the object
    /// leaves behind, and not the object itself.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(60)]
    public void WhatSomethingLeavesBehindIsSavedWhileItStillShrinks(int frames)
    {
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame("..a..", folder.Path))
        {
            Occupant(2).Definition.m_deathLoot = new("b");
            Occupant(2).TrySetToSetToDying(DeathReasonID.HarvestedAway);
            game.Step(frames);
            QVSaveLoad.AutoSaveLevel();
        }
        // The text still says a, so the b can only come from the save.
        using var later = new HeadlessGame("..a..", folder.Path);
        Assert.Equal("..b..", later.Board);
    }

    [Fact]
    public void AJumpGoesUpAndEndsOnItsBlock()
    {
        using var game = new HeadlessGame("....a");
        var jumper = Occupant(4);
        var target = new MetaCell(1, 0, 1, 1);
        // Height halfway along a straight line from start to goal. Being well above it after 9
        // frames shows that the path is an arc.
        float straight = (jumper.Y + target.Center.Y) / 2;
        // The block is taken before the jump starts, as the jump has no goal of its own.
        jumper.OccupyMetaCell(target);
        jumper.TrySwitchToJumping();
        game.Step(9);
        Assert.True(jumper.Y > straight + .2f);
        game.Step(20);
        Assert.Equal((MatchStateID.Idle, target.Center), (jumper.State, jumper.Position2D));
    }

    [Fact]
    public void AKindThatIsGoneGetsAStandInThatForgetsNothing()
    {
        using var game = new HeadlessGame(".....");
        var record = new SaveData_DrawnObject
        {
            m_guid = 7, m_prefabName = "Forgotten", m_widthInTiles = 1, m_heightInTiles = 1, m_requiresCellPlacement = true,
            m_exists_tapsLeft = true, m_tapsLeft = 3, m_exists_constructible = true, m_constructibleData = new(),
        };
        var standIn = DrawnObject.LoadFromSave_Entity(record)!;
        var saved = standIn.GetSaveDataObject();
        Assert.Equal((true, 7ul, "Forgotten", 3), (standIn.IsTemporary, saved.m_guid, saved.m_prefabName, saved.m_tapsLeft));
        Assert.Same(record.m_constructibleData, saved.m_constructibleData);
        // The counter must have passed the loaded number, or a new object could be given the same
        // one.
        Assert.True(DrawnObject.s_guidCounter > 7);
    }

    /// <summary>A later game reads what this one passes on.</summary>
    [Fact]
    public void EachPartOfAnObjectSavesItselfAndWhatNobodyReadsStays()
    {
        using var game = new HeadlessGame(".....");
        MatchObjectDefinition.Definitions["x"]!.Components = [static made => made.Add<Well>()];
        // Well reads the mine data and nothing here reads the castle data. 4 goes in and 5 comes
        // out, so the part really did save itself; 9 comes out as it went in.
        var record = new SaveData_DrawnObject { m_prefabName = "x", m_mineData = new() { m_loopIndex = 4 }, m_castleData = new() { m_exp = 9 } };
        var saved = DrawnObject.LoadFromSave_Entity(record)!.GetSaveDataObject();
        Assert.Equal((5, 9), (saved.m_mineData!.m_loopIndex, saved.m_castleData!.m_exp));
    }

    [Theory]
    [InlineData("a new one", false)]
    [InlineData("one that was on its way", true)]
    public void WhatFindsNoRoomLiesInAParcel(string what, bool isOnItsWay)
    {
        using var game = new HeadlessGame("XX");
        // This one is already flying to a cell that it cannot have, and so has to be put in a
        // parcel on arrival.
        if (isOnItsWay)
        {
            var late = DrawnObject.Create("a")!;
            late.m_targetMetaCell = new(0, 0, 1, 1);
            late.SetMatchState(MatchStateID.SwoopingToCell);
        }
        else DrawnObject.CreateAtPointAndSwoopToFreeCell("a", Board.Instance.GetCell(0, 0)!.Center);
        game.Step(90);
        // Exactly one parcel with exactly one a in it: neither lost nor doubled.
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs));
        Assert.Equal((what, "a"), (what, Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames())));
    }

    [Fact]
    public void AnIconIsNoPartOfTheGameAndStaysAsLongAsItsPlaceShowsTheSame()
    {
        using var game = new HeadlessGame("a....");
        var place = new Component_Plume_DrawnObjectIcon(100);
        Assert.True(place.Show("f"));
        var icon = place.DrawnObj;
        // Asking for the same kind again must keep the object, which is compared by reference
        // below.
        place.Show("f");
        game.Step(5);
        Assert.Same(icon, place.DrawnObj);
        // An icon must not raise the number of bramblings or their power, though it is made from
        // the same kind of object.
        Assert.Equal((0, 0, false), (Monster.NumMonsters, DrawnObject.TotalDragonPower, icon!.IsOn));

        Assert.True(place.Show("no such thing"));
        Assert.True(place.DrawnObj!.IsTemporary);
        Assert.False(icon);
    }

    static DrawnObject Occupant(int x) => Board.Instance.GetCell(x, 0)!.Occupant!;

    /// <summary>
    /// Adds one on saving, so that a saved value can be told from one merely passed through.
    /// </summary>
    sealed class Well : Component, ISavedPart
    {
        int _depth;

        public void SaveTo(SaveData_DrawnObject record) => record.m_mineData = new() { m_loopIndex = _depth + 1 };

        public void RestoreFrom(SaveData_DrawnObject record) => _depth = record.m_mineData!.m_loopIndex;
    }
}

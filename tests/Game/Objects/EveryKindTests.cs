/*
 * Plays the game through its pointer input, once for each directly spawnable kind that is not
 * skipped, and looks for things lost, doubled or changed. TryEveryKind opens the game and a bare
 * test board, then clears that board before each kind and hands the kind to Try or TryDropping.
 * Both put the thing down with Put, work on it with Poke or Drag, and return a complaint, or null
 * if all went well. Complaints and logged errors are gathered under the kind's name and asserted
 * once at the end, so one bad kind does not hide the next.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever there is in the game is tapped, held, dropped and left alone, on boards of all kinds. Nothing gets lost, doubled, or out of order.
/// All feasts have the same things in other clothes, and so have all seasons: one of each is enough.</summary>
public sealed class EveryKindTests : IDisposable
{
    /// <summary>
    /// Stands on every cell that Fill finds free. Clear removes it by this name and Count passes
    /// over it, so it cannot be a kind under test and is listed in Special.
    /// </summary>
    const string Filler = "Clock_8";

    /// <summary>A ship without cargo sails off at once, and a site needs a plan.</summary>
    static readonly string[] Special = [Filler, GoodsShipManager.GoodsShipObjPrefabName, "BuildSite_A_Root"];

    /// <summary>
    /// xUnit makes a new instance for each case, so no case finds another's saved game here.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-kinds-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// "full" puts fillers around the thing, "asleep" deadens the cell under it, "fogged" changes
    /// the text of the board, and "empty" changes nothing.
    /// </summary>
    [Theory]
    [InlineData("empty")]
    [InlineData("full")]
    [InlineData("asleep")]
    [InlineData("fogged")]
    public void NothingGetsLostOrDoubled(string state) => TryEveryKind(state, Try);

    [Theory]
    [InlineData("full")]
    [InlineData("fogged")]
    public void WhatIsDroppedOnAnotherLeavesBothAsTheyWere(string state) => TryEveryKind(state, TryDropping);

    void TryEveryKind(string state, Func<GameRun, MatchObjectDefinition, string, string?> attempt)
    {
        // Disposed when the method ends, which is before Dispose deletes the folder it works in.
        using var run = new GameRun(_folder);
        Assert.True(Game.Open("Level_1_1"));
        run.Step(60);
        BoardText.DefineLevel("Test", isHome: false);
        Game.TapConfirmSettingOn = false;
        // Five rows of seven cells. In the fogged board columns 0 to 2 are plain, which is where
        // Put sets things down, and the fog begins at column 3.
        Level.Open(new("Test", BoardText.Read(string.Join('\n', Enumerable.Repeat(state == "fogged" ? "...%%%%" : ".......", 5)))));
        run.Step(60);
        // Errors from opening the levels go in first, without a kind, so that they are not blamed
        // on the first kind tried.
        var wrong = new List<string>(run.TakeErrors());
        // Prefixes of the themed copies. The first theme and the first two activity names are
        // skipped here, so kinds named after those are still tried.
        string[] copies = [.. EventTheme.All.Keys.Skip(1).Select(static it => $"{it}_"), .. Enum.GetNames<LeafActivityType>().Skip(2).Select(static it => $"{it}_")];
        // Asleep boards take only kinds that stand on a cell, because it is the cell that is made
        // dead.
        foreach (var kind in MatchObjectDefinition.Definitions.Values.Where(it =>
            it.CanSpawnDirectly && !Special.Contains(it.PrefabName) && !Array.Exists(copies, it.PrefabName.StartsWith) && (state != "asleep" || it.RequiresCellPlacement)).ToList())
        {
            UIManager.Instance.CloseAllUI(); // some things open a panel
            // Destroying goes through a copy of the list, so that it cannot upset the loop.
            foreach (var old in DrawnObject.GetAllDrawnObjects().Where(static it => it).ToList()) old.DestroyDrawnObject();
            run.Step(2);
            // Cell (1, 2) is where Try puts the thing. It is looked at anew for each kind, since
            // an earlier one may have woken it.
            if (state == "asleep" && Board.Instance.GetCell(1, 2) is { Dead: false } cell) cell.MakeDead(1);
            if (attempt(run, kind, state) is { } complaint) wrong.Add($"{kind.PrefabName}: {complaint}");
            wrong.AddRange(run.TakeErrors().Select(error => $"{kind.PrefabName}: {error}"));
        }
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
    }

    /// <summary>
    /// Holds the thing once, taps it until nothing more should come, and on a full board makes room
    /// and taps again. Only then is the yield counted.
    /// </summary>
    static string? Try(GameRun run, MatchObjectDefinition kind, string state)
    {
        var thing = Put(kind.PrefabName, 1, 2);
        if (state == "full") Fill();
        run.Step(30);
        if (!thing) return "is gone before anybody has touched it";

        // Read before the first touch, because tapping lowers it and Count needs the number at the
        // start.
        int taps = kind.InfiniteTaps ? 1 : thing.m_tapsLeft;
        Poke(run, thing, hold: true);
        // In a dead cell a tap must change nothing, and the thing must still be there and still be
        // dead.
        if (state == "asleep") return Poke(run, thing) is { } changed ? $"was {changed} in its sleep" : thing && thing.Dead ? null : "has woken by itself";
        // Two taps more than it has: with 3 left, i runs from 0 to 4. The surplus shows whether an
        // exhausted thing still gives something.
        for (int i = 0; i <= taps + 1 && thing && thing.Idle; i++) Poke(run, thing);
        if (state == "full")
        {
            // With no room around it, a thing that gives loot has to keep at least one tap for
            // later.
            if (thing && Holds(kind) && thing.m_tapsLeft < 1) return "has nothing left for an empty board";
            Clear();
            run.Step(60);
            for (int i = 0; i <= taps && thing && thing.Idle; i++) Poke(run, thing);
        }
        run.Step(60);
        return Holds(kind) ? Count(kind, taps, thing) : null;
    }

    /// <summary>A stranger is dropped on it, and somebody who may want to work on it; then it is dropped on the stranger, and into the fog.</summary>
    static string? TryDropping(GameRun run, MatchObjectDefinition kind, string state)
    {
        // The stranger must be of another kind than the thing, so Hill_1 itself meets a mushroom.
        string other = kind.PrefabName == "Hill_1" ? "Mushroom_1" : "Hill_1";
        var (thing, stranger, brambling) = (Put(kind.PrefabName, 1, 2), Put(other, 0, 0), Put("Dragon_Grass_1_Root", 0, 4));
        if (state == "full") Fill();
        run.Step(30);
        // The order matters: things come to it first, then it is moved itself. Any of these may
        // use it up, hence the checks before each drag.
        Drag(run, stranger, thing);
        Drag(run, brambling, thing);
        Drag(run, thing, stranger);
        // On the fogged board, column 4 lies in the fog.
        if (thing) Drag(run, thing, Board.MapGridToWorld(4.5f, 2.5f));
        // A thing may vanish if an enemy is about or if it is Honeydew. The stranger and the
        // brambling must be there in any case.
        return !thing && Enemy.Enemies.Count == 0 && !kind.HasCategory(CategoryID.Honeydew) ? "was used up" : !stranger ? "has made away with a stranger" : !brambling ? "has made away with a brambling" : null;
    }

    static void Drag(GameRun run, DrawnObject thing, DrawnObject goal)
    {
        if (thing && goal) Drag(run, thing, PlaceOf(goal));
    }

    /// <summary>
    /// The frames between press, move and release let the game see each of them as a separate step
    /// of one drag.
    /// </summary>
    static void Drag(GameRun run, DrawnObject thing, Vector2 goal)
    {
        var camera = CameraManager.Instance.Camera;
        Input.Press(camera.ToScreen(PlaceOf(thing)));
        run.Step(2);
        Input.Move(camera.ToScreen(goal));
        run.Step(20);
        Input.Release(Input.Pointer);
        run.Step(60);
    }

    /// <summary>
    /// What stands on no cell is gripped at the middle of its picture.
    /// </summary>
    static Vector2 PlaceOf(DrawnObject thing) => thing.m_metaCell?.Center ?? thing.Renderer.Bounds.Center;

    /// <summary>
    /// True for kinds whose yield can be counted: taps are limited, a tap creates loot, and none of
    /// that loot is in the LifeParticles category.
    /// </summary>
    static bool Holds(MatchObjectDefinition kind) =>
        !kind.InfiniteTaps && kind.TapBehavior is { CreateOnTap: { } loot } && !loot.GetAllLoots().Exists(
            static name => MatchObjectDefinition.Definitions[name]!.HasCategory(CategoryID.LifeParticles));

    /// <summary>Each tap gives as much as its kind says, in parcels or not. What finds no room waits.</summary>
    static string? Count(MatchObjectDefinition kind, int taps, DrawnObject? thing)
    {
        // A parcel counts as what is in it, and so does the thing itself, which therefore adds
        // nothing when its bundle is empty. Everything else counts as one.
        int found = DrawnObject.GetAllDrawnObjects().Where(static it => it && it.Definition.PrefabName != Filler)
            .Sum(it => it.IsLoot || it == thing ? it.CustomLootBundle.Count : 1);
        var (each, more) = (kind.TapBehavior!.CreationCount_Range, kind.TapBehavior.BonusLootCount_Range);
        // With 3 taps, 1 to 2 things each and a bonus of 0 to 1, anything from 3 to 9 passes.
        return found < taps * (each.Min + more.Min) || found > taps * (each.Max + more.Max)
            ? $"gave {found} things in {taps} taps of {each.Min + more.Min} to {each.Max + more.Max}" : null;
    }

    /// <returns>What has become of it, if its tap did anything.</returns>
    static string? Poke(GameRun run, DrawnObject thing, bool hold = false)
    {
        int taps = thing.m_tapsLeft;
        var place = CameraManager.Instance.Camera.ToScreen(PlaceOf(thing));
        Input.Press(place);
        run.Step(hold ? 50 : 2);
        Input.Release(place);
        run.Step(70);
        // Whether it still exists is asked first. A tap that only opens a panel leaves the number
        // of taps alone and gives null.
        return !thing ? "used up" : thing.m_tapsLeft != taps ? "tapped" : null;
    }

    static DrawnObject Put(string name, int x, int y)
    {
        var thing = DrawnObject.Create(name)!;
        var kind = thing.Definition;
        // The block starts at (x, y) and is as large as the kind asks. Kinds that need no cell are
        // only moved to the middle of that one.
        if (kind.RequiresCellPlacement) thing.PutOn(new(x, y, kind.WidthInTiles, kind.HeightInTiles));
        else thing.SetRootPosition(Board.Instance.GetCell(x, y)!.Center);
        return thing;
    }

    static void Fill()
    {
        foreach (var cell in Board.Instance.AllCells.Where(static cell => !cell.Occupied).ToList()) Put(Filler, cell.XIndex, cell.YIndex);
    }

    static void Clear()
    {
        foreach (var filler in DrawnObject.GetAllDrawnObjects().Where(static it => it && it.Definition.PrefabName == Filler).ToList()) filler.DestroyDrawnObject();
    }
}

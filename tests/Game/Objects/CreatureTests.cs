/*
 * Checks what becomes of creatures when they hatch, merge, get a name, are sold or are loaded
 * again. Tests that need a merge either drag eggs together on a drawn board or set MatchPartners
 * and start the match by hand. Creatures and their total power are kept in static lists and sums,
 * so each test makes its own HeadlessGame first and reads them while it is running.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A hatched creature stays with the player.</summary>
public sealed class CreatureTests : IDisposable
{
    /// <summary>
    /// Both games of a test use this folder, so the second one finds what the first has saved.
    /// </summary>
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("in a level", false)]
    [InlineData("at home", true)]
    public void ItIsThereAgainAfterARestartWithItsNameAndItsPower(string where, bool isHome)
    {
        // Rows count from the bottom: the egg at (2, 0) goes up to (2, 1) and completes three in a
        // row. The second game does nothing, so its creature can only come from the save.
        var (hatched, power) = Play(isHome, static game => game.Drag((2, 0), (2, 1)));
        Assert.Equal(3, power);
        Assert.Equal((where, hatched, power), (where, Play(isHome, static _ => { }).Name, 3));
    }

    [Fact]
    public void ItsPowerGoesWithIt()
    {
        using var game = new HeadlessGame("ee...\n..e..");
        game.Drag((2, 0), (2, 1));
        Monster.Monsters[0].DestroyDrawnObject(DeathReasonID.Sold);
        Assert.Equal((0, 0), (DrawnObject.TotalDragonPower, Monster.NumMonsters));
    }

    [Fact]
    public void NoTwoAreCalledTheSame()
    {
        using var game = new HeadlessGame("...");
        for (int i = 0; i < 80; i++) DrawnObject.Create("f")!.MainInitialization();
        Assert.Equal(80, Monster.Monsters.Select(static it => it.FirstName).Distinct().Count());
    }

    /// <summary>Four eggs give one creature, and the fourth would lie behind it.</summary>
    [Fact]
    public void WhoeverHatchesHidesNoEggThatIsLeftOver()
    {
        using var game = new HeadlessGame("ee.e.\n..e..");
        // Otherwise the creature could walk on before its cell is checked.
        Monster.PauseMonsterUpdateFromGuide(true);
        game.Drag((2, 0), (2, 1));
        // Three of the four eggs are used up. The one left over has to lie in another cell than
        // the creature.
        Assert.Equal(1, game.Board.Count('e'));
        Assert.False(Board.Instance.GetCell(Assert.Single(Monster.Monsters).Position2D)!.Occupied);
    }

    /// <summary>Three who had three each come out as one who has more, or as two and one who was left over.</summary>
    [Theory]
    [InlineData(3, 11, 2)]
    [InlineData(4, 11, 2)]
    [InlineData(5, 9, 3)]
    [InlineData(3, 8, 0)]
    public void OnlyWhatAMergeAddsToTheirPowerFliesToTheFog(int merged, int powerAfter, int flies)
    {
        using var game = new HeadlessGame("......\n....??", isHome: true);
        var (creature, better) = (MatchObjectDefinition.Definitions["f"]!, MatchObjectDefinition.Definitions["x"]!);
        // Three of "f" now give one "x", whose power is set per case. With 3 power each, three
        // bring in 9, so 11 adds 2. Of four, one is left over, and again 2 are added. Five bring
        // in 15 and give two of 9, which adds 3. If the result has only 8, nothing flies, and the
        // count doesn't fall.
        creature.MatchRecipe = new() { m_defaultOutput = new("x", new(1, 1)) };
        better.DragonPower = powerAfter;
        Monster[] all = [.. Enumerable.Range(0, merged).Select(static _ => (Monster)DrawnObject.Create("f")!)];
        UIManager.Instance.OpenUIPanel(GoalFog_InfoPanel.Path); // until it closes, power waits
        game.Step(2);
        // Making the creatures may have queued power already, so only the difference counts.
        int before = Game.CurWaitInQueueFlyPower;
        // The first one leads the match, and the others are its partners.
        all[0].MatchPartners = [.. all[1..]];
        Assert.True(all[0].TryActivateMatch());
        game.Step(120);
        Assert.Equal(flies, Game.CurWaitInQueueFlyPower - before);
    }

    /// <summary>The one that was dragged passes on its name; but what the player has thought of isn't lost beside it.</summary>
    [Theory]
    [InlineData("Bean", "Dot", "Bean")]
    [InlineData("Bean", "\"Otto\"", "\"Otto\"")]
    [InlineData("\"Emil\"", "\"Otto\"", "\"Emil\"")]
    public void WhoeverComesOfThemKeepsTheNameThatThePlayerGave(string leader, string other, string expected)
    {
        using var game = new HeadlessGame("...");
        // "f" merges into "f" here, so exactly one creature is left whose name can be compared.
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("f", new(1, 1)) };
        Monster[] three = [.. Enumerable.Range(0, 3).Select(static _ => (Monster)DrawnObject.Create("f")!)];
        game.Step(2);
        (three[0].FirstName, three[1].FirstName, three[2].FirstName) = (leader, "Fig", other);
        // The first stands for the one that was dragged. Its name wins, unless it has no quotation
        // marks and another's has them, since the marks show that the player chose the name.
        three[0].MatchPartners = [three[1], three[2]];
        Assert.True(three[0].TryActivateMatch());
        game.Step(120);
        Assert.Equal(expected, Assert.Single(Monster.Monsters).FirstName);
    }

    /// <summary>The marks tell the game whose idea it was; to the player, all are called alike.</summary>
    [Theory]
    [InlineData("Otto", "\"Otto\"", "Otto")]
    [InlineData("„Otto“", "„Otto“", "Otto")]
    [InlineData("\"\"", "\"\"", "\"\"")]
    public void ANameOfHisOwnIsShownWithoutItsMarks(string typed, string kept, string shown)
    {
        using var game = new HeadlessGame("...");
        var creature = (Monster)DrawnObject.Create("f")!;
        // Quote adds marks only where there are none, so quoting twice changes nothing. A name
        // made of nothing but the marks is shown as it is, or there would be nothing to read.
        creature.FirstName = Modal_SetDragonName.Quote(typed);
        Assert.Equal((kept, shown), (creature.FirstName, creature.ShownName));
        Assert.Equal(kept, Modal_SetDragonName.Quote(kept));
    }

    /// <summary>Whoever takes it away lets it find another one, and reads that.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("  ")]
    public void NobodyIsLeftWithoutAName(string typed)
    {
        string told = "";
        using var game = new HeadlessGame("...");
        var creature = (Monster)DrawnObject.Create("f")!;
        game.Step(2);
        // The callback stands in for whoever opened the window and has to hear the name that the
        // creature really got, not the blank one that was typed.
        var window = (Modal_SetDragonName)UIManager.Instance.OpenUIPanel(new SetDragonNamePopupDefinition(false, creature, name => told = name))!;
        window.SceneObject.GetAll<UITextField>().Single().Text = typed;
        window.Event_OkayPressed();
        Assert.NotEqual("", creature.ShownName.Trim());
        Assert.Equal(told, creature.FirstName);
    }

    (string Name, int Power) Play(bool isHome, Action<HeadlessGame> play)
    {
        // Leaving this method ends the game but keeps the folder, which is what makes a second
        // call a restart.
        using var game = new HeadlessGame("ee...\n..e..", _folder.Path, isHome);
        play(game);
        // Saved before the name is touched below, so this save holds the name that the game gave.
        QVSaveLoad.AutoSaveLevel();
        var creature = Assert.Single(Monster.Monsters);
        creature.FirstName = creature.FirstName == "" ? "nobody" : creature.FirstName;
        return (creature.FirstName, DrawnObject.TotalDragonPower);
    }
}

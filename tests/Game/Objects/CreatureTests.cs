namespace Corvalis.Brambleton.Tests;

/// <summary>A hatched creature stays with the player.</summary>
public sealed class CreatureTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("in a level", false)]
    [InlineData("at home", true)]
    public void ItIsThereAgainAfterARestartWithItsNameAndItsPower(string where, bool isHome)
    {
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

    /// <summary>The one that was dragged passes on its name; but what the player has thought of isn't lost beside it.</summary>
    [Theory]
    [InlineData("Bean", "Dot", "Bean")]
    [InlineData("Bean", "\"Otto\"", "\"Otto\"")]
    [InlineData("\"Emil\"", "\"Otto\"", "\"Emil\"")]
    public void WhoeverComesOfThemKeepsTheNameThatThePlayerGave(string leader, string other, string expected)
    {
        using var game = new HeadlessGame("...");
        MatchObjectDefinition.Definitions["f"]!.MatchRecipe = new() { m_defaultOutput = new("f", new(1, 1)) };
        Monster[] three = [.. Enumerable.Range(0, 3).Select(static _ => (Monster)DrawnObject.Create("f")!)];
        game.Step(2);
        (three[0].FirstName, three[1].FirstName, three[2].FirstName) = (leader, "Fig", other);
        three[0].MatchPartners = [three[1], three[2]];
        Assert.True(three[0].TryActivateMatch());
        game.Step(120);
        Assert.Equal(expected, Assert.Single(Monster.Monsters).FirstName);
    }

    (string Name, int Power) Play(bool isHome, Action<HeadlessGame> play)
    {
        using var game = new HeadlessGame("ee...\n..e..", _folder.Path, isHome);
        play(game);
        QVSaveLoad.AutoSaveLevel();
        var creature = Assert.Single(Monster.Monsters);
        creature.FirstName = creature.FirstName == "" ? "nobody" : creature.FirstName;
        return (creature.FirstName, DrawnObject.TotalDragonPower);
    }
}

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

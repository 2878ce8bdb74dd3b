namespace Corvalis.Brambleton.Tests;

/// <summary>A hatched creature stays with the player.</summary>
public sealed class CreatureTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void ItIsThereAgainAfterARestartWithItsNameAndItsPower()
    {
        var (hatched, power) = Play("ee...\n..e..", static game => game.Drag((2, 0), (2, 1)));
        Assert.Equal(3, power);
        Assert.Equal((hatched, power), Play("ee...\n..e..", static _ => { }));
    }

    [Fact]
    public void ItsPowerGoesWithIt()
    {
        using var game = new HeadlessGame("ee...\n..e..");
        game.Drag((2, 0), (2, 1));
        Monster.Monsters[0].DestroyDrawnObject(DeathReasonID.Sold);
        Assert.Equal((0, 0), (DrawnObject.TotalDragonPower, Monster.NumMonsters));
    }

    (string Name, int Power) Play(string map, Action<HeadlessGame> play)
    {
        using var game = new HeadlessGame(map, _folder.Path);
        play(game);
        QVSaveLoad.AutoSaveLevel();
        var creature = Assert.Single(Monster.Monsters);
        creature.FirstName = creature.FirstName == "" ? "nobody" : creature.FirstName;
        return (creature.FirstName, DrawnObject.TotalDragonPower);
    }
}

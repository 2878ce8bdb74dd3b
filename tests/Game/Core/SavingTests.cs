namespace Corvalis.Brambleton.Tests;

public sealed class SavingTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-saving-").FullName;

    /// <summary>The first change is saved at once; those that follow wait for each other, and none is lost.</summary>
    [Fact]
    public void ChangesAreSavedTwoSecondsLaterAtTheLatest()
    {
        using var game = new HeadlessGame("a....\n.....", _folder);
        game.Step(300); // a new board saves itself, and what arrives with the player
        int Saved() => QVSaveLoad.LoadLevelData("Test")?.m_currentPoints ?? 0;

        Change(1);
        game.Step(5);
        Assert.Equal(1, Saved());

        Change(2);
        game.Step(30);
        Change(4);
        game.Step(60);
        Assert.Equal(1, Saved());
        game.Step(40);
        Assert.Equal(7, Saved());

        static void Change(int points)
        {
            Game.CurrentLevel!.UpdatePointsCount(points);
            Game.SaveLevelOrCamp();
        }
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}

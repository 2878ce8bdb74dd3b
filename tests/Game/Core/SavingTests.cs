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

    /// <summary>Old games had switches; what was off is silent, and stays so.</summary>
    [Theory]
    [InlineData(true, true, .2f, .7f)]
    [InlineData(true, false, .2f, 0)]
    [InlineData(false, true, 0, .7f)]
    public void VolumesAreAsThePlayerHasLeftThem(bool soundOn, bool musicOn, float sound, float music)
    {
        using var game = new HeadlessGame(".", _folder);
        QVSaveLoad.SaveSettings(new() { m_soundOn = soundOn, m_musicOn = musicOn, m_SoundVolume = .2f, m_MusicVolume = .7f });
        QVSaveLoad.LoadSettings()!.InitVolumes();
        Assert.Equal((sound, music), (AudioManager.Instance.Volume, MusicManager.Instance.Volume));
        var saved = QVSaveLoad.LoadSettings()!;
        Assert.Equal((true, true, sound, music), (saved.m_soundOn, saved.m_musicOn, saved.m_SoundVolume, saved.m_MusicVolume));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}

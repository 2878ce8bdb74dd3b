namespace Corvalis.Brambleton.Tests;

public class FrameRateTests
{
    /// <summary>It is found out at home, while a panel is open for half a minute.</summary>
    [Theory]
    [InlineData(39.9, 31, 30)]
    [InlineData(40, 31, 45)]
    [InlineData(20, 29, 60)]
    public void ASlowDeviceDrawsLess(double picturesASecond, int seconds, int target)
    {
        using var game = new HeadlessGame(".", isHome: true);
        Game.PictureTime = 1 / picturesASecond;
        UIManager.Show(Modal_Settings.Path);
        game.Step(seconds * Clock.Rate);
        Assert.Equal(target, Game.TargetFrameRate);
    }
}

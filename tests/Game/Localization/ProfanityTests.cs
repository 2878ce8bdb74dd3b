namespace Corvalis.Brambleton.Tests;

public class ProfanityTests
{
    [Theory]
    [InlineData("Teapot", true)]
    [InlineData("Sunny Spot", true)]
    [InlineData("Buttercup Hill", true)]
    [InlineData("Potter's Grass-Glasses", true)]
    [InlineData("Blue Tit", true)]
    [InlineData("Tit", false)]
    [InlineData("Buttercup2", false)] // 2 is read as z
    [InlineData("Beer Garden", false)]
    [InlineData("Teapot Rum", false)]
    [InlineData("R u m", false)]
    [InlineData("R.u_m", false)]
    [InlineData("P0T", false)]
    [InlineData("Ru Spot m", true)]
    [InlineData("www.hill", false)]
    public void OrdinaryNamesOfGardensAreTaken(string name, bool isTaken) => Assert.Equal(isTaken, CampProfile.IsValidCampName(name));
}

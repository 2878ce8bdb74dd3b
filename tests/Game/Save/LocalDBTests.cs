namespace Corvalis.Brambleton.Tests;

public sealed class LocalDBTests : IDisposable
{
    readonly LoggedErrors _errors;

    public LocalDBTests()
    {
        FreshStatics.Restore();
        _errors = [];
    }

    public void Dispose() => _errors.Dispose();

    [Theory]
    [InlineData("", "2025-03-04", "new day, new week")]
    [InlineData("2025,63", "2025-03-04", "same day")]
    [InlineData("2025,64", "2025-03-04", "")]
    [InlineData("2025,62", "2025-03-04", "new day")]
    [InlineData("2025,60", "2025-03-04", "new day, new week")]
    [InlineData("2024,366", "2025-01-01", "new day, new week")]
    public void ADayBeginsWhenTheLastOneIsOver(string lastDay, string today, string expected)
    {
        if (lastDay != "")
        {
            Begin(DateTime.UnixEpoch.AddYears(int.Parse(lastDay[..4]) - 1970).AddDays(int.Parse(lastDay[5..]) - 1));
            LocalDB.isNewWeek = false;
        }
        Prefs.SetInt("DNC_P", 0);
        Begin(DateTime.Parse(today));

        string[] found = [LocalDB.isNewDay ? "new day" : "", LocalDB.isSameDay ? "same day" : "", LocalDB.isNewWeek ? "new week" : ""];
        Assert.Equal(expected, string.Join(", ", found.Where(it => it != "")));
        Assert.Equal(LocalDB.isNewDay ? 2 : 0, Prefs.GetInt("DNC_P"));
        Assert.Empty(_errors);
    }

    [Fact]
    public void TheServersClockGoesOnWhateverTheDevicesClockSays()
    {
        Clock.Set(DateTimeOffset.FromUnixTimeSeconds(500), uptime: 10);
        Assert.Equal(500, LocalDB.GetServerSecTimeNow());
        LocalDB.UpdateServerTime(1000);
        Clock.Set(DateTimeOffset.FromUnixTimeSeconds(7), uptime: 25.9);
        Assert.Equal(1015, LocalDB.GetServerSecTimeNow());
    }

    [Fact]
    public void TheCalendarOfTheMonthFollowsTheFirstSevenDays()
    {
        for (int day = 1; day <= 7; day++)
        {
            Begin(new(2025, 1, 24 + day));
            Assert.True(LocalDB.hasNormalLoginReward7Day);
            LocalDB.ClaimNormalLoginReward7Day();
            LocalDB.CheckLoginRewardState();
            Assert.False(LocalDB.hasNormalLoginReward7Day);
        }
        Begin(new(2025, 2, 1));
        Assert.True(LocalDB.hasNormalLoginReward30Day && LocalDB.hasVideoLoginReward30Day);
        LocalDB.ClaimVideoLoginReward30Day();
        Assert.Equal([1], LocalDB.LoginRewardState30DayList);
        Begin(new(2025, 2, 2));
        Assert.Equal([1], LocalDB.LoginRewardState30DayList);
        Begin(new(2025, 3, 1));
        Assert.Empty(LocalDB.LoginRewardState30DayList);
    }

    [Fact]
    public void AClaimDateThatMakesNoSenseOpensNothingToday()
    {
        Prefs.SetString("LLoginDate", "garbage");
        Begin(new(2025, 1, 1));
        Assert.False(LocalDB.hasNormalLoginReward7Day);
        Assert.Single(_errors);
        Begin(new(2025, 1, 2));
        Assert.True(LocalDB.hasNormalLoginReward7Day);
    }

    static void Begin(DateTime day)
    {
        Clock.Set(new(day, TimeSpan.Zero));
        LocalDB.CheckNewDay();
    }
}

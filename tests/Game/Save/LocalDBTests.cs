/*
 * Checks the days of the game: when a new one begins, which login presents it opens, and what was
 * paid on it. Begin sets the clock and runs LocalDB.CheckNewDay, which updates the static flags
 * that the tests read. What was claimed or paid is kept in Prefs, so several days can be played
 * one after another within a test. Setting the clock without Begin stands for time that passes
 * before the game has noticed a new day.
 */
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

    /// <summary>
    /// The last day is given as year and day of the year: 2025,63 is March 4th. A last day in the
    /// future, 2025,64, is neither a new day nor the same. From 2025,62 to March 4th the week
    /// stays, from 2025,60, a Saturday, it changes. A new year brings a new week even from a
    /// Tuesday to the Wednesday after it.
    /// </summary>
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
            // The first day set this flag, and it has to be cleared by hand so that only the
            // second day can set it again.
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
        // The device's clock falls back to 7, but 15.9 seconds of uptime have passed since the
        // server's 1000. Only whole seconds count, which gives 1015.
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
            // Checking again on the same day must not open the present that was just taken.
            LocalDB.CheckLoginRewardState();
            Assert.False(LocalDB.hasNormalLoginReward7Day);
        }
        // The seven claims ran from January 25th to 31st, so the first day of the monthly calendar
        // falls on the 1st.
        Begin(new(2025, 2, 1));
        Assert.True(LocalDB.hasNormalLoginReward30Day && LocalDB.hasVideoLoginReward30Day);
        LocalDB.ClaimVideoLoginReward30Day();
        Assert.Equal([1], LocalDB.LoginRewardState30DayList);
        Begin(new(2025, 2, 2));
        Assert.Equal([1], LocalDB.LoginRewardState30DayList);
        // A new month starts with an empty list.
        Begin(new(2025, 3, 1));
        Assert.Empty(LocalDB.LoginRewardState30DayList);
    }

    /// <summary>The clock is set, and a present is taken wherever there is one.</summary>
    [Theory]
    [InlineData("01-05 10:00, 01-05 23:59, 01-06 00:00", 2)]
    [InlineData("03-30 01:59, 03-30 03:00, 03-31 00:00", 2)] // summer time begins
    [InlineData("12-31 23:59, 2026-01-01 00:01", 2)]
    [InlineData("01-05 10:00, 01-04 22:00, 01-05 12:00, 01-06 08:00", 2)] // a trip to the west
    [InlineData("01-05 10:00, 01-07 10:00, 01-05 10:00, 01-06 10:00, 01-07 11:00, 01-08 10:00", 3)]
    [InlineData("01-05 10:00, 2026-01-05 10:00, 01-05 11:00, 01-06 10:00", 3)] // an empty battery: today is over, but tomorrow comes
    public void NoDayPaysTwiceHoweverTheClockIsSet(string moments, int expected)
    {
        // The same moments are run through both calendars: with 0 claims the presents come from
        // the first seven days, with 7 from the month.
        foreach (int claims in (int[])[0, 7])
        {
            Prefs.DeleteAll();
            Prefs.SetInt("LoginRwd7Idx", claims);
            (LocalDB.hasNormalLoginReward7Day, LocalDB.hasNormalLoginReward30Day) = (false, false);
            foreach (string moment in moments.Split(", "))
            {
                // Eleven characters are a moment without a year, which is then 2025; longer ones
                // bring their own.
                Begin(DateTime.Parse(moment.Length > 11 ? moment : $"2025-{moment}"));
                if (LocalDB.hasNormalLoginReward7Day) LocalDB.ClaimNormalLoginReward7Day();
                if (LocalDB.hasNormalLoginReward30Day) LocalDB.ClaimNormalLoginReward30Day();
            }
            // Claims of both calendars move this index on, so it counts the presents in either
            // round.
            Assert.Equal(claims + expected, LocalDB.loginReward7DayIdx);
        }
    }

    /// <summary>What is taken after midnight was yesterday's, so today's comes, too.</summary>
    [Fact]
    public void APresentThatIsTakenAfterMidnightIsYesterdays()
    {
        Prefs.SetInt("LoginRwd7Idx", 7);
        Begin(new(2025, 1, 31, 23, 0, 0));
        // Only the clock moves on; without Begin the game still takes it for the 31st, and the
        // claim is entered there.
        Clock.Set(new(2025, 2, 1, 0, 10, 0, TimeSpan.Zero));
        LocalDB.ClaimNormalLoginReward30Day();
        Assert.Equal([31], LocalDB.LoginRewardState30DayList);
        Begin(new(2025, 2, 1, 9, 0, 0));
        Assert.True(LocalDB.hasNormalLoginReward30Day);
        Assert.Empty(LocalDB.LoginRewardState30DayList);
    }

    /// <summary>Whoever looks into next month finds this one as he left it.</summary>
    [Fact]
    public void WhatWasClaimedIsNotForSaleAgain()
    {
        Prefs.SetInt("LoginRwd7Idx", 7);
        // Claims the 5th and the 8th, looks into February and comes back to the 8th, which must
        // not pay again.
        foreach (var day in new DateTime[] { new(2025, 1, 5), new(2025, 1, 8), new(2025, 2, 1), new(2025, 1, 8) })
        {
            Begin(day);
            if (day.Month == 1 && LocalDB.hasNormalLoginReward30Day) LocalDB.ClaimNormalLoginReward30Day();
        }
        // Of the days 5, 6 and 7 the 5th is claimed, so 6 and 7 are for sale, and Skip leaves the
        // 7. Were the 5th for sale as well, the text would be 6,7.
        Assert.Equal("7", string.Join(',', Enumerable.Range(5, 3).Where(LocalDB.CanBuyMissedDay).Skip(1)));
        LocalDB.ClaimMissedLoginReward30Day(7);
        Assert.Equal([5, 8, 7], LocalDB.LoginRewardState30DayList);
    }

    [Fact]
    public void WhatWasPaidIsKeptForTenDays()
    {
        for (int day = 1; day <= 12; day++)
        {
            // Runs from December 22nd to January 2nd, so the record has to get across the new
            // year. Payments fall on the even rounds, the last of them today.
            Begin(new DateTime(2024, 12, 21).AddDays(day));
            if (day % 2 == 0) LocalDB.Update10DayPayDataToday(4.99f);
        }
        LocalDB.UpdateTotalPayUsdInOneDay(4.99f, Clock.LocalDate);
        LocalDB.UpdateTotalPayUsdInOneDay(1234.5f, Clock.LocalDate);
        Assert.Equal(1239.49f, LocalDB.GetTotalPayUsdInOneDay(), .01f);
        Assert.Equal(10, Prefs.GetString("Lst10PayData").Split('|').Length);
        LocalDB.GetPayDataBeforeToday(5, out int days, out int times, out float paid, .01f);
        // The five days before January 2nd reach back to December 28th and hold two payments, on
        // the 29th and the 31st: 2 × 4.99 = 9.98. Today's is not counted.
        Assert.Equal((2, 2, 9.98f), (days, times, MathF.Round(paid, 2)));
        LocalDB.GetPayDataBeforeToday(10, out days, out _, out _, .01f);
        // Ten days before today reach beyond the ten entries that are kept. The answer is then 0
        // days, not the sum of a part.
        Assert.Equal(0, days);
    }

    [Fact]
    public void AClaimDateThatMakesNoSenseOpensNothingToday()
    {
        Prefs.SetString("LLoginDate", "garbage");
        Begin(new(2025, 1, 1));
        // A date that can't be read is logged once and opens no present on that day. The next day
        // begins as usual.
        Assert.False(LocalDB.hasNormalLoginReward7Day);
        Assert.Single(_errors);
        Begin(new(2025, 1, 2));
        Assert.True(LocalDB.hasNormalLoginReward7Day);
    }

    static void Begin(DateTime day)
    {
        // The day is taken as UTC. A DateTime of kind Local would throw here on a machine whose
        // zone has another offset.
        Clock.Set(new(day, TimeSpan.Zero));
        LocalDB.CheckNewDay();
    }
}

using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

public sealed class QuizTests
{
    static readonly DateTime Season = new(2023, 5, 5);

    /// <summary>By the server's clock: open for three days of each week, and the next question comes on the seventh.</summary>
    [Theory]
    [InlineData("2023-05-04", 0, false)]
    [InlineData("2023-05-05", 0, true)]
    [InlineData("2023-05-07", 0, true)]
    [InlineData("2023-05-08", 0, false)]
    [InlineData("2023-05-11", 1, false)]
    [InlineData("2023-05-12", 1, true)]
    [InlineData("2024-05-03", 52, true)] // over a year's end
    public void ItOpensOnceAWeek(string day, int week, bool isOpen)
    {
        using var game = Start();
        LookOn(DateTime.Parse(day));
        Assert.Equal((week, isOpen), (FunQAManager.index, FunQAManager.openNow));
        Assert.Equal(Enumerable.Range(0, FunQAManager.TodayQA!.AlternativesCount), FunQAManager.OrderSort.Order());
    }

    /// <summary>Where it is open all week, it stays so until the next one. Each pays once, also to whoever still thinks about it at midnight.</summary>
    [Theory]
    [InlineData("2023-05-11 23:59")]
    [InlineData("2023-05-12 00:01")]
    public void ItMakesWayOnlyForTheNextOne(string answered)
    {
        using var game = Start(days: 7);
        LookOn(Season.AddDays(6));
        SetTime(DateTime.Parse(answered));
        AssertPaysOnce(week: 0);
        LookOn(Season.AddDays(7).AddMinutes(2));
        AssertPaysOnce(week: 1);

        static void AssertPaysOnce(int week)
        {
            Assert.Equal((week, true), (FunQAManager.index, FunQAManager.openNow));
            Assert.NotNull(FunQAManager.Answer(isRight: true));
            Assert.Null(FunQAManager.Answer(isRight: true));
        }
    }

    /// <summary>Ten right answers in a row, of which each pays once; then the row begins anew, as after a wrong one.</summary>
    [Fact]
    public void RightAnswersInARowPayMore()
    {
        using var game = Start();
        List<int> rows = [];
        for (int week = 0; week < 13; week++)
        {
            LookOn(Season.AddDays(7 * week));
            Assert.NotNull(FunQAManager.Answer(isRight: week != 11));
            Assert.Null(FunQAManager.Answer(isRight: true));
            rows.Add(FunQAManager.comboIndex);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9, 0, 1, 0, 1], rows);
        Assert.Equal(3, game.TakeErrors()); // the presents after three, five and ten, which the test's small world doesn't know
    }

    static HeadlessGame Start(int days = 3)
    {
        var game = new HeadlessGame("....", isHome: true);
        LoadedDice.Put(.1, .5, .9, .3);
        FunQAManager.LoadData();
        FunQAManager.Parse(JsonNode.Parse($$"""{"open":true,"start":20230505,"day":{{days}},"prize":"gems,1"}""")!.AsObject());
        return game;
    }

    static void LookOn(DateTime day)
    {
        SetTime(day);
        FunQAManager.UpdateNewQA();
    }

    static void SetTime(DateTime now) => LocalDB.UpdateServerTime(new DateTimeOffset(now, TimeSpan.Zero).ToUnixTimeSeconds());
}

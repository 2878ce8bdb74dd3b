/*
 * Checks how a film's reward settings are read, how long a draw from a group lasts, and how often
 * a film pays. The first two tests call RewardItemSystem directly and compare its results; the
 * last goes through AdManager with a scripted SDK whose answers are sent by hand. Errors logged on
 * the way are part of what is expected, so each is collected with TakeErrors.
 */
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

public class VideoRewardTests
{
    /// <summary>
    /// Three whole numbers are read in order as views, times and seconds. When the last is missing
    /// or is no number, all three fall back together to 1, 1 and 60 with one error: the 2 of "2,1"
    /// isn't kept.
    /// </summary>
    [Theory]
    [InlineData("2,3,30", 2, 3, 30, 0)]
    [InlineData("2,1", 1, 1, 60, 1)]
    [InlineData("2,1,x", 1, 1, 60, 1)]
    public void AFilmSaysHowOftenItCanBeSeen(string set, int views, int times, int seconds, int errors)
    {
        using var game = new HeadlessGame(".");
        var layout = new JsonObject { ["videos"] = new JsonObject { ["video1"] = new JsonObject { ["set"] = set, ["items"] = new JsonObject { ["item_1"] = "a,1" } } } };
        var film = Assert.Single(RewardItemSystem.ParseData(layout)!)!;
        Assert.Equal((views, times, seconds, errors), (film.viewCount, film.dayTimes, film.cdTime, game.TakeErrors()));
        Assert.Equal(new("a", 1), Assert.Single(film.GetRewards(5)!));
    }

    [Fact]
    public void ADrawFromAGroupHoldsUntilMidnight()
    {
        using var game = new HeadlessGame(".");
        Clock.Set(new(2026, 3, 1, 22, 0, 0, TimeSpan.Zero));
        string today = Draw(roll: 0);
        // A roll of .9 picks another name, as the next day shows, so the same name here must come
        // from the draw kept for today.
        Assert.Equal(today, Draw(roll: .9));
        Clock.Set(new(2026, 3, 2, 0, 0, 1, TimeSpan.Zero));
        Assert.NotEqual(today, Draw(roll: .9));

        static string Draw(double roll)
        {
            LoadedDice.Put(roll);
            return new RewardItemSystem.ParseRewardGroup().ParseData("group_egg_1,1")!.groupData[0].name;
        }
    }

    /// <summary>A mistake of the feature doesn't let the player watch the same film again at once.</summary>
    [Fact]
    public void AFilmPaysOnceAndThenHasToWait()
    {
        using var game = new HeadlessGame(".");
        int paid = 0;
        VantorSdk.Services = new ScriptedSdk { Answers = { ["hasRewardAd"] = true } };
        VantorSdk.Init();
        for (int i = 0; i < 2; i++)
        {
            AdManager.PlayAd_WithInterval(ADTag.Default, "film", TimeSpan.FromMinutes(1), () =>
            {
                paid++;
                throw new InvalidOperationException();
            });
            // Each request is answered twice, and the second request comes within the minute;
            // still the callback runs once, although it throws.
            for (int answer = 0; answer < 2; answer++) VantorSdkListener.Receive("onReceiveReward", "0|1|Default");
            game.Step(30);
        }
        Assert.Equal((1, 1, 1), (paid, InnerMetrics.NumAdsWatched, game.TakeErrors()));
    }
}

/*
 * Checks which forest ForestManager takes from a schedule, and what becomes of a run whose forest
 * has closed. The tests write the saved run straight into Prefs, call InitSystem to load it, and
 * then hand in the server's answer, which decides whether the run goes on or its bag can be
 * claimed. The server time has to be set first, since all dates are judged by it. Schedule builds
 * the answers.
 */
using System.Text.Json;

namespace Corvalis.Brambleton.Tests;

public class ForestManagerTests
{
    /// <summary>
    /// This is 2033-05-18 03:33:20 UTC, so a forest from the 17th to the 22nd of May is open.
    /// </summary>
    const long Now = 2_000_000_000;

    /// <summary>The first that is on, and that this version has, wins. What names no forest, or ends before it begins, is none.</summary>
    [Fact]
    public void TheScheduleTellsWhichForestItIs()
    {
        using var game = new HeadlessGame("...", isHome: true);
        LocalDB.UpdateServerTime(Now);
        Prefs.SetInt("VerCode.", 1);
        ForestManager.OnRequestForestConfigSuccess("nothing");
        Assert.Equal(EventRequestState.Failed, ForestManager.RequestState);

        // Tropic ends before it begins, Nowhere is open but unknown, and Alice's first dates are
        // past. Baking is the first one left that is open, found in spite of its small letters;
        // Arena has the same dates but stands later.
        ForestManager.OnRequestForestConfigSuccess(Schedule(
            ("ForestTropic", "2033-05-20 00:00:00", "2033-05-19 00:00:00"), ("ForestNowhere", "2033-05-01 00:00:00", "2033-06-01 00:00:00"),
            ("ForestAlice", "2033-01-01 00:00:00", "2033-02-01 00:00:00"), ("forestbaking", "2033-05-17 00:00:00", "2033-05-22 00:00:00"),
            ("ForestArena", "2033-05-17 00:00:00", "2033-05-22 00:00:00"), ("ForestAlice", "2033-07-10 00:00:00", "2033-07-15 00:00:00"), ("ForestArena", "2033-06-10 00:00:00", "2033-06-15 00:00:00")));
        // The earliest opening still to come counts, not the first in the list: Arena's 10 June
        // goes before Alice's 10 July. Tropic's 20 May would be earlier still, but its dates are
        // void.
        Assert.Equal(new DateTimeOffset(2033, 6, 10, 0, 0, 0, TimeSpan.Zero), DateTimeOffset.FromUnixTimeSeconds(ForestManager.NextOpening));
        Assert.Equal((EventRequestState.Success, ForestType.ForestBaking, 1), (ForestManager.RequestState, ForestManager.CurForestEvent!.type, game.TakeErrors()));
    }

    /// <summary>Whoever comes back when the wood has closed gets his bag, once. The next run knows as much.</summary>
    [Fact]
    public void ABagThatWasLeftInTheWoodComesHomeOnce()
    {
        // All three games use this folder, so each one finds what the one before has saved.
        using var folder = new TemporaryFolder();
        using (new HeadlessGame("...", folder.Path, isHome: true))
        {
            LocalDB.UpdateServerTime(Now);
            Prefs.SetInt("VerCode.", 1);
            ForestManager.OnRequestForestConfigSuccess(Schedule(("ForestBaking", "2033-05-17 00:00:00", "2033-05-22 00:00:00")));
            // The saved forest ended at second 3, long before now. That another one is open at
            // present must not bring the old run back to life.
            Prefs.SetString("ForestSaveKey_LastForestInfo", """{"type":2,"noticeSecTime":1,"startSecTime":2,"endSecTime":3}""");
            Prefs.SetInt("ForestSaveKey_CurForestLevel", 7);
            Prefs.SetString("ForestSaveKey_Rewards", """{"a":2}""");
            ForestManager.InitSystem();
            ForestManager.OnRequestForestConfigSuccess(Schedule(("ForestBaking", "2033-05-17 00:00:00", "2033-05-22 00:00:00")));
            Assert.Null(ForestManager.Run);
        }
        using (new HeadlessGame("...", folder.Path, isHome: true))
        {
            ForestManager.InitSystem();
            // Claiming hands out the bag and empties it, so the second call gets nothing, and
            // neither does the next game.
            Assert.Equal(2, ForestManager.ClaimLastRewards()["a"]);
            Assert.Empty(ForestManager.ClaimLastRewards());
        }
        using var game = new HeadlessGame("...", folder.Path, isHome: true);
        ForestManager.InitSystem();
        Assert.Empty(ForestManager.LastRewardDic);
    }

    /// <summary>A wood may close while one plays, too. Until then the run is the player's.</summary>
    [Fact]
    public void ABagComesHomeWhenTheWoodCloses()
    {
        using var game = new HeadlessGame("...", isHome: true);
        string schedule = Schedule(("ForestBaking", "2033-05-17 00:00:00", "2033-05-22 00:00:00"));
        LocalDB.UpdateServerTime(Now);
        Prefs.SetInt("VerCode.", 1);
        ForestManager.OnRequestForestConfigSuccess(schedule);
        // Here the saved forest is the one that is open now, with the same times, so the run is
        // kept when the schedule arrives.
        Prefs.SetString("ForestSaveKey_LastForestInfo", JsonSerializer.Serialize(ForestManager.CurForestEvent));
        Prefs.SetInt("ForestSaveKey_CurForestLevel", 7);
        Prefs.SetString("ForestSaveKey_Rewards", """{"a":2}""");
        ForestManager.InitSystem();
        ForestManager.OnRequestForestConfigSuccess(schedule);
        Assert.NotNull(ForestManager.Run);

        // The very second of the end already counts as closed. The same schedule is handed in
        // again so that the run is judged by the new time.
        LocalDB.UpdateServerTime(ForestManager.CurForestEvent!.endSecTime);
        ForestManager.OnRequestForestConfigSuccess(schedule);
        Assert.Null(ForestManager.Run);
        Assert.Equal(2, ForestManager.ClaimLastRewards()["a"]);
    }

    /// <summary>
    /// Gives each forest one span, whose notice is the same as its start. The text before the bar
    /// is part of the answer's form. With two dollar signs only double braces are filled in; single
    /// ones belong to the JSON.
    /// </summary>
    static string Schedule(params (string Id, string Start, string End)[] forests) => "forest_config|" + $$"""
        {"events":[{{string.Join(',', forests.Select(static it => $$"""{"event_id":"{{it.Id}}","dates":[{"notice":"{{it.Start}}","start":"{{it.Start}}","end":"{{it.End}}"}]}"""))}}]}
        """;
}

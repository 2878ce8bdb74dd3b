/*
 * Sets events and their rank rewards through LocalDB, QVSaveLoad and Prefs, and checks what
 * remains after an event ends or a reward is claimed. An event goes in two stages:
 * ResetCurEventLevelData ends the current one, and ResetLastEventLevelData settles the one before
 * it. Rewards lie under their event, so a second update of the same event replaces the first.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>What is kept of events: of the one that is on, and of the last one until it is settled.</summary>
public sealed class PastEventTests
{
    /// <summary>Only their islands stay, until the player is on another.</summary>
    [Fact]
    public void WhatAPastEventHasLeftBehindGoes()
    {
        using var folder = new TemporaryFolder();
        using var game = new HeadlessGame("...", folder.Path, isHome: true);
        foreach (string level in new[] { "Level_Event_Halloween", "Level_Event_Christmas" }) QVSaveLoad.SaveLevelStats(new() { m_timesWon = 1 }, level);
        LocalDB.UpdateLastEventLevelId(EventLevelID.Halloween);
        LocalDB.UpdateEventLevelId(EventLevelID.Christmas);
        Prefs.SetString(Consts.SendItemsToEventLevel, "a,1");

        // Only the current event ends here. Its id becomes Undefine and the items to be sent to
        // its island are dropped, while Halloween is still the last event and the stats of both
        // islands can be read.
        LocalDB.ResetCurEventLevelData();

        Assert.Equal((EventLevelID.Undefine, EventLevelID.Halloween, ""), (LocalDB.curEventLevelId, LocalDB.lastEventLevelId, Prefs.GetString(Consts.SendItemsToEventLevel)));
        Assert.Equal((1, 1), (QVSaveLoad.LoadLevelStats("Level_Event_Halloween")?.m_timesWon, QVSaveLoad.LoadLevelStats("Level_Event_Christmas")?.m_timesWon));

        LocalDB.ResetLastEventLevelData();
        LocalDB.ResetLastEventLevelData(); // nothing is left to give up

        Assert.Equal((EventLevelID.Undefine, 0), (LocalDB.lastEventLevelId, LocalDB.lastEventLevelCloseSecTime));
        // Christmas was not the last event, so settling Halloween must leave its stats alone.
        Assert.NotNull(QVSaveLoad.LoadLevelStats("Level_Event_Christmas"));
    }

    /// <summary>
    /// Empty text counts as no rewards, while "no list" is reported once. In the third text the
    /// times and flags are strings and Baking is a bare number; that must neither raise an error
    /// nor leave a second entry.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("no list")]
    [InlineData("""{"Halloween":{"LevelId":"Halloween","EventRankId":"a","RankEndSecTime":"500","Claimed":"False"},"Baking":7}""")]
    public void RanksOweEachEventOnce(string before)
    {
        using var game = new HeadlessGame("...", isHome: true);
        Prefs.SetString("InfoRankRwd", before);
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Baking, "a", 1000, claimed: false);
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Baking, "b", 2000, claimed: true);
        Assert.Equal([new("Baking", "b", 2000, Claimed: true)], LocalDB.GetEventRankRewardInfo().Values);
        Assert.Equal(before == "no list" ? 1 : 0, game.TakeErrors());
    }

    /// <summary>An older save has it apart. It comes once, and after what the same event owes already.</summary>
    [Fact]
    public void WhatNewcomersWereOwedIsStillOwed()
    {
        using var game = new HeadlessGame("...", isHome: true);
        // The old text holds event, ranks and end, parted by "#". It must become an unclaimed
        // entry of Undead with b and 2000.
        Prefs.SetString("NCRankRwd", "undead#b#2000");
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Undead, "a", 1000, claimed: false);
        AssertOwed("a", 1000, claimed: false);
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Undead, "a", 1000, claimed: true);
        AssertOwed("b", 2000, claimed: false);
        LocalDB.UpdateEventRankRewardInfo(EventLevelID.Undead, "b", 2000, claimed: true);
        AssertOwed("b", 2000, claimed: true);

        static void AssertOwed(string ranks, long end, bool claimed)
        {
            // Loading before each look gives the old text three chances to move in. First it waits
            // behind the unclaimed a, then it takes the place of the claimed a, and at last it
            // must not come back over the claimed b.
            Feature.Load();
            Assert.Equal([new("Undead", ranks, end, claimed)], LocalDB.GetEventRankRewardInfo().Values);
        }
    }

    [Fact]
    public void TheRanksOfNewcomersAreKeptOnThisMachine()
    {
        using var game = new HeadlessGame("...", isHome: true);
        // Quotation marks within a name and empty texts must come back as they were.
        RankData[] ranks = [new(0, "u1", 12, "Ada \"A\"", "owl"), new(1, "u2", 7, "", "")];
        LocalDB.NewComerRankInfoList = ranks;
        LocalDB.NewComerRankUserInfoDic = new Dictionary<string, SaveData_RankUserExtraInfo> { ["u1"] = new() { campName = "Hill", elfPower = 5, friendTag = "aB3", likeCount = 7, friendCount = 2 } };
        Assert.Equal(ranks, LocalDB.NewComerRankInfoList);
        var card = LocalDB.NewComerRankUserInfoDic["u1"];
        Assert.Equal(("Hill", 5, "aB3", 7, 2), (card.campName, card.elfPower, card.friendTag, card.likeCount, card.friendCount));
        Assert.Empty(LocalDB.NewComerRankInfoListPharaoh);
    }
}

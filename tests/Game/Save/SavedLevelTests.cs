/*
 * Plays a level drawn as text, saves it, opens it again from the same folder and compares the
 * board or single values. Play is the usual way: it opens, acts, saves and returns the board, and
 * a second Play with the same map shows what the first has left. Tests that need a smaller map,
 * another place or a certain frame build their HeadlessGame themselves. In a map each character is
 * a cell, and the last line is row 0.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>A level comes back as the player left it.</summary>
public sealed class SavedLevelTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void WhatWasMergedIsStillMergedAfterARestart()
    {
        const string Map = """
            a.a..
            .A:..
            ..x..
            """;
        string played = Play(Map, static game =>
        {
            // Row 2 is the first line of the map, so this takes the a in the corner to the one at
            // (2, 2), above the A.
            game.Drag((0, 2), (1, 2));
            game.Drag((2, 2), (4, 0));
        });
        // The board must differ from the map. Otherwise a game that ignored its save would pass
        // the next check as well.
        Assert.NotEqual(Map, played);
        Assert.Equal(played, Play(Map, static _ => { }));
    }

    [Fact]
    public void AWordOverAThingStays()
    {
        Play("x", static _ => Board.Instance.GetCell(0, 0)!.Occupant!.SetLabel("for you"));
        Play("x", static _ => Assert.Equal("for you", Board.Instance.GetCell(0, 0)!.Occupant!.ObjectLabel!.Words.Text));
    }

    [Fact]
    public void WhatFindsNoRoomOnASmallerMapLiesInAParcel()
    {
        Play("ab", static _ => { });
        // The second cell is gone from this map, so the b that stood there goes into a parcel, and
        // one error is logged for it.
        using var game = new HeadlessGame("a", _folder.Path);
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs));
        Assert.Equal(("a", "b"), (game.Board, Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames())));
        Assert.Equal(1, game.TakeErrors());
    }

    /// <summary>It was on its way when the game was closed, and nothing else is free.</summary>
    [Fact]
    public void WhoeverFindsHisPlaceTakenIsntPutToSleep()
    {
        // The x is put over the cell that a holds, without taking one of its own. After the
        // restart the only cell without a thing is ":", where the land sleeps, so the x has to go
        // into a parcel and not there.
        Play("ab:", static _ => DrawnObject.Create("x")!.SetRootPosition(Board.Instance.GetCell(0, 0)!.Center));
        using var game = new HeadlessGame("ab:", _folder.Path);
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs));
        Assert.Equal(("ab:", "x"), (game.Board, Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames())));
    }

    /// <summary>A level is begun anew when it was drawn anew. What he has built up over weeks stays his.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME, EventTypeID.NONE, "ax")]
    [InlineData(Consts.LEVEL_ISLAND, EventTypeID.DemonIsland, "ax")]
    [InlineData("Level_Event_Toys", EventTypeID.CommonScoreCollection, "ax")]
    [InlineData("Test", EventTypeID.NONE, "a.")]
    public void ANewMapTakesNothingAwayWhereThePlayerComesBack(string place, EventTypeID kind, string kept)
    {
        // The drawing is the same both times and only its version rises from 1 to 2. Where the
        // place is kept the x is still there, "ax"; the level Test begins again from its map,
        // "a.".
        HeadlessGame Visit(int version) => new("a.", _folder.Path, isHome: place == Consts.LEVEL_HOME, place: place, prepare: level => (level.EventType, level.MapVersion) = (kind, version));
        using (Visit(1))
        {
            DrawnObject.CreateInFreeCell("x");
            QVSaveLoad.AutoSaveLevel();
        }
        using var later = Visit(2);
        Assert.Equal(kept, later.Board);
    }

    /// <summary>The clock that saves every few seconds may strike in the frame in which a chest makes way for what was in it.</summary>
    [Fact]
    public void WhatWasMadeInThisVeryFrameIsSaved()
    {
        Play("x.", static _ =>
        {
            // No step lies between this and the save in Play, so the a is brand new and the x is
            // still dying when the level is written. The a must be kept, and the x must not come
            // back, not even from the map.
            DrawnObject.CreateInFreeCell("a");
            Board.Instance.GetCell(0, 0)!.Occupant!.TrySetToSetToDying(DeathReasonID.Tapped);
        });
        Assert.Equal(".a", Play("x.", static _ => { }));
    }

    [Fact]
    public void WhateverMomentOfAMergeIsSavedNothingIsLostOrDoubled()
    {
        string Save(int framesAfterTheDrop)
        {
            // Each call has a folder of its own. Ten of them run within one test, and each must
            // begin with the map and not with the save of the one before.
            using var folder = new TemporaryFolder();
            using (var game = new HeadlessGame("a.aa", folder.Path))
            {
                game.Press((0, 0));
                game.Move((1, 0));
                game.Step(30);
                game.Lift((1, 0));
                game.Step(framesAfterTheDrop);
                QVSaveLoad.AutoSaveLevel();
            }
            using var later = new HeadlessGame("a.aa", folder.Path);
            return later.Board;
        }
        // The save is made 0, 8, 16 and so on up to 72 frames after the drop. Only two boards may
        // come back: the three a's before the merge, or the one b after it. Fewer a's, or a b
        // beside them, would be a third.
        Assert.Equal([".aaa", ".b.."], Enumerable.Range(0, 10).Select(it => Save(it * 8)).Distinct());
    }

    [Fact]
    public void ThePurseComesBackAndIsFilledOnlyOnce()
    {
        using (new HeadlessGame(".", _folder.Path))
        {
            Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 300);
            Currencies.Credit(CurrencyID.Emblems, 250);
            Currencies.Charge(CurrencyID.Stone, 12);
            Currencies.s_nextEnergyTime = new(1234UL);
            QVSaveLoad.AutoSaveLevel();
        }
        using var later = new HeadlessGame(".", _folder.Path);
        // A new purse holds 30 stone, and 30 - 12 = 18. One that was filled again at the start
        // would show more.
        Assert.Equal((250, 300, 18), (Currencies.Emblems, Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems), Currencies.Stone));
        // The number on show has its own count, which must stand at the loaded 250 too.
        Assert.Equal(250, Currencies.currentShowCountDict[CurrencyID.Emblems]);
        Assert.Equal(1234UL, Currencies.s_nextEnergyTime!.GetSaveDataObject().m_timestamp);
    }

    [Fact]
    public void ANewMapSaysHowDeepTheLandSleepsButTheDaylightItHadStillCounts()
    {
        using var game = new HeadlessGame(":");
        var cell = Board.Instance.GetCell(0, 0)!;
        SaveData_DeathComponent Reload(int daylightLeft, int newLevel)
        {
            cell.InitFromLoadedData(new()
            {
                m_exists_deathComponent = true,
                m_deathSaveData = new() { m_deadLevel = 2, m_HP_Target = daylightLeft, m_maxHP = 8, m_revivalPoints = 1, m_revivalPointsMultiplier = 3 },
            }, new() { DeadLevelValue = newLevel });
            return cell.DeathComponent!.GetSaveDataObject();
        }
        // The map decides the level, the points and the multiplier, so the saved 1 and 3 are
        // replaced both times. The saved 6 may not exceed the new maximum: it comes down to 2 on
        // level 1, where the maximum is 2, and stays 6 on level 2, where it is 8.
        Assert.Equivalent(new { m_deadLevel = 1, m_HP_Target = 2, m_maxHP = 2, m_revivalPoints = 5, m_revivalPointsMultiplier = 1 }, Reload(6, newLevel: 1));
        Assert.Equivalent(new { m_deadLevel = 2, m_HP_Target = 6, m_maxHP = 8, m_revivalPoints = 10, m_revivalPointsMultiplier = 1 }, Reload(6, newLevel: 2));
    }

    [Fact]
    public void AGameThatIsGivenUpLeavesNothingToTheNextOne()
    {
        using var game = new HeadlessGame(".", _folder.Path);
        Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 300);
        Currencies.Credit(CurrencyID.Emblems, 250);
        PermaCostIncManager.ItemPurchasedWithIncrementTag("house", 5);
        RewardItem.AddItemToSaveHomeRewardList(new("a", 3, RewardFromType.Default));
        QVEggBankManager.AddEgg(updateNow: true);
        // Puts the level into the store, so that the last check finds it gone because it was
        // deleted and not because it was never there.
        QVSaveLoad.AutoSaveLevel();

        // No other game is opened after this. The checks look at the static state of the same run,
        // which has to be as in a new game: no emblems, 30 stone, no eggs and no raised price.
        SaveLoad.DELETE_ALL_SAVES_CONFIRMED();
        Assert.Empty(RewardItem.GetHomeRewardListSaveDataObject().m_panelDelayBringHomeList!);
        Assert.Empty(QVEggBankManager.Eggs);
        Assert.Equal((0, 30), (Currencies.Emblems, Currencies.Stone));
        Assert.Equal(0, PermaCostIncManager.GetIncrementValue("house"));
        Assert.False(QVSaveLoad.HasGameData("Test"));
    }

    /// <summary>Features come one after the other, and each finds what an older game has left to it.</summary>
    [Fact]
    public void WhatNobodyReadsYetStaysInTheSave()
    {
        // Only the store is opened, without a game, so the player record holds just what is set
        // here. The last look is taken in the same way and reads what was saved, not what a game
        // has made of it.
        using (QVSyncManagerSQLite.Open(_folder.Path))
        {
            QVSaveLoad.SaveBattlePassActivity(new() { curentLevel = 4 });
            QVSaveLoad.Save(new SaveData_PlayerData
            {
                m_shopSaveData = new() { DidPurchasePremiumLand = true },
                m_buffAdditive = new() { m_buffList = [new() { buffValue = 1.5f }] },
                victoryChestsInventory = [new() { m_chestPrefabName = "chest" }],
                eventsData = [new() { m_eventId = "event" }],
                purchasedAlarmIds = ["alarm"],
                totalDailyChestsReceived = 7,
                timeOfLastEnergyADWatched = 8,
                HasReceivedFreeTimeBoost = true,
            }, QVSaveLoad.PLAYER);
        }
        using (new HeadlessGame(".", _folder.Path))
        {
            // These managers get the loaded record by hand before the level is saved. What they
            // take over must be written again by that save, and what no manager here takes must
            // pass through untouched.
            foreach (var load in (Action<SaveData_PlayerData>[])[QVAlarmClockManager.OnLoad, QVDailyChestsManager.OnLoad, VictoryChestManager.OnLoad, QVEventManager.OnLoad])
                load(ModelPlayerData.localSavePlayerData!);
            QVSaveLoad.AutoSaveLevel();
        }

        using var later = QVSyncManagerSQLite.Open(_folder.Path);
        var kept = QVSaveLoad.LoadPlayerData()!;
        Assert.Equal((true, 1.5f), (kept.m_shopSaveData!.DidPurchasePremiumLand, kept.m_buffAdditive!.m_buffList![0].buffValue));
        Assert.Equal(("chest", "event"), (kept.victoryChestsInventory![0].m_chestPrefabName, kept.eventsData![0].m_eventId));
        Assert.Equal(("alarm", 7, 8, true), (kept.purchasedAlarmIds![0], kept.totalDailyChestsReceived, kept.timeOfLastEnergyADWatched, kept.HasReceivedFreeTimeBoost));
        Assert.Equal(4, QVSaveLoad.LoadBattlePassActivity()!.curentLevel);
    }

    /// <summary>
    /// There is no step between play and the save, on which the test of a single frame relies. The
    /// board returned is the one at the moment of saving.
    /// </summary>
    string Play(string map, Action<HeadlessGame> play)
    {
        using var game = new HeadlessGame(map, _folder.Path);
        play(game);
        QVSaveLoad.AutoSaveLevel();
        return game.Board;
    }
}

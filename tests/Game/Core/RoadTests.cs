/*
 * Plays the game through GameRun and checks the way between places: the first tap, levels, home, a
 * friend's camp, the error scene and a gallery. A change of place takes many frames, so the tests
 * ask for one and then wait, mostly until Game.IsPlayable, before they look at the result. Where a
 * restart matters, the first GameRun is disposed before a second opens the same folder, so only
 * what was written there comes across. Query works on the database in that folder between or after
 * runs. xUnit makes a new instance for each test, so no two share a folder, and Dispose deletes
 * it.
 */
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Tests;

/// <summary>From the double click into a place, and from place to place, with all that the content tool has made.</summary>
public sealed class RoadTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("brambleton-road-").FullName;

    [Fact]
    public void ThePlayerTapsAndIsHomeAndTheNextTimeWhereHeLeftOff()
    {
        using (var first = new GameRun(_folder))
        {
            first.Until(() => Interface.Find("enterBtn"));
            first.Step(300);
            // The button has been there for 300 frames, yet the loader is still the scene and no
            // level exists: nothing begins before the tap.
            Assert.Equal(("Scene__GameLoader", null), (Scenes.Loaded, Game.CurrentLevel?.ID));

            first.Enter();
            Assert.Equal(Consts.LEVEL_HOME, Game.CurrentLevelID);
            Game.LoadLevel("Level_1_2");
            // LoadLevel only begins the change. The flag is up at once, while the new level has to
            // be waited for.
            Assert.True(Game.IsChangingScenes);
            first.Until(() => Game.IsPlayable);
            Assert.Equal(("Level_1_2", false), (Game.CurrentLevelID, Game.IsChangingScenes));
            // No further Step follows before this run ends, so the reward has to reach the second
            // run without one.
            SaveLoad.AddItemToSavedBringHomeRewards("Loot_Orb_1_Root", default);
            FrameLoop.Pause(true); // he looks away for a moment
            FrameLoop.Pause(false);
        }
        using var second = new GameRun(_folder);
        second.Enter();
        Assert.Equal("Level_1_2", Game.CurrentLevelID);
        // The first run ended in the middle of the level, and that counts as one exit without an
        // end.
        Assert.Equal(1, Game.CurrentLevel!.Data.TimesExitedWithoutEnd);
        Assert.Equal(1, Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount);
        Assert.Equal((5, 3), (Currencies.Life, Currencies.GetCurrencyAmount(CurrencyID.Booster_Bomb))); // they aren't saved
    }

    /// <summary>Both ways are too short to read anything on them.</summary>
    [Fact]
    public void WhatIsSaidOnTheWayCanBeReadThere()
    {
        using var run = new GameRun(_folder);
        run.Until(() => Interface.Find("enterBtn"));
        run.Step(300);
        // Which text appears isn't fixed, so any one of Load_0 to Load_25 will do.
        Assert.True(IsSaid("LoadText/Load_", Enumerable.Range(0, 26)));

        run.Enter();
        ConsoleCommands.OpenIsland();
        Game.LoadLevel(Consts.LEVEL_ISLAND);
        run.Until(() => Game.IsPlayable);
        run.Step(60);
        // A second after the level is playable the tip still stands there; it goes when the player
        // presses, not when loading is done.
        Assert.True(IsTipShown());
        Input.Press(Screen.Middle);
        run.Step(30);
        Assert.False(IsTipShown());

        // The form "00" pads the number: 1 is looked up as Desc_01, 10 as Desc_10.
        static bool IsTipShown() => IsSaid("UI/DemonIsland/LoadingTips/Desc_", Enumerable.Range(1, 10), "00");

        // Only labels active in the tree count, as a hidden one may hold the text too. The end of
        // the label is compared, so something may stand before the term.
        static bool IsSaid(string term, IEnumerable<int> numbers, string form = "") => numbers.Any(number =>
            Scenes.Components.OfType<UILabel>().Any(label => label.SceneObject.ActiveInTree && label.Text.EndsWith(Terms.Find(term + number.ToString(form)))));
    }

    [Fact]
    public void AFinishedLevelLeadsHomeAndBeginsAnew()
    {
        using var run = new GameRun(_folder);
        Assert.True(Game.Open("Level_1_1"));
        // Writes the level's file. Without it, the check further down that the file is gone would
        // prove nothing.
        Game.SaveLevelOrCamp();
        run.Step(2);
        Assert.True(Level.LevelSaveFileExists("Level_1_1"));

        Game.LevelCompleted();
        // A defeat that comes right after the victory must not replace it.
        Game.Defeated();
        Assert.Equal(LevelStateID.Complete, Game.CurrentLevel!.State);
        run.Until(() => CommonUISystem.uiPanel_LevelComplete);
        // Each round closes the panel for as long as it is there, then looks for "Take", which
        // belongs to the step after it.
        run.Until(() =>
        {
            if (CommonUISystem.uiPanel_LevelComplete) CommonUISystem.uiPanel_LevelComplete.GoBack();
            return Interface.FindText("Take");
        });
        run.Step(60);
        UIManager.GetUIByPrefabName(UIPanel_BringHomeReward.Path)!.GoBack();
        run.Until(() => Game.InHomeCampArea && Game.IsPlayable);
        Assert.False(Level.LevelSaveFileExists("Level_1_1"));

        // Home is built again from its own save and must still have its fog goals.
        Game.ReloadFromSave();
        run.Until(() => Game.InHomeCampArea && Game.IsPlayable);
        Assert.NotEmpty(Game.CurrentLevel!.Data.FogGoals);
    }

    /// <summary>The panel for the way home may be opened there, too. At the next start, home would count as done with.</summary>
    [Fact]
    public void NobodyIsDoneWithHisHome()
    {
        using (var first = new GameRun(_folder))
        {
            first.Enter();
            // In a finished level, closing this panel leads home. Here the player is home already,
            // and closing it must leave a save that can be played again.
            UIManager.Instance.OpenUIPanel(UIPanel_BringHomeReward.Path);
            first.Step(60);
            UIManager.GetUIByPrefabName(UIPanel_BringHomeReward.Path)!.GoBack();
            first.Step(60);
        }
        using var second = new GameRun(_folder);
        second.Enter();
        // Gives a move that begins late the time to show itself.
        second.Step(300);
        Assert.True(Game.IsPlayable && Game.InHomeCampArea);
    }

    [Fact]
    public void TheWayUpTheHillIsPaidInTeaOnce()
    {
        using var run = new GameRun(_folder);
        run.Enter();
        // Read from the level's data, so the test holds for another price. With price P, P - 1 is
        // refused and left untouched, and P + 1 leaves 1.
        int price = LevelManager.GetEnergyCost(LevelDataManager.LevelData["Level_1_2"]);
        ConsoleCommands.SetEnergy(price - 1);
        Assert.False(LevelManager.EnterLevelAndChargeEnergy("Level_1_2"));
        Assert.Equal((price - 1, true), (Currencies.Energy, Game.InHomeCampArea && !Game.IsChangingScenes));

        ConsoleCommands.SetEnergy(price + 1);
        Assert.True(LevelManager.EnterLevelAndChargeEnergy("Level_1_2"));
        // Like a second tap while the change is under way: refused, and nothing more is taken.
        Assert.False(LevelManager.EnterLevelAndChargeEnergy("Level_1_2"));
        run.Until(() => Game.IsPlayable && Game.CurrentLevelID == "Level_1_2");
        Assert.Equal(1, Currencies.Energy);
    }

    /// <summary>What doesn't fit costs the player no more than itself, and a copy of it is kept.</summary>
    [Fact]
    public void ADamagedRecordIsSetAsideAndTheGameGoesOn()
    {
        // The value under 8 is a word where a number belongs, the one under 9 is sound. The first
        // becomes 0 with one error in the log, the second keeps its 77.
        const string Damaged = """{"8":"many","9":77}""";

        // This run writes the row; an UPDATE would change nothing in a database without it.
        using (var first = new GameRun(_folder)) first.Enter();
        Query($"UPDATE storage SET data = '{Damaged}' WHERE file = '_playerData'");
        using (var second = new GameRun(_folder))
        {
            second.Enter();
            Assert.Contains("Emblems", Assert.Single(second.TakeErrors()));
            Assert.Equal((0, 77), (Currencies.GetCurrencyAmount(CurrencyID.Emblems), Currencies.GetCurrencyAmount(CurrencyID.Stone)));
        }
        Assert.Equal(Damaged, Query("SELECT data FROM unreadable"));
    }

    [Fact]
    public void AFriendsCampIsOnlyLookedAt()
    {
        using var run = new GameRun(_folder);
        run.Enter();
        // Counted before leaving. The same count after the return shows that nothing from the
        // friend's camp, neither its objects nor their deaths, got into the player's own.
        int own = Objects();
        Game.LoadFriendCamp();
        run.Until(() => Game.GameState == GameStateID.InFriendCamp && !CommonUISystem.Instance.uiPanel_loadPanel.IsShowing);
        Assert.False(Interface.Find("settingBtn") || GoalManager.ProgressAllowed());
        foreach (var thing in DrawnObject.GetAllDrawnObjects()) thing.TrySetToSetToDying(DeathReasonID.CheatUsed);
        bool isHomeAgain = false;
        // This turn is meant for home. Showing and closing a panel here, with 300 frames to
        // follow, must not let it come early; it is due only after the return.
        Turns.Ask(new(Moment.Free, () => isHomeAgain = true) { IsForHome = true });
        UIManager.Show(Modal_Settings.Path);
        run.Step(60);
        UIManager.Instance.CloseAllUI();
        run.Step(300);
        Assert.False(isHomeAgain);

        Game.Request_LoadHome();
        // The request is made, but the friend's objects still stand. If the pause saved them as
        // the player's home, the count below would differ.
        FrameLoop.Pause(true); // what stands there is still the friend's
        run.Until(() => Game.InHomeCampArea && Game.IsPlayable);
        Assert.True(Interface.Find("settingBtn") && GoalManager.ProgressAllowed());
        Assert.Equal(own, Objects());
        run.Until(() => isHomeAgain);

        static int Objects() => DrawnObject.GetAllDrawnObjects().Count();
    }

    /// <summary>What stands there until the new garden comes is still the old one.</summary>
    [Fact]
    public void NobodyMovesFromAGardenThatWasGivenUpIntoTheNextOne()
    {
        using var run = new GameRun(_folder);
        run.Enter();
        ConsoleCommands.SpawnObjectType("Dragon_Crimson_1_Root");
        run.Step(300);
        // The GUID is what saved creatures are filed under, so it tells later whether this one has
        // moved along.
        ulong old = Assert.Single(Monster.Monsters).GUID;
        SaveLoad.DELETE_ALL_SAVES_CONFIRMED();
        Assert.True(Game.IsSimulationPaused());
        // Pauses before every single frame until the new garden is playable, so that no moment is
        // left out in which the old creatures could be saved. The flag starts as false, so at
        // least one round runs whatever IsPlayable says.
        for (bool isThere = false; !isThere; isThere = Game.IsPlayable)
        {
            FrameLoop.Pause(true);
            run.Step(1);
        }
        Assert.False(OwnedMonsterManager.GetSaveData().OwnedMonsters.ContainsKey(old));
    }

    [Fact]
    public void WhoeverIsShutOutIsToldAndLedOut()
    {
        using var run = new GameRun(_folder);
        run.Enter();
        Game.GameInBlackBoard();
        run.Step(60);
        // He is told first: one panel is open in the error scene and the loop still runs. Only
        // closing that panel ends it.
        Assert.Equal((GameScenes.Error, 1, false), (Scenes.Loaded, UIManager.GetShowingUIStackCount(), FrameLoop.HasEnded));
        UIManager.GetLastShowingUI()!.GoBack();
        Assert.True(FrameLoop.HasEnded);
    }

    [Fact]
    public void AGalleryHasNoPlaceBehindIt()
    {
        using var run = new GameRun(_folder);
        run.Enter();
        Assert.True(Game.GoTo("Widgets"));
        run.Step(10);
        // The level's ID has to be cleared as well, or the gallery would pass for the place he
        // came from.
        Assert.Equal(("", GameStateID.GameLoad), (Game.CurrentLevelID, Game.GameState));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Returns the first column of the first row, or null if the command yields no rows, as with an
    /// UPDATE. Pooling is off so that disposing the connection really closes the file, which the
    /// next run opens and Dispose deletes.
    /// </summary>
    object? Query(string command)
    {
        using var database = new SqliteConnection($"Data Source={Path.Combine(_folder, "kh_db.db")};Pooling=False");
        database.Open();
        using var query = new SqliteCommand(command, database);
        return query.ExecuteScalar();
    }
}

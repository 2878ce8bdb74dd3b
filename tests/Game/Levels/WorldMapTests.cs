/*
 * Opens the map over the home and checks what its places, its Yawns and its owl do. Open starts a
 * game at home and marks the first levels as won, and ShowMap then opens the map, which has to
 * come second because the map shows these wins. The tests click places or call the buttons'
 * handlers directly, let frames pass for the animations and look at the window on top, the labels
 * or the parcels that arrive in the garden.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>The hill as a whole, with all that can be done on it.</summary>
public sealed class WorldMapTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AfterAWinTheNextLevelWakesAndIsToldAbout()
    {
        using var game = Open(won: 8);
        // Tells the map that the win is fresh. It therefore opens with level 8 as the highest and
        // only then moves on to 9.
        Game.m_levelIDJustCompletedForFirstTime = IdOf(8);
        var map = ShowMap(game);
        Assert.Equal((8, 8), (NumberOf(map.GetHighestUnlockedLevel()), NumberOf(map.Land.PawnAt)));
        map.LevelClicked(map.GetLocationForLevelID(IdOf(9))!); // he knows that it is open
        // The click comes before level 9 has woken, and no floating text may turn him away.
        Assert.Equal(0, FloatingTextPlume.currentShowingCount);
        game.Step(180);
        Assert.Equal((9, 9), (NumberOf(map.GetHighestUnlockedLevel()), NumberOf(map.Land.PawnAt)));
        game.Step(60);
        // The early click isn't lost: the card of level 9 is open once the move is over.
        Assert.Equal(IdOf(9), Assert.IsType<Component_Plume_LevelInfoPanel>(UIManager.GetLastShowingUI()).GetCurrentLevelID());
    }

    /// <summary>
    /// The same place is tapped twice. After 20 frames the second tap starts the level, after 50 it
    /// is too late and no scene changes.
    /// </summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(50, false)]
    public void ASecondTapRightAfterTheFirstPlays(int framesBetween, bool plays)
    {
        using var game = Open(won: 5);
        var map = ShowMap(game);
        map.LevelClicked(map.GetLocationForLevelID(IdOf(3))!);
        game.Step(framesBetween);
        map.LevelClicked(map.GetLocationForLevelID(IdOf(3))!);
        Assert.Equal(plays, Game.IsChangingScenes);
        if (plays) game.Until(static () => Game.CurrentLevelID == IdOf(3));
    }

    /// <summary>A first win brings one thing for certain. Later ones never bring all that is shown.</summary>
    [Theory]
    [InlineData(3, true)]
    [InlineData(6, false)]
    public void OnlyPrizesThatComeByChanceAreCalledThat(int level, bool isChance)
    {
        // With five levels won, level 3 has been won before and its prizes come by chance, while
        // level 6 would be a first win.
        using var game = Open(won: 5);
        var map = ShowMap(game);
        map.LevelClicked(map.GetLocationForLevelID(IdOf(level))!);
        game.Step(60);
        Assert.Equal(IdOf(level), Assert.IsType<Component_Plume_LevelInfoPanel>(UIManager.GetLastShowingUI()).GetCurrentLevelID());
        Assert.Equal(isChance, (bool)Interface.FindText(Terms.Find("UI/Level/Perhaps")));
    }

    /// <summary>It speaks of what he has there, and not of winning. Its button closes the map, since he is at home.</summary>
    [Fact]
    public void TheStarsBesideHomeOpenItsCard()
    {
        using var game = Open(won: 5);
        ConsoleCommands.AddCampStars(2);
        // The total has to be counted again after stars were added, since the button below is
        // found by that number.
        InLevel_UIEventHandler.NewUI_RetallyTotalStarCount();
        DrawnObject.CreateInFreeCell("Dragon_Crimson_4_Root");
        game.Step(60);
        var map = ShowMap(game);
        // The card of another level is opened first, so the stars have to replace it and not
        // merely open one.
        map.LevelClicked(map.GetLocationForLevelID(IdOf(3))!);
        game.Step(60);
        var stars = WorldMap_UIEventHandler.Instance.SceneObject.GetAll<UIButton>().Single(static it => it.Text == $"{LevelDataManager.TotalHomeStarsEarned}");
        // A second tap at once must not do what it does on a level, which is to start it.
        for (int i = 0; i < 2; i++) stars.Tapped!();
        game.Step(60);
        var card = Assert.IsType<Component_Plume_LevelInfoPanel>(UIManager.GetLastShowingUI());
        Assert.Equal(Consts.LEVEL_HOME, card.GetCurrentLevelID());
        // Empty labels are skipped, and the rest has to appear in exactly this order. A label that
        // speaks of winning would make the lists differ.
        Assert.Equal(["Most pluck", "Epic", "Awake by now", "48", "0", "Go on", "Home"], card.SceneObject.GetAll<UILabel>().Select(static it => it.Text).Where(static it => it != ""));
        Assert.StartsWith($"{Board.Instance.LivingCells.Count} / ", card.SceneObject.GetAll<UIProgress>().Single().Text);
        card.PlayLevelButtonClicked();
        game.Step(60);
        // No window is left and no scene changes: he is at home already, so there is nothing to
        // load.
        Assert.Equal((false, false), (UIManager.HasUI, Game.IsChangingScenes));
    }

    /// <summary>He hears when he can pay for it, and finds home, where no tea is needed; also after another window has hidden both.</summary>
    [Fact]
    public void WhoLacksTeaForALevelIsShownTheWayHome()
    {
        using var game = Open(won: 5);
        // Open has credited energy, so it has to be emptied after that call.
        Currencies.SetCurrencyAmount(CurrencyID.Energy, 0, allowOverflowOfCap: false);
        var map = ShowMap(game);
        map.LevelClicked(map.GetLocationForLevelID(IdOf(3))!);
        game.Step(60);
        ((Component_Plume_LevelInfoPanel)UIManager.GetLastShowingUI()!).PlayLevelButtonClicked();
        game.Step(60);
        var pot = (Component_Plume_ModalEnergyInfo)UIManager.GetLastShowingUI()!;
        // Another window is laid over the two and closed again. The labels and the button below
        // have to work after they have come back.
        UIManager.Show(UIPanel_CoinInfo.Path);
        game.Step(60);
        UIManager.GetLastShowingUI()!.Close();
        game.Step(120);
        // Worked out right before the comparison with no frame between, so the label can't have
        // counted on in the meantime.
        int wait = Currencies.GetSecondsUntil(LevelManager.GetEnergyCost(LevelDataManager.LevelData[IdOf(3)]));
        Assert.True(wait > 0);
        Assert.Contains(pot.SceneObject.GetAll<UILabel>(), it => it.Text == UIGlobal.GetFormatTime(wait));
        pot.SceneObject.GetAll<UIButton>().Single(static it => it.Text == "Home").Tapped!();
        game.Step(60);
        Assert.Equal((false, false), (UIManager.HasUI, Game.IsChangingScenes));
    }

    [Fact]
    public void AYawnGoesToBedOnceAndLeavesWhatItHasGuarded()
    {
        using var game = Open(won: 9);
        var map = ShowMap(game);
        game.Step(120);
        var yawn = map.Land.Towers.Single(static tower => tower.Type == TowerGroup.LevelRewards);
        // Two taps more than are needed. They must bring no second parcel, which the single one
        // below proves.
        for (int i = 0; i < 5; i++) yawn.Tapped!();
        Assert.True(map.AreAllTowersDestroyed(TowerGroup.LevelRewards));
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs)); // it waits in the garden, and he is there
        Assert.Equal(["Treasure_Chest"], parcel.CustomLootBundle.GetAllListPrefabNames());
        Assert.True(parcel.SceneObject.ActiveInTree);

        UIManager.Instance.CloseAllUI();
        // The map is closed and opened again, so the Yawn has to be remembered outside the map.
        // The "star" group still stands at 0/3, since only the other group was tapped.
        game.Step(60);
        map = ShowMap(game);
        Assert.Equal((true, "0/3"), (map.AreAllTowersDestroyed(TowerGroup.LevelRewards), map.GetTowersDestroyedProgress("star")));
    }

    /// <summary>From the third win on the plain level is played there, which nobody has won yet. Its Yawn once took no notice of the player any more.</summary>
    [Fact]
    public void WhoHasWonAChallengeThreeTimesHasWonItsPlace()
    {
        using var game = Open(won: 0);
        int index = LevelDataManager.LevelData["Level_5_6"].LevelIndex;
        // Only the challenge gets its wins, and the plain level keeps none. The place has to count
        // as won through the challenge alone.
        LevelDataManager.LevelData[LevelDataManager.LevelIndexInfoDict[index].ActiveChallenge].TimesWon = LevelManager.WinsOfChallenge;
        var map = ShowMap(game);
        game.Step(120);
        var yawn = map.Land.Towers.Single(yawn => yawn.Location.RegularLevel.LevelIndex == index);
        // The place is won, its Yawn is awake and can be tapped, and what is played there next is
        // the plain level.
        Assert.Equal((true, true, false), (yawn.Location.WasWon, yawn.IsActive, yawn.Location.ActiveLevelData.IsChallenge));
        Assert.Contains(Scenes.Components, it => it is UIIcon { Picture: "1f3c6" } icon && icon.SceneObject.Parent == yawn.Location.SceneObject);
    }

    [Fact]
    public void ALevelThatAChallengeHasOpenedStaysAwakeAfterThePlainOne()
    {
        using var game = Open(won: 5);
        // These wins have already opened level 6 before level 5 is reported as won for the first
        // time.
        LevelDataManager.LevelData[LevelDataManager.LevelIndexInfoDict[5].ActiveChallenge].TimesWon = LevelManager.WinsOfChallenge;
        Game.m_levelIDJustCompletedForFirstTime = IdOf(5);
        // The highest is read only a few frames after the map opens. Level 6 must not fall asleep
        // again to be woken by the animation.
        Assert.Equal(6, NumberOf(ShowMap(game).GetHighestUnlockedLevel()));
    }

    /// <summary>The game once said that somebody came along, and spoke of stars, and neither came.</summary>
    [Theory]
    [InlineData(TowerGroup.Duzo, TowerGroup.Boat)]
    [InlineData("star", "Purple_Star_1")]
    public void WhatYawnsHaveGuardedComesAlong(string group, string prize)
    {
        using var game = Open(won: 32);
        var map = ShowMap(game);
        game.Step(120);
        // All Yawns of the group have to go to bed before it gives its prize, and it gives one
        // parcel for them together.
        foreach (var yawn in map.Land.Towers.Where(tower => tower.Type == group))
            for (int i = 0; i < 3; i++) yawn.Tapped!();
        var parcel = Assert.Single(DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs));
        Assert.Equal((true, prize), (map.AreAllTowersDestroyed(group), Assert.Single(parcel.CustomLootBundle.GetAllListPrefabNames())));
    }

    /// <summary>It once took no notice, while the owl promised that three taps would do.</summary>
    [Fact]
    public void BesideALevelThatIsStillToBeWonAYawnLeadsToIt()
    {
        using var game = Open(won: 9);
        var map = ShowMap(game);
        game.Step(120);
        // Three taps put those beside won levels to bed. Afterwards only one that is visible is
        // still up.
        foreach (var other in map.Land.Towers)
            for (int i = 0; i < 3; i++) other.Tapped!();
        var yawn = map.Land.Towers.Single(static tower => tower.SceneObject.Active && !tower.IsInBed);
        // Nine levels are won, so the remaining Yawn stands at level 10. Its taps weren't counted,
        // since the level has to be won first.
        Assert.Equal((10, 0), (yawn.Location.RegularLevel.LevelIndex, yawn.TapCount));
        var next = Terms.Say("UI/Map/Next", yawn.Location.ActiveLevelData.NameOnMap);
        Assert.Contains(Scenes.Components, it => it is UILabel label && label.SceneObject.ActiveInTree && label.Text == next);
    }

    [Fact]
    public void TheOwlSpeaksOfYawnsAndThenOfTheNextLevel()
    {
        using var game = Open(won: 6);
        var map = ShowMap(game);
        game.Step(120);
        map.ShowZezoQuestBubble();
        // While Yawns are up, the owl tells the wish of the first group.
        AssertHears(TowerGroup.All.First().Wish);
        foreach (var yawn in map.Land.Towers)
            for (int i = 0; i < 3; i++) yawn.Tapped!();
        // With these Yawns tapped it has to be asked again, and now it names the highest open
        // level.
        map.ShowZezoQuestBubble();
        AssertHears("UI/Map/Next", map.GetHighestUnlockedLevel()!.ActiveLevelData.NameOnMap);
        game.Step(330);
        Assert.False(WorldMap_UIEventHandler.Instance.Guide.IsSpeaking);

        static void AssertHears(string term, params object[] filling) =>
            Assert.Contains(Scenes.Components, it => it is UILabel label && label.SceneObject.ActiveInTree && label.Text == Terms.Say(term, filling));
    }

    [Fact]
    public void LandLiesSurelyAroundEachPlace()
    {
        // One place has a negative coordinate, where rounding towards zero and rounding down
        // differ.
        var places = new Vector2[] { new(.5f, .5f), new(9, -4) };
        var land = WorldMapAutoFillTiles.LoadTiles(places, templates: 3, new(5)).ConvertAll(static tile => (tile.xIndex, tile.yIndex));
        Assert.Distinct(land);
        foreach (var place in places)
        {
            var grid = WorldMapAutoFillTiles.MapWorldToGrid(place);
            // Going to the grid and back has to lead to the same point, or the land would lie
            // beside the place.
            Assert.True(Vector2.Distance(place, WorldMapAutoFillTiles.MapGridToWorld(grid)) < .001f);
            // Floor and not a bare cast: -0.5 belongs to cell -1, while a cast would give 0.
            var (x, y) = ((int)MathF.Floor(grid.X), (int)MathF.Floor(grid.Y));
            // The cell of the place and its four neighbours have to be land. More land is allowed.
            Assert.Superset(new HashSet<(int, int)> { (x, y), (x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1) }, land.ToHashSet());
        }
    }

    static int NumberOf(WorldMapLocation? location) => location!.RegularLevel.LevelIndex;

    /// <summary>
    /// Read at each call, because the active level of a place can change once its challenge has
    /// been won often enough.
    /// </summary>
    static string IdOf(int level) => LevelDataManager.LevelIndexInfoDict[level].ActiveLevel;

    /// <summary>
    /// The caller has to dispose the game. With won = 0 no level is marked, and the energy is there
    /// so that a level can be paid for.
    /// </summary>
    GameRun Open(int won)
    {
        var game = new GameRun(_folder.Path);
        Assert.True(Game.Open(Consts.LEVEL_HOME));
        game.Step(60);
        for (int level = 1; level <= won; level++) LevelDataManager.LevelData[IdOf(level)].TimesWon = 1;
        Currencies.Credit(CurrencyID.Energy, 20);
        return game;
    }

    /// <summary>
    /// The map appears some frames after its panel is asked for, so it is awaited before Instance
    /// is read. Five more frames let it set itself up, yet are few enough to see it before its
    /// animations are over.
    /// </summary>
    static WorldMapManager ShowMap(GameRun game)
    {
        UIManager.Instance.OpenUIPanel(UIPanel_WorldMap.Path);
        game.Until(static () => WorldMapManager.Exists);
        game.Step(5);
        return WorldMapManager.Instance;
    }
}

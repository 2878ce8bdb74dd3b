/*
 * Checks how yawning enemies arrive, put land to sleep, are attacked and survive a restart. Small
 * cases run in a HeadlessGame on an empty field with kinds that Define registers; Place calls
 * Define itself, while a test that creates a cave first has to call it before that. Cases that
 * need real input, a shore or a saved game open a level in a GameRun through OpenSeaside. Arrivals
 * go from EnemyDirector through a nexus object to the enemy itself, and the tests watch them
 * through the static spawn event or the Enemies list.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Those who mean no harm, but put land to sleep, and how they are chased away.</summary>
public class EnemyTests
{
    /// <summary>
    /// Nothing but free land, so there is room for creatures, caves and sleeping patches.
    /// </summary>
    const string Field = "....\n....\n....\n....";

    /// <summary>At home it only strolls about; elsewhere, patch after patch falls asleep.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void LandFallsAsleepWhereSomebodyYawns(bool isHome, bool fallsAsleep)
    {
        using var game = new HeadlessGame(Field, isHome: isHome);
        Place("yawn");
        // One patch takes KillTile_Seconds = 5 in Define, so the run leaves ample time for at
        // least one.
        game.Step(3600);
        // The board writes a sleeping patch as a colon.
        Assert.Equal(fallsAsleep, game.Board.Contains(':'));
    }

    [Fact]
    public void WhoeverMergesIsNotSentAfterIt()
    {
        using var game = new HeadlessGame(Field);
        // Both are of the same kind and in the same place, so only the match state set below can
        // decide who goes.
        Monster busy = (Monster)Place("f"), free = (Monster)Place("f");
        game.Step();
        busy.SetMatchState(MatchStateID.ReservedForMatch);
        Monster.TrySendAttackerToTarget(Place("yawn"));
        Assert.Equal((MonsterStateID.Idle, MonsterStateID.Attack), (busy.MonsterState, free.MonsterState));
    }

    /// <summary>Who is free goes first; then somebody leaves what he was sent to before. A second tap on the same one changes nothing.</summary>
    [Fact]
    public void TheLatestTapCounts()
    {
        using var game = new HeadlessGame(Field);
        DrawnObject first = Place("yawn"), second = Place("yawn");
        Monster one = (Monster)Place("f"), other = (Monster)Place("f");
        game.Step();
        foreach (var target in new[] { first, second }) Monster.TrySendAttackerToTarget(target);
        Assert.Equal((first, second), (one.EnemyTarget, other.EnemyTarget));
        // Both are busy by now. The first tap calls one away from his old target; at the second,
        // both are already on this one and nothing changes.
        for (int i = 0; i < 2; i++) Monster.TrySendAttackerToTarget(second);
        Assert.Equal((second, second), (one.EnemyTarget, other.EnemyTarget));
    }

    /// <summary>A door can wait, unless the player has sent somebody there.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverBreaksAThingTurnsToTheYawnThatComes(bool isSent)
    {
        using var game = new HeadlessGame(Field);
        // Placing the creature also registers the cave, whose definition is changed next and has
        // to be there by then.
        var creature = (Monster)Place("f");
        MatchObjectDefinition.Definitions["cave"]!.DragonBreakable = true;
        var door = DrawnObject.CreateInFreeCell("cave")!;
        game.Step(60);
        // Both calls send the creature to the door, but only this one counts as the player's wish
        // and so outranks the yawn.
        if (isSent) creature.InitiatePlayerDirectedAttackOn(door);
        else creature.InitiateAttackOn(door);
        var yawn = Place("yawn");
        game.Step(10);
        // The door is no enemy, so EnemyTarget stays null as long as the creature keeps to it.
        Assert.Equal(isSent ? null : yawn, creature.EnemyTarget);
    }

    /// <summary>Until the others of its kind have come, land would fall asleep.</summary>
    [Fact]
    public void WhoeverWaitsForOthersTurnsToTheYawnThatComes()
    {
        using var game = new HeadlessGame(Field);
        var creature = (Monster)Place("f");
        game.Step();
        // It meets the others at its own place, and since none ever come, it would wait there on
        // its own.
        creature.MeetAt(creature.Position2D);
        var yawn = Place("yawn");
        game.Step(6 * Clock.Rate);
        Assert.Equal(yawn, creature.EnemyTarget);
    }

    /// <summary>It takes five hits of 4, and whoever threw them is free again.</summary>
    [Fact]
    public void ACreatureChasesItAwayAndGoesBackToItsLife()
    {
        using var game = new HeadlessGame(Field);
        Place("yawn");
        var creature = (Monster)Place("f");
        game.Step(3600);
        Assert.Empty(Enemy.Enemies);
        Assert.NotEqual(MonsterStateID.Attack, creature.MonsterState);
        // No projectile may be left in the air once the target is gone. The lookup gives null or
        // an empty list then, and both pass.
        Assert.Null(DrawnObject.GetDefObject("sun")?.FirstOrDefault());
    }

    /// <summary>Four come from the cave, and then no more. With the cave closed, or once enough are seen off, nobody comes at all.</summary>
    [Theory]
    [InlineData(false, false, 4)]
    [InlineData(true, false, 0)]
    [InlineData(false, true, 0)]
    public void TheyComeAsTheScenarioSaysWhileTheirCaveIsOpen(bool isClosed, bool isGoalReached, int expected)
    {
        int come = 0;
        using var game = new HeadlessGame(Field);
        Define();
        // At most 9 at a time is more than the 4 in total, so only the total can stop them.
        EnemyScenarioDefinition.Scenarios["Test"] = new()
        {
            ID = "Test", TotalEnemiesAllowed = 4, MaxConcurrentEnemies = 9, SpawnAtOnceRange = new(1, 2), SpawnTimerRange = new(0, .5f),
        };
        (Game.CurrentLevel!.Data.EnemyScenarioID, Game.CurrentLevel.Data.TimeTarget_Good) = ("Test", 60);
        // The goal is in the level data before the director is added, so a goal already reached
        // counts from its start.
        new Goal { LocalID = "1", GoalType = GameActionTypeID.KillDevodavs, m_completed = isGoalReached }.AddGoalToLevelData(Game.CurrentLevel.Data);
        var cave = DrawnObject.CreateInFreeCell("cave")!;
        // The event is static, so the handler is taken off again below, or it would go on counting
        // in later tests.
        DrawnObject.OnObjectSpawn += Count;
        new SceneObject("Director").Add<EnemyDirector>();
        game.Step(10);
        // The cave is open for ten frames and then closed. As none are expected, nobody may have
        // come in that time.
        if (isClosed) cave.DestroyDrawnObject(DeathReasonID.None);
        game.Step(6000);
        DrawnObject.OnObjectSpawn -= Count;
        Assert.Equal(expected, come);

        // The event is raised for other objects too, such as the nexus, so only enemies are
        // counted.
        void Count(DrawnObject it) => come += it is Enemy ? 1 : 0;
    }

    /// <summary>Each crowd is larger than the last by half of the first, and there is time to breathe between them.</summary>
    [Fact]
    public void CrowdsGrowFromOneToTheNext()
    {
        const float Pause = 6; // seconds; those of one crowd are closer together
        var times = new List<double>();
        using var game = new HeadlessGame(Field);
        Define();
        // The times between crowds are shares of the level's target time: Pause / 60 of 60 seconds
        // is 6 seconds. Starting with 4 and adding half of that each time gives crowds of 4, 6 and
        // 8.
        EnemyScenarioDefinition.Scenarios["Test"] = new()
        {
            ID = "Test", TotalEnemiesAllowed = 1, SpawnTimerRange = new(0, 100), Onslaught_BetweenWaveTimeRange = new(Pause / 60, Pause / 60),
            Onslaught_WaveDurationTimeRange = new(4, 4), Onslaught_NumEnemiesRange = new(4, 4), Onslaught_WaveEnemyAdditiveMutliplier = .5f,
        };
        (Game.CurrentLevel!.Data.EnemyScenarioID, Game.CurrentLevel.Data.TimeTarget_Good) = ("Test", 60);
        DrawnObject.CreateInFreeCell("cave");
        DrawnObject.OnObjectSpawn += Note;
        new SceneObject("Director").Add<EnemyDirector>();
        // Three crowds make 4 + 6 + 8 = 18, but the last one is known to be over only when the
        // 19th comes after the gap. The limit on rounds ends the test if nobody comes.
        for (int i = 0; i < 60 && times.Count < 19; i++) game.Step(60);
        DrawnObject.OnObjectSpawn -= Note;
        // A gap longer than 5 seconds separates two crowds. Its index plus one is the number that
        // had come before it, so the result is a running total: 4, 10, 18.
        int[] crowds = [.. times.Skip(1).Zip(times, static (next, last) => next - last).Index().Where(static gap => gap.Item > Pause - 1).Select(static gap => gap.Index + 1)];
        Assert.Equal([4, 4 + 6, 4 + 6 + 8], crowds);

        void Note(DrawnObject it)
        {
            // Notes the nexus, since that is what the director brings in, and the enemy comes out
            // of it later.
            if (it.Definition.PrefabName == "Nexus_Devodav1_Root") times.Add(Clock.Time);
        }
    }

    /// <summary>A tap on it sends somebody, also while it still stands before the door that it came out of.</summary>
    [Fact]
    public void ATapOnItSendsWhoeverIsFree()
    {
        using var run = new GameRun();
        OpenSeaside(run);
        var creature = (Monster)DrawnObject.Create("Dragon_Crimson_1_Root")!;
        creature.SetRootPosition(Board.Instance.GetCell(1, 5)!.Center);
        var yawn = DrawnObject.Create("Devodav_1_Root")!;
        // It stands exactly on the door, so the tap hits both, and the enemy has to win.
        yawn.SetRootPosition(DrawnObject.GetDefObject("Devodav_Cave_1")!.Single().Position2D);
        run.Step(5);
        // Read after a few frames, when the enemy has been drawn in its place, and used for both
        // press and release, so that they make a tap and not a drag.
        var place = CameraManager.Instance.Camera.ToScreen(yawn.Renderer.Bounds.Center);
        Input.Press(place);
        run.Step(3);
        Input.Release(place);
        run.Step(10);
        // UserDirected shows that the tap sent the creature; an attack begun on its own wouldn't
        // be enough.
        Assert.Equal((MonsterStateID.Attack, AutonomyLevelID.UserDirected), (creature.MonsterState, creature.AutonomyLevel));
    }

    /// <summary>Somebody is on his way there, or has just seen a price.</summary>
    [Theory]
    [InlineData("Devodav_1_Root")]
    [InlineData("Devodav_Cave_1")]
    [InlineData("Zen_Temple_1")]
    public void NobodyHearsAfterADoubleTapThatThereIsNothingToDo(string kind)
    {
        using var run = new GameRun();
        OpenSeaside(run);
        DrawnObject.Create("Dragon_Crimson_1_Root")!.SetRootPosition(Board.Instance.GetCell(1, 5)!.Center);
        var thing = DrawnObject.CreateInFreeCell(kind)!;
        run.Step(60);
        // A double tap begins with a single one. That has already sent the creature or shown the
        // price, so the second must not tell the player that nobody is free.
        thing.Tapped();
        run.Step(10);
        thing.DoubleTapped();
        run.Step(10);
        // The tip may appear as a FloatingTips or as plain words on the board, so both are ruled
        // out.
        Assert.DoesNotContain(Scenes.Components, static it => it is FloatingTips || (it is WordsRenderer words && words.Text == Terms.Find("Script/Info_NoDragonsAvailable")));
    }

    /// <summary>Nobody can step ashore there any more, so each needs a place of his own.</summary>
    [Fact]
    public void WhereAllLandSleepsTheyStandAlongTheShore()
    {
        using var run = new GameRun();
        OpenSeaside(run);
        // With no cell left awake, the level is lost and those who come find no land to step on.
        foreach (var cell in Board.Instance.AllCells) cell.MakeDead(1);
        Game.Defeated();
        run.Until(static () => Enemy.Enemies.Count > 2);
        run.Step(Clock.Rate);
        // If two stood over the same cell, there would be fewer distinct cells than enemies.
        Assert.Equal(Enemy.Enemies.Count, Enemy.Enemies.DistinctBy(static it => Board.Instance.GetCell(it.Position2D)).Count());
    }

    /// <summary>Before the door, two hearts would look like one.</summary>
    [Fact]
    public void ItStepsAwayFromTheDoorThatItCameOutOf()
    {
        using var run = new GameRun();
        OpenSeaside(run);
        var door = DrawnObject.GetDefObject("Devodav_Cave_1")!.Single();
        // Brings one at once, without waiting for the director's own timing.
        EnemyDirector.ForceAnEnemy();
        run.Until(static () => Enemy.Enemies.Count == 1);
        run.Step(Clock.Rate);
        Assert.True(Vector2.Distance(door.Position2D, Enemy.Enemies[0].Position2D) > .8f);
    }

    /// <summary>Whoever leaves in the middle of it finds them where they were: those that stroll about, and the one that is about to come.</summary>
    [Fact]
    public void NobodyGetsLostOrDoubledWhenTheGameEndsMeanwhile()
    {
        using var folder = new TemporaryFolder();
        // The first game has to be over before the second opens the same folder, hence the inner
        // block.
        using (var run = new GameRun(folder.Path))
        {
            OpenSeaside(run);
            for (int i = 0; i < 2; i++) EnemyDirector.ForceAnEnemy();
            run.Until(static () => Enemy.Enemies.Count == 2);
            // The third is only on its way when the game ends 60 frames later, so it has to be
            // saved as somebody still to come.
            EnemyDirector.ForceAnEnemy();
            run.Step(60);
        }
        using var next = new GameRun(folder.Path);
        OpenSeaside(next);
        // The two that were walking about are there as soon as the level is open, and the third is
        // not among them yet.
        Assert.Equal(2, Enemy.Enemies.Count);
        next.Until(static () => Enemy.Enemies.Count == 3);
        // Time enough for a fourth to show up if the one on its way had been saved twice.
        next.Step(600);
        Assert.Equal(3, Enemy.Enemies.Count);
    }

    /// <summary>The owl tells about them first.</summary>
    static void OpenSeaside(GameRun run)
    {
        Assert.True(Game.Open("Level_2_4"));
        // The window opens only some time after the level, so it can't be hidden straight away.
        run.Until(static () => CommonUISystem.Exists && CommonUISystem.Instance.TomeTipWindowComponent.IsShowing);
        CommonUISystem.Instance.TomeTipWindowComponent.Hide();
        run.Step(30);
    }

    static DrawnObject Place(string kind)
    {
        // The test kinds have to be known before Create looks for them.
        Define();
        var made = DrawnObject.Create(kind)!;
        // Everything is put in the middle of the same cell, and several things can share it.
        made.SetRootPosition(Board.Instance.GetCell(1, 1)!.Center);
        return made;
    }

    static void Define()
    {
        var kinds = MatchObjectDefinition.Definitions;
        // One kind stands for the whole set. A second call leaves all as it is, including what a
        // test has changed since, such as DragonBreakable on the cave.
        if (kinds.ContainsKey("yawn")) return;
        // Each hit takes 4 of the 20 points that the enemy starts with, so it is chased away by
        // the fifth, at one throw per second.
        ProjectileDefinition.Definitions["sun"] = new() { ID = "sun", PrefabName = "sun", MoveSpeed = 4, SecondsToReload = 1, DamagePerHit = 4 };
        Add(new EnemyDefinition
        {
            PrefabName = "yawn", StartingHP = 20, Chance_EvilAction = 1, Weight_KillTile = 1, KillTile_UpToLevel = 1, KillTile_Seconds = 5,
            RequiresCellPlacement = false, Selectable = true,
        });
        Add(new() { PrefabName = "sun", RequiresCellPlacement = false, Components = [static made => made.Add<Component_Projectile>()] });
        Add(new() { PrefabName = "cave", Categories = [CategoryID.DevodavSpawner], ItemLevel = 1 });
        // The name has to match the one that CrowdsGrowFromOneToTheNext listens for. On creation
        // the nexus is told to let out a "yawn", the kind defined above.
        Add(new()
        {
            PrefabName = "Nexus_Devodav1_Root", RequiresCellPlacement = false, Components = [static made => made.Add<EnemySpawnNexus>()],
            Event_CreatedFunction = static nexus => nexus.SceneObject.Get<EnemySpawnNexus>()!.InitDevodavType_NoPositionChange("yawn"),
        });
        // The board's own creature gets what it needs to attack. This changes the shared
        // definition, and parts are added only when an object is made, so a creature made before
        // this call would have no launcher.
        var creature = (MonsterDefinition)kinds["f"]!;
        (creature.ProjectileID, creature.AttackInitiationRange, creature.AttackDistanceRange) = ("sun", 9, new(1, 1.5f));
        creature.Components = [static made => made.Add<Component_ProjectileLauncher>()];

        // Registers a kind twice over, as a definition and as a template under the same name,
        // since Create needs a name and the tests have no prefab for it.
        static void Add(MatchObjectDefinition kind)
        {
            MatchObjectDefinition.Definitions[kind.PrefabName] = kind;
            Templates.Define(kind.PrefabName, () =>
            {
                var made = new SceneObject(kind.PrefabName);
                // The definition is set before the parts are added. The nexus is looked up on its
                // object when the created function runs, so its part has to be added here and not
                // later.
                kind.Class(made).SetDefinition(kind);
                foreach (var add in kind.Components) add(made);
                return made;
            });
        }
    }
}

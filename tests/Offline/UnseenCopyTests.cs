using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Tests;

/// <summary>A game stands open, or has begun before the folder was up to date, and meanwhile he has played on another machine. A copy only takes the place of one that the game has looked at.</summary>
public sealed partial class UnseenCopyTests : IDisposable
{
    const int Here = 77, There = 88, Later = 99;

    static readonly DateTime s_evening = new(2027, 3, 1, 18, 0, 0);

    readonly TemporaryFolder _folder = new();

    /// <summary>What the list said when each of them was sent. Files are named after what they hold, so it is all that has to come back.</summary>
    readonly Dictionary<int, string> _lists = [];

    public UnseenCopyTests()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));
        Live("here", s_evening, Here);
        Live("there", s_evening.AddHours(1), There, Later);
    }

    string Account => _folder.File("shared/google");

    string List => Path.Combine(Account, "documents.json");

    static bool IsAsked => UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch { isShowUI: true };

    static IEnumerable<Tone> Buttons =>
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<SavedGameCard>().Select(static card => card.SceneObject.GetAll<UIButton>().Single().Tone);

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>Each of them would have sent the older town. He hears of the other one at once, and can go on with it.</summary>
    /// <param name="seen">What lies in the folder when he starts; 0 if it isn't there yet.</param>
    [Theory]
    [InlineData(Here, "saves")]
    [InlineData(0, "saves")]
    [InlineData(Here, "comes back")]
    [InlineData(Here, "closes")]
    public void ALaterOneStays(int seen, string then)
    {
        using (var run = Begin(seen))
        {
            Bring(Later);
            if (then == "saves") QVSaveLoad.UploadAll();
            else Return(run, hours: 9);
            if (then == "closes") Game.Close();
            run.Until(then == "closes" ? static () => FrameLoop.HasEnded : static () => IsAsked);
        }
        Assert.Equal(_lists[Later], File.ReadAllText(List));
        using var next = Start("here", s_evening.AddDays(1));
        SharedGardenTests.Choose(next, isCloud: true);
        Assert.Equal(Later, Currencies.Emblems);
    }

    /// <summary>Today's gift is that of the town that goes on.</summary>
    /// <param name="isThere">Whether he was here when the day began. Else its greeting waits for him when he comes back.</param>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, false)]
    public void HeIsGreetedInTheTownThatGoesOn(bool isCloud, bool isThere)
    {
        using var run = Begin(Here);
        SharedGardenTests.GrowUp(run);
        Prefs.SetInt("LoginDayCount", 5);
        SharedGardenTests.Upload(run);
        var there = SaveData_PlayerMetaData.GetSaveDataObject();
        (there.uuid, there.utcDate) = ("there", there.utcDate.AddHours(1));

        CommonUISystem.SkipsNews = false;
        Clock.Set(new(s_evening.Date.AddDays(1).AddMinutes(1), TimeSpan.Zero));
        run.Until(IsGreeted);
        for (int second = 0; isThere && second < 20; second++, run.Step(Clock.Rate)) UIManager.Instance.CloseAllUI();
        SharedGardenTests.ReplaceDocument(Account, QVSaveLoad.PlayerMetaDataFileName, $"{QVSyncObject.Of(there)}");
        Return(run, hours: 8);
        SharedGardenTests.Choose(run, isCloud);
        run.Until(IsGreeted);

        static bool IsGreeted() => UIManager.GetLastShowingUI() is Component_Plume_FreeRewards;
    }

    /// <summary>The folder names it already, but a part of it is still on its way.</summary>
    [Theory]
    [InlineData(QVSaveLoad.PlayerMetaDataFileName, "saves")]
    [InlineData(QVSaveLoad.PLAYER, "closes")]
    [InlineData(QVSaveLoad.PLAYER, "answers")]
    public void OneThatIsLateStaysToo(string part, string then)
    {
        using var run = Begin(Here);
        if (then == "answers")
        {
            Bring(There);
            QVSaveLoad.UploadAll();
            run.Until(static () => IsAsked);
        }
        string file = Path.Combine(Account, $"{JsonNode.Parse(_lists[Later])!["Now"]![part]}.json");
        File.Move(file, _folder.File("late"));
        Bring(Later);
        if (then == "saves") QVSaveLoad.UploadAll();
        else Return(run, hours: 9);
        run.Step(240);
        if (then == "answers") SharedGardenTests.Answer(run, isCloud: false);
        if (then == "closes") Game.Close();
        for (int frame = 0; frame < 900 && !FrameLoop.HasEnded; frame++) run.Step(1);
        run.TakeErrors();
        Assert.Equal(_lists[Later], File.ReadAllText(List));
        if (then == "closes") return;

        File.Move(_folder.File("late"), file);
        Clock.Step(400);
        SharedGardenTests.Choose(run, isCloud: true);
        Assert.Equal(Later, Currencies.Emblems);
    }

    /// <summary>He has gone over to the other machine once more. What he is asked then, and what he answers, is about the latest copy.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 2)]
    [InlineData(false, 0)]
    public void AQuestionMakesWayForTheLatest(bool isCloud, int minutes)
    {
        using var run = Begin(Here);
        Bring(There);
        QVSaveLoad.UploadAll();
        run.Until(static () => IsAsked);
        Bring(Later);
        if (minutes > 0) Return(run, minutes / 60f);
        else SharedGardenTests.Answer(run, isCloud: false);
        run.Until(static () => IsAsked && Interface.FindText($"{Later}"));
        Assert.Equal(_lists[Later], File.ReadAllText(List));
        SharedGardenTests.Choose(run, isCloud);
        Assert.Equal(isCloud ? Later : Here, Currencies.Emblems);
        run.Step(300);
        Assert.False(IsAsked);
    }

    /// <summary>Where the other machine stands, it was still afternoon.</summary>
    [Fact]
    public void HeReadsByHisOwnClockWhenItWas()
    {
        using (var run = Start("there", s_evening.AddHours(2)))
        {
            Clock.Set(new(s_evening.AddHours(-3), TimeSpan.FromHours(-5)));
            SharedGardenTests.Upload(run);
        }
        using var next = Start("here", s_evening.AddHours(3));
        next.Until(static () => IsAsked);
        Assert.True(Interface.FindText(UIGlobal.TellMoment(s_evening.AddHours(2))));
    }

    /// <summary>A clock was ahead when the latest copy was sent.</summary>
    [Theory]
    [InlineData("here", 5)]
    [InlineData("here", 24 * 365)]
    [InlineData("there", 5)]
    public void CopiesGoOnAfterAWrongDate(string machine, int hours)
    {
        if (machine == "here") Bring(Here);
        using (var run = Start(machine, s_evening.AddHours(hours))) SharedGardenTests.Upload(run);
        using var now = Start("here", s_evening.AddHours(2));
        if (machine != "here") SharedGardenTests.Choose(now, isCloud: true);
        now.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        string sent = File.ReadAllText(List);
        Return(now, hours: 0);
        QVSaveLoad.AutoSaveLevel();
        now.Step(600);
        Assert.NotEqual(sent, File.ReadAllText(List));
    }

    /// <summary>The laptop wakes on the train, and the drive with his copies is at home.</summary>
    [Fact]
    public void HisOwnCopyIsHisOwnAfterItsDriveWasAway()
    {
        using var run = Begin(Here);
        SharedGardenTests.Upload(run);
        string drive = _folder.File("shared"), home = _folder.File("home");
        Directory.Move(drive, home);
        File.WriteAllText(drive, "");
        Return(run, hours: 9);
        run.Step(600);
        File.Delete(drive);
        Directory.Move(home, drive);
        Return(run, hours: 9);
        run.Step(600);
        Assert.False(IsAsked);
        Assert.NotEmpty(run.TakeErrors());
        SharedGardenTests.Upload(run);
    }

    /// <summary>Somebody cleans up in the folder while its latest copy is coming, and only the one before lies there.</summary>
    [Fact]
    public void ThisMachinesOwnIsNoOtherTown()
    {
        using var run = Begin(Here);
        string[] files = Directory.GetFiles(Account);
        QVSaveLoad.UploadAll();
        for (int i = 0; i < 300; i++, run.Step(1))
            foreach (string file in Directory.GetFiles(Account).Except(files)) File.Delete(file);
        Assert.Single(run.TakeErrors());
        Return(run, hours: 1);
        run.Step(600);
        Assert.False(IsAsked);
        SharedGardenTests.Upload(run);
    }

    /// <summary>Whoever plays elsewhere meanwhile would be asked about it there.</summary>
    [Fact]
    public void NothingIsSentWhileNobodyPlays()
    {
        using var run = Begin(Here);
        SharedGardenTests.Upload(run);
        string sent = File.ReadAllText(List);
        Clock.Step(600);
        QVSaveLoad.AutoSaveLevel();
        run.Step(600);
        Assert.Equal(sent, File.ReadAllText(List));

        Return(run, hours: 0);
        QVSaveLoad.AutoSaveLevel();
        run.Step(600);
        Assert.NotEqual(sent, File.ReadAllText(List));
    }

    /// <summary>His last move comes just before a copy sets out, or while it is on its way.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachMoveIsSentOnce(bool isLate)
    {
        using var run = Begin(Here);
        Clock.Step((isLate ? 1.5 : 1) - Clock.LocalDate.TimeOfDay.TotalSeconds % 1); // a copy takes about a second
        Return(run, hours: 0);
        QVSaveLoad.AutoSaveLevel();
        run.Step(20);
        if (isLate) Return(run, hours: 0);
        run.Until(static () => !QVSaveLoad.firestoreDataUploading);
        string sent = File.ReadAllText(List);
        Clock.Step(600);
        QVSaveLoad.AutoSaveLevel();
        run.Step(600);
        Assert.Equal(isLate, sent != File.ReadAllText(List));
    }

    /// <summary>He may be about to shut his computer down. Only what he has done in the game is worth a copy.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME)]
    [InlineData(Consts.LEVEL_START_1)]
    public void WhoeverTurnsToAnotherWindowLeavesACopy(string place)
    {
        using (var run = Begin(Here))
        {
            if (place != Consts.LEVEL_HOME) Game.GoTo(place);
            run.Until(() => Game.CurrentLevelID == place && Game.IsPlayable && !QVSaveLoad.firestoreDataUploading);
            Return(run, hours: 0);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, Later, allowOverflowOfCap: true);
            for (int i = 0; i < 2; i++)
            {
                string before = File.ReadAllText(List);
                FrameLoop.Focus(false);
                run.Step(120);
                Assert.Equal(i == 0, before != File.ReadAllText(List));
                FrameLoop.Focus(true);
            }
        }
        using var next = Start("there", s_evening.AddHours(3));
        SharedGardenTests.Choose(next, isCloud: true);
        Assert.Equal(Later, Currencies.Emblems);
    }

    /// <summary>What he does there before he is home would be lost with the town that doesn't go on. But a win is celebrated first.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_START_1, false)]
    [InlineData(Consts.LEVEL_START_1, true)]
    public void WhoeverComesBackToAnotherPlaceIsAskedThere(string place, bool isWon)
    {
        using (var run = Begin(Here))
        {
            Game.GoTo(place);
            run.Until(() => Game.CurrentLevelID == place && Game.IsPlayable);
        }
        Bring(Later);
        using var next = Start("here", s_evening.AddHours(3));
        Assert.Equal(place, Game.CurrentLevelID);
        if (isWon)
        {
            Game.CurrentLevel!.SetState(LevelStateID.Complete);
            next.Step(20 * Clock.Rate);
            Assert.DoesNotContain(UIManager.GetAllShowingUI(), static it => it is UIPanelCloudDataMismatch);
            Game.GoTo(Consts.LEVEL_HOME);
        }
        SharedGardenTests.Choose(next, isCloud: true);
        Assert.Equal(Later, Currencies.Emblems);
    }

    /// <summary>It would end while he reads.</summary>
    [Fact]
    public void WhoeverHasLostALevelIsAskedAtHome()
    {
        using var run = Begin(Here);
        Game.GoTo(Consts.LEVEL_START_1);
        run.Until(static () => Game.CurrentLevelID == Consts.LEVEL_START_1 && Game.IsPlayable);
        Bring(Later);
        Game.CurrentLevel!.SetState(LevelStateID.Defeat);
        Return(run, hours: 9);
        run.Until(static () => IsAsked);
        Assert.True(Game.IsAtHome);
    }

    /// <summary>Nothing is sent from there, so his answer would be forgotten.</summary>
    [Fact]
    public void WhoeverVisitsAFriendIsAskedAtHome()
    {
        using var run = Begin(Here);
        FirestoreSocialDataManager.RequestSocialInit(isMask: false, null);
        run.Step(10);
        FirestoreSocialDataManager.RequestVisitCamp("Hob");
        run.Until(static () => Game.GameState == GameStateID.InFriendCamp);
        run.Step(300);
        Bring(Later);
        Return(run, hours: 9);
        run.Step(600);
        Assert.False(IsAsked);
        FriendPlace.Leave();
        run.Until(static () => IsAsked);
    }

    void Live(string machine, DateTime now, params int[] emblems)
    {
        using var run = Start(machine, now);
        SharedGardenTests.LogIn(run);
        if (machine == "there") SharedGardenTests.Choose(run, isCloud: true);
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        foreach (int number in emblems)
        {
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, number, allowOverflowOfCap: true);
            SharedGardenTests.Upload(run);
            _lists[number] = File.ReadAllText(List);
        }
    }

    void Bring(int copy) => File.WriteAllText(List, _lists[copy]);

    /// <summary>His first machine, before the other's copy has come.</summary>
    GameRun Begin(int seen)
    {
        if (seen > 0) Bring(seen);
        else Directory.Move(Account, _folder.File("away"));
        var run = Start("here", s_evening.AddHours(2));
        run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
        if (seen > 0) return run;
        Directory.Delete(Account, recursive: true);
        Directory.Move(_folder.File("away"), Account);
        return run;
    }

    static void Return(GameRun run, float hours)
    {
        Clock.Step(hours * 3600);
        Input.Move(Input.Pointer + new Vector2(5, 0));
        run.Step(2);
    }

    GameRun Start(string machine, DateTime now) => SharedGardenTests.Start(_folder.File(machine), now);
}

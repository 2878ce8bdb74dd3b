namespace Corvalis.Brambleton.Tests;

/// <remarks>The green button goes on with the town that has more to lose.</remarks>
public sealed partial class UnseenCopyTests
{
    const string Played = "Played";

    /// <summary>The folder was at home, and he has played here without it, and on his other machine meanwhile. Where he plays less, the game stands open for longer.</summary>
    /// <param name="what">The town or the copy comes from before anybody counted: then he has come for the copy, as ever. Or the drawer was closed.</param>
    [Theory]
    [InlineData(6, 2, "", true)]
    [InlineData(2, 6, "", false)]
    [InlineData(0, 1, "", false)]
    [InlineData(6, 2, "town", false)]
    [InlineData(6, 2, "copy", false)]
    [InlineData(6, 2, "drawer", true)]
    [InlineData(2, 6, "drawer", false)]
    public void TheGreenButtonLosesLess(int minutesHere, int minutesThere, string what, bool isHere)
    {
        using (var run = Start("there", s_evening.AddHours(2)))
        {
            Play(run, minutesThere);
            SharedGardenTests.Upload(run);
        }
        _lists[Later] = File.ReadAllText(List);
        for (int visit = 1; visit <= 2; visit++)
        {
            using var run = Begin(Here);
            if (what == "town" && visit == 1) Prefs.DeleteKey(Played);
            if (what == "drawer" && visit == 1) SharedGardenTests.PressDrawer(run, "googleBtn", UserLoginState.Anonymous);
            Play(run, minutesHere / 2);
        }
        Bring(Later);
        if (what == "copy") SharedGardenTests.ReplaceDocument(Account, TownMemory.Name, "{}");
        using var next = Start("here", s_evening.AddDays(1));
        if (what == "drawer") SharedGardenTests.LogIn(next);
        next.Until(static () => IsAsked);
        Assert.Equal(isHere ? [Tokens.Green, Tokens.Paper] : [Tokens.Paper, Tokens.Green], Buttons);
        int? secondsThere = QVSaveLoad.FirestoreCloudData!.Files.GetValueOrDefault(TownMemory.Name)?.GetInt(Played);
        SharedGardenTests.Choose(next, isCloud: true);
        Assert.Equal(secondsThere ?? 0, Prefs.GetInt(Played));
    }

    /// <summary>He plays on three machines, on every third visit without their folder, and always follows the green button.</summary>
    [Fact(Explicit = true)]
    public void AHundredVisitsLoseNoMoreThanTheyHaveTo()
    {
        const int Visits = 100;
        var chance = new Random(1);
        string[] machines = ["here", "there", "elsewhere"];
        var towns = machines.ToDictionary(static machine => machine, static _ => new HashSet<int>());
        HashSet<int> copy = [];
        int[] minutes = [.. Enumerable.Range(0, Visits).Select(_ => chance.Next(1, 10))];
        string drive = _folder.File("shared"), home = _folder.File("home");
        for (int visit = 0; visit < Visits; visit++)
        {
            string machine = machines[chance.Next(machines.Length)];
            bool isAway = visit >= machines.Length && chance.Next(3) == 0;
            if (isAway)
            {
                Directory.Move(drive, home);
                File.WriteAllText(drive, "");
            }
            using (var run = Start(machine, s_evening.AddHours(12 * (visit + 1))))
            {
                if (!isAway && LocalDB.loginState != UserLoginState.Google) SharedGardenTests.LogIn(run);
                run.Step(900);
                var town = towns[machine];
                if (IsAsked)
                {
                    int minutesHere = Sum(town.Except(copy)), minutesThere = Sum(copy.Except(town));
                    bool isCloud = Buttons.Last() == Tokens.Green;
                    Assert.InRange(isCloud ? minutesHere : minutesThere, 0, Math.Min(minutesHere, minutesThere) + 1);
                    SharedGardenTests.Choose(run, isCloud);
                    if (isCloud) town = towns[machine] = [.. copy];
                }
                else if (!isAway) Assert.Subset(town, copy);
                Play(run, minutes[visit]);
                town.Add(visit);
                if (!isAway)
                {
                    SharedGardenTests.Upload(run);
                    copy = [.. town];
                }
                else run.TakeErrors();
            }
            if (!isAway) continue;
            File.Delete(drive);
            Directory.Move(home, drive);
        }

        int Sum(IEnumerable<int> visits) => visits.Sum(visit => minutes[visit]);
    }

    /// <summary>He looks around on a new computer, and only then fetches his town. If he chooses the wrong one there, his first computer still has it.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void TheGreenButtonNeverBelongsToATownThatHasHardlyBegun(int starts)
    {
        using (var run = Begin(Here))
        {
            SharedGardenTests.GrowUp(run);
            SharedGardenTests.Upload(run);
        }
        for (int start = 1; start <= starts; start++)
        {
            using var run = Start("new", s_evening.AddHours(2 + start));
            for (int second = 0; second < 90; second++) Return(run, hours: 1 / 3600f);
            if (start < starts)
            {
                Game.Close();
                run.Until(static () => FrameLoop.HasEnded);
                continue;
            }
            SharedGardenTests.LogIn(run);
            run.Until(static () => IsAsked);
            Assert.Equal([Tokens.Paper, Tokens.Green], Buttons);
            SharedGardenTests.Choose(run, isCloud: false);
        }
        using var home = Start("here", s_evening.AddHours(9));
        home.Until(static () => IsAsked);
        Assert.Equal([Tokens.Green, Tokens.Paper], Buttons);
    }

    /// <summary>The game stands open for hours, and then he touches something every ten seconds.</summary>
    static void Play(GameRun run, int minutes)
    {
        Clock.Step(3600 * (10 - minutes));
        for (int touch = 0; touch <= 6 * minutes; touch++) Return(run, hours: 10 / 3600f);
    }
}

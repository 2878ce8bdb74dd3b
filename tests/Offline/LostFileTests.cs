/*
 * Damages a player's folder on disk between two runs of the game and checks that the next start
 * still ends with the same 77 pennies. LiveAndLose plays and uploads once and then spoils files;
 * Stay starts again on the same folder, either entering straight away or fetching the copy. Most
 * tests spoil the town's database a second time after a stay, so the copy must have survived the
 * repair too. The runs share nothing but the folder, and _login carries the login state out of the
 * last stay.
 */
using System.Text.Json.Nodes;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Whatever the disk loses of a player's folder, he has his town, or gets the copy of it. And whatever has opened then, it can still be had half an hour later.</summary>
public sealed class LostFileTests : IDisposable
{
    const int Pennies = 77;
    const string Gone = "gone", Emptied = "emptied", Cut = "cut";
    const string Saves = "kh_db.db", Login = "cloud/login.txt", Device = "cloud/account.txt", List = "documents.json";

    readonly TemporaryFolder _folder = new();
    /// <summary>
    /// Stay sets this while its run is still open, so that a test can compare it after the run is
    /// gone.
    /// </summary>
    UserLoginState _login;

    /// <summary>
    /// Seven losses in three ways, each without and with a login, give 42 rows. A blank within a
    /// string separates files that are lost together.
    /// </summary>
    public static TheoryData<string, string, bool> Losses => Combine([Gone, Emptied, Cut],
        "diary.txt", Device, Login, $"{Device} {Login}", List, QVSaveLoad.PlayerMetaDataFileName, QVSaveLoad.PLAYER);

    public static TheoryData<string, string, bool> LossesOfTheTown => Combine([Gone, Emptied, Cut],
        Saves, $"{Saves} {Device}", $"{Saves} {Login}", $"{Saves} {Device} {Login}", $"{Saves} {List}");

    public void Dispose() => _folder.Dispose();

    [Theory]
    [MemberData(nameof(Losses))]
    public void HisTownIsThere(string lost, string how, bool hasName)
    {
        LiveAndLose(lost, how, hasName);
        Stay(isOffered: false);
        Lose(Saves, Emptied);
        Stay(isOffered: true);
    }

    [Theory]
    [MemberData(nameof(LossesOfTheTown))]
    public void TheCopyIsOffered(string lost, string how, bool hasName)
    {
        LiveAndLose(lost, how, hasName);
        Stay(isOffered: true);
        Lose(Saves, Emptied);
        Stay(isOffered: true);
    }

    /// <summary>He is in a hurry, and says that he wants a new town. At the next start he sees both.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverBeginsAnewCanStillChangeHisMind(bool hasName)
    {
        // Only the database goes, so the start has a copy to offer. Turning it down leaves him at
        // 0 pennies; half an hour of play must not overwrite the copy, or the later choice could
        // not bring back 77.
        LiveAndLose(Saves, Gone, hasName);
        using (var run = Start())
        {
            Press(run, "Script/Button_BeginAnew");
            run.Enter();
            Assert.Equal(0, Currencies.Emblems);
            PassHalfAnHour(run);
            Assert.False(UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch);
        }
        using var later = Start();
        later.Enter();
        SharedGardenTests.Choose(later, isCloud: true);
        Assert.Equal(Pennies, Currencies.Emblems);
    }

    /// <summary>He has logged out on purpose.</summary>
    [Theory]
    [InlineData(Login, Gone)]
    [InlineData(Login, Emptied)]
    [InlineData($"{Saves} {Login}", Emptied)]
    [InlineData($"{Saves} {Device}", Emptied)]
    public void NobodyIsLoggedInAgain(string lost, string how)
    {
        LiveAndLose("", how, hasName: true);
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            UIManager.Show(UIPanelAndroidLogin.Path);
            run.Step(60);
            Interface.Find("googleBtn")!.Tapped!();
            // The logout must be complete, with an anonymous account signed in, before the upload.
            // Otherwise the files lost below might still belong to the account he has left.
            run.Until(static () => LocalDB.loginState == UserLoginState.Anonymous && QVSaveLoad.FirestoreSigned && QVSaveLoad.HasAccount);
            SharedGardenTests.Upload(run);
        }
        Lose(lost, how);
        Stay(isOffered: lost.Contains(Saves));
        Assert.Equal(UserLoginState.Anonymous, _login);
    }

    static TheoryData<string, string, bool> Combine(string[] ways, params string[] losses)
    {
        var rows = new TheoryData<string, string, bool>();
        foreach (string lost in losses)
            foreach (string how in ways)
            {
                rows.Add(lost, how, false);
                rows.Add(lost, how, true);
            }
        return rows;
    }

    void LiveAndLose(string lost, string how, bool hasName)
    {
        using (var run = SharedGardenTests.Start(_folder.Path, now: null))
        {
            if (hasName) SharedGardenTests.LogIn(run);
            // Waits out an upload already under way, as it may have begun before the pennies were
            // set.
            run.Until(static () => QVSaveLoad.HasAccount && !QVSaveLoad.firestoreDataUploading);
            Currencies.SetCurrencyAmount(CurrencyID.Emblems, Pennies, allowOverflowOfCap: true);
            SharedGardenTests.Upload(run);
            SharedGardenTests.Upload(run);
        }
        // The run is disposed by now, so nothing in it can write the files again after they are
        // spoilt.
        Lose(lost, how);
    }

    /// <summary>
    /// Pressing the button for the copy proves that it was offered, since Press waits for its text.
    /// Without an offer the run has to enter by itself. A run with no errors passes the check
    /// below, and only the two expected kinds are let through.
    /// </summary>
    void Stay(bool isOffered)
    {
        using var run = Start();
        if (isOffered) Press(run, "UI/SaveData/Bring");
        else run.Enter();
        run.Until(static () => Game.IsPlayable);
        Assert.Equal(Pennies, Currencies.Emblems);
        PassHalfAnHour(run);
        Assert.False(UIManager.GetLastShowingUI() is UIPanelCloudDataMismatch);
        Assert.All(run.TakeErrors(), static error => Assert.Matches("documents are damaged|Parse Firestore", error));
        _login = LocalDB.loginState;
    }

    GameRun Start() => new(_folder.Path, world: () => OfflineWorld.Open(_folder.Path, static _ => { }));

    static void Press(GameRun run, string term)
    {
        run.Until(() => Interface.FindText(Terms.Find(term)));
        Finger.Press(Terms.Find(term));
    }

    /// <summary>The owl sends for new copies meanwhile.</summary>
    static void PassHalfAnHour(GameRun run)
    {
        // The loop reads Clock.Time instead of counting steps, so the half hour is measured on the
        // game's own clock.
        const int Hurry = 8, Seconds = 1800;
        Clock.Scale = Hurry;
        for (double end = Clock.Time + Seconds; Clock.Time < end;) run.Step(30);
    }

    /// <summary>
    /// The names are spoilt in the order given. A document that is looked up through documents.json
    /// must therefore come before that list in the string.
    /// </summary>
    void Lose(string lost, string how)
    {
        foreach (string name in lost.Split(' ').Where(static name => name != ""))
        {
            // A name with a dot is a path inside the folder; the list and the names without a dot
            // are looked up in the cloud's folder.
            string file = name.Contains('.') && name != List ? _folder.File(name) : FindDocument(name);
            if (!File.Exists(file)) continue;
            // Any way but the first two cuts off half, rounded down: of 101 bytes, 50 go and 51
            // stay.
            if (how == Gone) File.Delete(file);
            else File.WriteAllBytes(file, how == Emptied ? [] : File.ReadAllBytes(file)[..^(int)(new FileInfo(file).Length / 2)]);
        }
    }

    /// <summary>In the account that he uses.</summary>
    string FindDocument(string name)
    {
        // Several accounts may each have a list, and the one written last counts as his. Its "Now"
        // object gives the present file name for each document, which lies beside the list.
        string list = Directory.GetFiles(_folder.File("cloud"), List, SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)!;
        return name == List ? list : Path.Combine(Path.GetDirectoryName(list)!, $"{JsonNode.Parse(File.ReadAllText(list))!["Now"]![name]}.json");
    }
}

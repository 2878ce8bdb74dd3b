using Corvalis.Brambleton.Offline;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton.Tests;

/// <summary>Two machines of one player live a week in turns, and each day brings a letter, a friend's gift, a code and a claim.</summary>
public sealed class SharedWeekTests : IDisposable
{
    static readonly DateTime Monday = new(2026, 5, 4, 8, 0, 0);

    readonly TemporaryFolder _folder = new();

    /// <summary>What this town has had so far, and what it had when its latest copy was sent.</summary>
    HashSet<string> _had = [], _sent = [];

    public SharedWeekTests() => Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", _folder.File("shared"));

    public void Dispose()
    {
        Environment.SetEnvironmentVariable("BRAMBLETON_DOCUMENTS", null);
        _folder.Dispose();
    }

    /// <summary>One of them is killed, and what it had since its last copy is still to be had. All else comes once.</summary>
    [Fact]
    public void EverythingComesOnce()
    {
        const int Killed = 5, Closed = 9;

        for (int visit = 0; visit < 14; visit++)
        {
            string machine = visit % 2 == 0 ? "here" : "there";
            using (var run = SharedGardenTests.Start(_folder.File(machine), Monday.AddHours(12 * visit)))
            {
                if (LocalDB.loginState != UserLoginState.Google) SharedGardenTests.LogIn(run);
                if (visit is not (0 or Killed + 1)) SharedGardenTests.Choose(run, isCloud: true); // then the latest copy is his own
                run.Until(static () => LocalDB.CloudDataDownloaded && !QVSaveLoad.firestoreGameDataRequesting);
                TakeAll(run, day: visit / 2);
                if (visit == Killed) Keep("shared", machine);
                else if (visit == Closed) Leave(run);
                else Send(run);
            }
            if (visit == Killed) BringBack("shared", machine);
        }
        string[] all = [.. _had.Select(static it => it.Split(' ')[0])];
        Assert.Equal((2, 7), (all.Count(static it => it == "code"), all.Count(static it => it == "chest")));
        Assert.True(all.Count(static it => it == "letter") > 4 && all.Count(static it => it == "friend") > 3 && all.Count(static it => it == "gift") > 20, string.Join('\n', _had));
    }

    void TakeAll(GameRun run, int day)
    {
        Currencies.Credit(CurrencyID.Emblems, 10); // nobody is asked about a town with nothing in it
        RequestSocialInit(isMask: false, null);
        RequestGetFriendList(null);
        run.Step(10);
        Assert.Equal(Had("friend").Concat(["Hob", "Pip", "Olive", "Somebody", "Shelley"]).Order(), MyFriendDic.Keys.Order());
        Assert.Equal(Had("gift").Length, GoodsShipManager.GetPerfabNameFromGoodsShip().Count(static it => it == "Element_Friend_Honeydew_1"));

        string[] gifts = [.. MsgGiftList];
        var book = FriendGoods.Expect(gifts);
        RequestBatchHandleGift(TakeGifts, gifts, (isDone, _, count) => book(isDone ? count : 0));
        foreach (string friend in gifts) Note($"gift {friend} {day}");
        if (MsgInviteDic.Keys.FirstOrDefault() is { } guest)
        {
            RequestAcceptFriend(guest, null);
            Note($"friend {guest}");
        }
        Globals.RequestMailData(null);
        run.Step(10);
        foreach (var letter in Globals.mailDataList.FindAll(static it => it.HasGoods && it.mailCategory == MailCategory.Default))
            MailGoods.Throw(letter, isGone => Note($"letter {(isGone ? letter.mailId : "nobody has")}"));
        if (day % 3 == 1)
            foreach (string code in (string[])["GOODMORNING", "SLEEPYHEAD"])
                OrrinCloud.Instance.DeleteCDKey("", code, answer => { if (answer!.Contains("200")) Note($"code {code}"); });
        run.Step(10);
        DailyTaskSystem.DailyTasks.ForEach(static task => task.ForceComplete());
        if (DailyTaskSystem.CanReceiveChest)
        {
            DailyTaskSystem.ReceiveChest(CommonUISystem.Instance.mainPanel.SceneObject.GetAll<Widget>().First());
            Note($"chest {day}");
        }
        run.Step(60);
    }

    void Note(string deed) => Assert.True(_had.Add(deed), $"{deed} comes twice.");

    string[] Had(string kind) => [.. _had.Where(it => it.StartsWith($"{kind} ")).Select(static it => it.Split(' ')[1])];

    void Send(GameRun run)
    {
        SharedGardenTests.Upload(run);
        _sent = [.. _had];
    }

    /// <summary>The window is closed: the game sends a copy by itself, and then it ends.</summary>
    void Leave(GameRun run)
    {
        Game.Close();
        run.Until(static () => FrameLoop.HasEnded);
        _sent = [.. _had];
    }

    /// <summary>A killed game leaves its disks as they are in that moment.</summary>
    void Keep(params string[] disks)
    {
        QVSyncManager.Instance!.Flush();
        foreach (string disk in disks) Copy(_folder.File(disk), _folder.File($"{disk} then"));
    }

    void BringBack(params string[] disks)
    {
        foreach (string disk in disks)
        {
            Directory.Delete(_folder.File(disk), recursive: true);
            Directory.Move(_folder.File($"{disk} then"), _folder.File(disk));
        }
        _had = [.. _sent];
    }

    static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}

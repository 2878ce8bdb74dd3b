/*
 * Plays through the social side of the offline game, which covers friends, gifts, likes, help,
 * cards, letters and codes, over days that the tests choose. Wake opens the game on the same
 * folder at a given day, and Meet must follow before friends or gifts are looked at. Requests are
 * answered only while the game steps, so the helpers ask, step and then return what the callback
 * has left. Restarts within a test check that things taken stay taken and that nothing is given
 * twice.
 */
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton.Tests;

public sealed class NeighbourTests : IDisposable
{
    /// <summary>
    /// Day 0 of each test. Wake counts its days and minutes from here, in UTC.
    /// </summary>
    static readonly DateTimeOffset FirstDay = new(2026, 5, 4, 9, 0, 0, TimeSpan.Zero);

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>Two weeks with them, two weeks away, and a restart each day: nothing comes twice, and nothing is lost.</summary>
    [Fact]
    public void GiftsLikesAndHelpArriveOnceEach()
    {
        var gifts = new Dictionary<string, int>();
        List<string> post = [];
        int likes = 0, helps = 0, gaps = 0;
        // Days 0 to 13 and then day 27, which makes fifteen starts.
        for (int day = 0; day < 28; day = day == 13 ? 27 : day + 1)
        {
            using var game = Wake(day);
            int letters = LocalDB.LocalMailList.Count;
            Meet(game);
            // However many likes have come, they make one letter; without new ones there is none.
            Assert.Equal(letters + (LikesCount > likes ? 1 : 0), LocalDB.LocalMailList.Count);
            (letters, likes) = (LocalDB.LocalMailList.Count, LikesCount);

            // Copied, because taking the gifts empties the list itself.
            string[] waiting = [.. MsgGiftList];
            foreach (string friend in waiting) gifts[friend] = gifts.GetValueOrDefault(friend) + 1;
            Assert.Equal(waiting.Length, AskGifts(game, TakeGifts, waiting));
            // Asking for the same gifts again must take none, and meeting the friends once more
            // must bring back neither gifts nor letters.
            Assert.Equal(0, AskGifts(game, TakeGifts, waiting));
            Assert.Empty(MsgGiftList);
            Meet(game);
            Assert.Empty(MsgGiftList);
            Assert.Equal(letters, LocalDB.LocalMailList.Count);

            post.AddRange(TakeLetters(game));
            Assert.Empty(TakeLetters(game));

            if (MsgHelpDic.Count > 0)
            {
                string friend = MsgHelpDic.Keys.First();
                // The first help counts. A second one for the same friend is refused with code 1.
                Assert.Equal((true, 0), Help(game, friend));
                Assert.Equal((false, 1), Help(game, friend));
                helps++;
            }
            else gaps++;
        }
        Assert.True(gifts["Olive"] > 12 && gifts["Hob"] > gifts["Somebody"], string.Join(' ', gifts));
        Assert.True(likes > 5 && helps > 10 && gaps == 0, $"{likes} likes, {helps} helps");
        // The order matters as well as the content: the letters are collected start by start, in
        // the order in which they are taken.
        Assert.Equal(["welcome", "from Hob", "hello", "from Pip", "from Olive", "from Somebody", "from Shelley", "soup 20604"], post);
    }

    /// <summary>Their band tells its story from the third week on: each letter once and in its turn, never two on a day, and none is missed by whoever was away.</summary>
    /// <param name="wasAhead">Whether one start had a clock that was two months ahead.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheBandWritesOnQuietDays(bool wasAhead)
    {
        List<string> post = [];
        // Day 30 is followed by day 39, so he is away for a while in the middle of the story.
        for (int day = 0; day < 90; day += day == 30 ? 9 : 1)
        {
            // Read here may bring a letter from day 90. It goes into the post like the others, so
            // the story must go on from there without a gap or a repetition when the clock is back
            // at day 30.
            if (wasAhead && day == 30) Read(day + 60);
            // Nothing may come before day 20, and at most one letter on a day after that.
            Assert.InRange(Read(day), 0, day < 20 ? 0 : 1);
        }
        Assert.Equal(Enumerable.Range(1, 27).Select(static i => $"practice {i}"), post);

        int Read(int day)
        {
            using var game = Wake(day);
            Meet(game);
            string[] practice = Array.FindAll(TakeLetters(game), static it => it.StartsWith("practice"));
            post.AddRange(practice);
            return practice.Length;
        }
    }

    /// <summary>He may take ten a day, and the others wait for tomorrow.</summary>
    [Fact]
    public void OnlyGiftsThatCanBeTakenAreNews()
    {
        using var game = Wake(0);
        Meet(game);
        // Sets aside the messages that are no gifts. Twenty more gifts then join those already
        // waiting, yet all gifts together may add only 10 to the count.
        int others = MessageCount - MsgGiftList.Count;
        MsgGiftList.AddRange(Enumerable.Range(1, 20).Select(static i => $"{i}"));
        Assert.Equal(others + 10, MessageCount);
    }

    /// <summary>
    /// Covers those who asked him, those he asks in one go, and one who has to be asked twice.
    /// </summary>
    [Fact]
    public void WhoeverIsAskedAnswersInTheEnd()
    {
        using (var game = Wake(0))
        {
            Meet(game);
            Assert.Equal(["Hob", "Pip", "Olive", "Somebody", "Shelley"], MyFriendDic.Keys);
            Assert.Equal(["Marmaduke", "Drizelda"], MsgInviteDic.Keys);
            RequestAcceptFriend("Marmaduke", null);
            RequestDeclineFriend("Drizelda", null);
            game.Step(3);
            Assert.True(IsMyFriend("Marmaduke") && MsgInviteDic.Count == 0);
            HashSet<string> strangers = [];
            for (int i = 0; i < 3; i++)
            {
                RequestGetRecommendFriendList(null);
                game.Step(3);
                // Add returns true only for a name not yet in the set, so counting also collects.
                // Three rounds of four bring 4, 4 and 1 new names, nine in all.
                Assert.Equal((4, i == 2 ? 1 : 4), (RecommendFriendDic.Count, RecommendFriendDic.Keys.Count(strangers.Add))); // each time others
            }
            RequestBatchInvite(strangers, null);
            game.Step(3);
        }
        using (var game = Wake(1))
        {
            Meet(game);
            // Five from the start, Marmaduke, and eight of the nine strangers.
            Assert.Equal(14, MyFriendDic.Count); // Madam Goose says no at first
            RequestInviteFriend("Goose", null);
            game.Step(3);
        }
        using (var game = Wake(2))
        {
            Meet(game);
            Assert.True(IsMyFriend("Goose"));
        }
    }

    /// <summary>They meet while the player's clock is a year ahead.</summary>
    [Fact]
    public void NobodyWaitsAYearForHisFriends()
    {
        // The first meeting is dated a year ahead, and then the clock goes back to day 0. Dates
        // noted at that meeting must not hold up likes, gifts or requests until the year is over.
        using (var game = Wake(365)) Meet(game);
        for (int day = 0; day < 14; day++)
        {
            using var game = Wake(day);
            Meet(game);
            if (day == 13) Assert.True(LikesCount > 1 && MsgGiftList.Count > 1 && MsgInviteDic.Count > 2, $"{LikesCount} likes, {MsgGiftList.Count} gifts, {MsgInviteDic.Count} at the gate");
        }
    }

    /// <summary>The cloud strikes a gift off, and the game is gone before it hears of it; or it is gone before it has asked.</summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void AGiftOutlivesACut(bool wasAsked, int honeydew)
    {
        using (var game = Wake(0))
        {
            Meet(game);
            string friend = MsgGiftList[0];
            // The gift is noted on this side before the cloud is asked. If the game ends in
            // between, the note is what lets Settle find out later whether the gift was struck
            // off.
            FriendGoods.Expect(friend);
            if (wasAsked) RequestAcceptGift(friend, null);
            game.Step(3);
        }
        for (int i = 0; i < 2; i++)
        {
            using var game = Wake(0);
            Meet(game);
            // Settling twice in a run, and again after a restart, must leave the same count: one
            // honeydew if the cloud had been asked, otherwise none.
            FriendGoods.Settle();
            FriendGoods.Settle();
            Assert.Equal(honeydew, CountHoneydew());
        }
    }

    /// <summary>
    /// The request is made at nine and looked at again at ten, after a restart. The helper has to
    /// be one of his friends.
    /// </summary>
    [Fact]
    public void AFriendHelpsWithinTheHour()
    {
        using (var game = Wake(0))
        {
            Meet(game);
            RequestFriendHelp("Hill_1", 3, 5, null);
            game.Step(3);
        }
        using (var game = Wake(0, minutes: 60))
        {
            Meet(game);
            Assert.Equal(("Hill_1", 3, true), (SelfTaskHelpData!.QuestID, SelfTaskHelpData.NeedCount, SelfTaskHelpData.HelpCompleted));
            Assert.True(IsMyFriend(SelfTaskHelpData.HelpUid));
        }
    }

    /// <summary>His card tells as much as a neighbour's, and whoever is greeted becomes a friend.</summary>
    [Fact]
    public void SomebodyFromTheRanksCanBecomeAFriend()
    {
        // A rank's key and a place in it, joined by a slash.
        const string Rival = "Sakura1772928/3";

        SaveData_RankUserExtraInfo? card = null;
        using (var game = Wake(0))
        {
            Meet(game);
            foreach (string id in (string[])["Hob", Rival])
            {
                Feast.Festival.RequestProfile(id, it => card = it);
                game.Step(3);
                // The tag must be one that can be shown, neither empty nor the bare id.
                Assert.True(card is { friendTag: not (null or "" or Rival), likeCount: > 0, friendCount: > 0 });
            }
            RequestInviteFriend(Rival, null);
            game.Step(3);
        }
        using (var game = Wake(1))
        {
            Meet(game);
            // The card was read the day before, so name, tag, power and number of friends must be
            // the same after a restart, now that he is a friend.
            Assert.Equal(card!.campName, MyFriendDic[Rival].Name);
            SaveData_RankUserExtraInfo? friend = null;
            RequestGetUserBaseInfo(Rival, it => friend = it);
            game.Step(3);
            Assert.Equal((card.friendTag, card.elfPower, card.friendCount), (friend!.friendTag, friend.elfPower, friend.friendCount));
            Assert.Equal(1, AskGifts(game, SendGifts, [Rival]));
            Assert.NotEmpty(TakeLetters(game));
        }
    }

    /// <summary>Cards have tags to copy, also those of players whom one has only met on ranks. Some of those have the same name.</summary>
    [Fact]
    public void WhoeverHasATagIsFoundByIt()
    {
        const string Ranks = "Sakura1772928", Festival = "Patrick1774137", Newcomer = "NewComerUndead_x";

        using var game = Wake(0);
        Meet(game);
        // Both ranks are set up first, so that their players exist before their cards are asked
        // for.
        CloudFunction.Call("rank-init", new() { ["key"] = Ranks });
        CloudFunction.Call("festivalrank-init", new() { ["key"] = Festival });
        LocalDB.NewComerRankUserInfoDic = new Dictionary<string, SaveData_RankUserExtraInfo> { [Newcomer] = new() { campName = "Hill", friendTag = "aB3" } };
        // Marmaduke, nineteen places in each of two ranks and the newcomer make forty ids. Each
        // tag must lead back to its own id, even where names are shared.
        foreach (string id in (string[])["Marmaduke", .. Enumerable.Range(0, 19).SelectMany(static place => new[] { $"{Ranks}/{place}", $"{Festival}/{place}" }), Newcomer])
        {
            SaveData_RankUserExtraInfo? card = null;
            Feast.Event.RequestProfile(id, it => card = it);
            game.Step(3);
            FriendData? found = null;
            RequestSearchFriend(card!.friendTag!, (it, _) => found = it);
            game.Step(3);
            Assert.Equal(id, found?.UID);
        }
    }

    /// <summary>They belong to the town, and so does what they have written.</summary>
    [Fact]
    public void WhoeverLogsInAndOutKeepsHisFriendsAndLetters()
    {
        using var game = Wake(0);
        Meet(game);
        RequestAcceptFriend("Marmaduke", null);
        game.Step(3);
        Assert.Equal(["welcome"], TakeLetters(game));
        foreach (var account in (UserLoginState[])[UserLoginState.Google, UserLoginState.Anonymous, UserLoginState.FB])
        {
            SharedGardenTests.SignIn(account);
            game.Step(100);
            Meet(game);
            // The five first friends and Marmaduke, and Drizelda still at the gate. Each change of
            // account must leave these numbers alone, and must not bring the welcome again.
            Assert.Equal((6, 1), (MyFriendDic.Count, MsgInviteDic.Count));
            Assert.Empty(TakeLetters(game));
        }
    }

    /// <summary>
    /// The test asks for the letters only once. After the change of language, the one letter in the
    /// list must have its new title within five steps.
    /// </summary>
    [Fact]
    public void TheirLettersFollowTheLanguage()
    {
        using var game = Wake(0);
        Globals.RequestMailData(null);
        game.Step(5);
        string english = Assert.Single(Globals.mailDataList).Title;
        LanguageManager.CurrentLangaugeCode = "de";
        game.Step(5);
        string german = Assert.Single(Globals.mailDataList).Title;
        Assert.Equal(Terms.Find("Letter/Welcome"), german);
        Assert.NotEqual(english, german);
    }

    /// <summary>In each language, and however it is typed.</summary>
    [Theory]
    [InlineData("Letter/Neighbours/Text", "GOOD MORNING", "Good morning!")]
    [InlineData("Letter/Council/Text", "SLEEPYHEAD", "sleepyhead ")]
    public void LettersTellOfCodesThatWorkOnce(string letter, string code, string typed)
    {
        using var game = Wake(0);
        foreach (var (_, language) in LanguageManager.LocalizedLanguageNameToCode)
        {
            LanguageManager.CurrentLangaugeCode = language;
            // The code has to stand in each translation unchanged, as it is what the player types.
            Assert.Contains(code, Terms.Find(letter));
        }
        game.Step(60); // the post is asked in each of them
        List<string> answers = [];
        // Verifying alone doesn't use a code up: the typed form is still accepted by the next
        // call, and only then does the third answer 202. Thirteen characters reach just to the end
        // of the status, so the rest of an answer isn't compared.
        OrrinCloud.Instance.VerifyCDKey("", code, it => answers.Add(it![..13]));
        OrrinCloud.Instance.DeleteCDKey("", typed, it => answers.Add(it![..13]));
        OrrinCloud.Instance.VerifyCDKey("", code, it => answers.Add(it![..13]));
        game.Step(3);
        Assert.Equal(["{\"status\":200", "{\"status\":200", "{\"status\":202"], answers);
    }

    /// <summary>What lies in it goes over there, but not into the first lessons.</summary>
    [Fact]
    public void SomebodyWritesWhenTheIslandIsOpen()
    {
        using (var game = Wake(0))
        {
            // The island's flag is already set, but the letter has to wait while this lesson is
            // pending. Once it is done, the letter comes in the same run.
            UI_TutorManager.UpdateTutorState(TutorStep.Tip_DemonIsland_DemonShip1, isPending: true);
            LocalDB.SetFlag(Consts.DIM_CompleteDragonPower, true);
            Assert.Equal(["welcome"], TakeLetters(game));
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip1);
            Assert.Equal(["island"], TakeLetters(game));
            Assert.Equal(["DI_Item_Vigor_1", "DI_Item_Vigor_1"], Happening.Of(MailCategory.DemonIsland)!.Coming.Select(static it => it.prefabName));
        }
        using (var game = Wake(1)) Assert.Empty(TakeLetters(game));
    }

    /// <summary>There is no room for the world's own files; then there is again, and the game begins anew.</summary>
    [Fact]
    public void WhatWasTakenFromAFullDiskIsntGivenTwice()
    {
        string cloud = _folder.File("cloud");
        using (var game = Wake(0))
        {
            if (Directory.Exists(cloud)) Directory.Delete(cloud, recursive: true);
            // A file now has the folder's name, so nothing can be written beneath it.
            File.WriteAllText(cloud, "in the way");
            Meet(game);
            Assert.Equal(["welcome"], TakeLetters(game));
            Assert.Equal(MsgGiftList.Count, AskGifts(game, TakeGifts, [.. MsgGiftList]));
            game.TakeErrors();
        }
        File.Delete(cloud);
        using (var game = Wake(0))
        {
            Meet(game);
            // What was taken could not be noted in the cloud's folder, so it must be known from
            // elsewhere in the player's folder.
            Assert.Empty(MsgGiftList);
            Assert.Empty(TakeLetters(game));
        }
    }

    /// <summary>Older games have kept all of it in files of the machine. It is taken over once, also by a town that another machine has brought since.</summary>
    [Fact]
    public void WhatOlderGamesHaveWrittenDownIsTakenOver()
    {
        Directory.CreateDirectory(_folder.File("cloud"));
        // Whole days since the Unix epoch, the form in which the old files count; the cast drops
        // the hours.
        int today = (int)(FirstDay.UtcDateTime - DateTime.UnixEpoch).TotalDays;
        File.WriteAllText(_folder.File("codes.txt"), "SLEEPYHEAD\n");
        File.WriteAllText(_folder.File("cloud/letters.json"), $$"""{"Began":{{today - 1}},"LastVisit":{{today - 1}},"Thrown":["welcome"]}""");
        // Two accounts, each with its own file, have to end up in one town. Goose has been a
        // friend for three days and so has a letter due, while Otto's empty entry makes him no
        // friend. The four dollar signs let the JSON keep its runs of up to three braces.
        foreach (var (account, day, friend) in ((string, int, string)[])[("google", today, "Pip"), ("0a1b", today - 3, "Goose")])
            File.WriteAllText(_folder.File($"cloud/neighbours-{account}.json"), $$$$"""{"Began":{{{{day}}}},"LikesUntil":{{{{day}}}},"People":{"{{{{friend}}}}":{"Friends":"2026-05-01T00:00:00"},"Otto":{}}}""");
        // The second run finds the old files already taken over, and must neither repeat the
        // letter nor forget the friends or the used code.
        for (int run = 0; run < 2; run++)
        {
            using var game = Wake(0);
            Meet(game);
            Assert.Equal(["Goose", "Pip"], MyFriendDic.Keys.Order());
            Assert.Equal(run == 0 ? ["from Goose"] : [], TakeLetters(game));
            string? answer = null;
            OrrinCloud.Instance.VerifyCDKey("", "SleepyHead", it => answer = it);
            game.Step(3);
            Assert.Equal("""{"status":202}""", answer);
        }
        Assert.Empty(Directory.GetFiles(_folder.Path, "*.json", SearchOption.AllDirectories));
        Assert.False(File.Exists(_folder.File("codes.txt")));
    }

    /// <summary>
    /// The clock is set before mail and server time are loaded, so that both see the chosen day.
    /// The cloud's results are connected before the first step, in which answers may already come.
    /// The caller disposes the game.
    /// </summary>
    OfflineGame Wake(int day, int minutes = 0)
    {
        var game = new OfflineGame(_folder.Path);
        Clock.Set(FirstDay.AddDays(day).AddMinutes(minutes));
        LocalDB.LoadLocalMailData();
        LocalDB.RequestServerPDTTime();
        VantorSdkListener.OnCloudFunctionResult += CloudFunction.Take;
        game.Step();
        return game;
    }

    /// <summary>
    /// No answer leaves null, which fails the check just as false does.
    /// </summary>
    static void Meet(OfflineGame game)
    {
        bool? isThere = null;
        RequestSocialInit(isMask: false, answer => isThere = answer);
        RequestGetFriendList(null);
        game.Step(3);
        Assert.True(isThere);
    }

    /// <summary>
    /// Returns how many gifts were dealt with. A result of -1 means that no answer came, which is
    /// not the same as 0.
    /// </summary>
    static int AskGifts(OfflineGame game, int type, string[] friends)
    {
        int done = -1;
        RequestBatchHandleGift(type, friends, (_, _, count) => done = count);
        game.Step(3);
        return done;
    }

    /// <summary>
    /// Counts what has really been delivered, in the goods ship, and not what the cloud says.
    /// </summary>
    static int CountHoneydew() => GoodsShipManager.GetPerfabNameFromGoodsShip().Count(static it => it == "Element_Friend_Honeydew_1");

    /// <summary>
    /// Takes each letter that has goods and returns the ids. FindAll makes a list of its own, so
    /// letters may leave the mail meanwhile. One that isn't gone is entered as "nothing", which
    /// spoils the comparison in the test, and the steps before the return leave time for late
    /// callbacks.
    /// </summary>
    static string[] TakeLetters(OfflineGame game)
    {
        Globals.RequestMailData(null);
        game.Step(5);
        List<string> taken = [];
        foreach (var letter in Globals.mailDataList.FindAll(static it => it.HasGoods))
            MailGoods.Throw(letter, isGone => taken.Add(isGone ? letter.mailId : "nothing"));
        game.Step(20);
        return [.. taken];
    }

    /// <summary>
    /// Without an answer the outcome stays (false, 0), which neither a help that counts nor a
    /// refused one gives.
    /// </summary>
    static (bool Helped, int Code) Help(OfflineGame game, string friend)
    {
        (bool, int) outcome = default;
        RequestHelpTask(friend, (call, code) => outcome = (call is not null, code));
        game.Step(3);
        return outcome;
    }
}

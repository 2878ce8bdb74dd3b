using System.Text;

namespace Corvalis.Brambleton.Tests;

public sealed class LetterTests : IDisposable
{
    const string Letter = """{"7":{"efrom":"Olive","emails":{"eTitle":"a","eContent":"b"},"goods":[{"goods_type":"3","goods_id":"","goods_num":"5"}]}}""";

    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>The post says whether it has thrown the letter away, or its answer is lost. Later, the player starts anew and looks what there is, twice.</summary>
    /// <param name="answers">One for each tap: yes, no or silence.</param>
    /// <param name="isThere">Whether the post has really kept it.</param>
    [Theory]
    [InlineData("y", false, 5)]
    [InlineData("n", false, 0)] // somebody else was faster
    [InlineData("s", false, 5)]
    [InlineData("s", true, 0)]
    [InlineData("sn", false, 5)]
    [InlineData("nsy", false, 5)]
    public void ItPaysOnce(string answers, bool isThere, int dew)
    {
        Play(post =>
        {
            post.Delivers = true;
            Look(post);
            foreach (char answer in answers)
            {
                post.Answer = answer;
                Assert.True(MailGoods.Throw(Globals.mailDataList[0], static _ => { }));
                Assert.False(MailGoods.Throw(Globals.mailDataList[0], static _ => { }));
                post.Game!.Step(5);
            }
        });
        for (int i = 0; i < 2; i++)
            Play(post =>
            {
                post.Delivers = isThere;
                Look(post);
                Assert.Equal(dew, Currencies.Premium);
            });
    }

    /// <summary>What comes for an event that isn't on, or behind a link, has to wait; all else can be taken at once. The only letter is open already.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    [InlineData(2, true, true)]
    [InlineData(3, false)]
    [InlineData(5, false)] // a link
    [InlineData(6, true)]
    public void WhatCantBeTakenStays(int category, bool canTake, bool isLastHour = false) => Play(post =>
    {
        if (isLastHour)
        {
            long now = LocalDB.GetServerSecTimeNow();
            int version = LocalDB.GetCurrentVersionCode(update: false);
            (Feast.Event.Current, Feast.Event.Info) = (EventLevelID.Undead, new(EventLevelID.Undead, now - 9000, now + 3600) { RankEndSecTime = now - 10, OpenVersionCode = version });
        }
        post.Delivers = true;
        post.Category = category;
        Look(post);
        UIManager.Instance.OpenUIPanel(UIPanelMail.Path);
        post.Game!.Step(60);
        Assert.Equal(canTake, Finger.TryPress("UI/Claim"));
        post.Game.Step(30);
        Assert.Equal(canTake ? 5 : 0, Currencies.Premium);
        Assert.Equal(canTake, Globals.mailDataList[0].hasRead);
    });

    /// <summary>New letters would lie below weeks of old ones, and in a garden that has kept some, they do.</summary>
    [Fact]
    public void WhoseGiftWasTakenIsGoneTheNextTime()
    {
        Play(post =>
        {
            string end = MailData.Write(Clock.LocalDate.AddDays(59));
            LocalDB.AddLocalEmail("Dialogs/FriendLetter", "UI/Mail/MailLittleLike", ["1", "Moss"], "", end, Globals.MailFromType.Normal);
            LocalDB.LocalMailList.Add(new() { mailCategory = MailCategory.Local, mailId = "6", mailEndTime = end, hasRead = true });
            LocalDB.UpdateLocalMailData();
            (post.Delivers, post.End) = (true, $"{new DateTimeOffset(Clock.UtcDate.AddDays(59)).ToUnixTimeSeconds()}");
            Look(post);
            Assert.True(MailGoods.Throw(Globals.mailDataList[0], static _ => { }));
            post.Game!.Step(30);
        });
        Play(post =>
        {
            LocalDB.LoadLocalMailData();
            Look(post);
            Assert.Equal(["Dialogs/FriendLetter"], Globals.mailDataList.Select(static it => it.mailTitle));
        });
    }

    /// <summary>Which letter comes first is asked only while there is a choice between new ones.</summary>
    [Fact]
    public void WhoeverHasTakenAllIsntAskedWhichOneFirst() => Play(post =>
    {
        (post.Delivers, post.HasTwo) = (true, true);
        Look(post);
        var panel = UIManager.Instance.OpenUIPanel(UIPanelMail.Path);
        post.Game!.Step(60);
        Assert.NotNull(Interface.FindText("UI/Mail/Pick"));
        Finger.Press("UI/Mail/TakeAll");
        post.Game.Step(30);
        Assert.Equal((10, false), (Currencies.Premium, (bool)Interface.FindText("UI/Mail/Pick")));
        UIManager.Instance.CloseUIPanel(panel!);
        post.Game.Step(60);
        UIManager.Instance.OpenUIPanel(UIPanelMail.Path);
        post.Game.Step(60);
        Assert.Null(Interface.FindText("UI/Mail/Pick"));
    });

    /// <summary>Whoever has asked hears of it all the same, and what the letter brings is harmless.</summary>
    [Theory]
    [InlineData("-2147483648", "1")]
    [InlineData("-3", "99999999999999")]
    [InlineData("-3", "-99999999999999")]
    public void ImpossibleNumbersDontStopTheMailbox(string count, string end) => Play(post =>
    {
        (post.Delivers, post.Count, post.End) = (true, count, end);
        bool isAnswered = false;
        Globals.RequestMailData(() => isAnswered = true);
        post.Game!.Step(5);
        Assert.True(isAnswered);
        Assert.Equal(count == "-3" ? 3 : 1, Assert.Single(Globals.mailDataList).goodsList![0].goodsCount);
    });

    /// <summary>What the game writes is read in the player's language, also when it was another one then.</summary>
    [Fact]
    public void LettersOfTheGameFollowTheLanguage()
    {
        Play(static _ =>
        {
            ScriptLocalization.Load("en");
            LocalDB.AddLocalEmail("Dialogs/FriendLetter", "UI/Mail/MailLittleLike", ["1", "Neighbour/Olive", "Moss"], "", MailData.Write(Clock.LocalDate.AddDays(1)), Globals.MailFromType.Normal);
        });
        Play(static _ =>
        {
            ScriptLocalization.Load("de");
            LocalDB.LoadLocalMailData();
            var letter = Assert.Single(LocalDB.LocalMailList);
            Assert.Equal((Terms.Find("Dialogs/FriendLetter"), Terms.Say("UI/Mail/MailLittleLike", 1, $"{Terms.Find("Neighbour/Olive")}, Moss")), (letter.Title, letter.Content));
            Assert.DoesNotContain("heart", letter.Content);
        });
    }

    void Play(Action<ScriptedPost> deeds)
    {
        using var game = new HeadlessGame("....", _folder.Path, isHome: true);
        var post = new ScriptedPost { Game = game };
        OrrinHttpHelper.Home = post;
        deeds(post);
        game.Step(10);
    }

    static void Look(ScriptedPost post)
    {
        Globals.RequestMailData(null);
        post.Game!.Step(5);
    }

    sealed class ScriptedPost : IWebTransport
    {
        public HeadlessGame? Game { get; init; }
        public bool Delivers { get; set; }
        public bool HasTwo { get; set; }
        public char Answer { get; set; } = 'y';
        public int Category { get; set; }
        public string Count { get; set; } = "5";
        public string End { get; set; } = "";

        public Task<byte[]?> Send(WebRequest request)
        {
            string letters = Delivers ? Letter.Replace("\"efrom\"", $"\"category\":{Category},\"end_time\":\"{End}\",\"efrom\"").Replace("\"5\"", $"\"{Count}\"") : "{}";
            if (HasTwo) letters = letters[..^1] + letters.Replace("\"7\"", ",\"8\"")[1..];
            string? answer = request.Url.Contains("getEmailInfo") ? $$"""{"status":1,"data":{{letters}}}""" : Answer == 's' ? null : $$"""{"status":{{(Answer == 'y' ? 1 : 0)}}}""";
            return Task.FromResult(answer is null ? null : Encoding.UTF8.GetBytes(answer));
        }
    }
}

/*
 * Plays the game without a screen to check that offers open, pay out and run out when they should.
 * Begin starts a run on the test's folder and must come before anything that touches the game.
 * Place puts the offer there, Open shows it, and TakeNext taps its buttons through Press. Each of
 * these lets frames pass, since windows need them to react. ComeAgain, in another part of the
 * class, ends the run and begins a new one on the same folder, so whatever holds after it has been
 * saved and loaded.
 */
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody takes whatever an offer has, as its buttons say it, and comes back each day until there is nothing left.</summary>
public sealed partial class OfferTests : IDisposable
{
    /// <summary>
    /// Bounds the buying loop. The kept chair alone is paid 1 + 1 + 7 * 7 = 51 times, one payment a
    /// pass at most, and days of waiting come on top.
    /// </summary>
    const int Patience = 80;

    /// <summary>Offers that share a button, by their tabs.</summary>
    static readonly Dictionary<string, UIPanel_BillingGroup.BillingGroupType> Pages = new()
    {
        ["three days"] = UIPanel_BillingGroup.BillingGroupType.ThreeDaysPack,
        ["own packs"] = UIPanel_BillingGroup.BillingGroupType.BoosterPack,
        ["sale of the month"] = UIPanel_BillingGroup.BillingGroupType.BlackFriday,
        ["small guests"] = UIPanel_BillingGroup.BillingGroupType.ValueBPElfPack,
        ["grown guests"] = UIPanel_BillingGroup.BillingGroupType.BPElfPack,
        ["guest boxes"] = UIPanel_BillingGroup.BillingGroupType.BPElfShop,
        ["kept chair"] = UIPanel_BillingGroup.BillingGroupType.WelcomeBack,
        ["for dew"] = UIPanel_BillingGroup.BillingGroupType.DiamondShop,
    };

    /// <summary>
    /// xUnit makes a new instance for each case, so cases share no saved game, while all runs
    /// within one case do.
    /// </summary>
    readonly TemporaryFolder _folder = new();
    GameRun _run = null!;

    /// <summary>The day of January when he comes by, after how many hours it is over if nobody wants it, how often it is paid, and how much dew is in all of it.</summary>
    public static TheoryData<string, int, int, int, int> Offers => new()
    {
        { "breakfasts", 13, 0, 6, 18600 },
        { "newcomers", 13, 7 * 24, 1, 330 },
        { "three days", 10, 3 * 24, 1, 30 },
        { "own packs", 13, 5 * 24, 9, 2100 },
        { "shelf", 13, 14 * 24, 3, 460 },
        { "crate", 13, 12, 1, 0 },
        { "half-packed bag", 13, 24, 1, 120 },
        { "sale of the month", 1, 7 * 24, 1, 200 },
        { "small guests", 15, 7 * 24, 1, 0 },
        { "grown guests", 15, 7 * 24, 7, 0 },
        { "kept chair", 4, 7 * 24, 1 + 1 + 7 * (3 + 3 + 1), 100 + 7 * 3 * (300 + 500) },
    };

    /// <summary>Some offers share a panel: when one is over, another one takes its place.</summary>
    static Component? Shown => UIPanel_BillingGroup.OpenPage is var page && page ? page : UIManager.GetLastShowingUI();

    /// <summary>
    /// Looked up at each use, because a restart replaces the run; don't keep its result across
    /// ComeAgain.
    /// </summary>
    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    public void Dispose()
    {
        // The run goes before the folder it was started on. It is null if the test failed before
        // Begin had made one.
        _run?.Dispose();
        _folder.Dispose();
    }

    [Theory]
    [MemberData(nameof(Offers))]
    public void EachIsBoughtToItsEndAndIsTheSameAfterARestart(string offer, int day, int hours, int purchases, int dew)
    {
        // Both theories read the same rows, and this one has no use for the hours.
        _ = hours;
        Begin(Morning(day));
        Place(offer);
        for (int i = 0; i < Patience && Open(offer); i++)
        {
            bool isOverForToday = !TakeNext();
            // The day must pass before the restart, which takes its date from the clock as it
            // stands.
            if (isOverForToday) PassHours(24);
            // The first two passes restart in the middle of a day, so half-taken offers are loaded
            // again, too. Later only a new day does, which saves time.
            if (i <= 1 || isOverForToday) ComeAgain();
            else CloseAll();
        }
        // Fails as well if the loop has run out of patience with the offer still open.
        Assert.False(Open(offer));
        Assert.Equal((purchases, dew), (InnerMetrics.NumPurchasesMade, Currencies.Premium));
    }

    /// <summary>It closes while the player looks at it, and its button is gone.</summary>
    [Theory]
    [MemberData(nameof(Offers))]
    public void WhatNobodyWantsRunsOut(string offer, int day, int hours, int purchases, int dew)
    {
        _ = (purchases, dew);
        // Zero hours stand for an offer without an end, such as the breakfasts.
        if (hours == 0) return;
        Begin(Morning(day));
        Place(offer);
        Assert.True(Open(offer));
        var shown = Shown;
        // The window is left open on purpose: it has to go by itself.
        PassHours(hours);
        Assert.NotSame(shown, Shown);
        Assert.False(Open(offer));
    }

    /// <summary>A flower comes every other day. However late he comes by then, he still has the crate's twelve hours.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheCrateWaitsForTheFlowerThatPaysForIt(bool isAway)
    {
        Begin(Morning(13));
        // With savings left, the crate could be paid for at once and no window would name the days
        // to wait.
        Savings.SpendAll();
        Place("crate");
        Assert.True(Open("crate") && Press("Pocket money"));
        Assert.Contains(UIManager.GetLastShowingUI()!.SceneObject.GetAll<UILabel>(), static label => label.Text.Contains("in 2 days", StringComparison.Ordinal));
        CloseAll();
        if (isAway) ComeAgain(daysLater: 3);
        else PassHours(40);
        PassHours(11);
        Assert.True(Open("crate"));
        PassHours(1);
        Assert.False(Open("crate"));
    }

    /// <summary>What stands over the board follows the language, too.</summary>
    [Fact]
    public void ThePriceOverACrateIsInHisLanguage()
    {
        Begin(Morning(13));
        Place("crate");
        var bar = DrawnObject.GetDefObject(TemplateOf("crate")!)![0].GetProgressBar()!;
        string price = bar.Header;
        Assert.Contains("Pocket money", price);
        LanguageManager.CurrentLangaugeCode = "de";
        _run.Step(10);
        Assert.NotEqual(price, bar.Header);
    }

    /// <summary>Where much land sleeps, there is daylight in some packs. Fog has lifted since he last looked.</summary>
    [Fact]
    public void ACardShowsWhatComes()
    {
        Begin(Morning(13));
        UI_PrimaryPack_Btn.Progress = 2;
        Prefs.SetInt(Consts.PP_LastType, 1);
        Assert.Equal("Mystery_Egg_1_Nest", Look());
        ConsoleCommands.UnfogAll();
        // Fog takes some frames to lift, and the second look must come after that.
        _run.Step(600);
        Assert.Equal("Life_Orb_5_Root", Look());

        string Look()
        {
            UberShopSystem.OpenPremiumShop();
            _run.Step(60);
            var card = Scenes.Components.OfType<Component_Plume_PremiumMenuScrollItem>().Single(static it => it.Pack.StoreId == UI_PrimaryPack_Btn.Current!.BillingID);
            string thing = card.SceneObject.GetAll<UIPrize>().Single().Thing.GetDrawnObject()!.PrefabName;
            UIManager.Instance.CloseAllUI();
            _run.Step(60);
            return thing;
        }
    }

    /// <summary>Only after he had bought it did he see that it wasn't next year yet.</summary>
    [Theory]
    [InlineData("newcomers", 13)]
    [InlineData("three days", 10)]
    public void AClockThatWasAYearAheadKeepsNothingThatWasPaidFor(string offer, int day)
    {
        // 364 days are whole weeks, so the weekday stays the same when the clock goes back.
        const int Year = 52 * 7, Parts = 3;
        Begin(Morning(day).AddDays(Year));
        Assert.True(Open(offer) && TakeNext() && TakeNext());
        ComeAgain(daysLater: -Year);
        for (int part = 2; part <= Parts; part++)
        {
            // Passes whether the offer doesn't open or opens with nothing to take.
            Assert.False(Open(offer) && TakeNext()); // one a day
            ComeAgain(daysLater: 1);
            Assert.True(Open(offer) && TakeNext());
        }
    }

    /// <summary>
    /// He is claimed in 2028, then the clock returns to 2027. That day is refused, but 24 hours
    /// later he comes: a claim dated ahead costs one day, not a year.
    /// </summary>
    [Fact]
    public void TheNeighbourComesEachDayWhateverTheClockHasSaid()
    {
        Begin(Morning(13).AddYears(1));
        LocalDB.UpdateSubscribeState(state: true, isBuy: true);
        Assert.True(TidyNeighbour.ClaimToday());
        Clock.Set(Morning(13));
        Assert.False(TidyNeighbour.ClaimToday());
        PassHours(24);
        Assert.True(TidyNeighbour.ClaimToday());
    }

    static DateTimeOffset Morning(int day) => new(2027, 1, day, 8, 0, 0, TimeSpan.Zero);

    void Begin(DateTimeOffset now)
    {
        _run = new GameRun(_folder.Path);
        Savings.Inherit();
        OfflineWorld.Open(_folder.Path, _ => { });
        VantorSdk.Init();
        // Set before the frames in which the game loads, so that loading already sees this date.
        Clock.Set(now);
        _run.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        _run.Until(() => Game.IsPlayable);
        // Own packs need a pluck of 10. Each Begin sets it to 100 again, so a test that wants less
        // must set it after every restart.
        ConsoleCommands.SetDragonPower(100);
        ConsoleCommands.MeetOffers();
        _run.Step(60);
    }

    void PassHours(int hours)
    {
        ConsoleCommands.PassHours(hours);
        // Gives windows whose time is over the frames to close.
        _run.Step(120);
    }

    /// <summary>
    /// Null means that the offer has a button instead of a chest on the board; Place and Open both
    /// go by this.
    /// </summary>
    static string? TemplateOf(string offer) => offer switch
    {
        "crate" => "Element_GiftChest_Novice",
        "half-packed bag" => "Element_GiftChest_Customized_1",
        _ => null,
    };

    /// <summary>
    /// Call it once a test: a chest is saved with the board and is still there after a restart.
    /// </summary>
    void Place(string offer)
    {
        if (TemplateOf(offer) is { } chest) DrawnObject.CreateInFreeCell(chest);
        if (offer == "kept chair") ConsoleCommands.ComeBack();
        _run.Step(60);
    }

    bool Open(string offer)
    {
        if (offer == "three days") LocalDB.SetFlag(Consts.ThreeDaysNewbie_RewardReceivedC, true); // newcomers have three days of their own first
        if (TemplateOf(offer) is { } template)
        {
            var chest = DrawnObject.GetDefObject(template)?.Find(static it => it.OnAnyCell());
            if (!chest) return false;
            chest.SceneObject.Get<OfferChest>()!.Event_ChestClicked();
        }
        else
        {
            OfferButton button = offer switch
            {
                "breakfasts" => Hud.PrimaryPackBtn,
                "newcomers" => Hud.ThreeDaysNewbiePackBtn,
                "shelf" => Hud.EndlessTreasureBtn,
                _ => Hud.BillingGroupBtn,
            };
            // Brings the button up to date before its visibility is read below.
            button.CheckStatus();
            var pages = Hud.BillingGroupBtn.BillingGroupBtnItems.ToList();
            // Stays -1 for offers with a button of their own, which skips both the page check and
            // the tab.
            int page = Pages.TryGetValue(offer, out var kind) ? pages.FindIndex(item => item.BillingGroupType == kind) : -1;
            if (!button.SceneObject.Active || page >= 0 && !pages[page].IsOpen()) return false;
            button.Event_BtnClicked();
            _run.Step(60);
            // Tabs are matched to pages by position. Hidden ones count, or a closed page would
            // shift all that follow.
            if (page >= 0) UIManager.GetLastShowingUI()!.SceneObject.GetAll<UITab>(inactive: true).ElementAt(page).Tapped!();
        }
        _run.Step(180);
        return true;
    }

    /// <returns>False if there is nothing to tap today.</returns>
    bool TakeNext()
    {
        // What can be claimed goes before what costs something, so nothing is paid while a gift
        // waits.
        if (Press("Claim")) return true;
        if (Press("Pocket money"))
        {
            Assert.True(Press("Yes, please"));
            return true;
        }
        if (!Press("Choose")) return false;
        foreach (var thing in UIManager.GetLastShowingUI()!.SceneObject.GetAll<UICommonIconItem>()) thing.Tapped?.Invoke();
        // Choosing takes nothing yet, so it looks again for a button that does.
        return Press("Okay") && TakeNext();
    }

    /// <summary>
    /// Needs an open window. Only the start of the text has to match: "Pocket money" also finds
    /// "Pocket money: ???". Disabled and paper-toned buttons don't count.
    /// </summary>
    bool Press(string words)
    {
        var button = UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>()
            .FirstOrDefault(it => it.IsEnabled && it.Tone != Tokens.Paper && it.Text.StartsWith(words, StringComparison.Ordinal));
        if (!button) return false;
        button.Tapped!();
        _run.Step(180);
        return true;
    }

    /// <summary>No window holds him back, whatever he has done there.</summary>
    void CloseAll()
    {
        // Stops after eight windows, so that one which won't close fails the test instead of
        // hanging it.
        for (int i = 0; i < 8 && UIManager.HasUI; i++)
        {
            ConsoleCommands.SimulateAndroidBackButtonPress();
            _run.Step(120);
        }
        Assert.False(UIManager.HasUI);
    }
}

using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

/// <summary>Somebody takes whatever an offer has, as its buttons say it, and comes back each day until there is nothing left.</summary>
public sealed class OfferTests : IDisposable
{
    const int Patience = 80;

    static readonly DateTimeOffset Sunday = new(2027, 1, 10, 8, 0, 0, TimeSpan.Zero), Wednesday = Sunday.AddDays(3);

    readonly TemporaryFolder _folder = new();
    GameRun _run = null!;

    /// <summary>When each begins, after how many hours it is over if nobody wants it, how often it is paid, and how much dew is in all of it.</summary>
    public static TheoryData<string, bool, int, int, int> Offers => new()
    {
        { "breakfasts", true, 0, 6, 18600 },
        { "newcomers", true, 7 * 24, 1, 330 },
        { "three days", false, 3 * 24, 1, 30 },
        { "own packs", true, 5 * 24, 9, 2100 },
        { "shelf", true, 14 * 24, 3, 460 },
        { "crate", true, 12, 1, 0 },
        { "half-packed bag", true, 24, 1, 1000 },
    };

    /// <summary>Some offers share a panel: when one is over, another one takes its place.</summary>
    static Component? Shown => UIPanel_BillingGroup.OpenPage is var page && page ? page : UIManager.GetLastShowingUI();

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    public void Dispose()
    {
        _run?.Dispose();
        _folder.Dispose();
    }

    [Theory]
    [MemberData(nameof(Offers))]
    public void EachIsBoughtToItsEndAndIsTheSameAfterARestart(string offer, bool isMidweek, int hours, int purchases, int dew)
    {
        _ = hours;
        Begin(isMidweek ? Wednesday : Sunday);
        Place(offer);
        for (int i = 0; i < Patience && Open(offer); i++)
        {
            if (!TakeNext()) PassHours(24);
            CloseAll();
            if (i > 1) continue;
            var now = Clock.UtcDate;
            _run.Dispose();
            Begin(new(now, TimeSpan.Zero));
        }
        Assert.False(Open(offer));
        Assert.Equal((purchases, dew), (InnerMetrics.NumPurchasesMade, Currencies.Premium));
    }

    /// <summary>It closes while the player looks at it, and its button is gone.</summary>
    [Theory]
    [MemberData(nameof(Offers))]
    public void WhatNobodyWantsRunsOut(string offer, bool isMidweek, int hours, int purchases, int dew)
    {
        _ = (purchases, dew);
        if (hours == 0) return;
        Begin(isMidweek ? Wednesday : Sunday);
        Place(offer);
        Assert.True(Open(offer));
        var shown = Shown;
        PassHours(hours);
        Assert.NotSame(shown, Shown);
        Assert.False(Open(offer));
    }

    void Begin(DateTimeOffset now)
    {
        _run = new GameRun(_folder.Path);
        OfflineWorld.Open(_folder.Path, _ => { });
        VantorSdk.Init();
        Clock.Set(now);
        _run.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        _run.Until(() => Game.IsPlayable);
        ConsoleCommands.SetDragonPower(100);
        ConsoleCommands.MeetOffers();
        _run.Step(60);
    }

    void PassHours(int hours)
    {
        ConsoleCommands.PassHours(hours);
        _run.Step(120);
    }

    static string? TemplateOf(string offer) => offer switch
    {
        "crate" => "Element_GiftChest_Novice",
        "half-packed bag" => "Element_GiftChest_Customized_1",
        _ => null,
    };

    void Place(string offer)
    {
        if (TemplateOf(offer) is { } chest) DrawnObject.CreateInFreeCell(chest);
        _run.Step(60);
    }

    bool Open(string offer)
    {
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
            button.CheckStatus();
            bool isOpen = offer switch
            {
                "three days" => Hud.BillingGroupBtn.ThreeDaysPackBtn.IsOpen(),
                "own packs" => Hud.BillingGroupBtn.BoosterPackBtn.IsOpen(),
                _ => button.SceneObject.Active,
            };
            if (!isOpen) return false;
            button.Event_BtnClicked();
        }
        _run.Step(180);
        return true;
    }

    /// <returns>False if there is nothing to tap today.</returns>
    bool TakeNext()
    {
        if (Press("Claim")) return true;
        if (Press("$"))
        {
            Assert.True(Press("Yes, please"));
            return true;
        }
        if (!Press("Choose")) return false;
        foreach (var thing in UIManager.GetLastShowingUI()!.SceneObject.GetAll<UICommonIconItem>()) thing.Tapped?.Invoke();
        return Press("Okay") && TakeNext();
    }

    bool Press(string words)
    {
        var button = UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>()
            .FirstOrDefault(it => it.IsEnabled && it.Tone != Tokens.Paper && it.Text.StartsWith(words, StringComparison.Ordinal));
        if (!button) return false;
        button.Tapped!();
        _run.Step(180);
        return true;
    }

    void CloseAll()
    {
        UIManager.Instance.CloseAllUI();
        _run.Step(120);
    }
}

/*
 * Tests two offers that are bound to time: a chest that falls at home and is bought through its
 * dialog, and a litter whose button goes away after three days. The chest test first registers
 * loot, definition, picture and setting, because the update of the star count then draws on them.
 * The litter test moves the clock and asks the button again after each jump.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton.Tests;

public class BundleTests
{
    /// <summary>
    /// The object is known by its prefab name, but its loot, timer and purchase are filed under the
    /// same name in lower case.
    /// </summary>
    const string Chest = "TimedBundleChest_1", Id = "timedbundlechest_1";

    /// <summary>The settings say whether chests fall at all, and each wants its own number of stars.</summary>
    [Theory]
    [InlineData(0, 10, false)]
    [InlineData(1, 11, false)]
    [InlineData(1, 10, true)]
    public void AChestFallsForItsStarsAndOpensWhenItIsPaid(int state, int stars, bool falls)
    {
        using var game = new HeadlessGame("......\n......", isHome: true);
        LootListDefinition.Definitions.Add(Id, new() { Items = { new("b", 2) } });
        MatchObjectDefinition.Definitions[Chest] = new() { PrefabName = Chest, Selectable = true, Categories = [CategoryID.TreasureChests], TapBehavior = new() };
        ObjectTemplates.Define(MatchObjectDefinition.Definitions.Keys.ToDictionary(static kind => kind, static _ => new ObjectPicture { Width = 60, Height = 60, FootX = 30, FootY = 30 }));
        game.TakeErrors(); // all other templates were there
        Context.GetInstance().CreateContext(KHConsts.SETTINGS__CONTEXT_KEY);
        Context.GetInstance().PutData(KHConsts.SETTINGS__CONTEXT_KEY, "premium_timed_bundle_chests_state", state, updateIfExists: true);
        // Enough for one chest at 100, with 20 left over; a second payment would show in the
        // balance.
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 120, allowOverflowOfCap: true);

        QVServices.GetGameStatsService().Update("hometotalstar", stars);
        game.Step(200);
        var chest = DrawnObject.GetAllDrawnObjects().Find(static it => it && it.Definition.PrefabName == Chest);
        // A chest without a running timer doesn't count as fallen, so both must be there when it
        // is expected.
        Assert.Equal(falls, chest && QVServices.GetTimerService().GetTimer(Id) is not null);
        if (!falls) return;

        var tapped = chest!.SceneObject.Add<Component_OnTapBehavior>();
        tapped.CustomCall_TimedBundleDialogOpen();
        game.Step(30);
        // The button is found by its price. Single fails if the dialog shows no such button or two
        // of them.
        UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIButton>().Single(static it => it.Text == "100").Tapped!();
        game.Step(30);
        Assert.Equal((20, true, false), (Currencies.Premium, ShopSaveManager.HasPurchasedTimedBundleChest(Id), chest.IsDying));
        // Opening the dialog again after the purchase must not bring the chest back: it is either
        // gone or still dying.
        tapped.CustomCall_TimedBundleDialogOpen();
        game.Step(30);
        Assert.True(!chest || chest.IsDying);
    }

    /// <summary>It shows itself once, waits for three days, and is never seen again.</summary>
    [Fact]
    public void ALitterWaitsForThreeDays()
    {
        using var game = new GameRun();
        game.Until(() => Game.IsLoaded);
        Game.GoTo(Consts.LEVEL_HOME);
        game.Until(() => Game.IsPlayable);
        var button = CommonUISystem.Instance.mainPanel.LitterBtn;
        ConsoleCommands.SetDragonPower(13);
        Assert.False(IsOpen()); // the publisher doesn't want it
        QVServices.GetDB().SetBool("did_present_baby_dragon_bundle_2", true);
        Assert.True(IsOpen());
        Clock.Step(TimeSpan.FromDays(2.9).TotalSeconds);
        game.Step(120);
        Assert.True(IsOpen());
        // The jumps add up: 2.9 days is still within the three, 3.1 is past them.
        Clock.Step(TimeSpan.FromDays(.2).TotalSeconds);
        game.Step(120);
        Assert.False(IsOpen());

        bool IsOpen()
        {
            // The status is worked out anew before it is read, since the clock has been moved by
            // hand.
            button.CheckStatus();
            return button.SceneObject.Active;
        }
    }
}

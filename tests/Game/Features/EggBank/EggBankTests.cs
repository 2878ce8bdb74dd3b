/*
 * Drives the egg bank and the alarm clocks through whole games, with each feature switched on by a
 * setting that the test itself puts into the context. The egg test fills the bank in one run,
 * saves, and goes on in a second run on the same folder, where the eggs are chosen, opened and
 * bought. The clock test stays in one run and goes from stars over a tap to a payment.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton.Tests;

/// <summary>The egg bank and the alarm clocks are there where the settings say so.</summary>
public class EggBankTests
{
    const int Price = 40;

    [Fact]
    public void SixEggsFillItOneIsChosenAmongThreeAndAllComeInOneBasket()
    {
        // The folder is declared outside the first run because both runs use it. The inner block
        // ends that run before the second one opens.
        using var folder = new TemporaryFolder();
        using (var run = Open(folder))
        {
            Assert.False(QVEggBankManager.IsFeatureActive());
            Set("egg_bank", new QVEggBankVariant(isEnabled: true, new(isFlat: true, Price)));
            for (int i = 0; i < 7; i++)
            {
                var egg = DrawnObject.CreateInFreeCell("JeweledEggNormal")!;
                run.Step(60);
                egg.Tapped();
                run.Step(30);
                Assert.Equal(i == 6, (bool)egg); // there is no room for the seventh
            }
            Assert.True(QVEggBankManager.CanGetMysteryEgg() && QVEggBankManager.HasUnopenedEggs());
            // Written out before the run ends, so that the second run finds the six eggs.
            Assert.True(QVSyncManager.Instance!.Flush());
        }
        using var later = Open(folder);
        // The setting is put again for the new run, before the eggs are counted.
        Set("egg_bank", new QVEggBankVariant(isEnabled: true, new(isFlat: true, Price)));
        Assert.Equal(6, QVEggBankManager.GetCollectedEggsCount());

        EggContentSlot[] slots = [EggContentSlot.Decision1, EggContentSlot.Decision2, EggContentSlot.Decision3];
        var offers = slots.Select(QVDecisionEggManager.GetEgg).ToList();
        // Asking twice gives the same three offers, so the player can't draw new ones by looking
        // again.
        Assert.Equal(offers, slots.Select(QVDecisionEggManager.GetEgg));
        Assert.Equal(3, offers.Distinct().Count());
        QVDecisionEggManager.ProcessedEgg = QVEggBankManager.GetEggAt(2);
        // Nothing is selected yet, so there is nothing to submit for the third egg.
        Assert.False(QVDecisionEggManager.Submit());
        QVDecisionEggManager.Select(EggContentSlot.Decision2);
        Assert.True(QVDecisionEggManager.Submit());
        // The filter is asked as the loop arrives at each egg. The one submitted above is no
        // longer unopened and keeps its choice.
        foreach (var egg in QVEggBankManager.Eggs.Where(static egg => egg.IsUnopened)) QVEggBankManager.Open(egg, "Dragon_Crimson_0");

        Currencies.SetCurrencyAmount(CurrencyID.Premium, Price + 1, allowOverflowOfCap: true);
        InLevel_UIEventHandler.ShowEggBank();
        later.Step(60);
        ((Modal_EggBank)UIManager.GetLastShowingUI()!).CompletePurchase();
        later.Step(60);
        string[] content = [.. DrawnObject.GetDefObject("EggBank")![0].CustomLootBundle.GetAllListPrefabNames()];
        Assert.Equal((1, 0), (Currencies.Premium, QVEggBankManager.GetCollectedEggsCount()));
        // Six eggs give five of this dragon and one of the second offer; the mystery comes on top,
        // once.
        Assert.Equal((5, 1, 1), (content.Count(static it => it == "Dragon_Crimson_0"), content.Count(it => it == offers[1]), content.Count(static it => it == "EggBankMystery")));
    }

    [Fact]
    public void StarsBringAnAlarmClockThatIsSoldWhereItStands()
    {
        using var folder = new TemporaryFolder();
        using var run = Open(folder);
        ConsoleCommands.AddCampStars(10);
        QVAlarmClockManager.OnStarCountUpdated();
        // Clock is the local function below here, not the game's clock. Without the setting, the
        // stars bring nothing.
        Assert.Null(Clock());
        Set("abonus_enabled", true);
        QVAlarmClockManager.OnStarCountUpdated();
        run.Step(60);
        Clock()!.Tapped();
        run.Until(static () => UIManager.GetUIByPrefabName(Modal_TimedBonus.Path));
        UIManager.Instance.CloseAllUI();
        Billing.OnPaymentResult(VantorSdk.PaymentResult.Success, PremiumCurrencyPackDefinition.Find("alarm_bonus_1")!.StoreId);
        run.Step(60);
        // The paid clock takes the place of the first one, so the count moves from kind 0 to kind
        // 1.
        Assert.Equal((15, 0, 1), (QVAlarmClockManager.totalSleepReduction, Count("Alarm_Bonus_0"), Count("Alarm_Bonus_1")));

        static DrawnObject? Clock() => DrawnObject.GetDefObject("Alarm_Bonus_0")?.FirstOrDefault();

        static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
    }

    static void Set(string key, object value) => Context.GetInstance().PutData(KHConsts.SETTINGS__CONTEXT_KEY, key, value, updateIfExists: true);

    static GameRun Open(TemporaryFolder folder)
    {
        var run = new GameRun(folder.Path);
        run.Enter();
        return run;
    }
}

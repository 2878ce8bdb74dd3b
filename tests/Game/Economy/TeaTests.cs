/*
 * Checks how energy grows with time, is bought with dew and is given for films, and how buffs add
 * up and are saved. Start builds most of the games: noon on a fixed day, a cap of 30 cups, one cup
 * in ten minutes, two dew for a cup. The tests then move s_nextEnergyTime or the clock and call
 * the update themselves. Two tests begin a second game on the same folder to see what was saved.
 */
namespace Corvalis.Brambleton.Tests;

public class TeaTests
{
    const int Minute = 60;

    /// <summary>
    /// With the appointment 25 minutes ago, cups were ready 25, 15 and 5 minutes ago: 3 + 3 = 6,
    /// and the next is due in 5. After 45 minutes five cups were ready, but 28 rises to 30 at most.
    /// 38 is above the cap and neither grows nor shrinks. At -5 the appointment is still ahead, so
    /// nothing is poured.
    /// </summary>
    [Theory]
    [InlineData(3, 25 * Minute, 6, 5 * Minute)] // the first one was ready at the appointment
    [InlineData(28, 45 * Minute, 30, 5 * Minute)] // what doesn't fit is lost
    [InlineData(38, 25 * Minute, 38, 5 * Minute)]
    [InlineData(3, -5 * Minute, 3, 5 * Minute)]
    public void TeaGrowsAgainWhileNobodyLooks(int cups, int secondsAgo, int now, int next)
    {
        using var game = Start(cups);
        // Signed arithmetic, so that a negative secondsAgo puts the appointment into the future.
        // The ulong is a point in time, while the plain int used in other tests counts seconds
        // from now.
        Currencies.s_nextEnergyTime = new((ulong)((long)TimeStamp.Current.GetTime - secondsAgo));
        Currencies.UpdateEnergyFromAppointment();
        Assert.Equal((now, next), (Currencies.Energy, Currencies.s_nextEnergyTime.SecondsLeft));
    }

    [Fact]
    public void ThePotTellsWhenItIsFull()
    {
        using var game = Start(cups: 27);
        Currencies.s_nextEnergyTime = new(2 * Minute);
        // Three cups are missing: the first comes in 2 minutes, the other two after 10 minutes
        // each, which makes 22.
        Assert.Equal(22 * Minute, Currencies.GetEnergyToFullTime());
        Currencies.SetCurrencyAmount(CurrencyID.Energy, 30, allowOverflowOfCap: true);
        Assert.Equal(0, Currencies.GetEnergyToFullTime());
    }

    /// <summary>
    /// A round is 7 cups at 2 dew, so 14. From 20 cups and 20 dew it leads to 27 and 6. With 13 dew
    /// neither amount changes and one error is logged.
    /// </summary>
    [Theory]
    [InlineData(20, 20, 14, 27, 6, 0)]
    [InlineData(28, 20, 14, 35, 6, 0)] // a round for the table fits into a full pot, too
    [InlineData(20, 13, 14, 20, 13, 1)]
    public void ARoundForTheTableIsPaidInDew(int cups, int dew, int price, int cupsThen, int dewThen, int errors)
    {
        using var game = Start(cups);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, dew, allowOverflowOfCap: true);
        Assert.Equal(price, Currencies.CostToBoostEnergy);
        Currencies.Event_EnergyBoostPurchaseRequested();
        Assert.Equal((cupsThen, dewThen, errors), (Currencies.Energy, Currencies.Premium, game.TakeErrors()));
    }

    /// <summary>Whoever asks for a round is asked back, and finds the pot again if he doesn't mean it.</summary>
    [Fact]
    public void ARoundIsOnlyPouredForWhomMeansIt()
    {
        using var game = Start(cups: 20);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 20, allowOverflowOfCap: true);
        // A full ten minutes away, so that no cup grows during the frames below and blurs the
        // count.
        Currencies.s_nextEnergyTime = new(10 * Minute);
        Component_Plume_ModalEnergyInfo.Open();
        // First the player declines, then he agrees. The second pass begins by checking that the
        // energy window has come back after the refusal.
        foreach (bool means in new[] { false, true })
        {
            game.Step(60);
            Assert.True(UIManager.GetUIByPrefabName(Component_Plume_ModalEnergyInfo.Path)!.isShowUI);
            UIManager.GetLastShowingUI()!.SceneObject.GetAll<UIPrice>().First().Button.Tapped!();
            game.Step(60);
            // The cast fails the test if something other than the question lies on top.
            var question = (Component_Plume_ModalConfirmPurchase)UIManager.GetLastShowingUI()!;
            if (means) question.SceneObject.GetAll<UIPrice>().Last().Button.Tapped!();
            else question.GoBack();
        }
        game.Step(60);
        // One round was paid for, not two, and neither window is left open.
        Assert.Equal((27, 6, false), (Currencies.Energy, Currencies.Premium, UIManager.HasUI));
    }

    [Fact]
    public void AClockThatIsSetBackDelaysOneCupAtMost()
    {
        using var game = Start(cups: 20);
        Currencies.s_nextEnergyTime = new(1000 * Minute);
        Currencies.UpdateEnergyFromAppointment();
        // The appointment is 1000 minutes off, more than one cup can take, so it is pulled in to a
        // single interval from now.
        Assert.Equal((20, 10 * Minute), (Currencies.Energy, Currencies.s_nextEnergyTime.SecondsLeft));
    }

    [Fact]
    public void NobodyWaitsForAFilmThatHeSawWhileHisClockWasYearsAhead()
    {
        using var game = Start(cups: 3);
        Clock.Set(new(2036, 3, 1, 12, 0, 0, TimeSpan.Zero));
        EnergySystemManager.UpdateAD();
        AdManager.SetWatchADDatetimeNow("Film");
        // Both must be refused here; the "or" inside the negation lets neither slip through.
        Assert.False(EnergySystemManager.IsEnergyADAvailable || AdManager.JustifyCanWatchADNow("Film", TimeSpan.FromHours(1)));
        Clock.Set(new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        // The time of watching now lies ten years ahead. Waiting until it has passed would block
        // both films for all that time.
        Assert.True(EnergySystemManager.IsEnergyADAvailable && AdManager.JustifyCanWatchADNow("Film", TimeSpan.FromHours(1)));
    }

    [Fact]
    public void FilmsGiveACupSomeTimesADay()
    {
        using var folder = new TemporaryFolder();
        using (Start(cups: 3, folder.Path))
        {
            Assert.True(EnergySystemManager.IsEnergyADAvailable);
            // Claims follow each other without a pause, which is possible because the condition is
            // that some are left today, not that the waiting time is over.
            for (int i = 0; i < 2; i++) Deal.Claim(EnergySystemManager.StillADTimesLeft, Currencies.GiveCup, EnergySystemManager.UpdateAD);
            Assert.False(EnergySystemManager.IsEnergyADAvailable); // the next one comes after a while
        }
        // Not made by Start, which would overwrite the loaded cups with its own number.
        using (new HeadlessGame(".", folder.Path))
        {
            Clock.Set(new(2026, 3, 1, 23, 0, 0, TimeSpan.FromHours(2)));
            Assert.Equal((5, 1), (Currencies.Energy, EnergySystemManager.ADWatchEnableTimesLeft));
            EnergySystemManager.UpdateAD();
            Assert.False(EnergySystemManager.StillADTimesLeft);
            // Midnight counts in the clock's own offset: at +2 hours this is a new day, though in
            // UTC it is still the first of March.
            Clock.Set(new(2026, 3, 2, 0, 10, 0, TimeSpan.FromHours(2)));
            Assert.True(EnergySystemManager.IsEnergyADAvailable);
        }
    }

    [Fact]
    public void BuffsAddUpToALimitAndSleepHasOnlyOne()
    {
        using var folder = new TemporaryFolder();
        using (var game = new HeadlessGame(".", folder.Path))
        {
            foreach (float value in new[] { 10f, 5, 20 }) Add(BuffImproveID.Dragon_Reduce_Sleep_Time, value);
            foreach (float value in new[] { 200f, 200, 200 }) Add(BuffImproveID.Dragon_Move_Speed, value);
            game.Step();
            // Three times 200 would make 6 but stops at 4. Of the sleep buffs 10, 5 and 20, just
            // the 20 counts as .2, not the sum of .35.
            Assert.Equal((4, .2f, 1), (Of(BuffImproveID.Dragon_Move_Speed), Of(BuffImproveID.Dragon_Reduce_Sleep_Time), game.TakeErrors()));
            QVSaveLoad.AutoSaveLevel();
        }
        using var later = new HeadlessGame(".", folder.Path);
        Assert.Equal(.2f, Of(BuffImproveID.Dragon_Reduce_Sleep_Time));
        later.TakeErrors();

        static void Add(BuffImproveID kind, float value)
        {
            BuffImproveManager.AddBuff(new(kind, value, BuffTimeTypeID.TimeEnd, secondsFromNow: Minute));
            BuffImproveManager.UpdateSceneBuffTimeOut();
        }

        static float Of(BuffImproveID kind) => BuffImproveManager.GetCurrentValue(kind);
    }

    /// <summary>
    /// The caller owns the game and has to dispose it. The cap is set before the cups, and the
    /// overflow flag permits a start above it, such as 38.
    /// </summary>
    static HeadlessGame Start(int cups, string? folder = null)
    {
        var game = new HeadlessGame(".", folder, isHome: true);
        Clock.Set(new(2026, 3, 1, 12, 0, 0, TimeSpan.FromHours(2)));
        (Currencies.k_energyEveryNSeconds, Currencies.k_energyCostInPremium) = (10 * Minute, 2);
        Currencies.SetBaseCurrencyCaps(CurrencyID.Energy, 30);
        Currencies.SetCurrencyAmount(CurrencyID.Energy, cups, allowOverflowOfCap: true);
        return game;
    }
}

/*
 * Fills the egg bank, settles one egg by a choice among three offers, and opens the bank to find
 * the chosen egg in its place. The order counts, since Submit refuses until an offer is selected.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Nobody gets into the egg bank, but it would work.</summary>
public class EggBankTests
{
    [Fact]
    public void SixEggsFillItAndOneIsChosenAmongThree()
    {
        using var folder = new TemporaryFolder();
        using var run = new GameRun(folder.Path);
        run.Until(() => Game.IsLoaded);
        Assert.False(QVEggBankManager.IsFeatureActive());
        for (int i = 0; i < 7; i++) Assert.Equal(i < 6, QVEggBankManager.AddEgg(updateNow: true));
        Assert.True(QVEggBankManager.CanGetMysteryEgg() && QVEggBankManager.HasUnopenedEggs());

        EggContentSlot[] slots = [EggContentSlot.Decision1, EggContentSlot.Decision2, EggContentSlot.Decision3];
        var offers = slots.Select(QVDecisionEggManager.GetEgg).ToList();
        // Asking again must not draw new offers, or the player would get another egg than he saw.
        Assert.Equal(offers, slots.Select(QVDecisionEggManager.GetEgg));
        Assert.Equal(3, offers.Distinct().Count());
        QVDecisionEggManager.ProcessedEgg = QVEggBankManager.GetEggAt(2);
        Assert.False(QVDecisionEggManager.Submit());
        QVDecisionEggManager.Select(EggContentSlot.Decision2);
        Assert.True(QVDecisionEggManager.Submit());

        var (eggs, wasFull) = QVEggBankManager.OpenBank();
        // The second offer replaces the egg at index 2, and opening leaves the bank empty.
        Assert.Equal((6, offers[1], true, 0), (eggs.Count, eggs[2], wasFull, QVEggBankManager.GetCollectedEggsCount()));
    }
}

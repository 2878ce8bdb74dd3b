/*
 * Tries to leave the window for missed prizes by going back and by its cross, and answers the
 * question that follows. Staying leads back to the same window; quitting closes it and gives up
 * what was left.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class ReclaimTests
{
    /// <summary>What was missed at an event can't be had later, so a slip of the hand doesn't end it.</summary>
    [Fact]
    public void WhoStaysIsAskedAgainBeforeHeGoes()
    {
        using var game = new HeadlessGame("...", isHome: true, prepare: static _ => CommonUISystem.SkipsNews = true);
        Clock.Set(new(2026, 5, 4, 0, 0, 0, TimeSpan.Zero));
        long now = LocalDB.GetServerSecTimeNow();
        // The event ended ten seconds ago, with one goal completed, so there is something to lose.
        var feast = Feast.Event;
        (feast.Current, feast.Last, feast.Start, feast.LastEnd) = (EventLevelID.Undead, EventLevelID.Undead, now - 9000, now - 10);
        feast.LoadPrizes();
        feast.Progress[0] = feast.Progress[0] with { isCompleted = true, rewardReceivedTimes = 1 };
        var panel = UIManager.Instance.OpenUIPanel(UIPanel_Common_ReclaimPanel.Path, UILayer.Normal)!;
        // Twice he goes back and presses Stay. The third time he uses the cross on both, and
        // closing the question counts as staying.
        foreach (bool byCross in (bool[])[false, false, true])
        {
            game.Step(60);
            if (byCross) Cross(panel);
            else panel.GoBack();
            game.Step(60);
            if (byCross) Cross(UIManager.GetLastShowingUI()!);
            else Finger.Press(Terms.Find("UI/Elves Promotion/ConfirmExit/Stay"));
        }
        game.Step(60);
        Assert.Same(panel, UIManager.GetLastShowingUI());
        Cross(panel);
        game.Step(60);
        Finger.Press(Terms.Find("UI/Reclaim/Quit"));
        game.Step(60);
        Assert.Equal((false, null), (UIManager.HasUI, feast.Left));
    }

    static void Cross(PopupUIBase panel) => panel.SceneObject.GetAll<Widget>().First(static it => it.Name == "CloseBtn").Tapped!();
}

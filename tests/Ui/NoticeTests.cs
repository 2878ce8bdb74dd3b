/*
 * Checks what the game tells the player in passing: notices and tips, flying gems, messages
 * between components, and how times and amounts are written. Notices are shown through UIManager
 * or Toast and found again as FloatingTextPlume objects under the parent of a UI layer. Since they
 * come and go over several frames, the tests step a Player between asking and looking. Listener is
 * a small receiver whose reaction a test can replace.
 */
namespace Corvalis.Brambleton.Tests;

public class NoticeTests
{
    [Fact]
    public void NoticesComeOneAfterTheOther()
    {
        using var player = new Player();
        foreach (string words in new[] { "One", "Two", "Three" }) UIManager.ShowUIFloatingText(words);
        int[] shown = new int[4];
        for (int i = 0; i < shown.Length; i++)
        {
            // Counted before the step, so the first number is what stands there straight after the
            // calls: one notice at once, one more with each of the next two frames, and one fewer
            // at the fourth look.
            shown[i] = UIManager.GetUIParent(UILayer.PopupFront).GetAll<FloatingTextPlume>().Count();
            player.Step();
        }
        Assert.Equal([1, 2, 3, 2], shown);
        player.Step(120);
        Assert.Equal(0, FloatingTextPlume.currentShowingCount);
    }

    /// <summary>Whoever taps fog three times reads only once why it stays.</summary>
    [Fact]
    public void NobodyReadsTheSameNoticeTwiceAtATime()
    {
        using var player = new Player();
        for (int i = 0; i < 3; i++) UIManager.ShowUIFloatingText("Not yet");
        player.Step();
        Assert.Equal(1, FloatingTextPlume.currentShowingCount);
        player.Step(120);
        // Once the first has gone, the same words are no longer a repetition and have to show
        // again, here without waiting for a frame.
        UIManager.ShowUIFloatingText("Not yet");
        Assert.Equal(1, FloatingTextPlume.currentShowingCount);
    }

    /// <summary>In German, both had two lines, and the second lay on the first.</summary>
    [Fact]
    public void LongNoticesMakeRoomForTheNext()
    {
        using var player = new Player();
        foreach (string word in new[] { "One ", "Two " }) UIManager.ShowUIFloatingText(string.Concat(Enumerable.Repeat(word, 40)));
        player.Step(60);
        // Labels without text are left out, as they would spoil both the count and the distance.
        UILabel[] labels = [.. UIManager.GetUIParent(UILayer.PopupFront).GetAll<UILabel>().Where(static it => it.Text != "")];
        Assert.Equal(2, labels.Length);
        // The gap between the two positions must be at least the height of a whole label, not just
        // of one line.
        Assert.True(labels.Max(static it => it.SceneObject.Position.Y) - labels.Min(static it => it.SceneObject.Position.Y) >= labels[0].Size.Y);
    }

    /// <summary>What was said over the board goes when a window covers that; what comes along with the window stays.</summary>
    [Fact]
    public void NoWordOfTheBoardLiesAcrossAWindow()
    {
        using var player = new Player();
        Toast.ShowTip("Of the board");
        player.Step(10);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button("Window", "Body", "Okay"));
        // Asked for in the same frame in which the window opens, so the clearing of older words
        // has to tell it from the tip, which is 10 frames old.
        UIManager.ShowUIFloatingText("Of the window");
        player.Step(30);
        Assert.Equal(["Of the window"], UIManager.Instance.SceneObject.GetAll<FloatingTextPlume>().SelectMany(static it => it.SceneObject.GetAll<UILabel>()).Select(static it => it.Text));
    }

    [Theory]
    [InlineData(UILayer.Normal, UILayer.PopupFront)]
    [InlineData(UILayer.MostTop, UILayer.MostTop)]
    public void NoWindowHidesWhatIsSaidInIt(UILayer window, UILayer notice)
    {
        using var player = new Player();
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button("Window", "Body", "Okay"), uiLayer: window);
        player.Step();
        UIManager.ShowUIFloatingText("Of the window");
        player.Step(10);
        // It has to be the last child of its layer. That matters most for MostTop, where window
        // and notice share a parent and the window could otherwise cover it.
        Assert.Contains(UIManager.GetUIParent(notice).Children[^1].GetAll<UILabel>(), static it => it.Text == "Of the window");
    }

    /// <summary>Advice for a next tap doesn't outlive that tap.</summary>
    [Fact]
    public void WordsGoWithWhatTheySpeakOf()
    {
        using var player = new Player();
        bool holds = true;
        // The condition reads the local variable each time it is asked, so setting that to false
        // below is enough to make the tip go.
        Toast.ShowTip("One more tap", holds: () => holds);
        player.Step(30);
        Assert.Equal(1, CountShown());
        holds = false;
        player.Step(20);
        Assert.Equal(0, CountShown());
        Toast.ShowTip("Something else");
        player.Step(30);
        Assert.Equal(1, CountShown());

        // Counts what is active, so a plume that is still in the tree but switched off doesn't
        // matter.
        static int CountShown() => UIManager.GetUIParent(UILayer.MostTop).GetAll<FloatingTextPlume>().Count(static it => it.SceneObject.ActiveInTree);
    }

    [Fact]
    public void GemsAreBookedBeforeTheirIconsFly()
    {
        using var player = new Player();
        List<string> steps = [];
        var start = new SceneObject("Start", UIManager.GetUIParent(UILayer.Popup));
        UICollectEffect.CollectPremiumFlyAnimateOnUI(3, start, addReward: () => steps.Add("booked"), callBack: () => steps.Add("arrived"));
        // No frame has passed yet, so the booking has to happen within the call and can't depend
        // on the flight being finished.
        Assert.Equal(["booked"], steps);
        player.Step(120);
        Assert.Equal(["booked", "arrived"], steps);
        Assert.DoesNotContain(UIManager.GetUIParent(UILayer.MostTop).Children, child => child.Name == "CollectFlight");
    }

    [Fact]
    public void AMessageReachesAllWhoStillLiveTheLatestFirst()
    {
        using var player = new Player();
        List<string> heard = [];
        var (first, gone, last) = (Listen("first"), Listen("gone"), Listen("last"));
        gone.SceneObject.Destroy();
        // Registering twice must neither double the message nor move the listener: if first
        // counted as the latest now, it would be heard before last.
        MsgFacade.RegistorMediator(first);
        MsgFacade.SendMsg(MsgType.UpdateDailyRewardItemState, 3);
        Assert.Equal(["last 3", "first 3"], heard);

        last.Heard = static _ => throw new InvalidOperationException("No ears.");
        MsgFacade.SendMsg(MsgType.UpdateDailyRewardItemState, 4);
        // last is called first and throws, so first isn't reached and nothing is added to the two
        // entries from before. The sender gets no exception; the error is logged instead.
        Assert.Equal(2, heard.Count);
        player.ExpectErrors("No ears.");

        Listener Listen(string name)
        {
            var listener = new SceneObject(name).Add<Listener>(it => it.Heard = payload => heard.Add($"{name} {payload}"));
            MsgFacade.RegistorMediator(listener);
            return listener;
        }
    }

    [Theory]
    [InlineData(0, "0s", "00:00:00", "00:00")]
    [InlineData(61, "1m1s", "00:01:01", "01:01")]
    [InlineData(18009, "5h", "05:00:09", "05:00:09")]
    [InlineData(86405, "1d", "24:00:05", "24:00:05")]
    [InlineData(90061, "1d1h", "25:01:01", "25:01:01")]
    public void TimeIsWrittenShort(int seconds, string left, string clock, string shortClock)
    {
        using var player = new Player();
        // Stands in for the translations: takes the first letter after the last slash, so a term
        // ending in "/Hours" gives "h".
        Terms.Find = static term => term[(term.LastIndexOf('/') + 1)..][..1].ToLowerInvariant();
        // The short form has at most two units and drops a zero without filling in the next: 18009
        // seconds are 5 hours, 0 minutes and 9 seconds, written "5h". The clocks don't turn days
        // over, so 90061 seconds give 25 hours, and the second clock leaves out the hours when
        // there are none.
        Assert.Equal((left, clock, shortClock),
            (UIGlobal.GetFormatTime(seconds), UIGlobal.GetFormatCountDownTime(seconds), UIGlobal.GetFormatCountDownTime_Two(seconds)));
    }

    [Theory]
    [InlineData("1,200", 1300, "1,204")]
    [InlineData("1.200", 1300, "1,204")] // the language has changed meanwhile
    [InlineData("5", 4, "4")]
    [InlineData("1,000", 0, "500")] // prices are paid fast
    [InlineData("7", 7, "7")]
    public void NumbersCountToTheirAmount(string shown, int amount, string next)
    {
        using var player = new Player();
        var label = Kit.Label();
        label.Text = shown;
        // Takes one step from the number that the label shows: 100 to go moves it by 4, a fall of
        // 1,000 by 500, and a difference of 1 still by 1. The separator is skipped in reading, so
        // "1.200" counts as 1200. The result says whether the text has changed.
        bool hasChanged = GuiManager.UpdateUINumberIncrementally(label, amount, "Coins", decreaseStepsForNegativeDeltas: true);
        Assert.Equal((next, next != shown), (label.Text, hasChanged));
    }

    sealed class Listener : Component, MsgMediator
    {
        /// <summary>
        /// Does nothing until it is set, so a message that comes early meets no null.
        /// </summary>
        public Action<object?> Heard { get; set; } = static _ => { };

        public void HandleMsg(MsgType type, object? payload, params Action[] callbacks) => Heard(payload);
    }
}

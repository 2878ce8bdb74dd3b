/*
 * Drives UIManager as a player would and checks which panels are listed, visible, parented and
 * reusable afterwards. Tests open panels through Message or directly, then let Player.Step run the
 * frames in which tweens, closing and waiting actions go on. A short step therefore leaves a panel
 * in the middle of its movement, while a long one lets it finish. Closed panels are kept inactive
 * and handed out again, so several tests check that nothing of the former use clings to them.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>How panels open, cover each other, come back and go, whatever the order.</summary>
public class PanelLifeTests
{
    [Fact]
    public void PanelsOpenAndCloseInAnyOrderAndLeaveNothingBehind()
    {
        const string Thing = "Vuzozuzazed_5";

        using var player = new Player();
        MatchObjectDefinition.Definitions[Thing] = new() { PrefabName = Thing };
        ObjectTemplates.Define(new Dictionary<string, ObjectPicture> { [Thing] = new() { Width = 60, Height = 60, FootX = 30, FootY = 30 } });
        Currencies.Init();
        var layers = Enum.GetValues<UILayer>().Select(UIManager.GetUIParent).ToList();
        UIMostTopInteractiveMask.Instance.Close();
        // Taken before the first panel opens and compared at the end, so whatever a panel adds to
        // a layer and leaves there shows up as a difference.
        var others = OthersIn(layers);
        // The fixed seed gives the same course of actions in each run, so a failure can be
        // repeated.
        var random = new Random(4);
        var samples = PanelGallery.Samples().ToList();
        for (int i = 0; i < 300; i++)
        {
            var front = UIManager.GetLastShowingUI();
            // With a panel in front, 1 round in 5 closes it, 1 in 5 goes back, 1 in 40 closes
            // everything and the other 23 in 40 open a sample. With none in front, the guards of 0
            // and 1 fail and these rounds open one too.
            switch (random.Next(5))
            {
                case 0 when front:
                    UIManager.Instance.CloseUIPanel(front, showLastUI: random.Next(4) > 0, firstUIShowTween: random.Next(2) > 0);
                    break;
                case 1 when front:
                    front.GoBack();
                    break;
                case 2 when random.Next(8) == 0:
                    UIManager.Instance.CloseAllUI();
                    break;
                default:
                    samples[random.Next(samples.Count)].Open();
                    break;
            }
            // Between 0 and 24 frames, so the next action often meets a panel that is still coming
            // or going.
            player.Step(random.Next(25));
        }
        UIManager.Instance.CloseAllUI();
        player.Step(90);

        Assert.False(UIManager.HasUI);
        Assert.Empty(layers.SelectMany(layer => layer.GetAll<PopupUIBase>()));
        // The upper bound shows that closed panels are reused: one new object for each opening
        // would pile up far beyond 40 in 300 rounds.
        Assert.InRange(layers.SelectMany(layer => layer.GetAll<PopupUIBase>(inactive: true)).Count(), 1, 40);
        Assert.Equal(others, OthersIn(layers));

        // The toast stays, and closed panels wait here for the next time.
        static List<SceneObject> OthersIn(List<SceneObject> layers) =>
            [.. layers.SelectMany(layer => layer.Children).Where(child => !child.Get<PopupUIBase>() && !child.Get<FloatingTextPlume>())];
    }

    [Fact]
    public void APanelThatWasHiddenComesBackInFullThoughItDoesNotMove()
    {
        using var player = new Player();
        var below = Message("Below");
        player.Step();
        var above = Message("Above");
        player.Step();
        Assert.False(below.SceneObject.Active);

        // No tween runs here that could bring scale and alpha back to full, so showing the panel
        // has to set them itself.
        UIManager.Instance.CloseUIPanel(above, firstUIShowTween: false);
        player.Step();
        Assert.Equal((true, Vector2.One, 1), (below.isShowUI, below.mainContainer.Scale, below.bgMaskBtn.Alpha));
    }

    [Fact]
    public void APanelThatWasOnlyCoveredStaysAsItIs()
    {
        using var player = new Player();
        var below = Message("Below");
        player.Step();
        var above = UIManager.Instance.OpenUIPanel(new UIPanelData_CommonPopupSmall("Above", "Tea?", UIBtnType.Green, "Yes", null), hideOpenUI: false)!;
        player.Step();
        UIManager.Instance.CloseUIPanel(above);
        // Looks at each frame and not just the last, since a tween that started anew would end at
        // these same values.
        for (int i = 0; i < 30; i++)
        {
            player.Step(1);
            Assert.Equal((Vector2.One, 1), (below.mainContainer.Scale, below.bgMaskBtn.Alpha));
        }
    }

    [Fact]
    public void ClosingEverythingFinishesWhatWasClosingAlready()
    {
        using var player = new Player();
        var message = Message("Going");
        player.Step();
        UIManager.Instance.CloseUIPanel(message);
        // Two frames leave the panel half closed. CloseAllUI must then finish it at once, as no
        // step follows before the check, and the next Message must get the same object back.
        player.Step(2);
        UIManager.Instance.CloseAllUI();
        Assert.False(message.SceneObject.Active);
        Assert.Same(message, Message("Again"));
    }

    [Fact]
    public void APanelThatIsOpenedAgainWhileItClosesCanBeClosedAgain()
    {
        using var player = new Player();
        var options = CommonUISystem.Instance.Modal_LevelOptions;
        // The second round calls Show three frames after the close began. An end of closing left
        // over from the first round must neither hide the panel again nor keep the second close
        // from working.
        for (int i = 0; i < 2; i++)
        {
            options.Show();
            player.Step();
            Assert.True(options.isShowUI);
            UIManager.Instance.CloseUIPanel(options);
            player.Step(3);
        }
        player.Step();
        Assert.Equal((false, false), (options.SceneObject.Active, UIManager.HasUI));
    }

    [Fact]
    public void WhoeverOpensAPanelCanStillTellItWhatToShow()
    {
        using var player = new Player();
        var panel = new SceneObject("Page", UIManager.GetUIParent(UILayer.Popup)).Add<Page>();
        panel.ShowUIPanel();
        // Set after ShowUIPanel has returned: OnShowEnd may run only in a later frame, or Shown
        // would have copied null.
        panel.Told = "news";
        player.Step();
        Assert.Equal("news", panel.Shown);
    }

    [Fact]
    public void AClosingPanelTakesNoMoreTaps()
    {
        using var player = new Player();
        int answers = 0;
        UIManager.Show(new UIPanelData_CommonPopupSmall("Pay?", "All of it.", UIBtnType.Green, "Yes", () => answers++));
        player.Step();
        // Read once while the panel is at rest, so the three further taps land on the same point
        // while it closes.
        var button = Player.Find("GreenBtn").PlaceOnScreen;
        for (int i = 0; i < 4; i++)
        {
            Input.Press(button);
            Input.Release(button);
            player.Step(2);
        }
        Assert.Equal(1, answers);
    }

    /// <summary>The second of two quick taps was for what stood there before. But whoever taps on is heard, however quick he is, unless his yes may cost something.</summary>
    [Theory]
    [InlineData(false, 3, 8)]
    [InlineData(true, 20, 20)]
    public void WhatComesBelowHisFingerIsAnsweredOnceHeHasSeenIt(bool isQuestion, int least, int most)
    {
        using var player = new Player();
        Show();
        player.Step();
        // The place comes from the first panel and is used for the second as well, which works
        // because both open the same kind of panel with its button in the same spot.
        var button = Player.Find("okButton").PlaceOnScreen;
        player.Tap(button);
        Tap();
        Show();
        int taps = 0;
        // Counts the taps, 15 frames apart, until the second panel is gone. A plain message gives
        // way after 3 to 8 of them, so not to the first; a question must still stand after all 20.
        for (; taps < 20 && UIManager.HasUI; taps++) Tap();
        Assert.InRange(taps, least, most);

        void Show() => UIManager.Show(isQuestion ? new ModalGeneric2ButtonDefinition() : ModalGeneric1ButtonDefinition.Presets.Simple1Button("Tea", "It is ready."));

        void Tap()
        {
            Input.Press(button);
            Input.Release(button);
            player.Step(15);
        }
    }

    [Theory]
    [InlineData(ShowUIType.AddFirst, "New Old")]
    [InlineData(ShowUIType.AddLast, "Old New")]
    [InlineData(ShowUIType.ReplaceFirst, "New")]
    [InlineData(ShowUIType.RemoveGenerialPopup, "New")]
    [InlineData(ShowUIType.RemoveAll, "New")]
    [InlineData(ShowUIType.ReplaceSameAndShow, "New")]
    public void EachWayToOpenDealsWithWhatIsOpen(ShowUIType type, string open)
    {
        using var player = new Player();
        Message("Old");
        player.Step();
        Message("New", type);
        player.Step();
        // Takes inactive labels too, because a panel hidden by another is still listed as showing.
        // The list runs from front to back, so "Old New" means that New waits behind Old.
        var titles = UIManager.GetAllShowingUI().Select(panel => ((UILabel)panel.SceneObject.GetAll<UILabel>(inactive: true).First(label => label.Text is "Old" or "New")).Text);
        Assert.Equal(open, string.Join(' ', titles));
        // Searches active labels only, so the first panel of the list must also be the one that is
        // seen.
        Assert.Equal(open.Split(' ')[0], Shown());

        static string Shown() => UIManager.GetUIParent(UILayer.Popup).GetAll<UILabel>().First(label => label.Text is "Old" or "New").Text;
    }

    /// <summary>A panel rises only over one that can still be seen, and only until it closes.</summary>
    [Theory]
    [InlineData(ShowUIType.AddFirst, false, UILayer.MostTop)]
    [InlineData(ShowUIType.AddFirst, true, UILayer.Popup)]
    [InlineData(ShowUIType.ReplaceFirst, false, UILayer.Popup)]
    [InlineData(ShowUIType.AddLast, false, UILayer.Popup)]
    public void ALayerIsTheLeastThatAPanelGets(ShowUIType type, bool hidesOther, UILayer layer)
    {
        using var player = new Player();
        UIManager.Instance.OpenUIPanel(Modal_Settings.Path, UILayer.MostTop);
        player.Step();
        // Asked for in Popup while the settings lie in MostTop. Only AddFirst without hiding needs
        // the higher layer: otherwise the settings are hidden or replaced, or the new panel goes
        // behind them.
        var above = Ask(type, hidesOther);
        player.Step();
        Assert.Same(UIManager.GetUIParent(layer), above.SceneObject.Parent);

        UIManager.Instance.CloseAllUI();
        player.Step();
        // The reused panel must land in Popup again, though its last use may have raised it to
        // MostTop.
        Assert.Same(above, Ask());
        Assert.Same(UIManager.GetUIParent(UILayer.Popup), above.SceneObject.Parent);

        static PopupUIBase Ask(ShowUIType type = ShowUIType.AddFirst, bool hidesOther = true) =>
            UIManager.Instance.OpenUIPanel(new UIPanelData_CommonPopupSmall("Tea?", "It is ready.", UIBtnType.Green, "Yes", null), UILayer.Popup, type, hidesOther)!;
    }

    [Fact]
    public void WhatHasToWaitComesWhenTheLastPanelHasClosed()
    {
        using var player = new Player();
        List<string> done = [];
        UIManager.Instance.TryShowTipActionWithoutUI(false, () => done.Add("at once"));
        Message("Busy");
        // This action opens a panel itself, so the one queued after it has to wait for that panel
        // to close, too. Waiting actions thus come one by one and in order, not all in the same
        // gap.
        UIManager.Instance.TryShowTipActionWithoutUI(false, () =>
        {
            done.Add("first");
            Message("Tip");
        });
        UIManager.Instance.TryShowTipActionWithoutUI(false, () => done.Add("second"));
        player.Step();
        Assert.Equal(["at once"], done);

        UIManager.Instance.CloseAllUI();
        player.Step(90);
        Assert.Equal(["at once", "first"], done);

        UIManager.Instance.CloseAllUI();
        player.Step(90);
        Assert.Equal(["at once", "first", "second"], done);
    }

    /// <summary>
    /// Opens in Popup and, by the default of OpenUIPanel, hides the panel that was in front. Tests
    /// that need the lower one to stay visible call OpenUIPanel themselves with hideOpenUI false.
    /// </summary>
    static PopupUIBase Message(string title, ShowUIType type = ShowUIType.AddFirst) =>
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(title, "Tea is ready."), UILayer.Popup, type)!;

    sealed class Page : UIPanelBase
    {
        public string? Told { get; set; }
        public string? Shown { get; private set; }

        public override void OnShowEnd() => Shown = Told;
    }
}

/*
 * Follows taps from the pointer to the object they reach and counts how often that object acts.
 * Put places a Thing, whose action does nothing but raise a counter, on a one-cell spot in column
 * 1. The tests then vary what comes between tap and action: a question to confirm, a message on
 * top, a lesson that waits, or another object in the same place.
 */
namespace Corvalis.Brambleton.Tests;

public class TapTests
{
    /// <summary>Unless a merge has taken it meanwhile: there it counts already.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void WhatAsksFirstActsWhenThePlayerSaysYes(bool isTaken, int acts)
    {
        using var game = new HeadlessGame("...\n...");
        var chest = Put(new() { PrefabName = "x", Selectable = true, ConfirmOnTap = true });
        game.Tap((1, 0));
        Assert.Equal(0, chest.Acts);
        // The chest is claimed while its question is still open, so the yes that follows must not
        // make it act.
        if (isTaken) Assert.True(chest.TryClaimForMatch(Put(new() { PrefabName = "c" }, row: 1)));

        var button = Component_WorldPopup.CurrentScenePopWorldUI!.SceneObject;
        // Worked out before the first tap, because the button may be gone when the second one
        // comes.
        var place = CameraManager.Instance.Camera.ToScreen(button.Position.AsVector2());
        for (int i = 0; i < 2; i++) // a second tap, while it goes, counts no more
        {
            Input.Press(place);
            Input.Release(place);
            game.Step();
        }
        game.Step(10);
        Assert.Equal((acts, false), (chest.Acts, (bool)button));
    }

    /// <summary>Whoever only wants to read its name doesn't lose what he has made to win with.</summary>
    [Theory]
    [InlineData("Level_4_1", false)]
    [InlineData("Level_2_3", true)]
    public void WhatWinsTheLevelIsOnlyTradedByWhoeverInsists(string level, bool isAskedAtOnce)
    {
        using var run = new GameRun();
        Assert.True(Game.Open(level));
        // The boat can be created only on a level that is ready for play.
        run.Until(static () => Game.IsPlayable);
        var boat = DrawnObject.CreateInFreeCell("Dream_3")!;
        run.Step(60);
        boat.Tapped();
        // In the first level one tap merely selects and the second brings the question; in the
        // other the question is there after the first.
        Assert.Equal(isAskedAtOnce, (bool)Component_WorldPopup.CurrentScenePopWorldUI);
        boat.Tapped();
        Assert.True(Component_WorldPopup.CurrentScenePopWorldUI);
    }

    /// <summary>Whoever taps a message away quickly doesn't mean what lies behind it, unless that is what he was about, or he taps on.</summary>
    [Theory]
    [InlineData(false, 5, false)]
    [InlineData(false, 16, true)]
    [InlineData(true, 16, true)]
    public void QuickTapsOnAMessageSpareTheLand(bool hasBegunThere, int taps, bool isHeard)
    {
        using var game = new HeadlessGame("...\n...");
        var chest = Put(new() { PrefabName = "x", Selectable = true });
        ShowMessage();
        game.Step(60);
        var button = Interface.Find("okButton")!.PlaceOnScreen;
        // Moves the camera until the chest lies right behind the button. If the button covers (2,
        // 1) in the world and the chest is at (5, 3), the camera goes by (3, 2).
        CameraManager.Instance.Position2D += chest.DrawnCenter - CameraManager.Instance.Camera.ToWorld(button);
        if (hasBegunThere)
        {
            // Here the series starts on the land: the message is closed, one tap reaches the
            // chest, and the message comes back before the quick taps go on.
            UIManager.Instance.CloseAllUI();
            game.Step(60);
            TapQuickly(times: 1);
            ShowMessage();
        }
        // Noted now, since the tap on the land may already have counted.
        int acts = chest.Acts;
        // A tap takes ten frames, so 5 taps last 50 frames and 16 last 160. The first closes the
        // message; the short series spares the chest, the long one reaches it.
        TapQuickly(taps);
        Assert.Equal((false, isHeard), (UIManager.HasUI, chest.Acts > acts));
        // The pause ends the series, so the next single tap counts exactly once in every case.
        game.Step(60);
        acts = chest.Acts;
        TapQuickly(times: 1);
        Assert.Equal(acts + 1, chest.Acts);

        static void ShowMessage() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button("Tea", "It is ready."));

        void TapQuickly(int times)
        {
            for (int i = 0; i < times; i++)
            {
                Input.Press(button);
                game.Step();
                Input.Release(button);
                game.Step(9);
            }
        }
    }

    [Fact]
    public void ALessonSeesTheTapThatItWaitsFor()
    {
        using var game = new HeadlessGame("...\n...");
        Game.CurrentLevel!.Data.IsAHomeArea = true;
        var nest = Put(new() { PrefabName = "x", Selectable = true });
        int seen = 0;
        // The lesson wants two taps: the first is not enough, and the third must not set it off
        // again.
        nest.SetTutorTapAction(() => seen++, tapsNeeded: 2);

        game.Tap((1, 0));
        Assert.Equal(0, seen);
        game.Tap((1, 0));
        game.Tap((1, 0));
        Assert.Equal(1, seen);
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(60, 1)]
    public void AQuickSeriesOfTapsIsForTheThingItBeganOn(int framesBetween, int taken)
    {
        using var game = new HeadlessGame("...\n...");
        var boat = Put(new() { PrefabName = "x", Selectable = true });
        game.Press((1, 0));
        game.Lift((1, 0));
        // The boat is gone between two taps on the same cell, and pennies lie there instead. After
        // 5 frames the second tap still belongs to the boat and is lost; after 60 it is a new one.
        boat.DestroyDrawnObject(DeathReasonID.Tapped);
        var pennies = Put(new() { PrefabName = "c", Selectable = true });
        game.Step(framesBetween);
        game.Press((1, 0));
        game.Lift((1, 0));
        Assert.Equal(taken, pennies.Acts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TwoQuickTapsSideBySideAreForTwoThingsThatWereBothSeen(bool isTheFirstGone)
    {
        using var game = new HeadlessGame("...\n...");
        Thing first = Put(new() { PrefabName = "x", Selectable = true }, row: 1), second = Put(new() { PrefabName = "c", Selectable = true });
        // The two taps land 0.1 apart, on either side of the line between the cells, so nearness
        // alone could make them look like a series on one thing.
        var border = (first.Position2D + second.Position2D) / 2;
        Tap(.05f);
        if (isTheFirstGone) first.DestroyDrawnObject(DeathReasonID.Tapped);
        game.Step(5);
        Tap(-.05f);
        Assert.Equal((1, 1), (first.Acts, second.Acts));

        void Tap(float height)
        {
            Input.Press(CameraManager.Instance.Camera.ToScreen(border + new Vector2(0, height)));
            game.Step();
            Input.Release(Input.Pointer);
            game.Step();
        }
    }

    static Thing Put(MatchObjectDefinition kind, int row = 0)
    {
        // The kind is set while the component is being added, before the thing is put on its cell.
        var thing = new SceneObject("x").Add<Thing>(it => it.SetDefinition(kind));
        thing.PutOn(new(1, row, 1, 1));
        return thing;
    }

    sealed class Thing : DrawnObject
    {
        public int Acts { get; private set; }

        public override void TappedObjectAction() => Acts++;
    }
}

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
        if (isTaken) Assert.True(chest.TryClaimForMatch(Put(new() { PrefabName = "c" }, row: 1)));

        var button = Component_WorldPopup.CurrentScenePopWorldUI!.SceneObject;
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

    [Fact]
    public void ALessonSeesTheTapThatItWaitsFor()
    {
        using var game = new HeadlessGame("...\n...");
        Game.CurrentLevel!.Data.IsAHomeArea = true;
        var nest = Put(new() { PrefabName = "x", Selectable = true });
        int seen = 0;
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

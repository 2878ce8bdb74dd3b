namespace Corvalis.Brambleton.Tests;

public class TapTests
{
    [Fact]
    public void WhatAsksFirstActsWhenThePlayerSaysYes()
    {
        using var game = new HeadlessGame("...\n...");
        var chest = Put(new() { PrefabName = "x", Selectable = true, ConfirmOnTap = true });
        game.Tap((1, 0));
        Assert.Equal(0, chest.Acts);

        var button = chest.m_root.Find("WorldUI_Confirmation")!;
        var place = CameraManager.Instance.Camera.ToScreen(button.Position.AsVector2());
        Input.Press(place);
        Input.Release(place);
        game.Step(5);
        Assert.Equal((1, false), (chest.Acts, (bool)button));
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

    static Thing Put(MatchObjectDefinition kind)
    {
        var thing = new SceneObject("x").Add<Thing>(it => it.SetDefinition(kind));
        thing.PutOn(new(1, 0, 1, 1));
        return thing;
    }

    sealed class Thing : DrawnObject
    {
        public int Acts { get; private set; }

        public override void TappedObjectAction() => Acts++;
    }
}

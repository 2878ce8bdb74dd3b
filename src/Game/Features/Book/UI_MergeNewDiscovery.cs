namespace Corvalis.Brambleton;

/// <summary>The picture of something new, on its way into the book.</summary>
static class UI_MergeNewDiscovery
{
    const float Width = 110;
    const float PixelsPerUnit = 108;

    /// <summary>It comes out beside the foot of the thing, since words stand over its head, rests, and flies in an arc.</summary>
    public static void Fly(DrawnObject obj, UI_Discovery_new_Btn button)
    {
        const float Rise = .3f, Rest = .2f, UnitsASecond = 2.8f, Large = 1.4f, Aside = .8f, Down = .25f;

        var picture = new Component_Plume_DrawnObjectIcon(Width);
        if (!picture.Show(obj.Definition.PrefabName, anchorToBottomOfBounds: false)) return;
        var flying = Kit.Pin(UIManager.GetUIParent(UILayer.Background), .5f, .5f, picture).SceneObject;
        var place = GuiManager.GetScreenPositionOfWorld(new(obj.Position2D, 0)).AsVector2();
        float zoom = CameraManager.Exists ? CameraManager.Instance.Camera.Zoom / PixelsPerUnit : 1; // larger than the thing, it would cover the words over it
        var end = button.SceneObject.Position.AsVector2();
        var start = place + new Vector2(end.X < place.X ? -Aside : Aside, -Down) * PixelsPerUnit * zoom;
        float way = Vector2.Distance(start, end);
        float seconds = Math.Clamp(way / PixelsPerUnit / UnitsASecond, .2f, 1.5f);

        flying.Scale = default;
        flying.LocalPosition = new(place, 0);
        new Sequence(flying)
            .Then(() => Tween.Move(flying, "Rise", Rise, new(start, 0), Ease.OutQuad), () => Tween.Scale(flying, "Grow", Rise, new(Large * zoom), Ease.OutQuad))
            .ThenWait(Rest)
            .Then(
                () => Tween.Value(flying, "Fly", seconds, share => flying.LocalPosition = new(EMath.Parabola(start, end, way * .125f, share), 0), Ease.InSine),
                () => Tween.Scale(flying, "Shrink", seconds, Vector2.One, Ease.OutQuad))
            .ThenCall(() =>
            {
                flying.Destroy();
                if (button) button.Swallow();
            })
            .Start();
    }
}

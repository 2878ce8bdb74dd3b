namespace Corvalis.Brambleton;

/// <summary>A handful of icons on their way: they burst out of a place, and then fly to another one.</summary>
sealed class CollectFlight : Component
{
    const float BurstTime = .5f;
    const float FlightTime = .5f;
    const float Farthest = 110; // pixels that an icon may be thrown
    const int FramesBetween = 2;

    /// <param name="arrived">Called for each icon, with the place that it has come to.</param>
    /// <param name="finished">Called when the last one has arrived.</param>
    public static void Start(
        Func<Widget> makeIcon, Vector3 start, SceneObject end, int count, Action<SceneObject> arrived, Action? finished)
    {
        var flight = new SceneObject("CollectFlight", UIManager.GetUIParent(UILayer.MostTop)).Add<CollectFlight>();
        flight.StartRoutine(flight.Fly(makeIcon, start, end, count, arrived, finished));
    }

    IEnumerator<Wait?> Fly(Func<Widget> makeIcon, Vector3 start, SceneObject end, int count, Action<SceneObject> arrived, Action? finished)
    {
        int left = count;
        for (int i = 0; i < count; i++)
        {
            Launch(makeIcon(), start, end, () =>
            {
                left--;
                if (end) arrived(end);
            });
            for (int frame = 0; frame < FramesBetween; frame++) yield return null;
        }
        while (left > 0) yield return null;
        SceneObject.Destroy();
        finished?.Invoke();
    }

    /// <summary>Bends its way to the side to which it was thrown.</summary>
    void Launch(Widget widget, Vector3 start, SceneObject end, Action arrived)
    {
        var icon = Kit.Pin(SceneObject, .5f, .5f, widget).SceneObject;
        var from = start.AsVector2();
        var thrown = from + new Vector2(Globals.Random(-Farthest, Farthest), Globals.Random(-Farthest, Farthest));
        icon.LocalPosition = start;
        icon.Scale = new(.4f);
        Tween.Scale(icon, "Grow", BurstTime, Vector2.One, Ease.OutBack);
        Tween.Move(icon, "Burst", BurstTime, new(thrown, 0), Ease.OutQuad).Done = () =>
        {
            var to = end ? end.Position.AsVector2() : thrown;
            var bend = thrown + (thrown - from) * 2;
            Tween.Scale(icon, "Shrink", FlightTime, new(.6f), Ease.InQuad);
            Tween.Value(icon, "Fly", FlightTime, share => icon.LocalPosition = new(UIGlobal.Bezier(thrown, bend, to, share), 0), Ease.InQuad).Done = () =>
            {
                icon.Destroy();
                arrived();
            };
        };
    }
}

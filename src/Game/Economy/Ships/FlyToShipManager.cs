namespace Corvalis.Brambleton;

/// <summary>Lets icons of what the player has got fly into a ship.</summary>
public static class FlyToShipManager
{
    const float IconSize = 110, Half = .5f;
    const string Fly = "FlyToShip";

    static List<SceneObject> flyingIconList = [];

    /// <summary>Whether something is still on its way.</summary>
    public static bool IsFlying => flyingIconList.Exists(static icon => icon);

    /// <param name="completeAction">Called for each one that arrives.</param>
    /// <returns>How many are on their way.</returns>
    public static int FlyToShip(List<FlyToShipData> flyDataList, Vector3 targetWorldPos, Action? completeAction)
    {
        int count = 0;
        foreach (var (start, name) in flyDataList)
        {
            var thing = new Component_Plume_DrawnObjectIcon(IconSize);
            var icon = Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, thing).SceneObject;
            if (!thing.Show(name))
            {
                icon.Destroy();
                continue;
            }
            count++;
            flyingIconList.Add(icon);
            icon.Position = start;
            icon.Scale = new(.3f);
            Tween.Scale(icon, Fly, Half, new(1.5f)).Done = () => Tween.Scale(icon, Fly, Half, new(.6f));
            OrrinTween.MoveTo(icon, Fly, isLocal: false, 2 * Half, targetWorldPos.X, targetWorldPos.Y, EaseType.easeInBack).Done = () =>
            {
                flyingIconList.Remove(icon);
                icon.Destroy();
                completeAction?.Invoke();
            };
        }
        return count;
    }

    /// <summary>They won't arrive: whoever waits for them goes on.</summary>
    public static void ClearFlyingIcon()
    {
        foreach (var icon in flyingIconList)
            if (icon) icon.Destroy();
        if (flyingIconList.Count > 0) CommonUISystem.Instance.BlockAllInputEvent(false);
        flyingIconList.Clear();
    }
}

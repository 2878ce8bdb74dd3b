namespace Corvalis.Brambleton;

/// <summary>Lets something fly to a button of the HUD, which trembles when it arrives. A panel that opens ends the flight.</summary>
public sealed class WorldGameObjectFlyToUI : Component
{
    const float PixelsASecond = 810;
    const float Near = 54;
    const float Longest = 10; // seconds

    SceneObject? uiTarget;
    float timer;

    public void SetFlyToUI(SceneObject target) => (uiTarget, timer) = (target, 0);

    protected override void OnUpdate()
    {
        if (!uiTarget) return;
        if (UIManager.HasUI)
        {
            SceneObject.Destroy();
            return;
        }
        timer += Clock.FrameTime;
        var way = uiTarget.Position - SceneObject.Position;
        if (way.Length() >= Near && timer < Longest)
        {
            SceneObject.Position += Vector3.Normalize(way) * PixelsASecond * Clock.FrameTime;
            return;
        }
        if (GuidePlayManager.IsNoPlay) OrrinTween.ShakePosition(uiTarget, "EggBook", 6, 6);
        SceneObject.Destroy();
    }
}

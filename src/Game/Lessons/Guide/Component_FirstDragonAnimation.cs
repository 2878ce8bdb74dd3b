/*
 * Rocks a picture in the middle of the screen for two seconds, then hides everything and reports
 * back. It stays hidden until Show, and the end of the tween leads to OnAnimationOver.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The first brambling waves from the middle of the screen, and says when it has done so.</summary>
public sealed class Component_FirstDragonAnimation : Component
{
    const string Waving = "Wave";
    const float Size = 420, SecondsToWave = 2;

    readonly Component_Plume_DrawnObjectIcon _picture = new(Size);
    Action? callback;

    public Component_FirstDragonAnimation()
    {
        Pin(SceneObject, .5f, .5f, new UIFeast());
        Pin(SceneObject, .5f, .5f, _picture);
        SceneObject.Active = false;
    }

    public void Show(Action? completion)
    {
        (SceneObject.Active, callback) = (true, completion);
        _picture.Show("Dragon_Crimson_1_Root");
        // Two full swings that die down: the peaks are about 7, -5, 3 and -1, and it ends upright.
        Tween.Value(_picture.SceneObject, Waving, SecondsToWave, share =>
            _picture.SceneObject.Rotation = 8 * MathF.Sin(share * 4 * MathF.PI) * (1 - share)).Done = OnAnimationOver;
    }

    public void OnAnimationOver()
    {
        SceneObject.Active = false;
        // Cleared before the call, so a completion that calls Show again keeps its new callback.
        var completion = callback;
        callback = null;
        completion?.Invoke();
    }
}

namespace Corvalis.Brambleton;

/// <summary>Dusk over the whole screen, which stops the pointer.</summary>
public sealed class UI_TutorLayer
{
    readonly Backdrop MaskLayer_ = new(1.1f, static (canvas, place) => canvas.Box(place, 0, Tokens.Night)) { Softness = .02f };

    public UI_TutorLayer(SceneObject owner)
    {
        Kit.Pin(owner, .5f, .5f, MaskLayer_);
        Hide();
    }

    public float Alpha
    {
        get => MaskLayer_.Alpha;
        set => MaskLayer_.Alpha = value;
    }

    public void Show() => MaskLayer_.SceneObject.Active = true;

    /// <summary>Lets the player see everything, and takes one tap.</summary>
    public void AwaitTap(Action tapped)
    {
        const float Glimmer = .1f; // what can't be seen at all can't be touched

        Show();
        Alpha = Glimmer;
        MaskLayer_.Tapped = tapped;
    }

    public void Hide()
    {
        MaskLayer_.Tapped = null;
        Tween.Stop(MaskLayer_.SceneObject, nameof(FadeTo));
        MaskLayer_.SceneObject.Active = false;
    }

    public void FadeTo(float alpha, float seconds, Action done)
    {
        float from = Alpha;
        Tween.Value(MaskLayer_.SceneObject, nameof(FadeTo), seconds, share => Alpha = float.Lerp(from, alpha, share)).Done = done;
    }
}

namespace Corvalis.Brambleton;

/// <remarks>The HUD makes way while there is something to see, and comes back.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float FadeTime = .5f;
    const string Fading = "Fade";

    /// <summary>From the moment it begins to fade until it is back.</summary>
    public bool IsMainPanelHide { get; private set; }

    public void HideMainPanelAnimation()
    {
        IsMainPanelHide = true;
        Fade(from: 1, to: 0, () => SceneObject.Active = false);
    }

    public void ShowMainPanelAnimation()
    {
        SceneObject.Active = true;
        Fade(from: 0, to: 1, () =>
        {
            IsMainPanelHide = false;
            InLevel_UIEventHandler.ForceUpdateHomeStarTally(playFeedback: false);
        });
    }

    /// <summary>Is there at once, whatever was going on.</summary>
    public void ShowAtOnce()
    {
        Tween.Stop(SceneObject, Fading);
        (SceneObject.Active, IsMainPanelHide) = (true, false);
        SetAlpha(1);
        Headline_DragonsAsleep_Transitioner.HideImmediate();
        Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
        Obj_EggButtonSpendBannerTransitioner.HideImmediate();
        Bar_IslandPower.Arrow.SceneObject.Active = false;
    }

    void Fade(float from, float to, Action done)
    {
        Tween.Stop(SceneObject, Fading);
        Tween.Value(SceneObject, Fading, FadeTime, share => SetAlpha(float.Lerp(from, to, share))).Done = done;
    }

    void SetAlpha(float alpha)
    {
        foreach (var group in SceneObject.GetAll<Pinned>(inactive: true)) group.Alpha = alpha;
    }
}

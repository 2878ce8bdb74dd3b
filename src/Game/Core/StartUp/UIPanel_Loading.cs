using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Covers the screen with the morning sky while one place goes and the next one comes.</summary>
public sealed class UIPanel_Loading : Component
{
    /// <summary>Where clouds hide the place for a while longer, nobody has to wait for both.</summary>
    const float SecondsToClear = .4f, SecondsToClouds = .2f;

    readonly Widget _all;
    readonly WelcomeSky _sky;
    readonly LoadingBar _bar;
    readonly IslandTip _islandTip;

    public UIPanel_Loading()
    {
        _all = Pin(SceneObject, .5f, .5f, Space(0));
        _sky = new(_all.SceneObject);
        _islandTip = new(_all.SceneObject);
        _bar = new(_all.SceneObject);
    }

    /// <summary>Whether any of it can be seen.</summary>
    public bool IsShowing => SceneObject.Active;

    /// <param name="isDemonIsland">Whoever sails to the island hears something about it on the way.</param>
    public void ShowLoadTransition(string loadingText, bool isDemonIsland)
    {
        if (GameLoader.Exists) _sky.View.Take();
        Tween.Stop(SceneObject);
        SceneObject.Active = true;
        (_all.Alpha, _sky.Air.IsSolid) = (1, true);
        _sky.Name.SceneObject.Active = _sky.View.SceneObject.Active = !isDemonIsland;
        _islandTip.IsVisible = isDemonIsland;
        if (isDemonIsland) _islandTip.Choose();
        (_bar.Words, _bar.Value) = (loadingText, 0);
    }

    /// <summary>What lies behind can be touched at once.</summary>
    public void HideLoadTransition()
    {
        _sky.Air.IsSolid = false;
        if (_islandTip.IsVisible && IsShowing) _islandTip.Linger();
        float seconds = CommonUISystem.Instance.IsOpeningCloudShowing ? SecondsToClouds : SecondsToClear;
        Tween.Value(SceneObject, "Clear", seconds, share => _all.Alpha = 1 - share, Ease.InQuad).Done = () => SceneObject.Active = false;
    }

    /// <param name="progress">From 0 to 1.</param>
    public void SetProgress(float progress) => _bar.Value = progress;
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Covers the screen while one place goes and the next one comes.</summary>
public sealed class UIPanel_Loading : Component
{
    readonly UILabel LoadTransitionLabel;
    readonly UIProgress LoadTransitionProgressBar;

    public UIPanel_Loading()
    {
        new WelcomeScreen(SceneObject);
        Pin(SceneObject, .5f, 1, Column(Near, LoadTransitionLabel = Label("", Title, White, Night), LoadTransitionProgressBar = Progress(Green, 1000, 64)));
    }

    public void ShowLoadTransition(string loadingText, bool isDemonIsland)
    {
        SceneObject.Active = true;
        LoadTransitionLabel.Text = loadingText;
        SetProgress(0);
    }

    public void HideLoadTransition() => SceneObject.Active = false;

    public void SetProgress(float progress) => LoadTransitionProgressBar.Value = progress;
}

namespace Corvalis.Brambleton;

/// <summary>The morning sky, and why there is nothing below it.</summary>
public sealed class UIPanelError : Component
{
    public UIPanelError()
    {
        new WelcomeSky(SceneObject);
        CommonUISystem.Instance.mainPanel.SceneObject.Active = false;
        Game.HideScreenTransition();
    }

    protected override void OnStarted() => Game.TellTheEnd("ScreenUI/Error/Closed", "UI/BanTips");
}

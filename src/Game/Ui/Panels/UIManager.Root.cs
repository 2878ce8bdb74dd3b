namespace Corvalis.Brambleton;

/// <summary>The interface's root. Everybody is told the size of the logical screen, whatever the window's is.</summary>
public sealed partial class UIManager
{
    public SceneObject CommonUIRoot => SceneObject;

    public Camera CommonUI_Camera => Interface.Camera;

    public float PanelWidth => Screen.Width;

    public float PanelHeight => Screen.Height;
}

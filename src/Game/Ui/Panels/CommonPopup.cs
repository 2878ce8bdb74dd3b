namespace Corvalis.Brambleton;

/// <summary>Stands in for the panel class that a template lacks.</summary>
public sealed class CommonPopup : PopupUIBase
{
    public CommonPopup() => rootTran = SceneObject;
}

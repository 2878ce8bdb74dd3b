namespace Corvalis.Brambleton;

/// <summary>A question or a choice that hangs over a thing on the board; there is one at most.</summary>
public sealed partial class Component_WorldPopup : Component
{
    static Component_WorldPopup? _open;

    public static void RemovePopWorldUI()
    {
        if (_open) _open.SceneObject.Destroy();
        _open = null;
    }

    protected override void OnCreated()
    {
        RemovePopWorldUI();
        _open = this;
    }
}

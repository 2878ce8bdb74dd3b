namespace Corvalis.Brambleton;

/// <summary>Tells a tip, page by page.</summary>
public sealed partial class UIPanel_TomeTipDialog
{
    [NotBuilt]
    public bool IsShowing => false;

    [NotBuilt]
    public void Hide() { }

    /// <summary>The player has read a page.</summary>
    /// <param name="forceComplete">Leaves out those that are left.</param>
    [NotBuilt]
    public void Tapped(bool forceComplete) { }
}

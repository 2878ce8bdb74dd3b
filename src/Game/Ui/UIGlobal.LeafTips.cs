namespace Corvalis.Brambleton;

public static partial class UIGlobal
{
    /// <summary>Says that no leaves are gathered at this time.</summary>
    [NotBuilt]
    public static void ShowLeafActivityNoOpenTip(Vector2 position) { }
}

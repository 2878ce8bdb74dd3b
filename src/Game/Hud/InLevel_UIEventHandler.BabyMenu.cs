namespace Corvalis.Brambleton;

/// <remarks>What can be done in the babies' home.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    [NotBuilt]
    public static bool IsBabyMenuShowing => false;

    [NotBuilt]
    public static void CloseBabyMenu() { }

    /// <summary>Leads to what the little one can wear.</summary>
    [NotBuilt]
    public static void ClickBabyBtn(SceneObject? tapped) { }
}

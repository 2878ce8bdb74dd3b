namespace Corvalis.Brambleton;

/// <summary>Tells what is selected, and what can be done with it.</summary>
public sealed partial class Component_ObjectInfoBar : Component
{
    [NotBuilt]
    public void ClearInfo() { }

    [NotBuilt]
    public static void ShowFor(DrawnObject selected) { }

    [NotBuilt]
    public static void ObjectDeselected(DrawnObject deselected) { }

    /// <summary>The button says what can be done now.</summary>
    [NotBuilt]
    public static void UpdateActionButtonState() { }
}

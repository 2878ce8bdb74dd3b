namespace Corvalis.Brambleton;

/// <summary>A place in a panel where a board object is shown.</summary>
public sealed partial class Component_Plume_DrawnObjectIcon : Component;

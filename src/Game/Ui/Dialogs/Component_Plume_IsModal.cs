namespace Corvalis.Brambleton;

/// <summary>Marks a dialog that holds the board still while it shows.</summary>
public sealed partial class Component_Plume_IsModal : Component;

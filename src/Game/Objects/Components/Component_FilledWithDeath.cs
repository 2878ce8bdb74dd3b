namespace Corvalis.Brambleton;

/// <summary>Makes an object sleep with the land that it stands on.</summary>
public sealed partial class Component_FilledWithDeath : Component;

namespace Corvalis.Brambleton;

/// <summary>Tints an object like the sleeping land that shuts it in, though it is awake.</summary>
public sealed partial class Component_FilledDeathColor : Component;

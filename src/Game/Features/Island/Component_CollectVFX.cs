namespace Corvalis.Brambleton;

/// <summary>Lets a thing breathe that wants to be collected.</summary>
public sealed partial class Component_CollectVFX : Component;

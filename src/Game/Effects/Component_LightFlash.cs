namespace Corvalis.Brambleton;

/// <summary>Lets a thing glow and fade as long as it is there.</summary>
public sealed partial class Component_LightFlash : Component;

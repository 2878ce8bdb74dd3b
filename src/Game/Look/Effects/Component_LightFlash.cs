namespace Corvalis.Brambleton;

/// <summary>Lets a thing glow and fade as long as it is there.</summary>
public sealed class Component_LightFlash : Component;

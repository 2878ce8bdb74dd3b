namespace Corvalis.Brambleton;

/// <summary>Glitters as long as an object can be tapped.</summary>
public sealed partial class DrawnObjectTapParticle : Component;

namespace Corvalis.Brambleton;

/// <summary>What an object does while nothing happens to it.</summary>
public partial class Component_BaseAnimTween : Component;

namespace Corvalis.Brambleton;

/// <summary>A bubble with what an object will give.</summary>
public sealed partial class Component_ShowLoot : Component;

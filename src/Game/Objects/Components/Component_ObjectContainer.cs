namespace Corvalis.Brambleton;

/// <summary>Holds one of several things that an object may show.</summary>
public sealed partial class Component_ObjectContainer : Component;

namespace Corvalis.Brambleton;

/// <summary>A word that floats over an object.</summary>
public sealed partial class Component_ObjectLabel : Component;

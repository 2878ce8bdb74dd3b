namespace Corvalis.Brambleton;

/// <summary>A site on which creatures build.</summary>
public sealed partial class Component_Constructible : Component;

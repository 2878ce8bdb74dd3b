namespace Corvalis.Brambleton;

/// <summary>A small bar over an object.</summary>
public sealed partial class Component_ProgressMeter : Component;

namespace Corvalis.Brambleton;

/// <summary>Counts the work that creatures have done on an object.</summary>
public sealed partial class WorkableOn : Component;

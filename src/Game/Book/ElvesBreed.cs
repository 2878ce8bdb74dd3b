namespace Corvalis.Brambleton;

/// <summary>A breed of creatures, from the egg to the oldest.</summary>
public sealed partial class ElvesBreed;

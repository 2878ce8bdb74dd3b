namespace Corvalis.Brambleton;

/// <summary>Which cells lie under which fog.</summary>
public sealed partial class FogMap;

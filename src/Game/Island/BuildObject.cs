namespace Corvalis.Brambleton;

/// <summary>A building on the island.</summary>
public partial class BuildObject : DrawnObject;

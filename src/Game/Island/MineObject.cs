namespace Corvalis.Brambleton;

/// <summary>A mine on the island.</summary>
public partial class MineObject : DrawnObject;

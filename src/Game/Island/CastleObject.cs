namespace Corvalis.Brambleton;

/// <summary>A castle on the island, which collects what it needs.</summary>
public partial class CastleObject : DrawnObject;

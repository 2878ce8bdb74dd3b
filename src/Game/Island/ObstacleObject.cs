namespace Corvalis.Brambleton;

/// <summary>Something on the island that workers have to clear away.</summary>
public partial class ObstacleObject : DrawnObject;

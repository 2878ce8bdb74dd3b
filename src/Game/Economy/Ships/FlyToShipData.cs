namespace Corvalis.Brambleton;

/// <summary>An icon that is to fly into the ship.</summary>
public sealed record FlyToShipData(Vector3 startPos, string prefabName);

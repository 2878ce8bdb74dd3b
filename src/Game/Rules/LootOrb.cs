namespace Corvalis.Brambleton;

/// <summary>A parcel on the board; a tap brings out what is in it.</summary>
public sealed partial class LootOrb : Component;

namespace Corvalis.Brambleton;

/// <summary>Preferences, counters and flags of the player, and the clock of the server.</summary>
public static partial class LocalDB;

namespace Corvalis.Brambleton;

/// <summary>What all rooms of the game share: tuning numbers, chance, and ways to make things.</summary>
public static partial class Globals;

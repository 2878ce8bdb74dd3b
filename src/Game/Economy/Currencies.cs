namespace Corvalis.Brambleton;

/// <summary>The player's wallet.</summary>
public static partial class Currencies;

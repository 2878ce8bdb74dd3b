namespace Corvalis.Brambleton;

/// <summary>The numbered level that was entered last, with the stars it had then and those that the player has come home with.</summary>
public sealed record LastEnterLevelInfo(string lastEnterLevelID, int lastEnterLevelIndex, int oldStarCount, int newStarCount);

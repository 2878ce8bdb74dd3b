namespace Corvalis.Brambleton;

/// <summary>Knows all levels and their order.</summary>
public static partial class LevelDataManager;

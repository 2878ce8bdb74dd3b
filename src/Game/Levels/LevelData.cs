namespace Corvalis.Brambleton;

/// <summary>What the level sheet says of one level.</summary>
public sealed partial class LevelData;

namespace Corvalis.Brambleton;

/// <summary>Things that lie in something else until they are let out.</summary>
public sealed partial class LootBundle;

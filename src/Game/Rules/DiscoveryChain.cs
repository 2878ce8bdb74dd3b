namespace Corvalis.Brambleton;

/// <summary>The kinds that merge into one another, in their order.</summary>
public sealed partial class DiscoveryChain;

namespace Corvalis.Brambleton;

/// <summary>The one way to the publisher's services.</summary>
public sealed partial class VantorSdk;

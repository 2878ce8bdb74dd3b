namespace Corvalis.Brambleton;

/// <summary>Asks which event is on.</summary>
[NotBuilt]
public sealed class LiveEventGBSModule : AbstractGameBackendServiceModule;

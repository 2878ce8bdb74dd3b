namespace Corvalis.Brambleton;

/// <summary>Keeps values of the player at the back end.</summary>
[NotBuilt]
public sealed class PersistencyGBSModule : AbstractGameBackendServiceModule;

namespace Corvalis.Brambleton;

/// <summary>Asks for the player's friends.</summary>
[NotBuilt]
public sealed class KHSocialGBSModule : AbstractGameBackendServiceModule;

namespace Corvalis.Brambleton;

/// <summary>Whether what the player does may be written down.</summary>
public enum ConsentStatus
{
    NO_RESPONSE, ACCEPT, DENY,
}

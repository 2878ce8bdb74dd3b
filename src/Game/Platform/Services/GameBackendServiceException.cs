namespace Corvalis.Brambleton;

/// <summary>Why the back end doesn't answer.</summary>
/// <param name="rawAsJSON">What it said instead.</param>
public sealed class GameBackendServiceException(string message, string? rawAsJSON = null) : Exception(message)
{
    public string? RawAsJSON => rawAsJSON;
}

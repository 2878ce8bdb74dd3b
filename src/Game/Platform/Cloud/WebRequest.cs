namespace Corvalis.Brambleton;

/// <summary>What is asked of a server.</summary>
/// <param name="Fields">Null for a plain GET; else they go in a form, in this order.</param>
/// <param name="File">Goes along in the form.</param>
/// <param name="TimeoutSecond">0 to wait for ever.</param>
public sealed record WebRequest(string Url, IReadOnlyList<KeyValuePair<string, string>>? Fields, byte[]? File, int TimeoutSecond)
{
    /// <summary>How many bytes of the answer are here. Whoever brings them counts, on a thread of his own.</summary>
    public long Arrived { get; set; }
}

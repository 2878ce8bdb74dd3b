namespace Corvalis.Brambleton;

/// <summary>A file, and the text for it if there is any.</summary>
public readonly record struct QVKeyValuePair(string key, JsonBuffer? value = null);

namespace Corvalis.Brambleton;

/// <summary>Why the store did not do as it was told.</summary>
public readonly record struct ErrorStatus(string code, string message);

namespace Corvalis.Brambleton;

/// <summary>Settings that the publisher can change from afar.</summary>
public static partial class RemoteConfigData;

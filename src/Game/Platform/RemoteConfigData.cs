namespace Corvalis.Brambleton;

/// <summary>Settings that the publisher can change from afar.</summary>
public static partial class RemoteConfigData
{
    /// <param name="subKeyStr">The member of the key's object; empty for the one named like the key.</param>
    [NotBuilt]
    public static bool GetRemoteConfigBoolean(RemoteConfigKey key, string subKeyStr) => true;
}

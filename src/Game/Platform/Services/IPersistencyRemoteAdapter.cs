/*
 * Offers two stores for the player's values behind one interface. The mock keeps them in a
 * dictionary and calls back before the call returns; the GameSparks one does nothing and never
 * calls back. PersistencyGBSModule creates one of them in OnAwake and sends its requests through
 * it, so its callers can't count on an answer.
 */
namespace Corvalis.Brambleton;

/// <summary>Where values of the player are kept. Without a key's own namespace, the common one holds; with neither, the key stands alone.</summary>
interface IPersistencyRemoteAdapter
{
    string? Namespace { get; set; }

    void GetData(string key, Action<string, string?> onSuccess);

    void GetData(string key, string? inNamespace, Action<string?, string, string?> onSuccess);

    void SetData(string key, string value, Action onSuccess);

    void SetData(string key, string value, string? inNamespace, Action onSuccess);

    void ClearData(string key, Action onSuccess);

    void ClearData(string key, string? inNamespace, Action onSuccess);

    void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess);
}

/// <summary>Keeps them until the program ends.</summary>
sealed class MockPersistencyRemoteAdapter : IPersistencyRemoteAdapter
{
    readonly Dictionary<string, string> _db = [];

    public string? Namespace { get; set; }

    public void GetData(string key, Action<string, string?> onSuccess) => onSuccess(key, _db.GetValueOrDefault(key));

    /// <summary>
    /// Hands back the namespace as it was passed in, so it is null even where the common one was
    /// used for the lookup.
    /// </summary>
    public void GetData(string key, string? inNamespace, Action<string?, string, string?> onSuccess) =>
        onSuccess(inNamespace, key, _db.GetValueOrDefault(NameOf(key, inNamespace)));

    public void SetData(string key, string value, Action onSuccess)
    {
        // Stored before the callback, which can therefore read the new value.
        _db[key] = value;
        onSuccess();
    }

    /// <summary>
    /// The full name is made here, once. The overload it calls stores a name as it stands; if that
    /// added the namespace too, it would be there twice.
    /// </summary>
    public void SetData(string key, string value, string? inNamespace, Action onSuccess) => SetData(NameOf(key, inNamespace), value, onSuccess);

    public void ClearData(string key, Action onSuccess)
    {
        // Removing a key that isn't there is no error, so the callback comes either way.
        _db.Remove(key);
        onSuccess();
    }

    public void ClearData(string key, string? inNamespace, Action onSuccess) => ClearData(NameOf(key, inNamespace), onSuccess);

    /// <summary>
    /// Passes the store itself and not a copy, so later writes show in what the receiver holds.
    /// </summary>
    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess) => onSuccess(_db);

    /// <summary>
    /// With Namespace "main", the key "gold" becomes "camp_gold" for the namespace "camp" and
    /// "main_gold" for null; if both are null it stays "gold".
    /// </summary>
    string NameOf(string key, string? inNamespace) => (inNamespace ?? Namespace) is { } name ? $"{name}_{key}" : key;
}

/// <summary>The hosted back end doesn't answer any more. Whoever needs an answer sets himself a limit.</summary>
sealed class GameSparksPersistencyRemoteAdapter : IPersistencyRemoteAdapter
{
    public string? Namespace { get; set; }

    public void GetData(string key, Action<string, string?> onSuccess) { }

    public void GetData(string key, string? inNamespace, Action<string?, string, string?> onSuccess) { }

    public void SetData(string key, string value, Action onSuccess) { }

    public void SetData(string key, string value, string? inNamespace, Action onSuccess) { }

    public void ClearData(string key, Action onSuccess) { }

    public void ClearData(string key, string? inNamespace, Action onSuccess) { }

    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess) { }
}

/*
 * Passes requests for the player's values to an adapter that is chosen in OnAwake. Each request
 * method wraps its call in a lambda and gives it to Ask, which reports an error if there is no
 * adapter or no login and otherwise runs it. What follows depends on the adapter: the mock answers
 * at once, the GameSparks one not at all.
 */
namespace Corvalis.Brambleton;

/// <summary>Keeps values of the player at the back end, each under a key.</summary>
public sealed class PersistencyGBSModule : AbstractGameBackendServiceModule
{
    /// <summary>Null unless the game is set up for a back end that answers.</summary>
    IPersistencyRemoteAdapter? adapter;

    /// <summary>For keys that are asked for without one.</summary>
    public string? Namespace
    {
        // Null both when no adapter exists and when the adapter has no common namespace.
        get => adapter?.Namespace;
        set
        {
            // Without an adapter the value is dropped, so set it only after OnAwake.
            if (adapter is not null) adapter.Namespace = value;
        }
    }

    /// <summary>
    /// The context must be filled by now: IsAvailable reads the adapter's name from it and throws
    /// for any but "Gamesparks" and "Mock".
    /// </summary>
    public override void OnAwake() => adapter = GameBackendServiceUtils.IsAvailable ? new MockPersistencyRemoteAdapter() : new GameSparksPersistencyRemoteAdapter();

    /// <summary>
    /// From here on Ask reports an error for each request. What the mock held is gone with it,
    /// since a later OnAwake makes an empty one.
    /// </summary>
    public override void OnDestroy() => adapter = null;

    public void GetData(string key, Action<string, string?> onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.GetData(key, onSuccess));

    public void GetData(string key, string? inNamespace, Action<string?, string, string?> onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.GetData(key, inNamespace, onSuccess));

    public void SetData(string key, string value, Action onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.SetData(key, value, onSuccess));

    public void SetData(string key, string value, string? inNamespace, Action onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.SetData(key, value, inNamespace, onSuccess));

    /// <summary>Keeps what the value doesn't speak of.</summary>
    public void SetDataPartially(string key, string value, Action onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.SetData(key, value, onSuccess));

    public void SetDataPartially(string key, string value, string? inNamespace, Action onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.SetData(key, value, inNamespace, onSuccess));

    public void ClearData(string key, Action onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.ClearData(key, onSuccess));

    public void ClearData(string key, string? inNamespace, Action onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.ClearData(key, inNamespace, onSuccess));

    /// <summary>Answers with all that is kept for the player of this login.</summary>
    public void SyncDataWithFacebookAuth(string accessToken, Action<IReadOnlyDictionary<string, string>> onSuccess, Action<GameBackendServiceException> onError) =>
        Ask(onError, it => it.SyncDataWithFacebookAuth(accessToken, onSuccess));

    /// <summary>
    /// Calls onError before it returns, and only for the two conditions checked here. With the
    /// "Gamesparks" setting and a login, both checks pass, the question reaches an adapter with
    /// empty methods, and neither callback comes.
    /// </summary>
    void Ask(Action<GameBackendServiceException> onError, Action<IPersistencyRemoteAdapter> question)
    {
        if (adapter is null) onError(new("Persistency module adapter is not set."));
        else if (GameBackend.AuthenticationModule is not { IsAuthenticated: true }) onError(new("You must authenticate to the backend service first"));
        else question(adapter);
    }
}

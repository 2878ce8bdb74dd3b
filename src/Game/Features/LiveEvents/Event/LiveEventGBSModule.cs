/*
 * Passes questions about live events to an adapter, which is picked by a name from the context
 * data when the module wakes and dropped when it is destroyed. Each question runs through Ask,
 * which either hands it to the adapter or refuses it through the caller's own onError.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Asks the back end which event of the old kind is on.</summary>
public sealed class LiveEventGBSModule : AbstractGameBackendServiceModule
{
    ILiveEventRemoteAdapter? adapter;

    public override void OnAwake()
    {
        adapter = LiveEventRemoteAdapterFactory.GetLiveEventBakendServiceAdapter(Context.GetInstance().GetData<string>("ctx/gamebackend", "gameBackendAdapter"));
        base.OnAwake();
    }

    public override void OnDestroy()
    {
        adapter = null;
        base.OnDestroy();
    }

    public void GetLiveEvent(string id, Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.GetLiveEvent(id, onSuccess, onError));

    public void GetActiveLiveEvent(Action<LiveEventRO> onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.GetActiveLiveEvent(onSuccess, onError));

    public void IsLiveEventActive(string id, Action<bool> onSuccess, Action<GameBackendServiceException> onError) => Ask(onError, it => it.IsLiveEventActive(id, onSuccess, onError));

    /// <summary>
    /// The adapter is checked before the login, and a missing AuthenticationModule counts as not
    /// logged in. A refusal calls onError before Ask returns, and the question isn't run.
    /// </summary>
    void Ask(Action<GameBackendServiceException> onError, Action<ILiveEventRemoteAdapter> question)
    {
        if (adapter is null) onError(new("LiveEvent module adapter is not set."));
        else if (GameBackend.AuthenticationModule is not { IsAuthenticated: true }) onError(new("You must authenticate to the backend service first"));
        else question(adapter);
    }
}

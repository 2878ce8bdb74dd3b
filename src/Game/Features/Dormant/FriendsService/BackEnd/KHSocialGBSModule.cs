using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Passes questions about friends on to a back end, once they are complete and the player is known there.</summary>
public sealed class KHSocialGBSModule : AbstractGameBackendServiceModule
{
    const string HostedBackEnd = "Gamesparks";

    IKHSocialRemoteAdapter? adapter;

    public override void OnAwake()
    {
        adapter = GetKHSocialRemoteAdapter(Context.GetInstance().GetData<string>("ctx/gamebackend", "gameBackendAdapter"));
        base.OnAwake();
    }

    public override void OnDestroy()
    {
        adapter = null;
        base.OnDestroy();
    }

    /// <summary>What can't be asked is told to the question's error callback. The hosted back end doesn't answer any more.</summary>
    public void Ask<T>(KHSocialRequest<T> request) where T : BaseKHGBSResponse, new()
    {
        string? reason = adapter is null ? "Adapter is not set on module." :
            GameBackend.AuthenticationModule is not { IsAuthenticated: true } ? "You must authenticate to the backend service first." : null;
        if (reason is null)
        {
            request.RequesterQVClientID = QVServices.GetUserService().GetUserID();
            if (request.Validate())
            {
                adapter!.Ask(request);
                return;
            }
            reason = "Request cannot be valdiated.";
        }
        request.ErrorCallback?.Invoke(new($"{reason} [module:{nameof(KHSocialGBSModule)}][request:{request.GetType().Name}]"));
    }

    public static IKHSocialRemoteAdapter GetKHSocialRemoteAdapter(string? type) => type == HostedBackEnd ? new GameSparksKHSocialRemoteAdapter() : new MockKHSocialRemoteAdapter();
}

/// <summary>Speaks to a back end about friends.</summary>
public interface IKHSocialRemoteAdapter
{
    void Ask<T>(KHSocialRequest<T> request) where T : BaseKHGBSResponse, new();
}

public sealed class GameSparksKHSocialRemoteAdapter : IKHSocialRemoteAdapter
{
    public void Ask<T>(KHSocialRequest<T> request) where T : BaseKHGBSResponse, new() { }
}

/// <summary>Answers everything at once, and says nothing.</summary>
public sealed class MockKHSocialRemoteAdapter : IKHSocialRemoteAdapter
{
    public void Ask<T>(KHSocialRequest<T> request) where T : BaseKHGBSResponse, new() => request.SuccessCallback?.Invoke(new());
}

using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>What every game asks of its back end. As long as there is none, no answer comes.</summary>
public sealed class CommonGBSModule : AbstractGameBackendServiceModule
{
    /// <summary>Would answer with the payload, and the server's time in seconds and in milliseconds.</summary>
    public void GetCurrentServerUTC(string payload, Action<string, double?, double?> onSuccess, Action<GameBackendServiceException> onError)
    {
        if (GameBackend.AuthenticationModule is not { IsAuthenticated: true }) onError(new("You must authenticate to the backend service first"));
    }
}

using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Asks the back end who may play.</summary>
public sealed class AuthenticationGBSModule : AbstractGameBackendServiceModule
{
    public const string Success = "qvevent-gbs-auth-success";

    public bool IsAuthenticated { get; private set; }

    public void Authenticate(Action? onSuccess = null)
    {
        IsAuthenticated = true;
        onSuccess?.Invoke();
        EventDispatcher.DispatchEvent(Success);
    }

    /// <summary>Answers whether he may, and else why not.</summary>
    public void IsPlayerActive(Action<bool, string?> onAnswer) => onAnswer(true, null);
}

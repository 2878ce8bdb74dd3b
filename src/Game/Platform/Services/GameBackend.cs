namespace Corvalis.Brambleton;

/// <summary>Finds the groups of requests of the back end.</summary>
public static partial class GameBackend
{
    static IGameBackendService? gameBackendService;

    public static AuthenticationGBSModule? AuthenticationModule => gameBackendService?.GetModule<AuthenticationGBSModule>();

    public static CommonGBSModule? CommonModule => gameBackendService?.GetModule<CommonGBSModule>();

    public static PersistencyGBSModule? PersistencyModule => gameBackendService?.GetModule<PersistencyGBSModule>();

    /// <summary>Only the first call counts.</summary>
    public static void Init(IGameBackendService service) => gameBackendService ??= service;
}

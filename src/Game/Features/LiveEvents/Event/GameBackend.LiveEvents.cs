/*
 * Looks up the live event module; null while there is no backend service.
 */
namespace Corvalis.Brambleton;

public static partial class GameBackend
{
    public static LiveEventGBSModule? LiveEventModule => gameBackendService?.GetModule<LiveEventGBSModule>();
}

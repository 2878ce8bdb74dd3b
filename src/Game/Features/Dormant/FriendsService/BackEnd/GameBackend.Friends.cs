/*
 * Looks the friends module up anew at each read, and gives null while there is no back end
 * service.
 */
namespace Corvalis.Brambleton;

public static partial class GameBackend
{
    public static KHSocialGBSModule? KHSocialModule => gameBackendService?.GetModule<KHSocialGBSModule>();
}

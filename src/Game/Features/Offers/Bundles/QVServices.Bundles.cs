/*
 * Looks the bundle service up by its interface; callers must reckon with null.
 */
namespace Corvalis.Brambleton;

public static partial class QVServices
{
    public static IBundleService? GetBundleService() => Get<IBundleService>();
}

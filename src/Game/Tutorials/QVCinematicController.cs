namespace Corvalis.Brambleton;

/// <summary>Shows something from near, with dark bars above and below.</summary>
public sealed partial class QVCinematicController : Singleton<QVCinematicController>
{
    /// <param name="zoom">How much nearer; none leaves the view as it is.</param>
    /// <returns>False while another one runs.</returns>
    [NotBuilt]
    public static bool TryStartCinematic(
        Vector2 position, Action? onTransitionComplete = null, bool shouldMoveCamera = false, float transitionTime = 1, float? zoom = null) => false;

    /// <param name="delay">Seconds that it still lasts.</param>
    [NotBuilt]
    public static void EndCinematic(float delay) { }
}

namespace Corvalis.Brambleton;

/// <summary>An arrow that shows where to tap.</summary>
public sealed partial class BouncingArrow
{
    [NotBuilt]
    public static void SceneExitCleanup() { }
}

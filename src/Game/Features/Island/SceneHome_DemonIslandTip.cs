namespace Corvalis.Brambleton;

/// <summary>The island that floats beside the home camp until the player goes there.</summary>
public sealed class SceneHome_DemonIslandTip : Component
{
    /// <summary>It falls into the sea, and the land below it is gone.</summary>
    [NotBuilt]
    public void ShowDestroyIslandAnim() { }
}

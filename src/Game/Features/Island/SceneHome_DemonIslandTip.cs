namespace Corvalis.Brambleton;

/// <summary>The island that floats beside the home camp until the player goes there.</summary>
public sealed class SceneHome_DemonIslandTip : Component
{
    /// <summary>It falls into the sea, and the land below it is gone.</summary>
    public void ShowDestroyIslandAnim()
    {
        const float Seconds = 4, Depth = 9;

        Tween.Move(SceneObject, "Fall", Seconds, SceneObject.LocalPosition - new Vector3(0, Depth, 0), Ease.InQuad).Done = SceneObject.Destroy;
        Board.Instance.RemoveIslandStartLandCell();
        InLevel_UIEventHandler.Instance.HomeDemonIslandArea = null;
    }
}

namespace Corvalis.Brambleton;

public static partial class Globals
{
    /// <summary>
    /// What flies over the board comes first, then whoever stands on the cell, then whose picture reaches there.
    /// Buttons that hang over the board cover them all.
    /// </summary>
    public static DrawnObject? GetObjectUnderScreenPoint(int screenX, int screenY)
    {
        var point = CameraManager.Instance.Camera.ToWorld(new(screenX, screenY));
        DrawnObject? picture = null;
        foreach (var collider in Collider.AllAt(point))
        {
            var touched = collider.SceneObject.Get<DrawnObject>();
            if (!touched || touched.m_metaCell is null || touched.IsRaised) return touched;
            if (!picture) picture = touched;
        }
        var occupant = Board.Instance.GetCell(point)?.Occupant;
        return occupant ? occupant : picture;
    }

    public static SceneObject? GetGameObjectUnderScreenPoint(int screenX, int screenY)
    {
        var touched = Collider.At(CameraManager.Instance.Camera.ToWorld(new(screenX, screenY)));
        return touched ? touched.SceneObject : null;
    }

    /// <summary>All board objects whose collider reaches a point, the foremost first.</summary>
    public static IEnumerable<DrawnObject> GetObjectsUnderWorldPoint(Vector2 point) =>
        Collider.AllAt(point).Select(touched => touched.SceneObject.Get<DrawnObject>()).OfType<DrawnObject>();
}

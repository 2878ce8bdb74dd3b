namespace Corvalis.Brambleton;

public static partial class Globals
{
    public static DrawnObject? GetObjectUnderScreenPoint(int screenX, int screenY) =>
        GetObjectUnderWorldPoint(CameraManager.Instance.Camera.ToWorld(new(screenX, screenY)));

    /// <summary>A place on the screen where a press takes a thing that others may cover in part: as near to its middle as it can be had.</summary>
    public static Vector2 GetGripOf(DrawnObject thing)
    {
        const int Steps = 8;
        var bounds = thing.SceneObject.Get<Collider>() is var collider && collider ? collider.Bounds : new(thing.Position2D, Vector2.One);
        var places = from row in Enumerable.Range(0, Steps + 1)
                     from column in Enumerable.Range(0, Steps + 1)
                     let place = bounds.Min + bounds.Size * new Vector2(column, row) / Steps
                     orderby Vector2.Distance(place, bounds.Center)
                     select place;
        return CameraManager.Instance.Camera.ToScreen(places.FirstOrDefault(place => GetObjectUnderWorldPoint(place) == thing, thing.Position2D));
    }

    /// <summary>What a lesson has raised lies over the bars of its neighbours, too: else nobody could tap on it.</summary>
    public static SceneObject? GetGameObjectUnderScreenPoint(int screenX, int screenY)
    {
        var point = CameraManager.Instance.Camera.ToWorld(new(screenX, screenY));
        var raised = UI_TutorManager.IsTutoring ? Collider.AllAt(point).FirstOrDefault() : null;
        var touched = raised && raised!.SceneObject.Get<DrawnObject>() is var thing && thing && thing.IsRaised ? raised : Collider.At(point);
        return touched ? touched.SceneObject : null;
    }

    /// <summary>All board objects whose collider reaches a point, the foremost first.</summary>
    public static IEnumerable<DrawnObject> GetObjectsUnderWorldPoint(Vector2 point) =>
        Collider.AllAt(point).Select(touched => touched.SceneObject.Get<DrawnObject>()).OfType<DrawnObject>();

    /// <summary>What can be seen there, else what lies around the point, else a small thing near by, else what stands on the cell, else whoever walks past it. Buttons that hang over the board cover them all.</summary>
    static DrawnObject? GetObjectUnderWorldPoint(Vector2 point)
    {
        DrawnObject? around = null, near = null;
        foreach (var collider in Collider.AllAt(point))
        {
            var touched = collider.SceneObject.Get<DrawnObject>();
            if (!touched || touched.IsRaised) return touched;
            if (collider.IsSeenAt(point)) return touched is Monster || Component_WindCarried.Has(touched) ? BetterCentred(collider, point) : touched;
            if (!around && collider.Encloses(point)) around = touched;
            if (!near && touched.m_metaCell is null) near = touched;
        }
        if (!around) around = near ? near : Board.Instance.GetCell(point)?.Occupant;
        return around ? around : FindWalkerNear(point);
    }

    /// <summary>Whoever walks has gone on a little until the player's finger is there.</summary>
    static Monster? FindWalkerNear(Vector2 point)
    {
        const float Step = .4f; // units

        Monster? nearest = null;
        foreach (var walker in Monster.Monsters)
        {
            if (walker.Renderer is not CreaturePicture { IsGoing: true } || !walker.m_root.Active || !walker.LooksLiftable) continue;
            var bounds = walker.SceneObject.Get<Collider>()!.Bounds;
            bool isNearer = !nearest || Vector2.Distance(walker.Position2D, point) < Vector2.Distance(nearest!.Position2D, point);
            if (isNearer && new Bounds(bounds.Center, bounds.Size + new Vector2(2 * Step)).Contains(point)) nearest = walker;
        }
        return nearest;
    }

    /// <summary>Creatures, and what the wind brings, pass over what the player wants to tap or drag: the thing behind goes first where he means its middle.</summary>
    static DrawnObject? BetterCentred(Collider passing, Vector2 point)
    {
        var behind = Collider.AllAt(point).FirstOrDefault(it => it != passing && it.IsSeenAt(point) && it.SceneObject.Get<DrawnObject>() is var thing && thing && !thing!.IsAMonster && thing.LooksLiftable);
        bool isMeant = behind && Vector2.Distance(behind!.Bounds.Center, point) < Vector2.Distance(passing.Bounds.Center, point);
        return (isMeant ? behind! : passing).SceneObject.Get<DrawnObject>();
    }
}

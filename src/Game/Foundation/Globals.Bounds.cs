/*
 * Joins the boxes of an object's pictures or colliders into one. An object that is not active in
 * the tree gets the fixed unit box without a report; an active one with nothing to measure is
 * reported and gets the default box.
 */
namespace Corvalis.Brambleton;

public static partial class Globals
{
    static readonly Bounds UnitBox = new(Vector2.Zero, Vector2.One);

    /// <summary>The box around all pictures of an object.</summary>
    /// <param name="checkEnable">Only those that are switched on.</param>
    public static Bounds GetTotalBounds(SceneObject obj, bool checkEnable = false)
    {
        if (!obj.ActiveInTree) return UnitBox;
        var pictures = obj.GetAll<Picture>().Where(picture => picture.IsOn || !checkEnable).Select(static picture => picture.Bounds);
        if (Around(pictures) is { } box) return box;
        EngineLog.Error($"Trying to get the bounds of something with no sprite or mesh renderers: {obj.Name}");
        return default;
    }

    public static Bounds GetTotalColliderBounds(SceneObject obj)
    {
        if (!obj.ActiveInTree) return UnitBox;
        if (Around(obj.GetAll<Collider>().Select(static collider => collider.Bounds)) is { } box) return box;
        EngineLog.Error($"尝试获得一些没有精灵或网格渲染器的东西的边界: {obj.Name}");
        return default;
    }

    static Bounds? Around(IEnumerable<Bounds> boxes)
    {
        // Starting from null lets the first box stand alone, and a null at the end tells the
        // callers that there was none.
        Bounds? all = null;
        foreach (var box in boxes) all = all?.Around(box) ?? box;
        return all;
    }
}

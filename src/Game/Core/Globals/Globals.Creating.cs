/*
 * Makes scene objects from templates and changes whole trees of them at once. Making by name goes
 * through PrefabDB to CreateFromGameObject, which answers null for a null template, and the
 * methods built on it hand that null on without touching it. The helpers for layers, visibility
 * and effects change what they are given in place and keep nothing between calls.
 */
namespace Corvalis.Brambleton;

public static partial class Globals
{
    public static SceneObject? CreateFromGameObject(Template? template)
    {
        if (template is not null) return template.Copy();
        EngineLog.Error("Trying to create from a prefab that is null! Oh Noes! (Yes, you are passing in NULL to a Globals::Create call)");
        return null;
    }

    /// <returns>A copy of the placeholder when there is no such template.</returns>
    public static SceneObject? CreateFromPrefab(string name) => CreateFromGameObject(PrefabDB.GetPrefab(name));

    public static SceneObject? CreateFromPrefabAt(string name, Vector3 position, float rotation = 0)
    {
        var created = CreateFromPrefab(name);
        if (created) (created.Position, created.Rotation) = (position, rotation);
        return created;
    }

    public static SceneObject CreateNewRoot(SceneObject? parent = null) => new("Root", parent);

    /// <summary>Only what is seen of it: nothing that it could do.</summary>
    public static SceneObject? CreateFromPrefabForShow(string name, SceneObject parent)
    {
        var created = CreateFromPrefab(name);
        if (!created) return null;
        created.Parent = parent;
        created.LocalPosition = default;
        // Components on inactive children are switched off too, or they could begin to work once
        // such a child is activated.
        foreach (var component in created.GetAll<Component>(inactive: true))
            if (component is not Engine.Renderer) component.IsOn = false;
        return created;
    }

    public static void SetLayerOnAll(SceneObject obj, int layer)
    {
        obj.Layer = layer;
        foreach (var child in obj.Children) SetLayerOnAll(child, layer);
    }

    /// <param name="layer">Of the renderers.</param>
    public static void SetSortingLayerOnAll(SceneObject root, int layer, SortOrderTransferTypeID remapType = SortOrderTransferTypeID.LeaveAlone)
    {
        var pictures = root.GetAll<Picture>(inactive: true).ToList();
        // One raise for all keeps their order among themselves: -2, 0 and 5 are raised by 3 to 1,
        // 3 and 8. Nothing moves if the lowest is 1 or more. Min would throw on an empty list, so
        // the count is asked first.
        int raise = remapType == SortOrderTransferTypeID.RemapTo1AsMinimum && pictures.Count > 0
            ? Math.Max(0, 1 - pictures.Min(static picture => picture.Order))
            : 0;
        foreach (var picture in pictures)
        {
            picture.Layer = layer;
            picture.Order += raise;
            if (remapType == SortOrderTransferTypeID.CollapseToZ) CollapseToZ(picture);
        }
    }

    public static void SetVisibility(SceneObject obj, bool isVisible)
    {
        foreach (var picture in obj.GetAll<Picture>()) picture.IsOn = isVisible;
    }

    public static void RemoveAllParticleSystemsFrom(SceneObject obj)
    {
        // The list is complete before anything is destroyed, so the walk doesn't meet a changing
        // tree. Whatever else is on the effect's scene object goes with it.
        foreach (var effect in obj.GetAll<EffectRenderer>(inactive: true).ToList()) effect.SceneObject.Destroy();
    }

    public static void RemoveShadows(DrawnObject obj)
    {
        foreach (var shadow in obj.m_root.GetAll<ShadowRenderer>(inactive: true)) shadow.IsOn = false;
    }

    /// <summary>Its depth then says what its order said before.</summary>
    static void CollapseToZ(Picture picture)
    {
        const float DepthOfAnOrder = .5f;
        // An order of 4 takes 2 off z. As the order is 0 afterwards, a second call moves nothing.
        picture.SceneObject.LocalPosition -= new Vector3(0, 0, DepthOfAnOrder * picture.Order);
        picture.Order = 0;
    }
}

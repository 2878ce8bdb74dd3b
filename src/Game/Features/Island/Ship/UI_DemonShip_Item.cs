using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in the ship: a thing that travels, or room for one. Who pulls the thing upwards has it in his hand; sideways, all of them move.</summary>
public sealed class UI_DemonShip_Item : UIAssembly, IDraggable
{
    /// <summary>So steep, a pull isn't meant for all of them.</summary>
    const float Steep = .4f;

    readonly UICommonIconItem IconItem;
    readonly Drawing _room;
    readonly Action<string> _lifted;
    IDraggable? _moved;
    bool _isLifted;
    string showPrefabName = "";

    /// <param name="lifted">Gets what the player takes out.</param>
    public UI_DemonShip_Item(float size, Action<string> lifted)
    {
        _lifted = lifted;
        _room = new(size, size, static (canvas, place) =>
        {
            using var stitches = Paints.Line(Tints.Rgb(0xD0A66C), 5);
            using var dashes = SKPathEffect.CreateDash([14, 13], 0);
            stitches.PathEffect = dashes;
            canvas.DrawRoundRect(place.Inset(8), 28, 28, stitches);
        });
        Whole = Over(_room, .5f, .5f, IconItem = new(size));
    }

    bool IDraggable.FollowsAtOnce => false;

    /// <param name="prefabName">Empty for a free place.</param>
    public void SetItemInfo(string prefabName)
    {
        showPrefabName = prefabName;
        IconItem.SceneObject.Active = prefabName != "";
        if (prefabName != "") IconItem.InitIcon(prefabName, 0);
    }

    void IDraggable.Drag(Vector2 place, Vector2 way)
    {
        if (_isLifted) return;
        if (_moved is null && showPrefabName != "" && -way.Y > Steep * MathF.Abs(way.X))
        {
            _isLifted = true;
            _lifted(showPrefabName);
            return;
        }
        _moved ??= FindScroll();
        _moved?.Drag(place, way);
    }

    void IDraggable.Drop()
    {
        _moved?.Drop();
        (_moved, _isLifted) = (null, false);
    }

    IDraggable? FindScroll()
    {
        var around = Around;
        while (around && around is not UIScroll) around = around.Around;
        return around as UIScroll;
    }
}

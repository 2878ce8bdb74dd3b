using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in the ship: a thing that travels, or room for one.</summary>
public sealed class UI_DemonShip_Item : UIAssembly
{
    readonly UICommonIconItem IconItem;
    readonly Drawing _room;

    public UI_DemonShip_Item(float size)
    {
        _room = new(size, size, static (canvas, place) =>
        {
            using var stitches = Paints.Line(Tints.Rgb(0xD0A66C), 5);
            using var dashes = SKPathEffect.CreateDash([14, 13], 0);
            stitches.PathEffect = dashes;
            canvas.DrawRoundRect(place.Inset(8), 28, 28, stitches);
        });
        Whole = Over(_room, .5f, .5f, IconItem = new(size));
    }

    /// <param name="prefabName">Empty for a free place.</param>
    public void SetItemInfo(string prefabName)
    {
        IconItem.SceneObject.Active = prefabName != "";
        if (prefabName != "") IconItem.InitIcon(prefabName, 0);
    }
}

/*
 * Draws the bubble over a ship, with a paper behind and the first piece of cargo on it. Show is
 * the way in: it hides the bubble for null, otherwise asks DemonShipManager for room, repaints the
 * paper and fits the picture. Taps are passed on to the ship that is here.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Hangs over a ship that waits to be unloaded, with what comes first. It is red as long as there is no room for that. A tap on it is one on the ship.</summary>
sealed class ShipBubble : Component, IGameObjectInputListener
{
    const float Height = 2.5f, Thing = .72f;

    static readonly Vector2 Size = new(1.2f, 1.3f);

    readonly MarkerRenderer _paper;
    readonly Picture _thing;
    bool _isRed;

    public ShipBubble()
    {
        SceneObject.LocalPosition = new(0, Height, -50);
        SceneObject.Add<Collider>(static it => it.Size = Size);
        _paper = SceneObject.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Size, Paint));
        _thing = new SceneObject("Cargo", SceneObject).Add<Picture>(static it => it.Layer = BoardLayer.Texts);
    }

    public void On_GameObject_Tapped()
    {
        if (ShipKeeper.Here is var ship && ship) ship.On_GameObject_Tapped();
    }

    /// <param name="prefabName">Null for none.</param>
    public void Show(string? prefabName)
    {
        SceneObject.Active = prefabName is not null;
        if (prefabName is null) return;
        _isRed = !DemonShipManager.HasRoomFor(prefabName);
        // Paint reads _isRed, so this comes after it is set. The colour is that of the last Show;
        // a board that fills up or empties later changes it only through another call.
        _paper.Repaint();
        _thing.IsOn = PrefabDB.GetSpriteFromPrefab(prefabName) is not null;
        if (PrefabDB.GetSpriteFromPrefab(prefabName) is not { } sprite) return;
        // The longer side becomes .72 units: a sprite of 1.44 by .72 gets the scale .5.
        float scale = Thing / MathF.Max(sprite.Box.Width, sprite.Box.Height);
        _thing.Sprite = sprite;
        _thing.SceneObject.Scale = new(scale);
        // Sprites need not be centred on their origin, so the middle of the box is moved to the
        // bubble's, and then .06 up.
        _thing.SceneObject.LocalPosition = new(-sprite.Box.MidX * scale, sprite.Box.MidY * scale + .06f, -.1f);
    }

    void Paint(SKCanvas canvas, SKRect box)
    {
        const float Tip = 22;

        // Leaves 30 below the paper: 22 for the tip and 8 as the margin.
        var paper = box.Inset(8) with { Bottom = box.Bottom - Tip - 8 };
        canvas.Frame(paper, 30, 7);
        canvas.Polygon(HoneyLow, new(paper.MidX - 16, paper.Bottom - 3), new(paper.MidX, paper.Bottom + Tip), new(paper.MidX + 16, paper.Bottom - 3));
        if (_isRed) canvas.Box(paper.Inset(10), 22, Red.Light, Red.Full);
    }
}

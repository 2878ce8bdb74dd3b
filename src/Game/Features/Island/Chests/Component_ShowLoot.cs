using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A bubble over a thing, with what is in it. A tap on it is one on the thing.</summary>
public sealed class Component_ShowLoot : Component, IGameObjectInputListener
{
    const float Width = .95f, Tip = .16f, Inner = .62f, Lift = .05f;

    static readonly Vector2 Size = new(Width, Width + Tip);

    DrawnObject _thing = null!;

    /// <summary>What it shows.</summary>
    public string ShowPrefabName { get; private set; } = "";

    /// <param name="isReady">A part of it was taken already, for there was no room for the rest.</param>
    public static Component_ShowLoot Create(DrawnObject thing, string shown, bool isReady = true)
    {
        var made = new SceneObject(nameof(Component_ShowLoot), thing.m_root) { LocalPosition = new(0, thing.TopOverRoot + Size.Y / 2 - .2f, -.2f) };
        made.Add<Collider>(static it => it.Size = Size);
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (Size, (canvas, box) => Paint(canvas, box, isReady)));
        ShowThing(made, shown);
        made.Scale = Vector2.Zero;
        Tween.Scale(made, "ShowLootScale", .35f, Vector2.One, Ease.OutBack);
        Tween.Move(made, "ShowLootMove", 1, made.LocalPosition + new Vector3(0, Lift, 0), Ease.Soft).Swings = true;
        return made.Add<Component_ShowLoot>(it => (it._thing, it.ShowPrefabName) = (thing, shown));
    }

    /// <summary>It doesn't outlive the thing, which may take a while to be gone.</summary>
    protected override void OnUpdate()
    {
        if (_thing.m_destroyedProperly) SceneObject.Destroy();
    }

    public void On_GameObject_Tapped()
    {
        if (_thing) _thing.Tapped();
    }

    static void ShowThing(SceneObject bubble, string shown)
    {
        if (ObjectTemplates.PictureOf(shown) is not { } sprite) return;
        float scale = Inner / MathF.Max(sprite.Box.Width, sprite.Box.Height);
        var made = new SceneObject("itemIcon", bubble) { LocalPosition = new(-sprite.Box.MidX * scale, sprite.Box.MidY * scale + Tip / 2, -.01f), Scale = new(scale) };
        made.Add<Picture>(it => (it.Sprite, it.Layer) = (sprite, BoardLayer.Texts));
    }

    static void Paint(SKCanvas canvas, SKRect box, bool isReady)
    {
        const float Radius = 30;

        var paper = box.Inset(6) with { Bottom = box.Bottom - 6 - Tip * MarkerRenderer.PixelsPerUnit };
        canvas.Shadow(paper, Radius, 4, 90);
        canvas.Polygon(isReady ? PageLow : Red.Light, new(paper.MidX - 12, paper.Bottom - 3), new(paper.MidX, box.Bottom - 6), new(paper.MidX + 12, paper.Bottom - 3));
        canvas.Box(paper, Radius, isReady ? Page : Red.Light, isReady ? PageLow : Red.Light);
        canvas.Rim(paper, Radius, 3, White, White.WithAlpha(120));
    }
}

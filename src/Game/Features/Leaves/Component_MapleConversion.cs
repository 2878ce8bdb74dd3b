/*
 * Picks an ordinary replacement for a leaf object, draws it on a badge and swaps the two on a tap.
 * UpdateIcon must run once after the component is added: it stores the object and its target,
 * which taps and updates then read. ShowState asks the book at every update, so the badge goes on
 * or off as the answer changes, and the object is faded the first time the badge shows.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A badge over what is left of the leaves when neither fog nor book wants them any more. It shows what they would turn into; a tap does it.</summary>
public sealed class Component_MapleConversion : Component, IGameObjectInputListener
{
    const string LastResort = "Vuzozuzazed_2";
    const float Size = .78f;

    /// <summary>By their step, from the first one.</summary>
    static readonly string[] ForLeaves =
    [
        "Magic_Coin_1_Root", "Magic_Coin_1_Root", "Magic_Coin_1_Root", "Magic_Coin_2_Root", "Magic_Coin_3_Root", "Magic_Coin_4_Root", "Magic_Coin_5_Root",
        "Premium_4_Root", "Premium_5_Root", "Premium_6_Root", "Premium_7_Root",
    ];

    DrawnObject? _thing;
    MatchObjectDefinition? _target;
    Component[] _badge = [];
    bool _isFaded;

    /// <summary>What a thing turns into: an ordinary one that is worth about as much.</summary>
    public static MatchObjectDefinition? GetMapleConversionDefinition(DrawnObject thing)
    {
        const string Chest = "MapleChest_";
        var kind = thing.Definition;
        string type = kind.HasCategory(CategoryID.MapleChest) ? LeafChestConfig.GetLeafChestTypeName(kind.PrefabName) : "";
        // A chest goes by its number: type MapleChest_5 gives Premium_5_Root. Other things go by
        // their step: step 4 gives Magic_Coin_2_Root, and a step outside the table gives the last
        // resort.
        string name = type.StartsWith(Chest, StringComparison.Ordinal) ? $"Premium_{type[Chest.Length..]}_Root" : ForLeaves.ElementAtOrDefault(kind.ChainPosition - 1) ?? LastResort;
        // Null only if the last resort has no definition either; a tap then does nothing.
        return MatchObjectDefinition.Definitions.GetValueOrDefault(name) ?? MatchObjectDefinition.Definitions.GetValueOrDefault(LastResort);
    }

    /// <summary>Shows what it would turn into.</summary>
    public void UpdateIcon(DrawnObject owner)
    {
        (_thing, _target) = (owner, GetMapleConversionDefinition(owner));
        _badge =
        [
            SceneObject.Add<Collider>(static it => it.Size = new(Size)),
            SceneObject.Add<MarkerRenderer>(static it => (it.Size, it.Paint) = (new(Size), static (canvas, box) => canvas.Candy(box.Inset(5), box.Width / 2, Paper))),
        ];
        // Comes before the return below, so that a badge without a picture gets its state too.
        ShowState();
        if (_target is null || !ObjectTemplates.Pictures.TryGetValue(_target.PrefabName, out var picture)) return;
        var sprite = BoardArt.SpriteOf(picture);
        // The longer side becomes .78 * .62, about .48 units, whatever the sprite's shape.
        float scale = Size * .62f / MathF.Max(sprite.Box.Width, sprite.Box.Height);
        var icon = new SceneObject("Icon", SceneObject) { Scale = new(scale), LocalPosition = new(-sprite.Box.MidX * scale, sprite.Box.MidY * scale, -.1f) };
        _badge = [.. _badge, icon.Add<Picture>(it => (it.Sprite, it.Layer) = (sprite, BoardLayer.Texts))];
        ShowState();
    }

    public void On_GameObject_Tapped()
    {
        if (!_thing || _target is null || Game.GameState == GameStateID.InFriendCamp) return;
        _thing.Deselect();
        var made = _thing.DestroyAndReplaceWith(_target, wasConstructed: false);
        // Without a replacement the badge stays.
        if (!made) return;
        Flasher.FlashWhite(made);
        Sounds.Play(static it => it.SFX_OpenChest_LowLevel, made.Position2D);
        SceneObject.Destroy();
    }

    protected override void OnUpdate() => ShowState();

    void ShowState()
    {
        if (!_thing) return;
        bool isShown = !LeafActivityManager.IsWantedForBook(_thing.Definition);
        // Only once, since Fade multiplies the colours and would darken them further at each
        // update.
        if (isShown && !_isFaded) Fade(_thing);
        foreach (var part in _badge)
            if (part.IsOn != isShown) part.IsOn = isShown;
    }

    void Fade(DrawnObject thing)
    {
        const float Paleness = .3f, Alpha = .7f;
        _isFaded = true;
        // The badge's own icon keeps its colours.
        foreach (var picture in thing.m_root.GetAll<Picture>(inactive: true).Except(_badge.OfType<Picture>()))
        {
            // Red stays as it is, so the picture turns reddish.
            var look = picture.Look;
            (picture.Look, picture.Alpha) = (look with { Green = look.Green * Paleness, Blue = look.Blue * Paleness }, Alpha);
        }
    }
}

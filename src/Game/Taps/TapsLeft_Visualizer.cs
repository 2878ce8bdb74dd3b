namespace Corvalis.Brambleton;

/// <summary>Shows how many taps an object has left: for each, something that it gives peeps out of it.</summary>
public sealed class TapsLeft_Visualizer : Component
{
    readonly List<Picture> CurrentIcons = [];
    DrawnObject m_drawnObject = null!;
    bool m_initialized;

    /// <summary>The most that are shown.</summary>
    public int Slots { get; set; } = 3;

    /// <summary>Where the middle one is, in shares of the object's picture from its foot.</summary>
    public Vector2 Place { get; set; } = new(0, .8f);

    /// <summary>How large one is, as a share of the object's width.</summary>
    public float Size { get; set; } = .4f;

    /// <summary>Has a look of its own for that, and nothing peeps out.</summary>
    public Component_DoubleSpring? doubleSpringFriend { get; private set; }

    public int GetNumActiveIcons() => CurrentIcons.Count(static icon => icon.SceneObject.Active);

    /// <summary>Called whenever taps are used up or grow again.</summary>
    public void TapAmountChanged()
    {
        if (!m_initialized) Init();
        int left = Math.Max(0, m_drawnObject.m_tapsLeft);
        if (doubleSpringFriend) doubleSpringFriend.Show(isDouble: left > 0);
        else ShowIcons(Math.Min(left, CurrentIcons.Count));
    }

    public void SetDoubleFriend(Component_DoubleSpring spring)
    {
        doubleSpringFriend = spring;
        foreach (var icon in CurrentIcons) icon.SceneObject.Destroy();
        CurrentIcons.Clear();
    }

    /// <summary>Chance decides which one comes or goes.</summary>
    void ShowIcons(int count)
    {
        for (int shown = GetNumActiveIcons(); shown != count; shown += Math.Sign(count - shown))
        {
            bool isMore = shown < count;
            var icon = Globals.RandomElement(CurrentIcons.FindAll(icon => icon.SceneObject.Active != isMore))!;
            icon.SceneObject.Active = isMore;
            if (!isMore || m_drawnObject.IsIcon) continue;
            icon.Play("Appear", MergeMotion.Result, 1.5f);
            Sounds.Play(static it => it.SFX_ObjectGrowsOrMiscAppears, m_drawnObject.Position2D);
        }
    }

    void Init()
    {
        m_initialized = true;
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        string? loot = m_drawnObject.Definition.TapBehavior?.CreateOnTap?.GetDefaultLootPrefab();
        if (PrefabDB.GetSpriteFromPrefab(loot ?? "") is { } sprite)
            for (int slot = 0; slot < Slots; slot++) CurrentIcons.Add(MakeIcon(sprite, slot));
        else
            EngineLog.Error("TapsLeft_Visualizer is part of a DrawnObject with no DefaultLoot in a TapBehavior that we can use to create the DrawnIcon for the visuals.");
    }

    Picture MakeIcon(Sprite sprite, int slot)
    {
        var box = m_drawnObject.Renderer.Sprite.Box;
        float scale = Size * box.Width / Math.Max(sprite.Box.Width, sprite.Box.Height), aside = slot - (Slots - 1) / 2f;
        var made = new SceneObject("TapLeft", SceneObject)
        {
            LocalPosition = new(box.MidX + (Place.X + aside * Size * .7f) * box.Width, -box.Top * Place.Y - MathF.Abs(aside) * .05f, .01f + slot * .001f),
            Scale = new(scale),
            Rotation = -aside * 12,
            Active = false,
        };
        return made.Add<ThingPicture>(it => (it.Sprite, it.Look) = (sprite, m_drawnObject.Renderer.Look));
    }
}

using Corvalis.Module.SceneAttach;

namespace Corvalis.Brambleton;

/// <summary>A parcel on the board; a tap brings out what is in it. One can see what that is, one thing after the other.</summary>
public sealed partial class LootOrb : Component, ICaller
{
    const string Cycle = "LootOrbTreasureCycle";

    /// <summary>So many show more than their first thing.</summary>
    const int MaxUpdatedOrbCount = 10;

    const float IconUpdateDelay = 6;

    /// <summary>The share of the parcel's width that a thing in it has.</summary>
    const float TreasureSize = .62f;

    static readonly int[] k_itemLevelMaxesForLootOrbSprites = [2, 4, 7, 12, 16, 20];

    /// <summary>Lessons hold the pictures still while they point at parcels.</summary>
    public static bool CoroutineUpdate = true;

    static int _updatedOrbCount;

    readonly Picture treasureRenderer;
    DrawnObject m_drawnObject = null!;
    int m_lootSpriteIndex;
    Routine? _updateCoroutine;

    public LootOrb() => treasureRenderer = new SceneObject("Treasure", SceneObject).Add<Picture>();

    Vector2? ICaller.Room => m_drawnObject.HasLabel ? Callers.Parcel : null;

    LootBundle Loot => m_drawnObject.CustomLootBundle;

    /// <summary>Shows the next thing.</summary>
    /// <param name="force">Draws it anew even if it is the only one.</param>
    public void RefreshLootSprite(bool force)
    {
        if (Loot.Count == 0 || (Loot.Count == 1 && !force)) return;
        m_lootSpriteIndex = (m_lootSpriteIndex + 1) % Loot.Count;
        ShowTreasure();
        OrrinTween.PunchScale(treasureRenderer.SceneObject, Cycle, 1, treasureRenderer.SceneObject.Scale.X * .1f);
    }

    /// <summary>Not all of it may have found room outside.</summary>
    public void ShowWhatIsLeft()
    {
        ShowTreasure();
        RefreshOrbSprite();
        RefreshDynamicSellValue();
    }

    /// <summary>The more is in it, the finer the parcel.</summary>
    public void RefreshOrbSprite()
    {
        if (PrefabDB.GetSpriteFromPrefab(GetDesiredOrbSpritePrefabNameAndSetTapAudioOverrideIfNeeded()) is { } sprite)
            m_drawnObject.Renderer.Sprite = sprite;
    }

    public void RefreshDynamicSellValue()
    {
        if (m_drawnObject.HasCustomLoot) m_drawnObject.SetDynamicSellValue(Loot.GetSellValueOfLoot());
    }

    public string GetDesiredOrbSpritePrefabNameAndSetTapAudioOverrideIfNeeded()
    {
        int levels = Loot.GetItemLevelSumOfLoot();
        int fineness = Array.FindIndex(k_itemLevelMaxesForLootOrbSprites, most => levels <= most);
        if (fineness < 0) fineness = PrefabDB.kPrefabNames_LootOrbs.Length - 1;
        if (fineness >= 2) m_drawnObject.OnTapAudioOverride = nameof(AudioManager.SFX_PopHighLevelLootOrb);
        return PrefabDB.kPrefabNames_LootOrbs[fineness];
    }

    protected override void OnCreated()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        m_drawnObject.MakeImmuneToDeathOnCreation = true;
    }

    protected override void OnStarted()
    {
        if (!Loot.HasLoot) AddUsualContent();
        if (!Loot.HasLoot) return;
        ShowWhatIsLeft();
        if (Loot.Count < 2 || _updatedOrbCount >= MaxUpdatedOrbCount) return;
        _updatedOrbCount++;
        _updateCoroutine = SceneAttachment.AttachCoroutine(RotateContentVisuals());
    }

    protected override void OnDestroyed()
    {
        if (_updateCoroutine is null) return;
        _updatedOrbCount--;
        SceneAttachment.KillCoroutine(_updateCoroutine);
    }

    /// <summary>Parcels that came together don't change in step.</summary>
    IEnumerator<Wait?> RotateContentVisuals()
    {
        yield return Wait.Seconds(Globals.Random(IconUpdateDelay));
        while (true)
        {
            yield return Wait.Seconds(IconUpdateDelay);
            if (CoroutineUpdate) RefreshLootSprite(force: false);
        }
    }

    void AddUsualContent()
    {
        if (m_drawnObject.Definition.TapBehavior is { CreateOnTap: { } loot } behavior) Loot.AddLoot(loot, behavior.CreationCount_Range.Random());
    }

    /// <summary>The thing lies in the middle of the ball, just behind its wrapping. The ball is as wide as the parcel, and above it is the bow.</summary>
    void ShowTreasure()
    {
        if (PrefabDB.GetSpriteFromPrefab(Loot.GetPrefabAtIndex(m_lootSpriteIndex % Loot.Count)) is not { } sprite) return;
        SKRect wrapping = m_drawnObject.Renderer.Sprite.Box, thing = sprite.Box;
        float scale = TreasureSize * wrapping.Width / Math.Max(thing.Width, thing.Height);
        treasureRenderer.Sprite = sprite;
        treasureRenderer.Look = m_drawnObject.Renderer.Look;
        treasureRenderer.SceneObject.Scale = new(scale);
        treasureRenderer.SceneObject.LocalPosition =
            new(wrapping.MidX - thing.MidX * scale, thing.MidY * scale - (wrapping.Bottom - wrapping.Width / 2), .01f);
    }
}

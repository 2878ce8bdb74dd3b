/*
 * Fills an object's own counters, timers and components from its definition, and sizes it by what
 * is left of them. The universal part also runs without a level and leaves the counters of loaded
 * objects alone; the in-level part runs for loaded and new ones alike. Starting amounts are kept
 * beside the remaining ones because the shrinking needs their ratio.
 */
namespace Corvalis.Brambleton;

/// <summary>What each object has for itself, though its kind says how much of it.</summary>
public partial class DrawnObject
{
    /// <summary>How small an object gets whose taps and harvests are all used.</summary>
    public const float k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST = .5f;

    /// <summary>
    /// Charges left at the last resize; an unchanged sum starts no new tween.
    /// </summary>
    int m_lastHarvestTapChargeTotalForShrink;

    /// <summary>Objects from a record bring their own numbers.</summary>
    public void InitLocalDataFromDefinition_Universal()
    {
        // Stands before the return for loaded objects, because they need their spawner too.
        if (Definition.SpawnsObjects)
        {
            m_spawnComponent = SceneObject.Add<Component_Spawner>();
            m_spawnComponent.Init(this);
        }
        if (LoadedFromSave) return;

        m_spawnChargesLeft = Definition.SpawnDefinition?.SpawnCycleCharges ?? 0;
        // NumTaps is drawn at random for each object, so the drawn number is kept as the start
        // against which shrinking is measured.
        m_tapsLeft = m_startingTaps = Definition.NumTaps.Random();
        TryAddTapParticle();
        if (Definition.TapBehavior is { RechargeTapEveryNSeconds: > 0 } tap) m_tapRechargeTimer = new(tap.RechargeTapEveryNSeconds);
        if (Definition.HarvestIsExhaustible) m_harvestChargesLeft = m_startingHarvestCharges = Definition.HarvestCharges;
        if (Definition.LifetimeRange is { } lifetime) m_deathTimer = new(lifetime);
        HP = Definition.StartingHP;
    }

    public void InitLocalDataFromDefinition_InLevelOnly()
    {
        if (HasCategory(CategoryID.MonsterHouse)) m_homeComponent = SceneObject.Get<Component_MonsterHome>();
        if (Definition.Shoots) InitLauncher();
        // Made anew for loaded objects as well, so their wait starts over.
        if (Definition.TapBehavior is { Has_AutoTap: true } tap) m_autoTapTimer = new(tap.AutoTap_Seconds);
        if (m_tapVisualizer) m_tapVisualizer.TapAmountChanged();
    }

    /// <summary>The more of its taps and harvests are used, the smaller it gets.</summary>
    public void RefreshShrinkScaleFromTapOrHarvest()
    {
        bool shrinksWithTaps = Definition.TapBehavior is { ShrinkOnTap: true };
        if (_matchState is MatchStateID.BeingCarried or MatchStateID.Icon or MatchStateID.DrawOnly) return;
        if (!shrinksWithTaps && !Definition.ShrinkWithHarvest) return;
        if (m_startingHarvestCharges == 0 && m_startingTaps == 0)
        {
            EngineLog.Error(
                $"Requesting RefreshShrink due to harvest or tap, but {this} has no starting number of taps or harvest charges recorded.");
            return;
        }

        // Only pools that shrink the object and had charges at the start count, and they are added
        // up. With 3 of 4 harvests and 1 of 4 taps left, that is 4 of 8, so the scale becomes
        // Lerp(.5, 1, .5) = .75 of the original. The total stays 0 if, say, a kind shrinks with
        // taps but only harvests were recorded; the next line then avoids dividing by it.
        var (left, total) = Definition.ShrinkWithHarvest && m_startingHarvestCharges > 0 ? (m_harvestChargesLeft, m_startingHarvestCharges) : (0, 0);
        if (shrinksWithTaps && m_startingTaps > 0) (left, total) = (left + m_tapsLeft, total + m_startingTaps);
        if (total == 0 || left == m_lastHarvestTapChargeTotalForShrink) return;

        m_lastHarvestTapChargeTotalForShrink = left;
        m_restingScale = m_originalScale * float.Lerp(k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST, 1, (float)left / total);
        OrrinTween.EaseBackToOriginalScale(this);
    }

    /// <summary>
    /// Inactive launchers are searched too, and the first one found is used. Without one the field
    /// stays null and setup goes on after the error.
    /// </summary>
    void InitLauncher()
    {
        m_projectileLauncher = SceneObject.GetAll<Component_ProjectileLauncher>(inactive: true).FirstOrDefault();
        if (m_projectileLauncher) m_projectileLauncher.Init(this);
        else EngineLog.Error(
            $"Prefab for {m_root.Name} has projectile data, but has no Component_ProjectileLauncher on it. " +
            "That should be attached to a separate game object at the location of projectile origin under the DrawnObject.");
    }
}

namespace Corvalis.Brambleton;

/// <summary>What it gives to those who harvest it.</summary>
public partial class DrawnObject
{
    public int m_harvestChargesLeft;

    /// <summary>-1: it can be harvested for ever, or not at all.</summary>
    public int m_startingHarvestCharges = -1;

    /// <summary>Its rest between two harvests.</summary>
    public Timer? m_harvestTimeoutTimer;

    /// <returns>What was harvested, in the hands of whoever did it; null if there was nothing.</returns>
    public DrawnObject? Harvest()
    {
        GameActionHandler.RegisterAction(GameActionTypeID.HarvestFrom, this);
        var loot = HasCategory(CategoryID.Honeydew) ? null : Definition.HarvestLoot?.Drop();
        if (loot)
        {
            GameActionHandler.RegisterGain(GameActionTypeID.Harvest, loot);
            GameActionHandler.RegisterAction(GameActionTypeID.HarvestTo, loot);
        }
        RestFromHarvest();
        if (Definition.HarvestIsExhaustible) UseUpAHarvest();
        return loot;
    }

    public bool HarvestExhausted() => TrySetToSetToDying(DeathReasonID.HarvestedAway);

    /// <summary>Something flies up from it at a bite.</summary>
    public void ActivateHarvestVFX() => PlayWork("ParticleRoot_HarvestActivity", static audio => audio.SFX_Bundle_HarvestSwoop);

    /// <summary>Something flies up from it at a blow.</summary>
    public void ActivateBuildVFX() => PlayWork("ParticleRoot_BuildActivity", static audio => audio.SFX_Bundle_BuildSwoop);

    void RestFromHarvest()
    {
        if (Definition.HarvestTimeoutSeconds <= 0) return;
        (m_harvestTimeoutTimer ??= new()).Set(Definition.HarvestTimeoutSeconds);
        WakeUp();
    }

    void UseUpAHarvest()
    {
        m_harvestChargesLeft--;
        RefreshShrinkScaleFromTapOrHarvest();
        if (m_harvestChargesLeft < 1) HarvestExhausted();
    }

    /// <summary>Behind a panel, whoever works only moves his paws.</summary>
    void PlayWork(string particles, Func<AudioManager, SoundClip[]?> sound)
    {
        if (Game.IsSimulationPaused()) return;
        EffectRenderer.Play(particles, DrawnObjectPosition2D);
        if (AudioManager.Exists) AudioManager.Instance.PlayAt(sound(AudioManager.Instance), BundlePlayTypeID.Random, SceneObject);
    }
}

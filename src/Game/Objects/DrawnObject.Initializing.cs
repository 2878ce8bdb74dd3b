namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>How small an object gets whose taps and harvests are all used.</summary>
    public const float k_MIN_SHRINK_SCALE_FROM_TAP_AND_HARVEST = .5f;

    public bool m_initialized;

    /// <summary>It is no stand-in, and has been set up as what it is. Saved.</summary>
    public bool isOriginalObjectInitialized;

    public int m_lastHarvestTapChargeTotalForShrink;

    /// <summary>Sets it up, once in its life, when its maker has given it a place.</summary>
    [NotBuilt]
    public virtual void MainInitialization()
    {
        if (m_initialized) return;
        m_initialized = true;
        SetGuid();
    }

    [NotBuilt]
    public void InitLocalDataFromDefinition_Universal() { }

    [NotBuilt]
    public void InitLocalDataFromDefinition_InLevelOnly() { }

    [NotBuilt]
    public void RefreshShrinkScaleFromTapOrHarvest() { }

    protected override void OnCreated() { }

    protected override void OnStarted() => MainInitialization();
}

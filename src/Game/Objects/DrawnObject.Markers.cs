/*
 * Holds a reference for each kind of marker over a board object, null at first. With one field for
 * a kind, hanging a second without taking down the first would lose hold of the first. Whether
 * there is a label or meter is read from those fields, with no separate flag to keep in step.
 */
namespace Corvalis.Brambleton;

/// <summary>What hangs over it: locks, arrows, bars and words.</summary>
public partial class DrawnObject
{
    public SceneObject? m_lock;

    /// <summary>The arrow over it, of whatever kind; there is one at most.</summary>
    public SceneObject? m_tapArrow;

    public TapsLeft_Visualizer? m_tapVisualizer;
    public DrawnObjectTapParticle? TapParticle;
    public Component_ObjectLabel? ObjectLabel;
    public Component_ProgressMeter? m_meter;

    /// <summary>Takes the meter away after a while.</summary>
    public Timer? m_meterTimeout;

    public bool m_UseOwnerPos;
    public float WorldUIPosYOffset;

    /// <summary>
    /// Asks the component's own conversion to bool, which need not be the same as a test for null.
    /// </summary>
    public bool HasLabel => ObjectLabel;

    public bool HasProgressMeter => m_meter;

    [NotBuilt]
    public void TryAddLock() { }

    [NotBuilt]
    public void TryRemoveLock(bool playUnlockVFXandAudio) { }

    [NotBuilt]
    public bool IsLockedStarterBundleObject() => false;

    [NotBuilt]
    public bool IsLockedTimedBundleChest() => false;

    [NotBuilt]
    public void TryAddTapArrow(bool showEvenIfItemTypeHadArrowBefore = false) { }

    [NotBuilt]
    public void TryAddBigTapArrow(bool showEvenIfItemTypeHadArrowBefore, float scale) { }

    /// <param name="liveTime">In seconds; -1 for ever.</param>
    [NotBuilt]
    public void AddTapArrowObstacle(float liveTime, float arrowOffset, bool showText) { }

    [NotBuilt]
    public void TryAddGoalFindArrow(bool noThoughDead) { }

    [NotBuilt]
    public void TryAddTapArrowForEvilFogTutor() { }

    [NotBuilt]
    public bool TryAddDoubleTapArrow() => false;

    [NotBuilt]
    public void TryRemoveTapArrow() { }

    [NotBuilt]
    public void UpdateEverTapped() { }

    [NotBuilt]
    public void TryInitTapVisualizer() { }

    [NotBuilt]
    public void TryAddTapParticle() { }

    [NotBuilt]
    public void TryRemoveTapParticle() { }

    /// <summary>
    /// A restored object gets here from LoadEquipment, before MainInitialization has run, and only
    /// if its record has a label text. Celebrate calls it for nests, with the definition's name,
    /// but not for wonders.
    /// </summary>
    [NotBuilt]
    public void SetLabel(string newLabel) { }

    [NotBuilt]
    public void ClearLabel() { }

    [NotBuilt]
    public Component_ProgressMeter? AttachProgressBar(
        string barPrefabName, bool searchForLabelToUpdate = false, float verticalOffset = 0, SceneObject? overrideRelativePosition = null, float HoFFset = 0) => null;

    [NotBuilt]
    public void DetachProgressBar() { }

    /// <summary>
    /// Hands out the field as it is, null included, so ask HasProgressMeter before using it.
    /// </summary>
    public Component_ProgressMeter? GetProgressBar() => m_meter;
}

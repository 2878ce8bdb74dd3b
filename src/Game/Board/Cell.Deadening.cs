/*
 * Adds up the harm done to a cell until it reaches 1 and MakeDead puts it to sleep; below that, a
 * meter and looped particles show how far it has come. Each addition that stays below 1 restarts a
 * timer, and the meter's update callback reads the sum and takes the display down when the timer
 * runs out.
 */
namespace Corvalis.Brambleton;

/// <summary>Enemies put land to sleep little by little.</summary>
public sealed partial class Cell
{
    const string DeadeningParticles = "ParticleRoot_TileDeadeningInProgress";
    const float k_deadingMeterTimout = 3;

    Component_ProgressMeter? _mDeadeningMeter;
    Timer? m_deadeningMeterTimeOutTimer;

    /// <summary>At 1 it falls asleep. A cell that was woken is still tired.</summary>
    float m_deadeningProgressPercent;

    public void AddDeadeningProgress(float percentTowardDead, int maxPossibleDeadLevel)
    {
        if (Dead) return;
        // Three additions of .4 make 1.2, so the third puts it to sleep.
        m_deadeningProgressPercent += percentTowardDead;
        if (m_deadeningProgressPercent >= 1) MakeDead(Globals.RandomInt(1, maxPossibleDeadLevel));
        else ShowDeadeningMeter();
    }

    void ShowDeadeningMeter()
    {
        (m_deadeningMeterTimeOutTimer ??= new(k_deadingMeterTimout)).Reset();
        if (_mDeadeningMeter) return;
        _mDeadeningMeter = Component_ProgressMeter.Create(SceneObject, "WorldUI_DeadeningTile", .4f).CallOnUpdate(UpdateDeadeningMeter);
        ParticleManager.AddLoopedParticlesTo(DeadeningParticles, SceneObject, UniqueCellID);
    }

    void UpdateDeadeningMeter(Component_ProgressMeter meter)
    {
        meter.Value = m_deadeningProgressPercent;
        // Only the display goes; the progress stays, and a later addition builds on it.
        if (m_deadeningMeterTimeOutTimer!.IsUpdateDone(Clock.FrameTime)) TryDestroyDeadeningMeter();
    }

    void TryDestroyDeadeningMeter()
    {
        // MakeDead comes here even if no meter was shown, and removing particles that aren't there
        // would report an error.
        if (!_mDeadeningMeter) return;
        _mDeadeningMeter.DetachProgressBar();
        _mDeadeningMeter = null;
        ParticleManager.RemoveLoopedParticlesFrom(DeadeningParticles, SceneObject, UniqueCellID, showErrorsIfParticlesNotThere: true);
    }
}

/*
 * Grows things from a loot table around its owner whenever a countdown runs out. Init must come
 * before OnStarted, which already reads the definition for the first countdown. OnUpdate checks
 * pause, place, charges and the owner in that order, then calls Pulse, which places things through
 * TryGrow and starts the countdown anew. The charges live on the owner, not here.
 */
namespace Corvalis.Brambleton;

/// <summary>Lets new things grow around an object, again and again.</summary>
public sealed class Component_Spawner : Component
{
    const string Bar = "WorldUI_Slider_Emit";

    readonly Timer m_timeToNextSpawn = new();
    DrawnObject m_drawnObject = null!;
    SpawnBehaviorDefinition m_spawnDef = null!;
    Component_ProgressMeter? m_progressMeter;

    static bool MayGrow => Game.InLevelOrHome && Game.GameState != GameStateID.InFriendCamp && !Game.InAnEventArea_Type2_ScorePuzzle;

    public void Init(DrawnObject owner) => (m_drawnObject, m_spawnDef) = (owner, owner.Definition.SpawnDefinition!);

    protected override void OnStarted()
    {
        ResetCountdown();
        if (!m_spawnDef.ShowProgressBar || !Game.InLevelOrHome) return;
        // If the object already has a meter, this spawner still works, but m_progressMeter stays
        // null and it shows no progress.
        if (m_drawnObject.HasProgressMeter)
            EngineLog.Error("Trying to attach a Spawner Progress Meter to an object that already has a progress meter.");
        else
            m_progressMeter = m_drawnObject.AttachProgressBar(Bar);
    }

    protected override void OnUpdate()
    {
        if (Game.IsSimulationPaused() || !MayGrow) return;
        // With its charges gone it switches itself off, so charges added later count only after
        // IsOn is set again.
        if (!m_spawnDef.HasInfiniteSpawns && m_drawnObject.m_spawnChargesLeft < 1)
        {
            IsOn = false;
            if (m_progressMeter) m_drawnObject.DetachProgressBar();
            return;
        }
        // The countdown stands still while the owner can't spawn, and goes on from there.
        if (!m_drawnObject.CanSpawnObjectsRightNow()) return;
        if (m_timeToNextSpawn.IsUpdateDone(Clock.FrameTime)) Pulse();
        if (m_progressMeter) m_progressMeter.Value = m_timeToNextSpawn.PercentElapsed;
    }

    /// <summary>Costs a charge only if everything found room.</summary>
    void Pulse()
    {
        int count = m_spawnDef.SpawnCountPerPulse.Random();
        while (count > 0 && TryGrow()) count--;
        // If 3 were drawn and room was found for 2, count is 1 here: the 2 stay, no charge is
        // lost, and a whole new wait begins. A draw of 0 does cost a charge.
        if (count <= 0)
        {
            ObjectAnim.PlaySpawnedSomething(m_drawnObject);
            if (!m_spawnDef.HasInfiniteSpawns) m_drawnObject.m_spawnChargesLeft--;
        }
        ResetCountdown();
    }

    bool TryGrow()
    {
        var grown = m_spawnDef.SpawnNearby_LootTable?.TryDropWithinRadius(m_drawnObject, m_spawnDef.SpawnRadius, !m_spawnDef.SuppressSpawnSwoop);
        if (!grown) return false;
        Sounds.Play(it => m_spawnDef.SFX_SpawnItem ?? it.SFX_ObjectGrowsOrMiscAppears, grown.Position2D);
        return true;
    }

    void ResetCountdown() => m_timeToNextSpawn.Set(m_spawnDef.SpawnPulseSecondsRange ?? new(1, 1));
}

namespace Corvalis.Brambleton;

/// <remarks>A board that is about to fall asleep altogether shows it.</remarks>
public sealed partial class Board
{
    const string LevelDyingParticles = "ParticleRoot_LevelIsDying";
    const string LevelDyingParticleKey = "levelDyingParticles";

    bool IsLevelDying => LivingCells.Count <= k_tilesLeftAtWhichToAddLevelDyingVFX;

    /// <summary>A cell has fallen asleep.</summary>
    public void TryAddLevelDyingVFX()
    {
        if (IsLevelDying) ParticleManager.AddLoopedParticlesAt(LevelDyingParticles, CentralParticleLocator, LevelDyingParticleKey);
    }

    /// <summary>A cell is waking up, and doesn't count yet.</summary>
    public void TryRemoveLevelDyingVFX()
    {
        if (IsLevelDying) ParticleManager.RemoveLoopedParticlesFrom(LevelDyingParticles, LevelDyingParticleKey, showErrorsIfParticlesNotThere: false);
    }
}

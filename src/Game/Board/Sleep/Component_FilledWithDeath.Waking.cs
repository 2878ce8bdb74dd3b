namespace Corvalis.Brambleton;

public sealed partial class Component_FilledWithDeath
{
    /// <summary>More sunbeams than these would be too many; one large one has the rest.</summary>
    const int k_maxLifeParticlesBeforeDynamicParticle = 40;

    static readonly string[] LifeParticles = [.. Enumerable.Range(1, 5).Select(static step => $"Life_Particle_{step}_Root")];

    void ReturnToLife()
    {
        if (Destroyed) return;
        Destroyed = true;
        IsOn = false;
        TryDestroyMeter();
        Moonlight.Shine(SceneObject, 0);
        PayRevivalPoints();
        EffectRenderer.Play("ParticleRoot_TileRestored", Place);
        CreateLifeParticlesIfOverhealed();
        Event_OnRevived?.Invoke();
    }

    void PayRevivalPoints()
    {
        int points = (int)(m_revivalPointsMultiplier * m_revivalPoints);
        if (points <= 0 || Game.CurrentLevel is not { Data.IsEventLevel: false } level) return;
        level.UpdatePointsCount(points);
        FloatingText.CreateDeathHealedPointsText(points, "FloatingTextPro_InfoNormal_Green", Place);
    }

    /// <summary>Daylight that wasn't needed flies on to wake more.</summary>
    void CreateLifeParticlesIfOverhealed()
    {
        int budget = Math.Max(1, k_maxLifeParticlesBeforeDynamicParticle - DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LifeParticles).Count);
        for (; m_HPOverheal > 0 && budget > 1; budget--)
        {
            if (Array.FindLast(LifeParticles, name => StrengthOf(name) <= m_HPOverheal) is not { } largest) return;
            m_HPOverheal -= StrengthOf(largest);
            Release(largest);
        }
        if (m_HPOverheal <= 0) return;
        var rest = Release("Life_Particle_Dynamic_Root");
        if (rest) rest.Strength = m_HPOverheal;
    }

    static float StrengthOf(string lifeParticle) =>
        MatchObjectDefinition.Definitions.TryGetValue(lifeParticle, out var definition) ? definition.Strength : float.MaxValue;

    DrawnObject? Release(string lifeParticle)
    {
        var released = DrawnObject.Create(lifeParticle);
        if (released) released.SetRootPosition(Place);
        return released;
    }
}

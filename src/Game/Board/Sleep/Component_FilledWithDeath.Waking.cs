/*
 * Ends the sleep once, when the frame update finds no HP left or RemoveAllDeathComponents is
 * called. ReturnToLife pays the points, then turns the m_HPOverheal that HitByLifeParticle has
 * gathered into new life particles. Event_OnRevived comes last, so its listeners find all that
 * done.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_FilledWithDeath
{
    /// <summary>More sunbeams than these would be too many; one large one has the rest.</summary>
    const int k_maxLifeParticlesBeforeDynamicParticle = 40;

    void ReturnToLife()
    {
        // A second call would pay the points again.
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
        if (points <= 0 || Game.CurrentLevel is not { Data.Place.GivesPoints: true } level) return;
        level.UpdatePointsCount(points);
        FloatingText.CreateDeathHealedPointsText(points, "FloatingTextPro_InfoNormal_Green", Place);
    }

    /// <summary>Daylight that wasn't needed flies on to wake more.</summary>
    void CreateLifeParticlesIfOverhealed()
    {
        if (Game.GameState != GameStateID.InLevel && Board.Instance.HasDeadCells) return;
        // One is kept for the dynamic particle: with 37 about, the budget is 3, so at most two
        // ordinary ones fly.
        int budget = Math.Max(1, k_maxLifeParticlesBeforeDynamicParticle - DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LifeParticles).Count);
        for (; m_HPOverheal > 0 && budget > 1; budget--)
        {
            // The last name that fits is only the largest if the array runs from weak to strong. A
            // rest too small for any is dropped.
            if (Array.FindLast(PrefabDB.kPrefabNames_LifeParticles, name => StrengthOf(name) <= m_HPOverheal) is not { } largest) return;
            m_HPOverheal -= StrengthOf(largest);
            Release(largest);
        }
        if (m_HPOverheal <= 0) return;
        var rest = Release(PrefabDB.kPrefabName_DynamicLifeParticle);
        if (!rest) return;
        rest.Strength = m_HPOverheal;
        // A strength of 100 gives 1 + 2 / 3.5, about 1.57; up to 1, the size stays.
        rest.ScaleRestingScale(1 + MathF.Max(0, MathF.Log10(m_HPOverheal)) / 3.5f);
    }

    /// <summary>
    /// An unknown name counts as too strong to be picked.
    /// </summary>
    static float StrengthOf(string lifeParticle) =>
        MatchObjectDefinition.Definitions.TryGetValue(lifeParticle, out var definition) ? definition.Strength : float.MaxValue;

    DrawnObject? Release(string lifeParticle)
    {
        var released = DrawnObject.Create(lifeParticle);
        if (released) released.SetRootPosition(Place);
        return released;
    }
}

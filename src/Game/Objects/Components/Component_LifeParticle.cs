namespace Corvalis.Brambleton;

/// <summary>A sunbeam: it bursts out, looks for land that sleeps, flies there and is its daylight. If everybody is up, it is worth points.</summary>
public sealed class Component_LifeParticle : Component
{
    const float BurstSpeed = 2;
    const float Acceleration = 10;
    const float MaxSpeed = 4;

    /// <summary>So many of the nearest cells are drawn lots for, or all beams would go to one.</summary>
    const int k_numTargetsToChooseFrom = 3;

    readonly DrawnObject m_drawnObject;
    Cell? m_targetTile;
    Vector2 m_velocity;

    public Component_LifeParticle() => m_drawnObject = SceneObject.Get<DrawnObject>()!;

    /// <summary>Each time that it is used.</summary>
    protected override void OnEnabled()
    {
        m_targetTile = null;
        m_velocity = new(Globals.Random(-BurstSpeed, BurstSpeed), Globals.Random(-BurstSpeed, BurstSpeed));
    }

    protected override void OnUpdate()
    {
        if (!Board.Exists || !m_drawnObject.Idle || Game.IsSimulationPaused()) return;
        if (m_targetTile is not { Dead: true } || !m_targetTile.DeathComponent!.NeedsMoreHealing) m_targetTile = ChooseTile();

        if (m_targetTile is null) DropPoints();
        else if (FlyTo(m_targetTile)) Hit(m_targetTile);
    }

    /// <summary>The nearer and the lighter the sleep, the likelier.</summary>
    Cell? ChooseTile()
    {
        var place = m_drawnObject.Position2D;
        var nearest = Board.Instance.GetDeadCellsClosestTo(place, k_numTargetsToChooseFrom, DeadCellSearchID.NeedsHealing);
        if (nearest.Count == 0) return null;
        float farthest = Vector2.Distance(nearest[^1].Center, place);
        return Globals.RandomElementWeighted(nearest.ConvertAll(cell => KeyValuePair.Create(
            cell, (farthest + 1 - Vector2.Distance(cell.Center, place)) / (cell.DeadLevel * cell.DeadLevel))));
    }

    /// <returns>Whether it is there.</returns>
    bool FlyTo(Cell target)
    {
        const float Tolerance = .125f;
        var way = target.Center - m_drawnObject.Position2D;
        if (way.Length() < m_velocity.Length() * Clock.FrameTime + Tolerance) return true;

        m_velocity += Vector2.Normalize(way) * Acceleration * Clock.FrameTime;
        if (m_velocity.Length() > MaxSpeed) m_velocity *= MaxSpeed / m_velocity.Length();
        m_drawnObject.MoveRootPosition(m_velocity * Clock.FrameTime);
        return target.ContainsPoint(m_drawnObject.Position2D);
    }

    void Hit(Cell target)
    {
        if (AudioManager.Exists)
            AudioManager.Instance.PlayAt(AudioManager.Instance.SFX_Bundle_LifeParticleHit, BundlePlayTypeID.Random, m_drawnObject.Position2D);
        target.DeathComponent!.HitByLifeParticle(m_drawnObject.Strength, m_drawnObject.Definition.ItemLevel);
        m_drawnObject.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }

    void DropPoints()
    {
        if (Game.CurrentLevel is { Data.IsEventLevel: false } level) level.UpdatePointsCount((int)m_drawnObject.Strength);
        m_drawnObject.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }
}

namespace Corvalis.Brambleton;

/// <summary>A sunbeam: it bursts out, looks for an enemy or for land that sleeps, flies there and is its daylight. If everybody is up, it is worth points.</summary>
public sealed class Component_LifeParticle : Component
{
    /// <summary>So many of the nearest cells are drawn lots for, or all beams would go to one.</summary>
    public const int k_numTargetsToChooseFrom = 3;

    /// <summary>Preference: the player has seen what daylight does where he can't see it.</summary>
    const string KnowsDaylight = "DaylightLearnt";

    const float SecondsOfWaking = 2.5f;

    static double s_latestHit = double.MinValue;

    readonly DrawnObject m_drawnObject;
    readonly Component_BurstToTarget m_componentBurstToTarget;
    Cell? m_targetTile;
    Enemy? m_targetEnemy;
    bool _hasBurst;

    public Component_LifeParticle()
    {
        m_drawnObject = SceneObject.Get<DrawnObject>()!;
        m_componentBurstToTarget = SceneObject.Get<Component_BurstToTarget>()!;
    }

    /// <summary>Whether some is on its way to sleeping land, or wakes it just now.</summary>
    public static bool IsAtWork =>
        Clock.Time < s_latestHit + SecondsOfWaking || DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LifeParticles) is { Count: > 0 };

    /// <summary>Whoever lets daylight out where he sees no land for it is shown some, and told what it does there. Later he knows where it flies. Glints are tapped by the dozen, and let the view alone. So does daylight beside which more of it lies: he may be about to tap on that.</summary>
    public static void Follow(DrawnObject waker)
    {
        if (waker.Definition.ItemLevel == 1 || CameraManager.Instance.isLocked || UI_TutorManager.IsTutoring || LocalDB.GetFlag(KnowsDaylight)) return;
        bool isLast = DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LifeOrbs)?.Exists(it => it != waker && it.AvailableForGeneralUse() && CameraManager.Instance.IsInSight(it.Position2D)) != true;
        if (!isLast) return;
        var goals = Board.Instance.GetDeadCellsClosestTo(waker.Position2D, k_numTargetsToChooseFrom, DeadCellSearchID.NeedsHealing);
        if (goals.Count > 0 && !goals.Exists(static cell => CameraManager.Instance.IsInSight(cell.Center))) CameraManager.Instance.GlanceAt(goals[0].Center, Calm.SecondsToLookUp, static () =>
        {
            LocalDB.SetFlag(KnowsDaylight, true);
            Toast.ShowTip("Tut/Body/Tome_DeadLand", type: TextTypeID.LocKey);
        });
    }

    /// <summary>Each time that it is used.</summary>
    protected override void OnEnabled()
    {
        (m_targetTile, m_targetEnemy, _hasBurst) = (null, null, false);
        m_componentBurstToTarget.SetNewTarget(null);
    }

    protected override void OnUpdate()
    {
        if (!Board.Exists || !m_drawnObject.Idle || Game.IsSimulationPaused()) return;
        if (!CanHit(m_targetEnemy) && !NeedsDaylight(m_targetTile) && !ChooseTarget()) DropPoints();
        else if (HasArrived()) Hit();
    }

    static bool CanHit(Enemy? enemy) => enemy && !enemy.IsDying;

    static bool NeedsDaylight(Cell? tile) => tile is { Dead: true } && tile.DeathComponent!.NeedsMoreHealing;

    /// <summary>Chance decides what it looks for first.</summary>
    bool ChooseTarget()
    {
        (m_targetTile, m_targetEnemy) = (null, null);
        bool prefersEnemy = Globals.CoinFlip();
        if (prefersEnemy) m_targetEnemy = Enemy.GetEnemyWithLeastLife();
        if (!CanHit(m_targetEnemy)) m_targetTile = FindTileOfLesson() ?? ChooseTile();
        if (!prefersEnemy && m_targetTile is null) m_targetEnemy = Enemy.GetEnemyWithLeastLife();

        var target = CanHit(m_targetEnemy) ? m_targetEnemy!.SceneObject : m_targetTile?.SceneObject;
        if (!target) return false;
        if (_hasBurst) m_componentBurstToTarget.SetNewTarget(target);
        else m_componentBurstToTarget.Init(target, m_drawnObject.Position2D);
        return _hasBurst = true;
    }

    /// <summary>The nearer and the lighter the sleep, the likelier.</summary>
    Cell? ChooseTile()
    {
        var place = m_drawnObject.Position2D;
        var nearest = Board.Instance.GetDeadCellsClosestTo(place, k_numTargetsToChooseFrom, DeadCellSearchID.NeedsHealing);
        if (nearest.Count == 0) return null;
        float farthest = Vector2.Distance(nearest[^1].Center, place);
        return Globals.RandomElementWeighted(nearest.ConvertAll(cell => KeyValuePair.Create(
            cell, (farthest + 1 - Vector2.Distance(cell.Center, place)) / MathF.Pow(Math.Max(1, cell.DeadLevel), 2))));
    }

    /// <summary>Some lessons show what daylight does: to the first sleeping orb, or to the egg farthest back.</summary>
    static Cell? FindTileOfLesson()
    {
        const float LowestEgg = -1;
        if (!Game.InAHomeArea) return null;
        if (UI_TutorManager.IsPending(TutorStep.SD_TapBall_02)) return Sleepers(CategoryID.LifeOrbs).Take(1).Select(TileOf).FirstOrDefault(NeedsDaylight);
        if (!UI_TutorManager.IsPending(TutorStep.SD_MergeStep3)) return null;
        return Sleepers(CategoryID.Eggs).Where(static egg => egg.Y > LowestEgg).OrderByDescending(static egg => egg.Y).Select(TileOf).FirstOrDefault(NeedsDaylight);

        static IEnumerable<DrawnObject> Sleepers(CategoryID kind) => DrawnObject.GetDrawnObjectsByCategoryID(kind).Where(static it => it.Dead);
        static Cell? TileOf(DrawnObject it) => it.m_metaCell?.OppositeAnchor;
    }

    bool HasArrived()
    {
        if (m_componentBurstToTarget.ReachedTarget()) return true;
        return CanHit(m_targetEnemy) ? m_drawnObject.Intersects(m_targetEnemy!) : m_targetTile!.ContainsPoint(m_drawnObject.Position2D);
    }

    void Hit()
    {
        Sounds.Play(static it => it.SFX_Bundle_LifeParticleHit, m_drawnObject.Position2D);
        if (CanHit(m_targetEnemy))
        {
            EffectRenderer.Play("ParticleRoot_LifeParticleHitEnemy", m_targetEnemy!.DrawnObjectPosition2D);
            ObjectAnim.PlayObjectHitByProjectile(m_targetEnemy);
            m_targetEnemy.DoDamage(m_drawnObject.Strength);
        }
        else
        {
            s_latestHit = Clock.Time;
            m_targetTile!.DeathComponent!.HitByLifeParticle(m_drawnObject.Strength, m_drawnObject.Definition.ItemLevel);
        }
        m_drawnObject.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }

    void DropPoints()
    {
        if (Game.CurrentLevel is { Data.Place.GivesPoints: true } level) level.UpdatePointsCount((int)m_drawnObject.Strength);
        m_drawnObject.DestroyDrawnObject(DeathReasonID.ReachedTarget);
    }
}

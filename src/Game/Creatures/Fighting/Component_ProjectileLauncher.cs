/*
 * Runs a small state machine, advanced in OnUpdate, from Off to RoundChambered and on to
 * Reloading. Init must come first; after that, callers only add and remove targets. ChamberRound
 * creates the visible shot and hangs it on the muzzle, then FireAndGoOn has TryFire send it at a
 * random target and chooses between another quick shot and a reload. When the last target goes,
 * RestWithoutTargets returns to Off and destroys the held shot.
 */
using static Corvalis.Brambleton.ProjectileLauncherStateID;

namespace Corvalis.Brambleton;

/// <summary>Throws one thing after the other at its targets. The next one can be seen over its owner's head.</summary>
public sealed class Component_ProjectileLauncher : Component
{
    readonly SceneObject _muzzle;
    readonly List<DrawnObject> m_targets = [];
    DrawnObject m_owner = null!;
    ProjectileDefinition m_projectileDef = null!;
    ProjectileLauncherStateID m_state;
    Timer m_shotTimer = null!;
    Timer m_reloadTimer = null!;
    Timer m_multiBulletTimer = null!;
    int m_rapidFireBulletsLeft;
    DrawnObject? m_chamberedShot;

    /// <summary>The next shot belongs to those that follow each other quickly.</summary>
    bool m_inMiddleOfMultiShot;

    public Component_ProjectileLauncher() => _muzzle = new("Muzzle", SceneObject) { LocalPosition = new(0, .7f, -.1f) };

    public bool HasTargets => m_targets.Count > 0;

    /// <summary>Its owner has to shoot something.</summary>
    public void Init(DrawnObject owner)
    {
        (m_owner, m_projectileDef) = (owner, owner.Definition.ProjectileDef_BasicAttack!);
        m_shotTimer = new(m_projectileDef.SecondsToFireRange);
        m_reloadTimer = new(m_projectileDef.SecondsToReload);
        m_multiBulletTimer = new(m_projectileDef.MultishotDelay);
        m_rapidFireBulletsLeft = m_projectileDef.BulletsPerShot;
    }

    public void StartShootingAt(DrawnObject target)
    {
        if (!m_targets.Contains(target)) m_targets.Add(target);
        else EngineLog.Error($"Trying to target something that's already a target: {target}");
    }

    public void StopShootingAt(DrawnObject target)
    {
        m_targets.Remove(target);
        RestWithoutTargets();
    }

    public void StopShooting()
    {
        m_targets.Clear();
        RestWithoutTargets();
    }

    protected override void OnUpdate()
    {
        // Before Init there is neither a definition nor a timer, so nothing may get past this
        // line. Targets added earlier simply wait.
        if (m_projectileDef is null || Game.IsSimulationPaused()) return;
        switch (m_state)
        {
            case Off when HasTargets:
                ChamberRound();
                break;
            case Reloading when m_reloadTimer.IsUpdateDone(Clock.FrameTime):
                (m_inMiddleOfMultiShot, m_rapidFireBulletsLeft) = (false, m_projectileDef.BulletsPerShot);
                ChamberRound();
                break;
            case RoundChambered when m_chamberedShot && !HasTargets:
                RestWithoutTargets();
                break;
            // The first shot of a burst waits for the shot timer, the others for the shorter
            // multishot timer. Only the one picked here is given frame time, so the shot timer
            // stands still during a reload.
            case RoundChambered when (m_inMiddleOfMultiShot ? m_multiBulletTimer : m_shotTimer).IsUpdateDone(Clock.FrameTime):
                FireAndGoOn();
                break;
        }
    }

    protected override void OnDestroyed() => DropShot();

    void FireAndGoOn()
    {
        if (!TryFire()) return;
        // With BulletsPerShot 3 the counter goes 3, 2, 1: two shots lead back to ChamberRound, the
        // third to the reload. With 1 or 0, the first shot does.
        if (m_rapidFireBulletsLeft > 1)
        {
            m_rapidFireBulletsLeft--;
            m_inMiddleOfMultiShot = true;
            m_multiBulletTimer.Reset();
            ChamberRound();
            return;
        }
        m_state = Reloading;
        m_reloadTimer.Reset();
        m_shotTimer.Reset();
    }

    void ChamberRound()
    {
        m_state = RoundChambered;
        if (m_chamberedShot) return;
        m_chamberedShot = DrawnObject.Create(m_projectileDef.PrefabName);
        var shot = m_chamberedShot ? m_chamberedShot.SceneObject.Get<Component_Projectile>() : null;
        if (!shot)
        {
            EngineLog.Error($"Projectile prefab needs a Component_Projectile component added to it: {m_projectileDef.PrefabName}");
            // Clearing the targets also sets the state to Off and destroys the unusable object, so
            // the error isn't repeated until somebody adds a target again.
            StopShooting();
            return;
        }
        shot.Init(m_projectileDef);
        m_chamberedShot!.m_root.Parent = _muzzle;
        m_chamberedShot.m_root.LocalPosition = default;
        shot.Chambered();
    }

    /// <returns>False if the target was gone: the shot is kept for the next one.</returns>
    bool TryFire()
    {
        var target = Globals.RandomElement(m_targets);
        if (!target)
        {
            // Purges all that are gone, not just the one picked. If others remain, the state is
            // still RoundChambered and a later update tries again.
            m_targets.RemoveAll(static it => !it);
            RestWithoutTargets();
            return false;
        }
        if (m_chamberedShot)
        {
            m_chamberedShot.m_root.Parent = null;
            m_chamberedShot.SetRootPosition(_muzzle.Position.AsVector2());
            m_chamberedShot.SceneObject.Get<Component_Projectile>()!.ShootAt(target);
            ObjectAnim.PlayBeingFiredProjectile(m_owner, target);
        }
        // Must be forgotten once it flies: ChamberRound would otherwise take it for a loaded round
        // and create none, and DropShot would destroy it in the air.
        m_chamberedShot = null;
        return true;
    }

    void RestWithoutTargets()
    {
        if (HasTargets) return;
        m_state = Off;
        DropShot();
    }

    void DropShot()
    {
        if (m_chamberedShot) m_chamberedShot.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
        m_chamberedShot = null;
    }
}

/// <summary>Whether there is something to throw.</summary>
public enum ProjectileLauncherStateID
{
    /// <summary>
    /// Comes first, so it is the state a new launcher starts in.
    /// </summary>
    Off,
    Reloading,
    RoundChambered,
}

/*
 * Chooses a misdeed for an enemy and carries it out step by step. TryEvilAction draws plans until
 * one can begin; the TrySetTo methods then set target, state and first substate together, and
 * Update_Break or Update_KillTile moves through the substates frame by frame. Both updates end
 * through SetToIdleAfter, which undoes sounds, effects, shooting and claims while the fields that
 * describe them are still set.
 */
using static Corvalis.Brambleton.BeingSubState_InteractWithCellID;
using static Corvalis.Brambleton.BeingSubstate_InBattleID;
using static Corvalis.Brambleton.EnemyStateID;

namespace Corvalis.Brambleton;

/// <summary>What it has in mind: to put land to sleep, or to throw things at what can break.</summary>
public partial class Enemy
{
    /// <summary>
    /// The count must be above this: in an event 30 living cells are too few, and 31 are enough if
    /// a monster is active.
    /// </summary>
    const int k_LIVING_CELLS_NEEDED_TO_KILL_IN_EVENT_LEVEL = 30;
    const int YawnFrames = 180;

    /// <summary>The snoring that is heard while it puts land to sleep.</summary>
    int m_darkMagicAudioLoopID = -1;

    /// <summary>Whether the target is its own by now. Only then it gives it back.</summary>
    bool _hasClaimed;

    /// <summary>
    /// True only from arrival at the cell until the substate is reset, which is just as long as the
    /// channel effect may be attached.
    /// </summary>
    bool IsYawning => EnemyState == KillTile && BeingSubState_InteractingWithCellState == Interacting;

    bool TryEvilAction()
    {
        if (EnemyDef is not { } kind) return false;
        var plans = new ChanceBag<EnemyStateID>();
        if (kind.Steals) plans.Add(StealSomething, kind.Weight_Steal);
        if (kind.Breaks) plans.Add(BreakSomething, kind.Weight_Break);
        if (kind.KillsTiles && MayPutLandToSleep) plans.Add(KillTile, kind.Weight_KillTile);
        // A plan that can't begin is taken out, so each is tried at most once and the loop ends
        // with an empty bag. If stealing is drawn first, it fails and the others get their turn.
        while (plans.RandomPair() is { } plan)
        {
            if (TryInitiateEvilAction(plan.Item, kind)) return true;
            plans.Remove(plan);
        }
        return false;
    }

    /// <summary>It may want to have something, but it never takes it.</summary>
    bool TryInitiateEvilAction(EnemyStateID plan, EnemyDefinition kind) => plan switch
    {
        KillTile => TrySetToKillTile(),
        BreakSomething => TrySetToBreakSomething(kind),
        _ => false,
    };

    /// <summary>In an event nobody loses the last of his land to it, nor land that nobody could wake.</summary>
    static bool MayPutLandToSleep =>
        !Game.InAnEventArea || (Board.Instance.LivingCells.Count > k_LIVING_CELLS_NEEDED_TO_KILL_IN_EVENT_LEVEL && Monster.ActiveMonsters.Count > 0);

    bool TrySetToBreakSomething(EnemyDefinition kind)
    {
        // Everything that can refuse comes before the first change of state, so a false result
        // leaves the enemy as it was.
        if (Board.Instance.BoardTooFullForBeingToMakeNewObjects) return false;
        var target = Globals.RandomElement(EnemyBreakables.FindAll(it => it.EnemeyCanTargetForUse() && it.Definition.ItemLevel <= kind.Break_UpToLevel));
        if (!target) return false;
        (m_actionTarget, EnemyState, BeingSubstate_InBattleState) = (target, BreakSomething, GetIntoPosition);
        ChooseDesiredAttackPosition();
        // The launcher has its target before the walk begins, so LeaveOff must stop it even if the
        // enemy never arrives.
        if (m_projectileLauncher) m_projectileLauncher.StartShootingAt(target);
        TryLaugh();
        return true;
    }

    void Update_Break()
    {
        // Checked anew each frame, since the target can vanish at any stage; the cases below rely
        // on its being there.
        if (BadActionTarget())
        {
            SetToIdleAfter();
            return;
        }
        switch (BeingSubstate_InBattleState)
        {
            case GetIntoPosition:
                BeingUpdate_Attack_GetIntoPosition(EnemyDef!.FastSpeed);
                break;
            // The condition itself makes the claim. A full board ends the attempt before claiming;
            // a refused claim ends it too; a successful one falls to the next case, which must
            // therefore stay below this one.
            case JustArrivedAtTarget when Board.Instance.BoardTooFullForBeingToMakeNewObjects || !m_actionTarget!.TryClaimForEnemyAction():
                SetToIdleAfter();
                break;
            case JustArrivedAtTarget:
                _hasClaimed = true;
                m_usageTimer.Set(EnemyDef!.SecondsToAttackForRange);
                SetFlipTarget(m_actionTarget);
                BeingSubstate_InBattleState = Attacking;
                break;
            // The attack ends when its time is up, even if the target still stands.
            case Attacking when m_usageTimer.IsUpdateDone(Clock.FrameTime) || m_actionTarget!.Killed:
                SetToIdleAfter();
                break;
        }
    }

    bool TrySetToKillTile()
    {
        // With no living cell there is nothing to do, and another plan may be tried.
        if (Globals.RandomElement(Board.Instance.LivingCells) is not { } cell) return false;
        (m_targetCell, EnemyState, BeingSubState_InteractingWithCellState) = (cell, KillTile, EnRoute);
        TryLaugh();
        return true;
    }

    void Update_KillTile()
    {
        var kind = EnemyDef!;
        switch (BeingSubState_InteractingWithCellState)
        {
            case EnRoute:
                Update_InteractWithCell_EnRoute(kind.AttackObjectRange, kind.FastSpeed);
                break;
            case JustArrived:
                // From here on IsYawning holds, so LeaveOff knows that there is an effect to
                // remove.
                BeingSubState_InteractingWithCellState = Interacting;
                if (kind.ChannelSpellPrefabEffectName != "") ParticleManager.AddLoopedParticlesTo(kind.ChannelSpellPrefabEffectName, this);
                PlayBundle(static audio => audio.SFX_Bundle_EnemyChamberDarkMagic);
                if (AudioManager.Exists) m_darkMagicAudioLoopID = AudioManager.Instance.LoopAt(AudioManager.Instance.SFX_EnemyChannelMagic_LOOP, SceneObject, killSoundWhenSourceDies: true);
                break;
            case Interacting:
                // Counts the game's frames and not its own, so the first yawn can be up to 179
                // frames away.
                if (Clock.Frame % YawnFrames == 0) Renderer.Play(nameof(Gestures.Yawn), static frame => Gestures.Yawn.At(frame / 60f), Gestures.Yawn.Length);
                // Adds this frame's share of the whole: with 5 seconds and a frame of .02 that is
                // .004, or 250 frames in all.
                m_targetCell!.AddDeadeningProgress(Clock.FrameTime / kind.KillTile_Seconds, kind.KillTile_UpToLevel);
                if (m_targetCell.Dead) SetToIdleAfter();
                break;
        }
    }

    void SetToIdleAfter()
    {
        // Must come before SetToIdle, which clears the target and substates that LeaveOff reads.
        LeaveOff();
        SetToIdle();
    }

    /// <summary>Whatever it was about, it leaves nothing behind.</summary>
    void LeaveOff()
    {
        // -1 stands for no loop, so leaving off twice, or before arrival, stops nothing.
        if (m_darkMagicAudioLoopID >= 0 && AudioManager.Exists) AudioManager.Instance.StopLoop(m_darkMagicAudioLoopID);
        m_darkMagicAudioLoopID = -1;
        if (IsYawning && EnemyDef!.ChannelSpellPrefabEffectName is { Length: > 0 } effect)
            ParticleManager.RemoveLoopedParticlesFrom(effect, this, showErrorsIfParticlesNotThere: false);
        // What follows concerns only breaking; an enemy at any other business has no claim to give
        // back.
        if (EnemyState != BreakSomething) return;
        ClearFlipTarget();
        if (m_projectileLauncher && m_projectileLauncher.HasTargets) m_projectileLauncher.StopShooting();
        // The target may have died or changed its state since the claim, so it is given back only
        // while still reserved.
        if (_hasClaimed && m_actionTarget && m_actionTarget.MatchState == MatchStateID.ReservedByEnemy) m_actionTarget.UnclaimByEnemy();
        _hasClaimed = false;
    }

    void TryLaugh()
    {
        if (Globals.Chance(ChanceOfLaugh)) PlayBundle(static audio => audio.SFX_Bundle_EnemyLaugh);
    }

    /// <summary>
    /// Takes a function, so that the sounds are looked up only when there is an AudioManager.
    /// </summary>
    void PlayBundle(Func<AudioManager, SoundClip[]?> bundle)
    {
        if (AudioManager.Exists) AudioManager.Instance.PlayAt(bundle(AudioManager.Instance), BundlePlayTypeID.Random, SceneObject);
    }
}

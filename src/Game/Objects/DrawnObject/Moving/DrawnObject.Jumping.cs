/*
 * Moves an object through the air to m_targetMetaCell, which has to be set beforehand. For a leap,
 * TrySwitchToJumping changes the state, Start_JumpToCell waits and runs the tween, and Arrive ends
 * it through JUmpToCell_ForceComplete. For a fall, SetDroppingFromShipState lifts the object to
 * the flying layer, and DropFromShipToCellComplete brings it back and settles it on its cells.
 * Both work on the root; only the squash on landing scales the picture's own node.
 */
namespace Corvalis.Brambleton;

/// <summary>Its leap in an arc to a block of cells, and its fall from a ship.</summary>
public partial class DrawnObject
{
    const string Jump = "JumpToCell";
    const string Squash = "DropFromShip";

    /// <summary>What it leaves behind in the air.</summary>
    EffectRenderer? trail;

    /// <summary>It jumps on a keyhole, and fog will lift.</summary>
    public bool IsReadyJumpToUnlockFog;

    /// <summary>
    /// In any other state the request is dropped, and the callback with it.
    /// </summary>
    public void TrySwitchToJumping(float delay = 0, Action? callback = null)
    {
        if (_matchState is MatchStateID.Idle or MatchStateID.PostSwoopStillSelected) SetMatchState(MatchStateID.JumpToCell, delay, callback);
    }

    /// <summary>
    /// Ends the leap at once. The callback isn't called here, only in Arrive.
    /// </summary>
    public void JUmpToCell_ForceComplete()
    {
        Tween.Stop(m_root, Jump);
        EndTrail();
        Land();
    }

    /// <summary>While it falls, it covers the whole board.</summary>
    public void SetDroppingFromShipState(bool tapCostPaid)
    {
        m_onTapCostPaid = tapCostPaid;
        SetMatchState(MatchStateID.DroppingFromShip);
        SetSortLayer(BoardLayer.Flying);
    }

    public void DropFromShipToCellComplete()
    {
        SetDefaultSortLayer();
        // With no target it stops here, so neither the features nor the hints hear of a landing.
        if (Definition.RequiresCellPlacement && !LandFromShip()) return;
        if (!Definition.RequiresCellPlacement) SetMatchState(MatchStateID.Idle);
        Feature.Tell(it => it.OnLanded(this));
        DelayInvoke.DelayDo(ShowHints, .5f);
    }

    void LeaveTrail()
    {
        string place = IsReadyJumpToUnlockFog ? "CloudLock" : Game.Place.Effects;
        var made = Globals.CreateFromPrefab($"ParticleSystem_{place}_FallTrail");
        if (!made) return;
        made.Parent = SceneObject;
        made.LocalPosition = default;
        trail = made.Get<EffectRenderer>();
    }

    /// <summary>What is in the air falls to the ground.</summary>
    void EndTrail()
    {
        if (!trail) return;
        trail.Stop();
        trail.SceneObject.Add<Component_ParticleAutoKill>();
        trail = null;
    }

    void Start_JumpToCell(float delayTime, Action? callback)
    {
        if (m_targetMetaCell is null)
        {
            // Without a goal it goes back to rest, and the callback isn't called.
            SetMatchState(MatchStateID.Idle);
            return;
        }
        var start = Position2D;
        float distance = Vector2.Distance(start, m_targetMetaCell.Center), height = distance / 10;
        // A way of 5 units takes .4 seconds; below 2.5 it stays at .2, above 10 at .8. The factor
        // for fog comes after the clamp, so such a leap can last 2 seconds.
        float duration = Math.Clamp(distance / 5 * .4f, .2f, .8f) * (IsReadyJumpToUnlockFog ? 2.5f : 1);
        StartRoutine(JumpLater());

        IEnumerator<Wait?> JumpLater()
        {
            if (delayTime > 0) yield return Wait.Seconds(delayTime);
            LeaveTrail();
            Tween.Value(m_root, Jump, duration, Move, static time => Ease.InOut(time, Ease.InSine)).Done = Arrive;
        }

        void Move(float share)
        {
            // Read anew at each step, so the arc bends if the target changes on the way.
            var goal = m_targetMetaCell?.Center ?? start;
            // share - share² is at most .25, halfway, so times 4 the arc peaks at just height: 1
            // unit for a way of 10.
            SetRootPosition(Vector2.Lerp(start, goal, share) + new Vector2(0, height * 4 * (share - share * share)));
        }

        void Arrive()
        {
            JUmpToCell_ForceComplete();
            callback?.Invoke();
        }
    }

    /// <returns>False when there is nothing to land on.</returns>
    bool LandFromShip()
    {
        if (m_targetMetaCell is not { } target) return false;
        if (TryOccupyTargetCell())
        {
            SetMatchState(MatchStateID.Idle);
            UnlockKeyholeUnderIt();
        }
        else if (!TryOccupyTargetMetaCellByPushingOccupants()) InvalidPlacementDrop();
        SetRootPosition(target.Center);
        Tween.Scale(m_localPositionAnimTarget, Squash, .1f, new(1, .7f)).Done = () => Tween.Scale(m_localPositionAnimTarget, Squash, .1f, Vector2.One);
        return true;
    }

    void ShowHints()
    {
        // Half a second has passed since the landing, and it may be gone by now.
        if (!this) return;
        TryAddTapArrow();
        TryInitTapVisualizer();
    }
}

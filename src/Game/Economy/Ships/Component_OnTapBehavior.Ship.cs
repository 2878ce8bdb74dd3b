namespace Corvalis.Brambleton;

/// <remarks>What a ship has brought jumps onto the board, one thing after the other, and things of a kind lie down together. What finds no room stays on board.</remarks>
public sealed partial class Component_OnTapBehavior
{
    const float SecondsBetweenDrops = .05f, SecondsAfterDrops = .2f;

    /// <summary>All is safe on its cell in a moment, but it is seen to leave the ship so much later than the last one, so that the eye can follow.</summary>
    const float LagOfEach = .1f;

    /// <summary>Seconds: a thing grows out of the ship, settles, and falls.</summary>
    const float TimeToSwell = .3f, TimeToSettle = .2f, TimeToDrop = .5f;

    Routine? _unloading;

    /// <summary>Where the first of the kind that comes ashore just now has gone.</summary>
    (MatchObjectDefinition? Kind, Vector2 Place) _pile;

    /// <summary>Where the last one has gone that found no room in sight.</summary>
    Vector2? _outOfSight;

    public void CustomCall_GoodsShipTapped()
    {
        if (_unloading is { IsDone: false } || _unloading is not null && m_owner.ShipData is { HasOwnedLevelData: false }) return; // it sails off
        if (m_owner.ShipRoot) _unloading = StartRoutine(DropShip(m_owner.ShipRoot));
        else m_owner.DestroyDrawnObject(DeathReasonID.Error);
    }

    IEnumerator<Wait?> DropShip(WorldGoodsShip ship)
    {
        GoodsShipManager.RemoveWorldShip(ship);
        m_owner.Deselect();
        ship.StartClaim();
        var cargo = m_owner.ShipData?.GetOwnedLevel(Game.CurrentLevelID);
        cargo?.PutAlikeTogether();
        float lag = 0;
        _outOfSight = null;
        while (cargo is { HasData: true } && DroppingShip(cargo, lag))
        {
            if (lag == 0) WorldGoodsShip.PlayStartDroppingSound();
            lag += LagOfEach;
            if (cargo.HasData) yield return Wait.Seconds(SecondsBetweenDrops); // an empty ship is settled in the same moment
        }
        Game.SaveLevelOrCamp(.3f);
        if (cargo is { HasData: true })
        {
            FloatingText.TellOfFullBoard("Script/Info_NeedMoreSpace", m_owner);
            GoodsShipManager.AddWorldShip(ship);
        }
        else
        {
            GoodsShipManager.WorldShipClaimFinished(m_owner.ShipData);
            yield return Wait.Seconds(lag + SecondsAfterDrops);
        }
        ship.UpdateIcons();
        if (_outOfSight is { } place) CameraManager.Instance.GlanceAfter(place);
    }

    /// <returns>Whether the next one can follow.</returns>
    bool DroppingShip(OwnedLevel cargo, float lag)
    {
        var item = cargo.GetFirstData()!;
        if (MatchObjectDefinition.GetDefinition(item.prefabName ?? "") is not { } kind)
        {
            EngineLog.Error($"try get MatchObjectDefinition error: {item.prefabName}");
            cargo.PopFirstData();
            return true;
        }
        var block = kind.RequiresCellPlacement && !Board.Instance.BoardTooFullFor(kind) ? RoomNearShip(kind) : null;
        if (kind.RequiresCellPlacement && block is null) return false;
        var made = DrawnObject.Create(kind.PrefabName);
        if (!made)
        {
            EngineLog.Error($"create obj error in ship data, prefab name:::{item.prefabName}");
            return false;
        }
        cargo.PopFirstData();
        if (block is not null && _pile.Kind != kind) _pile = (kind, block.Center);
        if (block is not null && !CameraManager.Instance.IsUncovered(block.Center)) _outOfSight = block.Center;
        made.SetRootPosition(m_owner.Position2D);
        Feature.Tell(it => it.OnUnloaded(made, item));
        if (!kind.KeepAtBirthPoint) Drop(made, block, item.onTapCostPaid, lag);
        return true;
    }

    MetaCell? RoomNearShip(MatchObjectDefinition kind) =>
        Board.Instance.GetRoomAtHand(kind, _pile.Kind == kind ? _pile.Place : m_owner.Position2D);

    static void Drop(DrawnObject made, MetaCell? block, bool tapCostPaid, float lag)
    {
        if (block is not null) made.OccupyMetaCell(block);
        var goal = block?.Center
            ?? Board.Instance.GetEmptyWorldPointNear(made.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
        var start = made.Position2D;
        made.SetDroppingFromShipState(tapCostPaid);
        var body = made.m_localPositionAnimTarget;
        body.Scale = Vector2.Zero;
        DelayInvoke.DelayDo(Leave, lag);

        void Leave()
        {
            if (!made) return;
            body.Scale = new(.1f);
            Tween.Scale(body, "Swell", TimeToSwell, new(1.3f)).Done = () => Tween.Scale(body, "Swell", TimeToSettle, Vector2.One);
            Tween.Value(made.m_root, "Drop", TimeToDrop, share => made.SetRootPosition(Vector2.Lerp(start, goal, share)), Ease.InBack).Done = () =>
            {
                made.DropFromShipToCellComplete();
                if (made && block is not null) made.AttachParticles($"ParticleSystem_{Game.Place.Effects}_FallGlow", isCellCenter: true);
            };
        }
    }
}

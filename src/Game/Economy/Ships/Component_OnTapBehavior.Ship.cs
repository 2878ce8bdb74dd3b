namespace Corvalis.Brambleton;

/// <remarks>What a ship has brought jumps onto the board, one thing after the other, and things of a kind lie down together. What finds no room stays on board.</remarks>
public sealed partial class Component_OnTapBehavior
{
    const float SecondsBetweenDrops = .05f, SecondsAfterDrops = .2f;

    /// <summary>Seconds: a thing grows out of the ship, settles, and falls.</summary>
    const float TimeToSwell = .3f, TimeToSettle = .2f, TimeToDrop = .5f;

    Routine? _unloading;

    /// <summary>Where the first of the kind that comes ashore just now has gone.</summary>
    (MatchObjectDefinition? Kind, Vector2 Place) _pile;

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
        bool hasDropped = false;
        while (cargo is { HasData: true } && DroppingShip(cargo))
        {
            if (!hasDropped) WorldGoodsShip.PlayStartDroppingSound();
            hasDropped = true;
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
            yield return Wait.Seconds(SecondsAfterDrops);
        }
        ship.UpdateIcons();
    }

    /// <returns>Whether the next one can follow.</returns>
    bool DroppingShip(OwnedLevel cargo)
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
        made.SetRootPosition(m_owner.Position2D);
        Feature.Tell(it => it.OnUnloaded(made, item));
        if (!kind.KeepAtBirthPoint) Drop(made, block, item.onTapCostPaid);
        return true;
    }

    MetaCell? RoomNearShip(MatchObjectDefinition kind) =>
        Board.Instance.GetRoomAtHand(kind, _pile.Kind == kind ? _pile.Place : m_owner.Position2D);

    static void Drop(DrawnObject made, MetaCell? block, bool tapCostPaid)
    {
        if (block is not null) made.OccupyMetaCell(block);
        var goal = block?.Center
            ?? Board.Instance.GetEmptyWorldPointNear(made.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
        var start = made.Position2D;
        made.SetDroppingFromShipState(tapCostPaid);
        var body = made.m_localPositionAnimTarget;
        body.Scale = new(.1f);
        Tween.Scale(body, "Swell", TimeToSwell, new(1.3f)).Done = () => Tween.Scale(body, "Swell", TimeToSettle, Vector2.One);
        Tween.Value(made.m_root, "Drop", TimeToDrop, share => made.SetRootPosition(Vector2.Lerp(start, goal, share)), Ease.InBack).Done = () =>
        {
            made.DropFromShipToCellComplete();
            if (made && block is not null) made.AttachParticles($"ParticleSystem_{Game.Place.Effects}_FallGlow", isCellCenter: true);
        };
    }
}

namespace Corvalis.Brambleton;

/// <summary>Boats, parcels, crates with a price and the doorstep call the player with words. Whatever comes later leaves them in sight.</summary>
public static class Callers
{
    /// <summary>In units, with its words. Each stands on the middle of its lower edge.</summary>
    public static readonly Vector2 Parcel = new(1, 1), Doorstep = new(2, 1.2f);

    static readonly Vector2 Skipper = new(2.4f, 2.9f), Crate = new(2.5f, 1.9f);

    /// <param name="guest">Who comes, if it is on the board already.</param>
    public static List<Bounds> FindPlaces(DrawnObject? guest = null)
    {
        IEnumerable<(DrawnObject Caller, Vector2 Size)> callers =
        [
            .. OfKind(GoodsShipManager.GoodsShipObjPrefabName, WorldGoodsShip.Room),
            .. OfKind(PrefabDB.kPrefabName_DailyQuest_Ship, Skipper),
            .. OfKind(MapElementsManager.Doorstep, Doorstep),
            .. DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Where(static it => it && it.HasLabel).Select(static it => (it, Parcel)),
            .. DrawnObject.GetAllDrawnObjects().Where(static it => it && it.Definition.PrefabName.StartsWith(PrefabDB.Crates, StringComparison.Ordinal)).Select(static it => (it, Crate)),
        ];
        return [.. callers.Where(it => it.Caller != guest).Select(static it => PlaceOf(it.Caller.m_metaCell?.Center ?? it.Caller.Position2D, it.Size))];
    }

    /// <returns>The nearest free cell where it covers nobody, if possible in sight; null if there is none for some way around.</returns>
    public static Cell? FindRoom(Vector2 wish, Vector2 size, DrawnObject? guest = null)
    {
        const float Farthest = 6;
        var taken = FindPlaces(guest);
        return Board.Instance.LivingCells
            .Where(cell => (!cell.Occupied || cell.Occupant == guest) && Vector2.Distance(cell.Center, wish) < Farthest && !taken.Exists(PlaceOf(cell.Center, size).Intersects))
            .MinBy(cell => (!CameraManager.Instance.IsInSight(cell.Center), Vector2.Distance(cell.Center, wish)));
    }

    public static Bounds PlaceOf(Vector2 foot, Vector2 size) => new(foot + new Vector2(0, size.Y / 2), size);

    static IEnumerable<(DrawnObject, Vector2)> OfKind(string kind, Vector2 size) => (DrawnObject.GetDefObject(kind) ?? []).Where(static it => it).Select(it => (it, size));
}

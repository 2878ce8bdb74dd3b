namespace Corvalis.Brambleton;

/// <summary>Finds room beside whatever calls the player with words.</summary>
public static class Callers
{
    /// <summary>They look for room before they stand there.</summary>
    public static readonly Vector2 Parcel = new(1, 1), Doorstep = new(2, 1.2f);

    /// <param name="guest">Who comes, if it is on the board already.</param>
    public static List<Bounds> FindPlaces(DrawnObject? guest = null)
    {
        List<Bounds> places = [];
        foreach (var it in DrawnObject.GetAllDrawnObjects())
            if (it && it != guest && it.SceneObject.Get<ICaller>() is { Room: { } room }) places.Add(PlaceOf(it.m_metaCell?.Center ?? it.Position2D, room));
        return places;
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
}

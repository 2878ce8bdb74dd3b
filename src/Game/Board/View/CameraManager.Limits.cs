using static Corvalis.Brambleton.CameraStateID;

namespace Corvalis.Brambleton;

/// <summary>How near, how far and how far out the view may go.</summary>
public sealed partial class CameraManager
{
    const float StartingZoom = 5.4f;
    const float NearestStart = 3.6f;
    const float FarthestStart = 7;

    /// <summary>The share by which a whole zoom unit changes the size.</summary>
    const float k_zoomMultiplier = 1.2f;

    /// <summary>The share of the way back into the bounds that is covered in each frame.</summary>
    const float k_outOfBoundsSpringFactor = .33f;

    /// <summary>Pixels at the edges of the screen that the HUD takes.</summary>
    public const float CoveredBeside = 200, CoveredAbove = 190, CoveredBelow = 220;

    /// <summary>At the left, what is to be done is counted.</summary>
    const float CoveredByGoals = 270;

    public float zoomMin = 3;
    public float zoomMax = 9;

    /// <summary>Where the middle of the view may be.</summary>
    public Bounds bounds;

    /// <summary>At home nothing is seen beyond the bounds and the sea around them.</summary>
    public bool isHomeArea;

    /// <summary>The view only goes sideways, along the middle of its bounds.</summary>
    public bool LockedToHorizontal;

    void CheckForZoom()
    {
        float units = InputManager.ZoomUnits;
        if (units == 0)
        {
            InputManager.ZoomSkipped();
            return;
        }
        if (DEBUG.PrintInput) EngineLog.Notice($"Zoom detected: {units}");
        InputManager.PreZoom();
        Zoom = Math.Clamp(Zoom * (1 - units * k_zoomMultiplier), zoomMin, zoomMax);
        InputManager.PostZoom();
    }

    Vector2 OnLockedLine(Vector2 place) => LockedToHorizontal ? place with { Y = bounds.Center.Y } : place;

    void StayInBounds()
    {
        Position2D = OnLockedLine(Position2D);
        if (isHomeArea) Position2D = Reachable(Position2D);
        else if (!DEBUG.CameraBoundsUnlocked) SpringBackInside();
    }

    /// <summary>
    /// The nearest place from which the view doesn't leave the home camp. What is too small for it stands in its middle.
    /// There is always so much sea that the outermost land can be brought out from below the HUD.
    /// </summary>
    Vector2 Reachable(Vector2 place)
    {
        const float LeastSea = 3, HalfACell = .7f;

        if (!isHomeArea) return place;
        Vector2 low = Sea(new(CoveredByGoals, CoveredBelow)), high = Sea(new(CoveredBeside, CoveredAbove));
        Vector2 half = ScreenSizeInWorldCoords / 2, least = bounds.Min - low + half, most = bounds.Max + high - half;
        return new(Within(place.X, least.X, most.X), Within(place.Y, least.Y, most.Y));

        Vector2 Sea(Vector2 covered) => Vector2.Max(new(LeastSea), covered / Camera.Zoom + new Vector2(HalfACell));
    }

    static float Within(float place, float least, float most) => least > most ? (least + most) / 2 : Math.Clamp(place, least, most);

    /// <summary>Where a hand may push the view: all land can be brought out from below the HUD, and what fits into the picture stays in it.
    /// The game may have shown something farther out. That doesn't slide away from below the finger.</summary>
    (Vector2 Least, Vector2 Most) ReachOfHand()
    {
        Vector2 land = bounds.Size / 2, spare = ScreenSizeInWorldCoords / 2 - land, covered = new Vector2(CoveredByGoals, CoveredBelow) / Camera.Zoom;
        var way = Vector2.Min(land, Vector2.Max(spare, covered - spare));
        return (Vector2.Min(bounds.Center - way, _viewAtPress), Vector2.Max(bounds.Center + way, _viewAtPress));
    }

    void SpringBackInside()
    {
        var (least, most) = IsUserInputState() ? ReachOfHand() : (bounds.Min, bounds.Max);
        var nearest = Vector2.Clamp(Position2D, least, most);
        if (nearest == Position2D) return;
        Position2D += (nearest - Position2D) * k_outOfBoundsSpringFactor;
        if (!IsUserInputState() && CurrentState != Idle) EndTransition();
    }
}

/*
 * Mends coordinates: parts that are not finite become 0, and places out of reach of the board are
 * swapped for a random one on it. Sound values come back as they are, and each repair is logged.
 */
namespace Corvalis.Brambleton;

public static partial class Globals
{
    /// <summary>Further out nothing can be meant.</summary>
    const float k_CRAZY_FLOAT_POSITION_CHECK_RANGE = 9999;

    /// <summary>What is no number becomes 0, and is reported.</summary>
    public static Vector3 InfinityAndNaNCheck(Vector3 vector)
    {
        if (float.IsFinite(vector.X) && float.IsFinite(vector.Y) && float.IsFinite(vector.Z)) return vector;
        EngineLog.Error($"Found vector with NaN or Infinity:{vector}");
        // Only the broken parts change: (NaN, 2, Infinity) becomes (0, 2, 0).
        return new(FiniteOrZero(vector.X), FiniteOrZero(vector.Y), FiniteOrZero(vector.Z));
    }

    public static Vector2 InfinityAndNaNCheck(Vector2 vector)
    {
        if (float.IsFinite(vector.X) && float.IsFinite(vector.Y)) return vector;
        EngineLog.Error($"Found vector with NaN or Infinity:{vector}");
        return new(FiniteOrZero(vector.X), FiniteOrZero(vector.Y));
    }

    /// <summary>A place that lies nowhere near the board becomes one on it.</summary>
    public static Vector3 WideLevelBoundsCheck(MatchObjectDefinition definition, Vector3 position)
    {
        // Board.Exists is asked before IsReachable, which may read Board.Instance. Outside levels
        // and home the position stays as it is.
        if (!Game.InLevelOrHome || !Board.Exists || IsReachable(definition, position)) return position;
        string where = definition.CanDropFarOutOfBounds ? "seems crazy" : "is out of level bounds";
        EngineLog.Notice($"Fixing a position that {where} for {definition.PrefabName} with position: {position}");
        return new(Board.Instance.GetRandomPointOnInternalGridJoint(), 0);
    }

    /// <summary>
    /// Clamping alters a position with a part beyond 9999 either way, so equality means it lies
    /// within; NaN equals nothing and fails. The other test looks only at x and y.
    /// </summary>
    static bool IsReachable(MatchObjectDefinition definition, Vector3 position) => definition.CanDropFarOutOfBounds
        ? Vector3.Clamp(position, new(-k_CRAZY_FLOAT_POSITION_CHECK_RANGE), new(k_CRAZY_FLOAT_POSITION_CHECK_RANGE)) == position
        : Board.Instance.m_boundsWideForOffGridObjects.Contains(new(position.X, position.Y));

    static float FiniteOrZero(float value) => float.IsFinite(value) ? value : 0;
}

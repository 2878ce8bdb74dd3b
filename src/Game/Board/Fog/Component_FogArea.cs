using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>A stretch of fog that lifts as one: what it asks for, what it answers to a tap, and how it goes.</summary>
public sealed partial class Component_FogArea : Component, IGameObjectInputListener
{
    /// <summary>The squares that it hides; the first goes first.</summary>
    public readonly List<(int X, int Y)> Fog = [];

    Board _board = null!;

    public FogGroupID m_fogGroup { get; private set; }

    /// <summary>What has to be done before it lifts. Only fog that a key opens has none.</summary>
    public Goal? m_fogGoal { get; private set; }

    public GameActionTypeID Kind => m_fogGoal?.GoalType ?? GameActionTypeID.CloudDungeon;

    /// <summary>Opened with a key that fits its keyhole.</summary>
    public bool isKeyedFog => m_fogGoal is null;

    public bool isLeafActivityFog => m_fogGroup is >= FogGroupID.MF1 and <= FogGroupID.MF70;

    public bool isIslandFog => m_fogGroup is >= FogGroupID.DI1 and <= FogGroupID.DIP2;

    public bool IsIslandStartLand => m_fogGroup == FogGroupID.Z3;

    /// <summary>Whether the land under it has to be bought.</summary>
    public bool IsAnyPremiumType => IsAnyIslandPremiumType || Kind is PremiumLand or PremiumLand2 or PremiumLand3 or PremiumLand0 or GemLand1;

    /// <summary>At home, one such area after the other.</summary>
    public bool LiftsByPower => !isKeyedFog && !IsAnyPremiumType && !IsIslandStartLand && !isLeafActivityFog;

    public bool IsAnyIslandPremiumType => Kind is IslandPremiumLand1 or IslandPremiumLand2 or IslandGemLand1 or IslandGemLand2;

    /// <summary>Power of the island may be spent elsewhere before it is paid here.</summary>
    public bool IsReady => isIslandFog ? !isHaveFogLock && m_fogGoal is { TimesDoneEnough: true } : m_fogGoal is { m_completed: true };

    /// <summary>Whether the player sees most of it from where he is.</summary>
    public bool IsInSight => Fog.Count(static square => CameraManager.Instance.IsInSight(MiddleOf(square))) * 2 > Fog.Count;

    public static Component_FogArea Create(Board board, FogGroupID group, Goal? goal) =>
        new SceneObject($"Component_FogArea_{group}", board.SceneObject)
            .Add<Component_FogArea>(it => (it._board, it.m_fogGroup, it.m_fogGoal) = (board, group, goal));

    /// <summary>Puts its sign over its middle, and lets it burst from there outwards.</summary>
    public void LockInFinalPosition()
    {
        const float k_fogVerticalNudge = .4f;
        var middle = Fog.Select(MiddleOf).Aggregate(Vector2.Add) / Fog.Count;
        SceneObject.LocalPosition = new(middle + new Vector2(0, k_fogVerticalNudge), 0);
        Fog.Sort((one, other) => Vector2.DistanceSquared(MiddleOf(one), middle).CompareTo(Vector2.DistanceSquared(MiddleOf(other), middle)));
        MakeSign();
    }

    static Vector2 MiddleOf((int X, int Y) square) => Board.MapGridToWorld(square.X + .5f, square.Y + .5f);
}

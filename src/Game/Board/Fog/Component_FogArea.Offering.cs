using static Corvalis.Brambleton.FogGroupID;

namespace Corvalis.Brambleton;

/// <summary>One area after the other offers itself; what has to be bought always does.</summary>
public sealed partial class Component_FogArea
{
    static readonly FogGroupID[] BoughtAtHome = [M3, N3, O3, X3, Y3, Z3];
    static readonly FogGroupID[] BoughtOnIsland = [DIG1, DIG2, DIP1, DIP2];

    public bool IsFogAreaVisibility => SceneObject.Active;

    public void SetVisibilityBasedOnChainFog()
    {
        SceneObject.Active = IsOffered();
        if (SceneObject.Active) SetVisibilityFogAreaUpdate();
    }

    /// <summary>Offers itself once it has some leaves.</summary>
    public void UpdateLeafFogArea(int totalLeafPoints)
    {
        m_fogGoal!.SetSatisfactionCount(totalLeafPoints);
        if (m_fogGoal.TimesDoneSoFar > 0) SceneObject.Active = true;
        else OfferWithoutLeaves();
    }

    partial void OfferWithoutLeaves();

    /// <summary>A keyhole that was opened once stays open.</summary>
    public void OpenIfKeyWasUsed()
    {
        if (isKeyedFog && Brambleton.CloudDungeon.FindKeyholeCellForFogId(m_fogGroup) is { IsUnlocked: true }) Unfog();
    }

    bool IsOffered()
    {
        if (Game.GameState == GameStateID.InFriendCamp) return false;
        if (m_inCompletionPhase || IsAnyPremiumType || IsIslandStartLand) return true;
        if (isKeyedFog) return !Game.InAHomeArea;
        if (isLeafActivityFog) return m_fogGoal is { m_completed: false, TimesDoneSoFar: > 0 };

        var left = _board.m_fogMap.FogAreas.Keys;
        if (isIslandFog) return left.Except(BoughtOnIsland).Order().Take(3).Contains(m_fogGroup);
        return First([.. left.Except(BoughtAtHome).Order().Take(2)]) == m_fogGroup;
    }

    /// <summary>The lowest goes first, but for one at home that waits for its neighbour.</summary>
    internal static FogGroupID First(List<FogGroupID> lowest) => lowest is [B0, A, ..] ? A : lowest.FirstOrDefault();
}

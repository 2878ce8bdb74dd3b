using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <remarks>Finds the areas that are left, by place and by what they ask for.</remarks>
public sealed partial class FogMap
{
    /// <summary>Those that leaves lift, the first to go first. Elsewhere than at home there are none.</summary>
    public static List<Component_FogArea> LeafActivityCurFogAreas => !Board.Exists ? [] :
        [.. Board.Instance.m_fogMap.FogAreas.Values.Where(static area => area.isLeafActivityFog).OrderBy(static area => area.m_fogGroup)];

    /// <summary>Whether there is nothing left for leaves to clear.</summary>
    public static bool IsLeafFogGone => GetLeafActivityCurFirstFogGroupID() == FogGroupID.NONE;

    public static FogGroupID GetLeafActivityCurFirstFogGroupID() => LeafActivityCurFogAreas is [var first, ..] ? first.m_fogGroup : FogGroupID.NONE;

    /// <summary>The first that still wants leaves; if none does, the last.</summary>
    public static Component_FogArea? GetLeafActivityCurFirstFogArea()
    {
        var areas = LeafActivityCurFogAreas;
        var open = areas.Find(static area => area.m_fogGoal is { m_completed: false });
        return open ? open : areas.LastOrDefault();
    }

    /// <summary>How many of them have been lifted.</summary>
    public static int GetLeafMapUnlockedCellCount() =>
        (GetLeafActivityCurFirstFogGroupID() is not FogGroupID.NONE and var first ? first : FogGroupID.MF70 + 1) - FogGroupID.MF1;

    public Component_FogArea? GetFogAreaAt(int tileX, int tileY) => Has(tileX, tileY) ? FogAreas.GetValueOrDefault(m_fogMap[tileX][tileY]) : null;

    public Component_FogArea? GetPremiumFogArea() => GetFogArea(PremiumLand);

    public Component_FogArea? GetPremiumFogArea2() => GetFogArea(PremiumLand2);

    public Component_FogArea? GetPremiumFogArea3() => GetFogArea(PremiumLand3);

    public Component_FogArea? GetPremiumFogArea0() => GetFogArea(PremiumLand0);

    public Component_FogArea? GetGemFogArea1() => GetFogArea(GemLand1);

    public Component_FogArea? GetIslandGemFogArea1() => GetFogArea(IslandGemLand1);

    public Component_FogArea? GetIslandGemFogArea2() => GetFogArea(IslandGemLand2);

    public Component_FogArea? GetIslandPremiumFogArea1() => GetFogArea(IslandPremiumLand1);

    public Component_FogArea? GetIslandPremiumFogArea2() => GetFogArea(IslandPremiumLand2);

    /// <summary>The first area of a kind: once its land is bought, it lifts.</summary>
    public Component_FogArea? GetFogArea(GameActionTypeID kind)
    {
        foreach (var area in FogAreas.Values)
            if (area.Kind == kind) return area;
        return null;
    }
}

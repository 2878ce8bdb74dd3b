namespace Corvalis.Brambleton;

public sealed partial class Board
{
    /// <summary>The area that a home camp opens next by power; none elsewhere.</summary>
    public Component_FogArea? FindMinFirstFogAreaInAHomeArea() => GetFogArea(Component_FogArea.First(LowestPowerAreas(2)));

    public Component_FogArea? FindMinThirdFogAreaInAHomeArea() => GetFogArea(LowestPowerAreas(3).ElementAtOrDefault(2));

    List<FogGroupID> LowestPowerAreas(int count) => !Game.InAHomeArea ? [] :
        [.. m_fogMap.FogAreas.Values.Where(static area => area.LiftsByPower).Select(static area => area.m_fogGroup).Order().Take(count)];
}

namespace Corvalis.Brambleton;

/// <summary>The themes of forests. Most are events, too, under the same name without "Forest".</summary>
public enum ForestType
{
    None,
    ForestSummerBeach, ForestBaking, ForestSakura, ForestGlamourQueen, ForestClassicalConcert, ForestCarnival, ForestDiy, ForestPharaoh, ForestUndead,
    ForestTropic, ForestPolarKingdom, ForestAtlantis, ForestHangingGarden, ForestArena, ForestAladdin, ForestAvalon, ForestAlice, ForestWizardOZ, ForestBeauty,
}

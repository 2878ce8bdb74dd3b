namespace Corvalis.Brambleton;

/// <remarks>Horns fall at home, and what they are for lies on the island.</remarks>
public static partial class DemonIslandManager
{
    /// <summary>What newcomers could merge on the island, as long as they are shown.</summary>
    static List<DrawnObject> FlashDI_A_StormPort_2 = [];

    /// <summary>A merge at home may bring a horn to light, as long as there is mist for it. Each makes the next one of the day less likely.</summary>
    public static void CreateHornAtGardenMatch(DrawnObject merged)
    {
        if (!Game.InAHomeArea || !IsOpen || NextMist is null || merged.HasCategory(CategoryID.mana) || UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Horn)) return;
        int today = Prefs.GetInt(Consts.DIM_HornDropTimesToday);
        float chance = DemonIslandHornDefinition.GetDropChance(today);
        if (chance <= 0 || !Globals.Chance(chance)) return;
        var horn = DrawnObject.Create(HornPrefabName);
        if (!horn) return;
        Prefs.SetInt(Consts.DIM_HornDropTimesToday, today + 1);
        horn.AttachParticles("ParticleSystem_DemonIsland_FallGlow");
        horn.PositionTapSpawn(merged);
        Sounds.Play("Horn_appear");
        FloatingText.CreateInfoText(Terms.Find("UI/MergeTips/DemonIslandHorn"), InfoTextColorID.Yellow, horn);
        LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.HomeMerge, horn.Definition.Score);
    }

    /// <summary>The last mist has lifted, and the book has the largest horn. Then the island gives no more of them.</summary>
    static bool AreHornsIdle => NextMist is null
        && MatchObjectDefinition.GetDefinition(LargestHorn)?.m_islandDiscoveryState is not (DiscoveryItemStateID.NONE or DiscoveryItemStateID.Undiscovered);

    public static bool IsIdleHorn(string? thing) => AreHornsIdle && MatchObjectDefinition.GetDefinition(thing)?.HasCategory(CategoryID.mana) == true;

    /// <summary>In castles and mines, something else falls in their place.</summary>
    public static WeightedList<string> WithoutIdleHorns(WeightedList<string> pieces)
    {
        if (!AreHornsIdle) return pieces;
        var others = new WeightedList<string>();
        foreach (var piece in pieces.Elements)
            if (!IsIdleHorn(piece.Element)) others.Add(piece.Element, piece.Weight);
        return others;
    }

    /// <summary>Shows newcomers what they could merge.</summary>
    public static void AddFlashToBuildTeach(List<DrawnObject> alike)
    {
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Build)) return;
        FlashDI_A_StormPort_2 = [.. alike];
        foreach (var thing in FlashDI_A_StormPort_2) thing.AddFlashToPotentialMatchObject();
    }

    public static void EndFlashOfBuildTeach()
    {
        foreach (var thing in FlashDI_A_StormPort_2)
            if (thing) thing.RemoveFlashFromPotentialMatchObject();
        FlashDI_A_StormPort_2 = [];
    }
}

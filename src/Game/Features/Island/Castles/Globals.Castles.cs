namespace Corvalis.Brambleton;

public static partial class Globals
{
    static readonly string[] Castles =
    [
        "DI_A_StormPort_Max", "DI_B_AlchemyGuild_Max", "DI_C_TwilightCamp_Max", "DI_D_PeacefulForest_Max", "DI_E_MistySwamp_Max", "DI_F_Valhalla_Max",
        "DI_G_HolyTemple_Max", "DI_H_IcecrowCitadel_Max", "DI_I_WebLair_Max", "DI_J_DragonSoulVault_Max", "DI_K_WailingGraveyard_Max", "DI_L_HellAbyss_Max",
    ];

    /// <summary>The castle that the player builds next; if he has them all, one that can still grow, or else any.</summary>
    public static MatchObjectDefinition? GetCastleChestDef()
    {
        var known = Castles.Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>().ToList();
        if (known.Find(static castle => castle.m_islandDiscoveryState == DiscoveryItemStateID.Undiscovered) is { } next) return next;
        foreach (var castle in DrawnObject.CastleUp)
            if (Game.InDemonIsland && castle && castle.IsUpLevel) return castle.Definition;
        return known.Count > 0 ? known[RandomInt(0, known.Count - 1)] : null;
    }
}

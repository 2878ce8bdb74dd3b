/*
 * Brings a monster from the home area to a portal that was just merged. Each Created_ method names
 * a kind; SummonDragonFromPortal looks for one and loads it, and Welcome places and announces it.
 * If the kind is missing, the search runs once more with RANDOM. When that finds nobody either, a
 * red text ends it, so the call never nests deeper.
 */
namespace Corvalis.Brambleton;

/// <remarks>A portal that was merged brings somebody from home.</remarks>
public static partial class CustomCalls
{
    public static void Created_DragonPortal_Random(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.RANDOM);

    public static void Created_DragonPortal_Harvester(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Harvester);

    public static void Created_DragonPortal_Trophy(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Trophy);

    public static void Created_DragonPortal_Defender(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Defender);

    public static void Created_DragonPortal_Zoomer(DrawnObject portal) => SummonDragonFromPortal(portal, MonsterTypeID.Zoomer);

    /// <summary>If nobody of the kind is at home, anybody may come.</summary>
    static void SummonDragonFromPortal(DrawnObject portalCreated, MonsterTypeID monsterType, bool isBackupSummon = false)
    {
        // Portals that came in any other way than by a merge bring nobody.
        if (!portalCreated.CreatedByMatch) return;
        // Whoever is carrying something is passed over, so a kind can count as missing though one
        // of it is at home.
        if (OwnedMonsterManager.GetMonsterOfTypeFromHomeArea(monsterType, allowMonstersThatAreCarryingSomething: false) is { } somebody)
        {
            somebody.m_position = portalCreated.m_root.Position; // where he was at home may lie far beyond this board
            Welcome(DrawnObject.LoadFromSave_Entity(somebody) as Monster, portalCreated, isBackupSummon);
        }
        else if (monsterType == MonsterTypeID.RANDOM)
            FloatingText.CreateInfoText(ScriptLocalization.Get("Script/NoDragonsToSummon"), InfoTextColorID.Red, portalCreated);
        else
            SummonDragonFromPortal(portalCreated, MonsterTypeID.RANDOM, isBackupSummon: true);
    }

    static void Welcome(Monster? guest, DrawnObject portal, bool isBackupSummon)
    {
        if (!guest) return;
        guest.SetRootPosition(portal.Position2D);
        guest.InitLevelIDs();
        ObjectAnim.PlayNewObjectAppear(guest);
        DrawnObject.CreateMatchParticlesFor(guest);
        // A guest who came as a backup arrives without this text.
        if (!isBackupSummon) FloatingText.CreateInfoText(ScriptLocalization.Get("Script/SummonedFromCamp"), InfoTextColorID.Green, guest);
    }
}

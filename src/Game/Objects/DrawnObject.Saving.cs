/*
 * Turns a live object into its save record, and picks which objects on the board get one.
 * GetSaveDataForAllDrawnObjects takes the list from GetSaveList, which filters by
 * ShouldSaveToLevelFile, and calls GetSaveDataObject on each entry. That method fills in the basic
 * values, then passes the same record to SaveCharges and SaveEquipment. It doesn't ask ShouldSave
 * itself, so a direct caller has to decide whether the object belongs in a save.
 */
using static Corvalis.Brambleton.MatchStateID;

namespace Corvalis.Brambleton;

public partial class DrawnObject
{
    /// <summary>Everything about it that isn't the same for all objects of its kind.</summary>
    public SaveData_DrawnObject GetSaveDataObject()
    {
        // Without an OriginalDefinition, name and size come from the object's own PrefabName,
        // WidthCell and HeightCell.
        var kind = OriginalDefinition;
        // An object that needs a block and has one is recorded at the block's center with its own
        // Z, so a root that is off center, as during a jump, doesn't get into the save.
        var data = new SaveData_DrawnObject
        {
            m_guid = m_guid,
            m_prefabName = kind?.PrefabName ?? PrefabName,
            m_widthInTiles = kind?.WidthInTiles ?? WidthCell,
            m_heightInTiles = kind?.HeightInTiles ?? HeightCell,
            m_requiresCellPlacement = RequiresCellPlacement,
            m_isOriginalObjectInitialized = isOriginalObjectInitialized,
            m_exists_position = _matchState is not (Icon or DrawOnly),
            m_position = RequiresCellPlacement && m_metaCell is { } block ? new(block.Center, Z) : m_root.Position,
            m_isBeingCarried = _matchState == BeingCarried,
            m_wasDeadWhenSaved = Dead,
            m_hp = HP,
            m_exists_dynamicStrength = true,
            m_dynamicStrength = m_dynamicStrength,
        };
        SaveCharges(data);
        SaveEquipment(data);
        return data;
    }

    void SaveCharges(SaveData_DrawnObject data)
    {
        // These two flags are set even when the counts are 0; the spawn charges below depend on
        // spawnComponentExists instead.
        data.m_exists_tapsLeft = data.m_exists_harvestCharges = true;
        (data.m_tapsLeft, data.m_startingTaps, data.m_onTapCostPaid) = (m_tapsLeft, m_startingTaps, m_onTapCostPaid);
        (data.m_harvestChargesLeft, data.m_startingHarvestCharges) = (m_harvestChargesLeft, m_startingHarvestCharges);
        (data.m_exists_spawnChargesLeft, data.m_spawnChargesLeft) = (spawnComponentExists, m_spawnChargesLeft);
        (data.m_exists_tapRechargeTimer, data.m_tapRechargeTimer) = Part(m_tapRechargeTimer?.GetSaveDataObject());
        (data.m_exists_deathTimer, data.m_deathTimerData) = Part(m_deathTimer?.GetSaveDataObject());
    }

    void SaveEquipment(SaveData_DrawnObject data)
    {
        (data.m_exists_customLootBundle, data.m_customLootData) = Part(m_customLootBundle?.GetSaveDataObject());
        // Parts that aren't there are skipped, which leaves their flag and data in the new record
        // as they were.
        if (Constructible) (data.m_exists_constructible, data.m_constructibleData) = Part(Constructible.GetSaveDataObject());
        if (ObjectLabel) (data.m_exists_objectLabelComponent, data.m_objectLabelComponent) = Part(ObjectLabel.GetSaveDataObject());
        if (m_homeComponent) (data.m_exists_monsterHome, data.m_monsterHomeComponent) = Part(m_homeComponent.GetSaveDataObject());
        if (this is Monster creature) (data.m_exists_monsterData, data.m_monsterData) = Part(creature.GetMonsterSaveDataObject());
        data.shipData = ShipData?.GetSaveDataObject();
    }

    /// <summary>
    /// Keeps flag and data in step: null gives (false, null), anything else gives (true, part).
    /// </summary>
    static (bool Exists, T? Part) Part<T>(T? part) where T : class => (part is not null, part);

    /// <summary>What is only a picture, is carried or dies needs no record of its own.</summary>
    public virtual bool ShouldSave() => this && !IsIcon && _matchState is not (BeingCarried or Icon or DrawOnly or Dying or MatchStateID.Death) && Definition.Saves;

    /// <summary>Creatures that live at home have a file of their own. What lies in fog comes from the map again.</summary>
    public bool ShouldSaveToLevelFile() =>
        this is Monster creature ? OwnedMonsterManager.ShouldSaveMonsterToNormalLevelFile(creature) : !InFog && ShouldSave();

    /// <summary>
    /// An object is found once for each cell it occupies, so one of 2x2 tiles turns up four times;
    /// Distinct keeps a single record of it. OfType drops empty cells, and what occupies no cell
    /// isn't found at all.
    /// </summary>
    public static List<DrawnObject> GetSaveList() => 
        [.. Board.Instance.AllCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Distinct().Where(static it => it.ShouldSaveToLevelFile())];

    public static List<SaveData_DrawnObject> GetSaveDataForAllDrawnObjects() => GetSaveList().ConvertAll(static it => it.GetSaveDataObject());
}

/*
 * Ties suitcases and the daily box into the game's start, saving, lessons and places. The
 * definitions are loaded as a start-up step, and both managers are filled from the record and
 * written back to it. Entering a home area sets out the doorstep.
 */
namespace Corvalis.Brambleton;

/// <summary>Suitcases from levels, and a box on the doorstep each day.</summary>
sealed class SuitcasesFeature() : Feature(order: 30)
{
    /// <summary>
    /// The term holds as long as at least one slot is occupied.
    /// </summary>
    protected override IEnumerable<(string Word, Func<bool> Holds)> LessonTerms => [("suitcase", static () => VictoryChestManager.NumberOfOccupiedSlots() > 0)];

    protected override IEnumerable<string> LessonMoments => ["hill"];

    internal override IEnumerable<StartUpStep> GetSteps() =>
        [new("Retention Chests", LoadScriptID.RetentionChests, DailyChestDefinition.LoadDailyChestDefinitions, endsFrame: true)];

    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        // Without a record a fresh one is loaded, so that the static state of both managers is
        // overwritten in that case too.
        QVDailyChestsManager.OnLoad(saved ?? new());
        VictoryChestManager.OnLoad(saved ?? new());
    }

    protected override void OnSaving(SaveData_PlayerData record)
    {
        QVDailyChestsManager.OnSave(record);
        VictoryChestManager.OnSave(record);
    }

    /// <summary>
    /// The kind serves as the index into the inventory, which is why kinds above VICTORY_CHEST_3
    /// are turned away first. A slot without a definition gives null.
    /// </summary>
    protected override (string Header, string Body)? GetLootInfo(LootInfoType kind) =>
        kind <= LootInfoType.VICTORY_CHEST_3 && VictoryChestManager.chestsInventory[(int)kind].Definition is { } chest ? (chest.Name, Component_Plume_LootInfoButton.GetObjectLootInfo(chest)) : null;

    /// <summary>The doorstep is met before the buttons at the edge.</summary>
    protected internal override void OnPlaceReady(LevelData place)
    {
        if (place.IsAHomeArea) QVDailyChestsManager.OnEnterCamp(hasChest: LevelDataManager.WasWon(Consts.LEVEL_START_1));
    }

    /// <summary>The doorstep, if a box waits there.</summary>
    protected override Vector2? GetSight() => QVDailyChestsManager.IsDailyChestUnlocked && DrawnObject.GetDefObject(QVDailyChestsManager.Daily_Chest_Prefab)?.FirstOrDefault() is var step && step ? step.Position2D : null;

    protected internal override void OnVisit() => QVDailyChestsManager.OnVisitCamp();
}

public sealed partial class UIPanel_MainPanel
{
    /// <summary>
    /// Shows itself by the same test as the box; QVDailyChestView keeps it bound to the doorstep's
    /// position.
    /// </summary>
    public Homeland_GiftHint Hint_DailyChest { get; } = new("1f381", static () => QVDailyChestsManager.IsDailyChestUnlocked);
}

/*
 * Ties the egg bank into start-up, saving, the daily drop and the loot info. The drop data is
 * listed as a step before the bank itself, and OnLoaded then loads the bank's state.
 */
namespace Corvalis.Brambleton;

/// <summary>Six jewelled eggs that are opened together.</summary>
sealed class EggBankFeature() : Feature(order: 100)
{
    internal override IEnumerable<StartUpStep> GetSteps() =>
        [new("Egg Bank Item Drop Data", LoadScriptID.EggBankItemDropData, QVEggBankItemDropManager.Init), new("Egg Bank", LoadScriptID.LoadEggBank)];

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files => [(QVEggBankManager.File, static () => new SaveData_EggBank())];

    protected internal override void OnDoorstep()
    {
        if (!QVEggBankManager.IsFeatureActive()) return;
        // The manager decides which eggs the event yields; an empty answer creates nothing.
        foreach (string egg in QVEggBankItemDropManager.TrySpawnEggBankItems(QVEggBankItemDropEvent.DailyChest)) DrawnObject.CreateInFreeCell(egg);
    }

    protected override (string Header, string Body)? GetLootInfo(LootInfoType kind) => kind != LootInfoType.EGG_BANK_MYSTERY_ITEM ? null
        : (Component_Plume_LootInfoButton.NameOf("EggBankMystery"), Component_Plume_LootInfoButton.GetEggBankMysteryItemLootInfo());

    /// <summary>
    /// The player data isn't needed, as the bank has a save file of its own, declared in Files.
    /// </summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => QVEggBankManager.Load();
}

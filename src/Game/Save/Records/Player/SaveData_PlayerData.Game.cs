/*
 * Moves the player's state between the running game and the save record. GetSaveDataObject gathers
 * it from static members and managers into a new record, which three more parties then complete.
 * InitGameWithLoadedPlayerData goes the other way and overwrites the game's state, with
 * InitCurrency doing the work for one currency. A value added to one direction needs its
 * counterpart in the other, or it is lost on the next load.
 */
namespace Corvalis.Brambleton;

public sealed partial class SaveData_PlayerData
{
    public static SaveData_PlayerData GetSaveDataObject()
    {
        // While scenes are changing the player counts as outside a level, so no level is recorded
        // that is just being left or entered.
        bool isInLevel = Game.InLevelOrHome && !Game.IsChangingScenes;
        var record = new SaveData_PlayerData
        {
            m_guidCounter = DrawnObject.s_guidCounter,
            m_cap_emblems = Currencies.GetBaseCurrencyCaps(CurrencyID.Emblems),
            m_cap_stone = Currencies.GetBaseCurrencyCaps(CurrencyID.Stone),
            m_cap_premium = Currencies.GetBaseCurrencyCaps(CurrencyID.Premium),
            m_cap_energy = Currencies.GetBaseCurrencyCaps(CurrencyID.Energy),
            m_cap_islandPower = Currencies.GetBaseCurrencyCaps(CurrencyID.IslandPower),
            m_cap_islandEnergy = Currencies.GetBaseCurrencyCaps(CurrencyID.IslandEnergy),
            m_emblems = Currencies.GetCurrencyAmount(CurrencyID.Emblems),
            m_stone = Currencies.GetCurrencyAmount(CurrencyID.Stone),
            m_premium = Currencies.GetCurrencyAmount(CurrencyID.Premium),
            m_energy = Currencies.GetCurrencyAmount(CurrencyID.Energy),
            m_islandPower = Currencies.GetCurrencyAmount(CurrencyID.IslandPower),
            m_islandEnergy = Currencies.GetCurrencyAmount(CurrencyID.IslandEnergy),
            m_saveDataNextEnergyTimestamp = Currencies.s_nextEnergyTime?.GetSaveDataObject(),
            m_saveDataNextIslandEnergyTimestamp = Currencies.s_nextIslandEnergyTime?.GetSaveDataObject(),
            m_earnedAdditionalConcurrentHarvesters = Monster.s_earnedAdditionalConcurrentHarvesters,
            m_mostRecentHomeID = Game.m_mostRecentHomeID,
            m_unlockedAnyCamps = Level.UnlockedAnyCamps,
            m_wasSavedInLevel = isInLevel,
            m_savedInLevelID = isInLevel ? Game.CurrentLevelID : "",
            m_scrollLockActive = true,
            m_showingInfoBar = Game.ShowingObjectInfoBar,
            m_campMergeRequiresOverlap = Game.CampMergeRequiresOverlapToInitiate,
            m_campAllowChainReactions = Game.CampAllowChainReactions,
            m_shopSaveData = ShopSaveManager.GetSaveDataObject(),
            m_notificationsPermission_asked_1 = Game.NotificationPermissionPromptShown_1,
            m_notificationsPermission_asked_2 = Game.NotificationPermissionPromptShown_2,
            m_buffAdditive = BuffImproveManager.GetSaveDataObject(),
            goodsShipList = GoodsShipManager.GetSaveDataGoodsShipList(),
        };
        // These three get the finished record and can add to it. What neither they nor the
        // initializer set, such as m_permaCostIncs, is saved with the default of its field.
        EnergySystemManager.OnSave(record);
        ChallengeLevelController.OnSave(record);
        Feature.Collect(record);
        return record;
    }

    public void InitGameWithLoadedPlayerData()
    {
        // The larger number wins, because the counter may have moved on while creatures without a
        // usable guid got new ones. With 50 running and 40 saved it stays at 50; going back to 40
        // would hand out guids twice.
        DrawnObject.s_guidCounter = Math.Max(DrawnObject.s_guidCounter, m_guidCounter);
        InitCurrency(CurrencyID.Emblems, m_emblems, m_cap_emblems);
        InitCurrency(CurrencyID.Stone, m_stone, m_cap_stone);
        InitCurrency(CurrencyID.Premium, m_premium, m_cap_premium);
        InitCurrency(CurrencyID.Energy, m_energy, m_cap_energy);
        InitCurrency(CurrencyID.IslandPower, m_islandPower, m_cap_islandPower);
        InitCurrency(CurrencyID.IslandEnergy, m_islandEnergy, m_cap_islandEnergy);
        // Without a saved time the game keeps the one it has; the same goes for island energy.
        if (m_saveDataNextEnergyTimestamp is { } energy) Currencies.s_nextEnergyTime = new(energy);
        if (m_saveDataNextIslandEnergyTimestamp is { } islandEnergy) Currencies.s_nextIslandEnergyTime = new(islandEnergy);

        Monster.s_earnedAdditionalConcurrentHarvesters = m_earnedAdditionalConcurrentHarvesters;
        Game.m_mostRecentHomeID = m_mostRecentHomeID ?? "";
        Level.UnlockedAnyCamps = m_unlockedAnyCamps;
        // Left untouched when the game was saved outside a level, where the saved id is empty.
        if (m_wasSavedInLevel) Game.GamePreviouslyExitedOnLevelID = m_savedInLevelID ?? "";
        Game.ShowingObjectInfoBar = m_showingInfoBar;
        // Set to false whatever the record says; m_scrollLockActive is not read here.
        Game.ScrollLock_SavedState = false;
        Game.CampMergeRequiresOverlapToInitiate = m_campMergeRequiresOverlap;
        Game.CampAllowChainReactions = m_campAllowChainReactions;
        // A missing shop is replaced by a new, empty record, whereas missing buffs leave their
        // manager as it is.
        ShopSaveManager.InitFromSaveData(m_shopSaveData ?? new());
        if (m_buffAdditive is { } buffs) BuffImproveManager.InitFromSaveData(buffs);
        Game.NotificationPermissionPromptShown_1 = m_notificationsPermission_asked_1;
        Game.NotificationPermissionPromptShown_2 = m_notificationsPermission_asked_2;
        Game.player = new();
        // Comes after the currencies and Game.player are set, so what loads from here on can build
        // on them.
        EnergySystemManager.OnLoad(this);
        ChallengeLevelController.OnLoad(this);
        GoodsShipManager.InitFromSavedData(goodsShipList);
    }

    /// <summary>
    /// The cap is set before the amount, and the amount may exceed it: 120 saved with a cap of 100
    /// is meant to stay 120. The count on show is then taken from the stored amount, so that the
    /// display starts level with it.
    /// </summary>
    static void InitCurrency(CurrencyID currency, int amount, int cap)
    {
        Currencies.SetBaseCurrencyCaps(currency, cap);
        Currencies.SetCurrencyAmount(currency, amount, allowOverflowOfCap: true);
        Currencies.currentShowCountDict[currency] = Currencies.GetCurrencyAmount(currency);
    }
}

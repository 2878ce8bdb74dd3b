namespace Corvalis.Brambleton;

/// <summary>Rewards that wait for the player at home, and a new beginning.</summary>
public static class SaveLoad
{
    /// <summary>A creature that is given away belongs to no level yet.</summary>
    public static void ProcessRewardObjectForSave(DrawnObject reward)
    {
        if (reward is Monster creature) creature.m_currentLevelID = "";
    }

    /// <summary>Makes something that the player finds in the home camp when he comes there next.</summary>
    public static SaveData_DrawnObject? AddItemToSavedBringHomeRewards(string prefabName, BringHomeFromType fromType)
    {
        if (!MatchObjectDefinition.Definitions.TryGetValue(prefabName, out var definition)) return null;
        var gift = DrawnObject.Create_SaveData(definition);
        if (gift is not null) AddItemToSavedBringHomeRewards(gift, fromType);
        return gift;
    }

    public static void AddItemToSavedBringHomeRewards(SaveData_DrawnObject gift, BringHomeFromType fromType) =>
        QVSaveLoad.SaveBringHomeData(WithBringHomeRewards([gift], fromType));

    /// <returns>All that waits for the player at home, and something new. It is still to be saved.</returns>
    public static SaveData_BringHome WithBringHomeRewards(IEnumerable<string> prefabNames, BringHomeFromType fromType) =>
        WithBringHomeRewards(prefabNames.Select(MatchObjectDefinition.GetDefinition).OfType<MatchObjectDefinition>()
            .Select(DrawnObject.Create_SaveData).OfType<SaveData_DrawnObject>(), fromType);

    static SaveData_BringHome WithBringHomeRewards(IEnumerable<SaveData_DrawnObject> gifts, BringHomeFromType fromType)
    {
        var waiting = QVSaveLoad.LoadBringHomeData() ?? new();
        (waiting.m_drawnObjectsData ??= []).AddRange(gifts);
        waiting.m_fromType = fromType;
        Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount = waiting.m_drawnObjectsData.Count;
        return waiting;
    }

    /// <summary>Asks whether the player really wants to lose everything.</summary>
    public static void DELETE_ALL_SAVES() => UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        "WARNING!", "Do you want to delete ALL SAVE DATA? This includes your balance of currencies!", "DELETE SAVES",
        obscureScreen: true, DELETE_ALL_SAVES_CONFIRMED));

    public static void DELETE_ALL_SAVES_CONFIRMED()
    {
        QVSaveLoad.localManager?.DeleteAllBinaryFiles();
        QVSyncManager.Instance?.ClearAllData();
        Game.ReloadFromSave();
    }
}

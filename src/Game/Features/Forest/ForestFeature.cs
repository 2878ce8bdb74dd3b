namespace Corvalis.Brambleton;

/// <summary>A forest with many floors, open for some days.</summary>
sealed class ForestFeature() : Feature(order: 220)
{
    internal override IEnumerable<StartUpStep> GetSteps() => [new("Forest", LoadScriptID.ForestConfig, ReadFloors, endsFrame: true)];

    /// <summary>Another save may know another climb. At the start, the way home asks for the forest.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (!Game.IsLoaded) return;
        ForestManager.InitSystem();
        ForestManager.RequestForestConfigs();
    }

    protected internal override void OnDay(bool isNew) => ForestManager.CheckIsNewDayAndRefresh();

    static void ReadFloors()
    {
        ForestConfig.LoadForestConfig();
        ForestPrefabConfig.LoadForestPrefabConfig();
        ForestManager.InitSystem();
    }
}

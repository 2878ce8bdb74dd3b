namespace Corvalis.Brambleton;

/// <summary>A forest with many floors, open for some days.</summary>
sealed class ForestFeature() : Feature(order: 220)
{
    internal override IEnumerable<StartUpStep> GetSteps() => [new("Forest", LoadScriptID.ForestConfig, ReadFloors, endsFrame: true)];

    /// <summary>Another save may know another one. At the start, the way home asks for it.</summary>
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (Game.IsLoaded) ForestManager.RequestForestConfigs();
    }

    static void ReadFloors()
    {
        ForestConfig.LoadForestConfig();
        ForestPrefabConfig.LoadForestPrefabConfig();
        ForestManager.InitSystem();
    }
}

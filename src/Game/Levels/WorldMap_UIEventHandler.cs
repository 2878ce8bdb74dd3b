namespace Corvalis.Brambleton;

/// <summary>What the interface shows above the map of all levels.</summary>
public sealed class WorldMap_UIEventHandler : Singleton<WorldMap_UIEventHandler>
{
    [NotBuilt]
    public void HideRateButton() { }
}

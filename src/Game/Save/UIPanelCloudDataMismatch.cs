using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The same player has two saved games: he sees both, and says which one goes on.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/GameUI/UIPanel_SaveData_DataConflict")]
public sealed class UIPanelCloudDataMismatch : PopupUIBase
{
    readonly SavedGameCard grid_local;
    readonly SavedGameCard grid_cloud;

    public UIPanelCloudDataMismatch() => Window("UI/SaveData/Two", 900, Column(Far,
        Text("UI/SaveData/Which"),
        Row(Gap, grid_local = new("1f4bb", "UI/SaveData/Here", Paper, OnUseLocalData), grid_cloud = new("2601-fe0f", "UI/SaveData/Cloud", Green, OnUseCloudData))));

    void OnUseLocalData() { }

    void OnUseCloudData() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        grid_local.Show("2026/12/20 18:04:11", "212", "640", "12", "");
        grid_cloud.Show("2026/12/24 9:30:52", "860", "1,250", "48", "35");
    }
}

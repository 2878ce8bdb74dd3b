/*
 * Drops the pass's loaded data when a save is loaded or a day comes, new or not, so the next
 * arrival reads it afresh.
 */
namespace Corvalis.Brambleton;

/// <summary>The pass of the island.</summary>
sealed class IslandPassFeature() : Feature(order: 100)
{
    protected override IEnumerable<string> Memories => [Consts.IBP_VIPBuy + ScoredPass.Days];

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => IslandBattlePassSystem.Instance.ResetDataInitState();

    protected internal override void OnDay(bool isNew) => IslandBattlePassSystem.Instance.ResetDataInitState();
}

namespace Corvalis.Brambleton;

/// <summary>The pass of the island.</summary>
sealed class IslandPassFeature() : Feature(order: 100)
{
    protected internal override void OnLoaded(SaveData_PlayerData? saved) => IslandBattlePassSystem.Instance.ResetDataInitState();
}

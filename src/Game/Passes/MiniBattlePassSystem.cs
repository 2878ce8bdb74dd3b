namespace Corvalis.Brambleton;

/// <summary>The pass of the week.</summary>
public sealed partial class MiniBattlePassSystem : Singleton<MiniBattlePassSystem>
{
    [NotBuilt]
    public void LoadDataAfterSyncCloud() { }
}

namespace Corvalis.Brambleton;

/// <summary>The small pass of the home camp.</summary>
sealed class SmallPassFeature() : Feature(order: 100)
{
    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        if (MiniBattlePassSystem.Exists) MiniBattlePassSystem.Instance.LoadDataAfterSyncCloud();
    }

    protected internal override void OnTakingOver(QVSyncObject preferences) => MiniBattlePassSystem.TakeOver(preferences);

    protected internal override IEnumerable<Greeting> GetGreetings() =>
        [new(400, MiniBattlePassSystem.ShouldPopup, static () => UIManager.Instance.OpenUIPanel(UIPanel_MiniBattlePass.Path, UILayer.Normal))];
}

namespace Corvalis.Brambleton;

/// <summary>The season in which leaves clear the fog.</summary>
sealed class LeavesFeature() : Feature(order: 15)
{
    protected internal override void OnDay(bool isNew) => LeafActivityManager.LoadLocalConfigData();

    protected internal override void OnHudReady() => LeafActivityManager.UpdateActivityType();

    protected internal override void OnPlaceReady(LevelData place) => CommonUISystem.Instance.mainPanel.MapleLeafBtn.TryFixUnpredictablePosition();
}

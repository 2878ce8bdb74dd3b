namespace Corvalis.Brambleton;

/// <summary>The season in which leaves clear the fog.</summary>
sealed class LeavesFeature() : Feature(order: 15)
{
    /// <summary>Seasons begin and end at midnight.</summary>
    protected internal override void OnDay(bool isNew)
    {
        LeafActivityManager.LoadLocalConfigData();
        if (isNew && CommonUISystem.Exists && Game.InAHomeArea) LeafActivityManager.UpdateActivityType();
    }

    protected internal override void OnFirstPlace() => LeafActivityManager.RequestConfig();

    protected internal override void OnHudReady() => LeafActivityManager.UpdateActivityType();

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (!Game.InAHomeArea) return;
        LeafTreeKeeper.Plant();
        DrawnObject.OfferMapleConversions();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_Leaf { get; } = new("1f341", static () => LeafTreeKeeper.HasBall);
}

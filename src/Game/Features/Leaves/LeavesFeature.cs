namespace Corvalis.Brambleton;

/// <summary>The season in which leaves clear the fog.</summary>
sealed class LeavesFeature() : Feature(order: 15)
{
    protected override IEnumerable<string> Memories => [LeafTreeKeeper.ClaimKey];

    /// <summary>For the book alone, fewer things are sold than for the fog.</summary>
    protected override string? SeasonTag =>
        LeafActivityManager.IsActivityNow ? LeafActivityManager.CurActivityTypeString
        : LeafActivityManager.IsForBook ? $"{LeafActivityManager.CurActivityTypeString}_Book"
        : null;

    protected internal override void OnDay(bool isNew) => LeafActivityManager.LoadLocalConfigData();

    protected internal override void OnFirstPlace() => LeafActivityManager.RequestConfig();

    /// <summary>Seasons begin and end at midnight.</summary>
    protected internal override void OnDate(int pluck)
    {
        if (Game.InAHomeArea) LeafActivityManager.UpdateActivityType();
    }

    /// <summary>His first season begins as soon as he has pluck enough, and nobody teaches him anything.</summary>
    protected internal override void OnPluck() => LeafActivityManager.Join();

    protected internal override void OnLessonOver() => LeafActivityManager.Join();

    /// <summary>What leaves have brought is good for something else once there is no fog for it.</summary>
    protected internal override void OnCreated(DrawnObject thing)
    {
        if (thing.Definition.IsLeafActivityObject && FogMap.IsLeafFogGone && Game.GameState == GameStateID.InLevel) thing.TryAddMapleConversion();
    }

    /// <summary>It may be the last that wanted leaves.</summary>
    protected internal override void OnFogGone(Component_FogArea fog)
    {
        if (fog.isLeafActivityFog) DrawnObject.OfferMapleConversions();
    }

    protected internal override void OnFogTapped(Component_FogArea fog)
    {
        if (!fog.isLeafActivityFog) return;
        if (LeafActivityManager.CheckActivityOpened()) UIManager.Instance.OpenUIPanel("Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_LandInfo", UILayer.Normal);
        else UIGlobal.ShowLeafActivityNoOpenTip(fog.DragonPowerIcon);
    }

    protected internal override void OnPlaceReady(LevelData place)
    {
        if (!Game.InAHomeArea) return;
        LeafTreeKeeper.Plant();
        DrawnObject.OfferMapleConversions();
    }
}

public sealed partial class Component_FogArea
{
    /// <summary>While there are some to be had.</summary>
    partial void OfferWithoutLeaves()
    {
        if (LeafActivityManager.CheckActivityOpened()) SceneObject.Active = true;
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Homeland_GiftHint Hint_Leaf { get; } = new("1f341", static () => LeafTreeKeeper.HasBall);
}

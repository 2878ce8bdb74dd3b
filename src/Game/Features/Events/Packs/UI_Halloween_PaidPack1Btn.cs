namespace Corvalis.Brambleton;

/// <summary>Leads to one of the two sets of packs in an event or a festival, until its last one was taken.</summary>
public abstract class EventPackButton(int order, string picture, string name, EventPacks packs, string path) : OfferButton(order, picture, name, HudPlace.Event)
{
    protected override TimeSpan? TimeLeft => EventPacks.TimeLeft;

    /// <summary>Something was bought or claimed.</summary>
    internal static void CheckAll()
    {
        foreach (var button in CommonUISystem.Instance.mainPanel.Features.OfType<EventPackButton>()) button.CheckStatus();
    }

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAnEventArea && EventPacks.TimeLeft > TimeSpan.Zero && !packs.IsFreeTaken;
        Face.News = SceneObject.Active && packs.IsUnlocked ? 1 : 0;
    }

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(path, UILayer.Normal);
}

public sealed class UI_Halloween_PaidPack1Btn() : EventPackButton(order: 310, "1f381", "HUD/Packs", EventPacks.First, UIPanel_Halloween_PaidPack1.Path);

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_PaidPack1Btn HalloweenPaidPack1 { get; } = new();
}

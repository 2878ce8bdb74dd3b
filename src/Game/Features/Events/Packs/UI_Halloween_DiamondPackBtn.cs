namespace Corvalis.Brambleton;

/// <summary>An event's chests for dew. One of them can be had each day for nothing, and once more for a film.</summary>
public sealed class UI_Halloween_DiamondPackBtn() : OfferButton(order: 280, "1f48e", "HUD/Chests", HudPlace.Event)
{
    /// <summary>It looks like the largest of them.</summary>
    public override void OnPlaceReady()
    {
        if (Feast.Here is { } feast) Face.Show(feast.NameOf("Event_GemChest_4"));
        CheckStatus();
    }

    public override void CheckStatus()
    {
        SceneObject.Active = Feast.Here is not null;
        CheckPip();
    }

    /// <summary>Called when one was taken, too.</summary>
    public void CheckPip() => Face.News = Feast.Here is { } feast
        && (feast.IsFromAnotherDay(UIPanel_Common_DiamondPack.Free) || feast.IsFromAnotherDay(UIPanel_Common_DiamondPack.Film)) ? 1 : 0;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_Common_DiamondPack.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_DiamondPackBtn HalloweenDiamondPackBtn { get; } = new();
}

namespace Corvalis.Brambleton;

/// <summary>An event's chests for dew. One of them can be had each day for nothing, and once more for a film.</summary>
public sealed class UI_Halloween_DiamondPackBtn() : OfferButton(order: 280, "1f48e", "HUD/Chests", HudPlace.Event)
{
    const string Path = "Prefabs/Plume/EventUI/Common/GiftPack/UIPanel_Event_DiamondPack";

    static string FreeTimeKey => Game.InAFestivalArea ? Consts.F_DP_FreeTime : Consts.E_DP_FreeTime;

    static string AdTimeKey => Game.InAFestivalArea ? Consts.F_DP_ADTime : Consts.E_DP_ADTime;

    /// <summary>It looks like the largest of them.</summary>
    public override void OnPlaceReady()
    {
        if (Feast.Here is { } feast) Face.Show(feast.NameOf("Event_GemChest_4"));
        CheckStatus();
    }

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAnEventArea && UIManager.CanOpen(Path);
        CheckPip();
    }

    /// <summary>Called when one was taken, too.</summary>
    public void CheckPip() => Face.News = IsFromAnotherDay(FreeTimeKey) || IsFromAnotherDay(AdTimeKey) ? 1 : 0;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(Path, UILayer.PopupNear);

    static bool IsFromAnotherDay(string key) =>
        LocalDB.serverTimeRequestedBefore && DateForm.Second.Stored(key) is { } last && last.Date != LocalDB.GetServerSecTimeByZone().Date;
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Halloween_DiamondPackBtn HalloweenDiamondPackBtn { get; } = new();
}

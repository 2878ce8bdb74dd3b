/*
 * Puts a button on the HUD of home areas that leads to the running events. CheckStatus decides
 * whether it is there at all: an open event or an open forest brings it up. Only then does it
 * refresh badge and icon and offer the feature tips. Nothing is cached here, so the state is asked
 * anew at every check, and a tap opens the entrance panel.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to all that is on in these days.</summary>
public sealed class UI_EventPullData_Btn() : OfferButton(order: 190, Usual, "HUD/WhatsOn")
{
    const string Usual = "1f3aa";

    static bool IsForestOpen => ForestManager.CheckForestOpen();

    public override void CheckStatus()
    {
        bool hasEvents = Game.InAHomeArea && EventLevelConfig.CheckEventOpened();
        SceneObject.Active = Game.InAHomeArea && (hasEvents || IsForestOpen);
        if (!SceneObject.Active) return;
        CheckRedTipState();
        CheckIconState();
        if (hasEvents) FeatureTips.TellOf(TutorStep.Tip_Event_Festival);
        if (IsForestOpen) FeatureTips.TellOf(TutorStep.Tip_Forest);
    }

    /// <summary>Whether something there is worth a look.</summary>
    public void CheckRedTipState()
    {
        long now = LocalDB.GetServerSecTimeNow();
        // A feast counts while it shows ranks, or while it is on and not in RankSettle. The forest
        // counts from its start second on, but no longer at its end second.
        bool hasNews = EventLevelConfig.CheckEventOpened() && Array.Exists(Feast.Both, static it => it.ShowsRanks || it is { IsOn: true, State: not EventState.RankSettle })
            || IsForestOpen && ForestManager.CurForestEvent is { } forest && forest.startSecTime <= now && now < forest.endSecTime
            || DemonIslandManager.IsOpen && DemonIslandManager.HaveIslandRewardTip;
        Face.News = hasNews ? 1 : 0;
    }

    /// <summary>The largest festivals lend it their sign.</summary>
    public void CheckIconState() => Face.Picture =
        Feast.Festival is { IsOn: true, State: not EventState.RankSettle, Info.EventId: EventLevelID.Halloween or EventLevelID.Christmas, Theme.Sign: var sign } ? sign : Usual;

    /// <summary>Something has arrived there.</summary>
    public void ShakeIcon() => OrrinTween.ShakePosition(SceneObject, nameof(ShakeIcon), 6, 6);

    public override void Event_BtnClicked()
    {
        // Until server time has been requested, a tap does nothing.
        if (LocalDB.serverTimeRequestedBefore) UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventPullData_Btn EventPullDataBtn { get; } = new();
}

/*
 * Shows the events button in the home area while an event, the forest or another feature is on.
 * CheckStatus decides that first, then renews the news mark, the picture and the guide arrow. The
 * main panel holds the one instance, which tutorials and the goods icon reach through
 * EventPullDataBtn.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The way to all that is on in these days.</summary>
public sealed class UI_EventPullData_Btn : OfferButton
{
    const string Usual = "1f3aa";

    readonly UIArrow DemonIsland_GuideArrow = new();

    public UI_EventPullData_Btn() : base(order: 190, Usual, "HUD/WhatsOn")
    {
        const float RightOf = 90, Apart = 70;
        Whole = Over(Face, 0, .4f, DemonIsland_GuideArrow, dx: -Apart);
        DemonIsland_GuideArrow.SceneObject.Rotation = RightOf;
    }

    /// <summary>Whoever goes to the island each day finds the way there in the same place.</summary>
    public override bool IsPointedAt => Feature.Any(static it => it.IsOn);

    static bool IsForestOpen => ForestManager.CheckForestOpen();

    public override void CheckStatus()
    {
        bool hasEvents = Game.InAHomeArea && EventLevelConfig.CheckEventOpened();
        SceneObject.Active = Game.InAHomeArea && (hasEvents || IsForestOpen || Feature.Any(static it => it.IsOn));
        // A hidden button keeps its old mark and picture, and the tutorials don't hear of "hub".
        if (!SceneObject.Active) return;
        CheckRedTipState();
        CheckIconState();
        UI_TutorManager.Announce("hub");
        // The arrow shows only between two lessons: Tip_DemonIsland_Craftsman has its state set
        // and Tip_DemonIsland2 has not.
        DemonIsland_GuideArrow.SceneObject.Active = !UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland2) && UI_TutorManager.GetTutorState(TutorStep.Tip_DemonIsland_Craftsman);
    }

    /// <summary>Whether something there is worth a look.</summary>
    public void CheckRedTipState()
    {
        long now = LocalDB.GetServerSecTimeNow();
        // Any one of three sources is enough. A feast in RankSettle counts only through
        // ShowsRanks. The forest counts from its start up to, but not at, its end: with 100 and
        // 200, 199 counts and 200 doesn't.
        bool hasNews = EventLevelConfig.CheckEventOpened() && Array.Exists(Feast.Both, static it => it.ShowsRanks || it is { IsOn: true, State: not EventState.RankSettle })
            || IsForestOpen && ForestManager.CurForestEvent is { } forest && forest.startSecTime <= now && now < forest.endSecTime
            || Feature.Any(static it => it.HasNews);
        Face.News = hasNews ? 1 : 0;
    }

    /// <summary>The largest festivals lend it their sign.</summary>
    public void CheckIconState() => Face.Picture =
        Feast.Festival is { IsOn: true, State: not EventState.RankSettle, Info.EventId: EventLevelID.Halloween or EventLevelID.Christmas, Theme.Sign: var sign } ? sign : Usual;

    /// <summary>Something has arrived there.</summary>
    public void ShakeIcon() => OrrinTween.PunchScale(SceneObject, nameof(ShakeIcon), .4f, .3f);

    public override void Event_BtnClicked()
    {
        // Until the server's time has been requested, a click does nothing.
        if (LocalDB.serverTimeRequestedBefore) UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventPullData_Btn EventPullDataBtn { get; } = new();
}

namespace Corvalis.Brambleton;

/// <summary>The way to the ranks of the event that is played: how long they are open, and at which place the player is.</summary>
public sealed class EventLevelRankButton() : OfferButton(order: 0, "1f3c5", "HUD/Ranks", HudPlace.Event)
{
    protected override TimeSpan? TimeLeft => TimeSpan.FromSeconds(Math.Max(0, (Feast.Here?.RankEnd ?? 0) - LocalDB.GetServerSecTimeNow()));

    protected override string EndTerm => Feast.Here is { SecondsLeft: > 0 } ? "UI/Event/Settlement" : "UI/Event/End";

    public override void CheckStatus()
    {
        SceneObject.Active = Feast.Here is not null && EventLevelConfig.rankOpend;
        ShowPlace();
    }

    public void ShowPlace()
    {
        const int LastShown = 30;
        bool isShown = Feast.Here?.Place is >= 1 and <= LastShown && Game.CurrentLevel!.Points >= EventLevelConfig.RankOpenScoreLimit;
        Face.Place = isShown ? Feast.Here!.Place : 0;
    }

    public override void Event_BtnClicked() => UIPanel_Common_EventLevelRank.OpenHere();
}

public sealed partial class UIPanel_MainPanel
{
    public EventLevelRankButton eventLevelRankBtn { get; } = new();
}

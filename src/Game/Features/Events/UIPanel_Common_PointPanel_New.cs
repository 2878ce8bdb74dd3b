using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where the points of an event are turned into prizes: below for everybody, above for those with a ticket.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/PointPanel/UIPanel_Event_PointPanel")]
public sealed class UIPanel_Common_PointPanel_New : PassPanel
{
    readonly UILabel _title;
    readonly UIPrice BuyBtn;

    public UIPanel_Common_PointPanel_New()
    {
        BuyBtn = new(Event_BuyVip, Side - 48);
        var season = Column(Gap, Over(new UISun(210), .5f, .5f, Icon(SampleEvent.Poster, 150, 8)), new UICountdown(SampleEvent.SecondsLeft),
            Column(8, Label("UI/Event/Ticket"), BuyBtn), Button(Blue, "UI/Event/Rank", Event_Rank, Side - 48));
        _title = Lay(season, new UISlot(SampleEvent.Point, 92), Round(Blue, "?", Event_Help, 56), scrollView, OnConfirm);
    }

    /// <summary>All prizes of one stay in a level come on this ship.</summary>
    public static GoodsShipData? CurrentCollectShipData { get; set; }

    protected override int LevelCount => SampleEvent.StepCount;

    protected override int FirstSeenLevel => SampleEvent.Reached;

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        _title.Text = Terms.Find(SampleEvent.Name);
        battlePassTask.Text = Terms.Find("UI/Event/Sample/Next");
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) = (.55f, "190/300");
        BuyBtn.Ask(CurrencyID.Premium, 600);
        Build();
    }

    public override void ReceiveAllUnlockedReward() { }

    public override void EndSeason() { }

    protected override PassStep StepOf(int level) => SampleEvent.Step(level);

    void OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    void Event_Help() { }

    void Event_Rank() { }

    void Event_BuyVip() { }
}

/*
 * Builds two faces of an event's door in one window, the forecast and the entrance, and shows one
 * at a time. The constructor lays out both beside the poster; OnRefresh chooses the entrance and
 * fills title, bar and prizes with samples. IsForecast switches between the faces and changes the
 * news to match.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The door to an event. Before it opens, it says when, and how much pluck one needs; then it shows what can be won.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Event_EnterPanel")]
public sealed class UIPanel_Common_EnterPanel : PopupUIBase
{
    readonly UILabel _title;
    readonly UILabel _news = Text(size: Lead, left: true);
    readonly Column ForecastGameObject;
    readonly Column EntranceGameObject;
    readonly UIProgress powerProgressBar = new(Green, 300, 44) { Share = 1 };
    readonly Row rewardItemGrid = Row(0);

    public UIPanel_Common_EnterPanel()
    {
        // The empty fillers above and below share the room left over, which keeps the forecast in
        // the middle of its column.
        ForecastGameObject = Fill(Column(Far, Fill(Space(0)), Plate(Column(Near, Text("UI/Event/Pluck"), Wide(Row(Near, Icon("1f525", 60, 3), powerProgressBar)))),
            new UICountdown(static () => 14 * 3600, "UI/Pass/Begins"), Button(Paper, "Script/Button_Okay", OnConfirm, 300), Fill(Space(0))));
        EntranceGameObject = Column(Gap, Scroll(rewardItemGrid, 1200, across: true),
            Row(Far, new UICountdown(SampleEvent.SecondsLeft), Button(Green, "UI/Event/Enter", OnEnterEventLevel, 320, height: 104)));
        _title = Window("", 1500, close: OnConfirm, content: Row(Far, Sized(Poster(), 400, 620), Fill(Column(Gap, _news, ForecastGameObject, EntranceGameObject))));
    }

    /// <summary>A sample of one of its faces, until the rules choose it.</summary>
    public bool IsForecast
    {
        // Both are switched together from one value, so the two faces are never both set active
        // here, nor both hidden.
        set
        {
            (ForecastGameObject.SceneObject.Active, EntranceGameObject.SceneObject.Active) = (value, !value);
            _news.Text = Terms.Find(value ? "UI/Event/Sample/Soon" : "UI/Event/Sample/Open");
        }
    }

    public override void OnRefresh()
    {
        IsForecast = false;
        // The window is built with an empty title, which gets its words here. The bar's share and
        // its text are set apart from each other and must agree: 30 of 50 is .6.
        _title.Text = Terms.Find(SampleEvent.Name);
        (powerProgressBar.Value, powerProgressBar.Text) = (.6f, "30/50");
        SampleEvent.Fill(rewardItemGrid);
    }

    static Widget Poster() => Shells.Spotlit(SampleEvent.Tone, Icon(SampleEvent.Poster, 330, 14));

    void OnConfirm() => UIManager.Instance.CloseUIPanel(this);

    void OnEnterEventLevel() { }
}

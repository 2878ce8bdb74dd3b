/*
 * Builds one window with two faces, a forecast and an entrance, and lets OnRefresh show just one
 * of them, by whether the feast is still only announced. The forecast's countdown calls OnRefresh
 * when it ends, which is how an open window turns into the entrance. The entrance's countdown
 * closes the window instead.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The door to an event. Before it opens, it says when; then it shows what can be won.</summary>
[Panel(Path)]
[Panel(FestivalPath)]
public sealed class UIPanel_Common_EnterPanel : FeastPanel
{
    /// <summary>
    /// FestivalPath has to contain "Festival": away from a feast, FeastPanel picks the festival by
    /// that word in the prefab's name.
    /// </summary>
    public const string Path = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Event_EnterPanel",
        FestivalPath = "Prefabs/Plume/EventUI/Common/EnterPanel/UIPanel_Festival_EnterPanel";

    readonly UILabel _title;
    readonly Column _poster = Column(0);
    readonly UICommonIconItem _grows = new(120), _wanted = new(120);
    readonly Column ForecastGameObject;
    readonly Column EntranceGameObject;
    readonly FeastLanes rewardItemGrid = new(1200);

    public UIPanel_Common_EnterPanel()
    {
        ForecastGameObject = Fill(Column(Far, Fill(Space(0)), Text("UI/Event/NotYet", Lead),
            new UICountdown(() => Math.Max(0, Feast.Start - LocalDB.GetServerSecTimeNow()), "UI/Pass/Begins") { Ended = OnRefresh },
            Button(Paper, "Script/Button_Okay", Close, 300), Fill(Space(0))));
        EntranceGameObject = Column(Gap, Text("UI/Event/Open", Lead, left: true), rewardItemGrid,
            Row(Far, new UICountdown(() => Feast.SecondsLeft) { Ended = Close }, Button(Green, "UI/Event/Enter", OnEnterEventLevel, 320, height: 104)));
        _title = Window("", 1500, close: Close, content: Row(Far, Sized(Column(Gap, Fill(_poster), Wide(Plate(Row(Near, _grows, Icon("27a1-fe0f", 50, 3), _wanted)))), 400, 620), Fill(Column(Gap, ForecastGameObject, EntranceGameObject))));
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        // Without an Info this is false, so the entrance is shown.
        bool isForecast = Feast.Info is { IsNoticeNow: true };
        _title.Text = Feast.Name;
        ShowPoster(_poster, Feast.Theme, 270);
        _grows.InitIcon(Feast.NameOf("Event_PointMaker_2"), 0);
        _wanted.InitIcon(Feast.NameOf("Event_Point_1"), 0);
        (ForecastGameObject.SceneObject.Active, EntranceGameObject.SceneObject.Active) = (isForecast, !isForecast);
        if (isForecast) return;
        Feast.MeasureFromAfar();
        // The lanes get one more than the next step: with Next.Step at 3, 4 is passed.
        rewardItemGrid.Show(Feast.Steps, Feast.Next.Step + 1);
    }

    void OnEnterEventLevel()
    {
        Close();
        Feast.Enter();
    }
}

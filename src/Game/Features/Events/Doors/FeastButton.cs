using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>At home, an event or a festival has a door on the HUD while it is on: when it begins or ends, and how far the next prize is.</summary>
public sealed class FeastButton(int order, bool isFestival) : OfferButton(order, "1f38a", "UI/Event/Soon")
{
    const int Thousand = 1000;

    public override bool IsOfUse => true;

    protected override TimeSpan? TimeLeft => TimeSpan.FromSeconds(Feast.State == EventState.Notice ? Feast.Info!.StartSecTime - LocalDB.GetServerSecTimeNow() : Feast.SecondsLeft);

    Feast Feast => isFestival ? Feast.Festival : Feast.Event;

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAHomeArea && LocalDB.serverTimeRequestedBefore && Feast.IsHis;
        if (!SceneObject.Active) return;
        Face.Picture = Feast.Theme?.Sign ?? Face.Picture;
        if (Feast.State == EventState.Notice)
        {
            (Face.Caption, Face.Progress) = (Terms.Find("UI/Event/Soon"), -1);
            return;
        }
        Feast.MeasureFromAfar();
        var (_, points, needed) = Feast.Next;
        (Face.Caption, Face.Progress) = (Tell(points, needed), needed > 0 ? (float)points / needed : 1);
    }

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(isFestival ? UIPanel_Common_EnterPanel.FestivalPath : UIPanel_Common_EnterPanel.Path, UILayer.Normal);

    /// <summary>Short enough for a button: 1k/1.3k. What is nearly there isn't rounded up.</summary>
    public static string Tell(int points, int needed)
    {
        return needed <= Thousand ? $"{points}/{needed}" : $"{(points <= Thousand ? $"{points}" : Shorten(points))}/{Shorten(needed)}";

        static string Shorten(int number) =>
            $"{number / (Thousand / 10) / 10m:0.#}k".Replace(".", CultureInfo.CurrentCulture.NumberFormat.PercentDecimalSeparator);
    }
}

/// <summary>For a day after its end, it shows which place the player has won there, or first that this has brought something.</summary>
public sealed class UIHomeEventRankBtn(int order, bool isFestival) : OfferButton(order, "1f3c6", "UI/Event/End")
{
    Feast Feast => isFestival ? Feast.Festival : Feast.Event;

    public override bool IsOfUse => true;

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAHomeArea && LocalDB.serverTimeRequestedBefore && EventLevelConfig.rankOpend && Feast is { ShowsRanks: true, LastBoard: not "" };
        UpdateState();
    }

    public void UpdateState()
    {
        if (Feast.PrizeOfPlace is null) (Face.News, Face.Place) = (0, Feast.Place);
        else if (Face.News == 0) (Face.News, Face.Badge.Text) = (1, "!"); // a 1 on a trophy would be his place
    }

    /// <summary>The prize is taken where its card is.</summary>
    public override void Event_BtnClicked()
    {
        if (Feast.PrizeOfPlace is null) UIPanel_Common_EventLevelRank.OpenLast(Feast);
        else UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public FeastButton eventLevelBtn { get; } = new(order: 20, isFestival: false);

    public FeastButton festivalLevelBtn { get; } = new(order: 22, isFestival: true);

    public UIHomeEventRankBtn homeEventRankBtn { get; } = new(order: 24, isFestival: false);

    public UIHomeEventRankBtn homeFestivalRankBtn { get; } = new(order: 26, isFestival: true);
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>"Don't show this again today": a box to tick in panels that open by themselves. They do so once a day, and again only if there is news.</summary>
public sealed class UI_DailyPopupItem : Widget
{
    const string Key = "UIDPT268_";
    const char Between = '|';
    const float BoxSize = 56;

    readonly Row _row;
    readonly Drawing gou;
    readonly UI_DailyPopupType DailyPopupType;

    public UI_DailyPopupItem(UI_DailyPopupType type)
    {
        (DailyPopupType, IsSolid, Tapped) = (type, true, Event_Clicked);
        gou = new(BoxSize * .6f, BoxSize * .6f, static (canvas, place) => canvas.Sign(Sign.Tick, place.Inset(4), Green));
        var box = new Drawing(BoxSize, BoxSize, static (canvas, place) =>
        {
            canvas.Box(place, 16, White, Page);
            canvas.Rim(place, 16, 4, Wood, Wood);
        });
        _row = Hold(Row(Near, Over(box, .5f, .5f, gou), Label("UI/NotAgainToday", Small, Soft)));
        UpdateStatus();
    }

    /// <summary>Which panel it is about. The names are saved.</summary>
    public enum UI_DailyPopupType
    {
        UIPanelMiniBP,
        NewEventEnter,
        ForestEnter,
    }

    public bool isSelected { get; private set; }

    public static bool CheckUIDailyPopupData(UI_DailyPopupType type) => Prefs.GetInt(Key + type) == 1;

    /// <summary>Whether the panel may open by itself: the player hasn't seen it today, or not with all of its news.</summary>
    /// <param name="news">A name for whatever is new there, was earned, or is about to be lost.</param>
    public static bool IsDue(UI_DailyPopupType type, IEnumerable<string> news) =>
        !CheckUIDailyPopupData(type) && (!Prefs.GetString(SeenKey(type)).StartsWith(Today, StringComparison.Ordinal) || HasNews(type, news));

    /// <summary>Whether there is something that he hasn't seen there yet, on whichever day.</summary>
    public static bool HasNews(UI_DailyPopupType type, IEnumerable<string> news) => news.Except(Prefs.GetString(SeenKey(type)).Split(Between)).Any();

    /// <summary>The player looks at the panel, whoever has opened it.</summary>
    public static void RememberSeen(UI_DailyPopupType type, IEnumerable<string> news)
    {
        Prefs.SetString(SeenKey(type), string.Join(Between, news.Prepend(Today)));
        Prefs.Save();
    }

    public static void UpdateUIDailyPopupData(UI_DailyPopupType type, bool isSelect) => Prefs.SetInt(Key + type, isSelect ? 1 : 0);

    /// <summary>A new day has begun.</summary>
    public static void ClearAllUIDailyPopupData()
    {
        foreach (var type in Enum.GetValues<UI_DailyPopupType>()) ClearOneUIDailyPopupData(type);
    }

    public static void ClearOneUIDailyPopupData(UI_DailyPopupType type)
    {
        if (Prefs.HasKey(Key + type)) UpdateUIDailyPopupData(type, false);
    }

    static string Today => DateForm.Day.Write(Clock.LocalDate);

    static string SeenKey(UI_DailyPopupType type) => $"{Key}{type}_Seen";

    /// <summary>Whoever has opened the panel himself isn't asked.</summary>
    public void ShowIn(PopupUIBase panel)
    {
        SceneObject.Active = panel.OpensByItself;
        UpdateStatus();
    }

    public void UpdateStatus() => Show(CheckUIDailyPopupData(DailyPopupType));

    protected override Vector2 Measure(float room) => _row.Want(room);

    protected override void Arrange(Vector2 size) => Put(_row, SKRect.Create(size.X, size.Y));

    void Event_Clicked()
    {
        Show(!isSelected);
        UpdateUIDailyPopupData(DailyPopupType, isSelected);
    }

    void Show(bool isOn)
    {
        isSelected = isOn;
        gou.Alpha = isOn ? 1 : 0;
    }
}

namespace Corvalis.Brambleton;

/// <summary>Whoever is at home hears what takes place these days.</summary>
sealed class WhatsOnFeature() : Feature(order: 215)
{
    const UI_DailyPopupItem.UI_DailyPopupType Window = UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter;

    bool _isAtFeast;

    static IEnumerable<string> News => UIPanel_EventEntrance.News;

    /// <summary>Whoever comes from a feast needn't be told of it.</summary>
    protected internal override void OnHudReady()
    {
        if (_isAtFeast) UI_DailyPopupItem.RememberSeen(Window, News);
        _isAtFeast = Game.InAnEventArea;
    }

    protected internal override IEnumerable<Turn> GetGreetings() => [Invitation];

    protected internal override void OnHomeAgain() => Invite();

    public static void Invite()
    {
        if (!CommonUISystem.SkipsNews) Turns.Ask(Invitation);
    }

    /// <summary>Tells what is on, unless he has seen it by then.</summary>
    static Turn Invitation => new(Moment.Day, static () => UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal))
    {
        Rank = Turn.Beginning, IsDue = static () => !UI_DailyPopupItem.CheckUIDailyPopupData(Window) && UI_DailyPopupItem.HasNews(Window, News),
    };
}

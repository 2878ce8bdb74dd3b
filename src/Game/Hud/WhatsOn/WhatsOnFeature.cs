namespace Corvalis.Brambleton;

/// <summary>Whoever has looked around at home, and has seen his gifts, hears what takes place these days.</summary>
sealed class WhatsOnFeature() : Feature(order: 215)
{
    const int Rank = 40;

    /// <summary>It is told once in a run.</summary>
    bool _hasInvited;

    /// <summary>Whoever comes from a feast needn't be told of it.</summary>
    bool _knowsTheWay;

    bool IsInvitationDue => !_knowsTheWay && UIPanel_EventEntrance.News.Any() && UI_DailyPopupItem.IsDue(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter, UIPanel_EventEntrance.News);

    protected internal override void OnPlaceReady(LevelData place) => _knowsTheWay |= Game.InAnEventArea;

    protected internal override void OnHudReady()
    {
        if (Game.InAHomeArea && !_hasInvited && !CommonUISystem.SkipsNews) Turns.Ask(new(Moment.News, Invite) { Who = nameof(WhatsOnFeature), Rank = Rank, IsDue = () => IsInvitationDue });
    }

    void Invite()
    {
        _hasInvited = true;
        UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
    }
}

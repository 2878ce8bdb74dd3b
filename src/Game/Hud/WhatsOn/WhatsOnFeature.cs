namespace Corvalis.Brambleton;

/// <summary>Whoever has looked around at home, and has seen his gifts, hears what takes place these days.</summary>
sealed class WhatsOnFeature() : Feature(order: 215)
{
    const int Rank = 40;

    /// <summary>It is told once in a run, unless something begins while the player is at home.</summary>
    bool _hasInvited;

    /// <summary>Whoever comes from a feast needn't be told of it.</summary>
    bool _knowsTheWay;

    static bool IsInvitationDue => UIPanel_EventEntrance.News.Any() && UI_DailyPopupItem.IsDue(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter, UIPanel_EventEntrance.News);

    protected internal override void OnPlaceReady(LevelData place) => _knowsTheWay |= Game.InAnEventArea;

    protected internal override void OnHudReady()
    {
        if (Game.InAHomeArea && !_hasInvited && !_knowsTheWay) Invite(() => _hasInvited = true);
    }

    /// <summary>Tells what is on as soon as the player can bear it, unless he has seen it by then.</summary>
    /// <param name="told">Runs when he sees it.</param>
    public static void Invite(Action? told = null)
    {
        if (!CommonUISystem.SkipsNews) Turns.Ask(new(Moment.News, Open) { Who = nameof(WhatsOnFeature), Rank = Rank, IsDue = static () => IsInvitationDue });

        void Open()
        {
            told?.Invoke();
            UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
        }
    }
}

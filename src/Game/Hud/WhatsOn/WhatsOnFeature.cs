namespace Corvalis.Brambleton;

/// <summary>Whoever has looked around at home, and has seen his gifts, hears what takes place these days.</summary>
sealed class WhatsOnFeature() : Feature(order: 215)
{
    const float SecondsUntilInvitation = 6;

    /// <summary>It is told once in a run.</summary>
    bool _hasInvited;

    /// <summary>Whoever comes from a feast needn't be told of it.</summary>
    bool _knowsTheWay;

    bool IsInvitationDue => Game.IsAtHome && !_knowsTheWay && UI_DailyPopupItem.IsDue(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter, UIPanel_EventEntrance.News);

    protected internal override void OnPlaceReady(LevelData place) => _knowsTheWay |= Game.InAnEventArea;

    protected internal override void OnHudReady()
    {
        if (Game.InAHomeArea) DelayInvoke.DelayDo(Invite, SecondsUntilInvitation);
    }

    void Invite()
    {
        if (CommonUISystem.SkipsNews || !Game.IsAtHome || _hasInvited || UI_DailyPopupItem.CheckUIDailyPopupData(UI_DailyPopupItem.UI_DailyPopupType.NewEventEnter)) return;
        _hasInvited = true;
        if (UIPanel_EventEntrance.News.Any())
            UIManager.Instance.ShowInPatience(hasPrice: false, () => IsInvitationDue, static () => UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal));
    }
}

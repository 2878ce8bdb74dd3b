/*
 * Runs the dialog for leaving a level, from the texts it shows to the change of place or the
 * reset. Both ways of opening it go through ShowUIPanel, which softens the music, and OnRefresh
 * then fills in texts and buttons from Game.Place and brings up the ship with goods for home.
 * Going home and a confirmed reset both pass through HideInnerUIShip, which runs GoCamp or
 * ResetLevel at once, or after the ship has sailed if there is one. Those two set
 * m_suppressMusicFadeIn, which OnHideBegin reads to decide whether the music returns.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks how to leave a level: home, from the beginning, or not at all.</summary>
public sealed partial class Component_Plume_ModalLevelOptions : PopupUIBase
{
    const float MusicFade = 1;

    readonly UILabel titleLabel;
    readonly UILabel m_labelBody;
    readonly UIButton Button_Camp;
    readonly UIButton m_buttonReset;
    readonly UIButton stayLevelBtn;

    /// <summary>Whether the player leaves: then the next place brings its own music.</summary>
    bool m_suppressMusicFadeIn;

    public Component_Plume_ModalLevelOptions()
    {
        titleLabel = Window("", 900, close: Event_CloseBoxPressed, content: Column(Far,
            Wide(Row(Far, Icon("26fa", 160, 6), m_labelBody = Text(left: true))),
            Row(Gap,
                m_buttonReset = Button(Red, "ScreenUI/LevelOption/Reset", Event_ResetLevelButtonPressed, 340),
                stayLevelBtn = Button(Paper, "ScreenUI/LevelOption/Stay", Event_CloseBoxPressed, 340),
                Button_Camp = Button(Green, "ScreenUI/LevelOption/Camp", Event_CampButtonPressed, 340))));
        // ShowInnerUIShip hands homeShipPos on when it generates the ship.
        ShipSetting = new() { useGoodsShip = false, homeShipPos = ShipPlace(.86f, .5f) };
    }

    public void Show() => ShowUIPanel();

    public void ShowCampOptions() => ShowUIPanel();

    public void SetResetButtonEnabled(bool isEnabled) => m_buttonReset.IsEnabled = isEnabled;

    public override void OnRefresh()
    {
        var place = Game.Place;
        bool canReset = place.CanBeReset;
        titleLabel.Text = Terms.Find($"{place.Leaving}/Title");
        m_labelBody.Text = canReset ? DescribeWayBack($"{place.Leaving}/Desc") : Terms.Find($"{place.Leaving}/Tips");
        // Reset and stay exclude each other: where the place can't be reset, the button to stay
        // takes the room of the other.
        m_buttonReset.SceneObject.Active = canReset;
        stayLevelBtn.SceneObject.Active = !canReset;
        Button_Camp.IsEnabled = Game.IsCampUnlocked;
        ShowInnerUIShip();
    }

    /// <summary>Whoever has too little tea for it hears that before he goes, and when there will be enough.</summary>
    public static string DescribeWayBack(string term)
    {
        // Brought up to date first, since both the check of what he can afford and the wait below
        // depend on the amount of energy.
        Currencies.UpdateEnergyFromAppointment(); // the pot stands at home
        int cost = Game.CurrentLevel is { } level ? LevelManager.GetCostOfReturn(level.Data) : 0;
        string way = Terms.Say(term, cost);
        if (Currencies.CanAfford(CurrencyID.Energy, cost)) return way;
        // Rounded up to whole minutes, so the wait told is not too short: 61 seconds give 60 * 2 =
        // 120, while 60 stay 60.
        long wait = 60 * (long)Math.Ceiling(Currencies.GetSecondsUntil(cost) / 60f);
        return Terms.Join("{0} {1}", way, Terms.Say("ScreenUI/LevelOption/Short", Currencies.GetCurrencyAmount(CurrencyID.Energy), UIGlobal.GetFormatTime(wait)));
    }

    void ShowUIPanel()
    {
        // The same panel can be opened again, so a mark left by an earlier departure must be
        // cleared, or closing it would leave the music soft.
        m_suppressMusicFadeIn = false;
        if (MusicManager.Exists) MusicManager.AudioPlayer.FadeToSoft(MusicFade);
        UIManager.Instance.OpenUIPanel(this, ShowUIType.AddFirst, hideOpenUI: true, playSound: true);
    }

    /// <summary>However it was closed, its end brings the music back, and the ship is only seen while he is asked.</summary>
    public override void OnHideBegin()
    {
        // Only switched off, so that ShowInnerUIShip can use it again. A ship that is sailing is
        // not touched, because HideInnerUIShip has already set the field to null.
        if (innerUIShip) innerUIShip.SceneObject.Active = false;
        if (!m_suppressMusicFadeIn && MusicManager.Exists) MusicManager.AudioPlayer.FadeIn(MusicFade, forceToNoVolumeFirst: false);
    }

    void Event_CloseBoxPressed() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    public void Event_CampButtonPressed() => HideInnerUIShip(GoCamp);

    void GoCamp()
    {
        m_suppressMusicFadeIn = true;
        Game.Place.OnLeaving();
        // Kept before home is requested, so that the tracking below still speaks of the level he
        // left, whatever the request does to CurrentLevel. A challenge is asked for first and is
        // reported only as one.
        var left = Game.CurrentLevel?.Data;
        Game.Request_LoadHome();
        if (left is { IsChallenge: true }) QVAnalyticsHelper.BackEndTrackEventChallengeLevelBackToGarden(left.trackEventLevelID);
        else if (left is { IsALevel: true }) QVAnalyticsHelper.BackEndTrackEventNormalLevelBackToGarden(left.trackEventLevelID);
    }

    /// <summary>
    /// Nothing is reset yet: the question opens over this panel, which stays open, and only its red
    /// button leads on to the reset.
    /// </summary>
    public void Event_ResetLevelButtonPressed() => UIManager.Instance.OpenUIPanel(
        new UIPanelData_CommonPopupSmall(
            Terms.Find("Script/Dialog_ResetLevel_Title"), Terms.Find("Script/Dialog_ResetLevel_Body"),
            UIBtnType.Red, Terms.Find("Script/Button_Reset"), Event_ResetLevelConfirmed),
        UILayer.PopupNear, hideOpenUI: false);

    void Event_ResetLevelConfirmed() => HideInnerUIShip(ResetLevel);

    void ResetLevel()
    {
        if (Game.CurrentLevel is not { } level) return;
        // Both marks are set before the state changes, so that whatever reacts to Resetting finds
        // them in place.
        m_suppressMusicFadeIn = LevelManager.isResetLevelCB = true;
        level.SetState(LevelStateID.Resetting);
        if (level.Data.IsChallenge) QVAnalyticsHelper.BackEndTrackEventChallengeLevelReset(level.Data.trackEventLevelID);
        else QVAnalyticsHelper.BackEndTrackEventNormalLevelReset(level.Data.trackEventLevelID);
    }
}

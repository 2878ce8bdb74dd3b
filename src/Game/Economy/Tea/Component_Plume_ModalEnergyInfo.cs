/*
 * Offers energy for dew, for a film or for a share, in a popup that is refreshed once a second.
 * OnShowBegin resets what belongs to one opening, and OnUpdate then sets texts and buttons from
 * Currencies, EnergySystemManager and AdManager. A handler has the cups credited first, and only
 * then does FlyCups show them, so the flight changes no balance. They fly only where the panel for
 * choosing levels is there: its tea is raised meanwhile, and the static energyGetAnim holds the
 * routine that will lower it, whichever popup started it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says when the next cup is ready, and how to get more at once: for dew, for a film, for a friend. Whoever lacks tea for a level hears when there is enough, and where none is needed.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalEnergyInfo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EnergyInfo_new";

    const float ButtonWidth = 236;
    /// <summary>
    /// For so long after opening, a film that can't be shown yet is said to be loading; after that
    /// the button says there is none.
    /// </summary>
    const float SecondsUntilNoFilm = 3;

    readonly UILabel _cups;
    readonly UIPrice GemCost;
    readonly UIPrice ADButton;
    readonly UIPrice ShareButton;
    /// <summary>
    /// Counts to the cups the level takes, not to a full pot. With 3 cups, a level for 5 and 40
    /// seconds to the next cup, it starts at 40 plus one whole interval. Without a level it stays
    /// at 0.
    /// </summary>
    readonly UICountdown _enough = new(static () => CupsForLevel is > 0 and var cups ? Currencies.GetSecondsUntil(cups) : 0, "UI/EnergyInfo/Enough");
    readonly Widget _body, _meanwhile;

    /// <summary>None comes into a full pot.</summary>
    readonly UICountdown _next;

    /// <summary>Tea on the hill that is still to be lowered.</summary>
    static Routine? energyGetAnim;

    double _openedAt;
    bool _isFilmShown;
    /// <summary>
    /// The whole second that was last drawn. Setting it to -1, which the clock doesn't show, makes
    /// the next OnUpdate draw everything without waiting for the second to change.
    /// </summary>
    int _second = -1;

    public Component_Plume_ModalEnergyInfo()
    {
        // The three prices must exist before Window is called, for Offer puts them into the tree
        // while its arguments are built.
        GemCost = new(Event_BoostClicked, ButtonWidth);
        ADButton = new(OnClickRewardADButton, ButtonWidth);
        ShareButton = new(OnClickRewardShareButton, ButtonWidth);
        Window("UI/EnergyInfo/Title", 1020, close: Event_OkayClicked, content: Column(Far,
            Wide(Row(Far, Over(Icon("1fad6", 150, 6), .88f, .86f, Component_CurrencyBar.Plus(Event_RefillEnergyTapped)), Fill(Column(Near,
                _cups = Label("", Headline),
                _next = new(static () => Currencies.s_nextEnergyTime?.SecondsLeft ?? 0, "UI/EnergyInfo/Next"),
                _enough,
                _body = Text("UI/EnergyInfo/Body", Small, Soft))))),
            Row(Gap, Offer("1f4a7", 7, GemCost), Offer("1f3ac", 1, ADButton), Offer("1f48c", 1, ShareButton)),
            _meanwhile = Wide(Row(Gap, Icon("1f337", 72, 4), Fill(Text("UI/EnergyInfo/Meanwhile", left: true)), Button(Blue, "Script/Button_PlayCamp", GoHome, ButtonWidth)))));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    /// <summary>What the level takes that he is about to play; 0 if there is none.</summary>
    static int CupsForLevel => UIManager.GetUIByPrefabName(LevelInfoModalDialogDefinition.Path) is Component_Plume_LevelInfoPanel level ? level.GetCost() : 0;

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        (_openedAt, _second, _isFilmShown) = (Clock.RealTime, -1, false);
    }

    public override void OnHideBegin()
    {
        // A routine that still waits means the tea is raised, so it is lowered now rather than
        // after the delay. Where cups have not yet set a routine, their callback sees to it later.
        if (energyGetAnim is not null) LowerTea();
    }

    /// <summary>Everything here changes by the second at most.</summary>
    protected override void OnUpdate()
    {
        if (_second == (int)Clock.RealTime) return;
        _second = (int)Clock.RealTime;
        _cups.Text = $"{Currencies.Energy}/{Currencies.GetCurrencyCaps(CurrencyID.Energy)}";
        _next.SceneObject.Active = !Currencies.IsFull(CurrencyID.Energy);
        // A level for 5 with 3 cups in the pot is short, so the countdown and the way home replace
        // the general text. Without a level the cost is 0, and the general text stays.
        bool isShort = CupsForLevel > Currencies.Energy;
        (_enough.SceneObject.Active, _meanwhile.SceneObject.Active, _body.SceneObject.Active) = (isShort, isShort, !isShort);
        GemCost.Ask(CurrencyID.Premium, Currencies.CostToBoostEnergy);
        ShowFilm();
        if (EnergySystemManager.IsEnergyFBShareAvailable) ShareButton.Say("UI/EnergyInfo/Share", Paper);
        else ShareButton.Refuse("UI/EnergyInfo/Tomorrow");
    }

    void ShowFilm()
    {
        // The order matters: IsEnergyADAvailable is also false when no films are left today, so
        // that case comes first, or the button would count down to a film that gives nothing.
        if (!EnergySystemManager.StillADTimesLeft) ADButton.Refuse("UI/EnergyInfo/Tomorrow");
        else if (!EnergySystemManager.IsEnergyADAvailable) ADButton.Count("23f0", EnergySystemManager.GetFormattedADColdDownTimeRemaining);
        else if (AdManager.CanShowAD())
        {
            ADButton.Say("UI/EnergyInfo/Watch", Green);
            // Reported once for each opening, though this branch runs every second while a film is
            // ready.
            if (!_isFilmShown) QVAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_show");
            _isFilmShown = true;
        }
        else ADButton.Refuse(Clock.RealTime - _openedAt < SecondsUntilNoFilm ? "UI/EnergyInfo/Loading" : "UI/EnergyInfo/NoFilm");
    }

    /// <summary>Fills it to the brim, and no farther.</summary>
    static void Event_RefillEnergyTapped() => Currencies.ShowRefillEnergyDialog();

    static void GoHome() => UIManager.Instance.CloseAllUI(Game.InAHomeArea ? null : Game.Request_LoadHome);

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this);

    /// <summary>A round for the whole table, if he means it.</summary>
    void Event_BoostClicked()
    {
        int cost = Currencies.CostToBoostEnergy;
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: false)) return;
        // This round is credited past the cap, so a full pot has to be refused here, before any
        // dew is spent. The popup stays open beneath the notice.
        if (Currencies.IsFull(CurrencyID.Energy))
        {
            UIManager.Instance.OpenUIPanel(UIPanel_EnergyBuyLimit.Path, UILayer.PopupFront, hideOpenUI: false);
            return;
        }
        // The popup makes way for the question, and Open is handed along to bring it back if he
        // declines. BuyBoost is static, as it runs when this panel is already closed.
        UIManager.Instance.CloseUIPanel(this);
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_BoostChalices_Title"), Terms.Say("Script/Dialog_RefillChalices_Body", Currencies.CupsOfBoost), CurrencyID.Premium, cost,
            obscureScreen: true, null, false, BuyBoost, Open), hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    public static void Open() => UIManager.Instance.OpenUIPanel(Path, UILayer.PopupNear, hideOpenUI: false);

    static void BuyBoost()
    {
        if (Currencies.Event_EnergyBoostPurchaseRequested()) FlyCups(7);
    }

    void OnClickRewardADButton()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_click");
        ModalDefinition_AD.Ask("Script/RV_Chalice_GetDialog_Header", "SceneUI/AD/AddEnergy/Desc", ADTag.WakeUpElf, () =>
        {
            // Checked when the film's callback runs, not at the tap. UpdateAD then takes one film
            // off and starts the wait: with the usual values, 3 become 2 and the button counts
            // down from 60 seconds.
            if (!Deal.Claim(EnergySystemManager.StillADTimesLeft, Currencies.GiveCup, EnergySystemManager.UpdateAD)) return;
            _second = -1;
            QVAnalyticsHelper.FirebaseTrackEvent("energyrefill_video_success");
            FlyCups(1);
        });
    }

    void OnClickRewardShareButton()
    {
        VantorSdk.Share();
        // UpdateFBShare stores the time of this claim, so another on the same day fails here and
        // no cup flies.
        if (!Deal.Claim(EnergySystemManager.IsEnergyFBShareAvailable, Currencies.GiveCup, EnergySystemManager.UpdateFBShare)) return;
        _second = -1;
        FlyCups(1);
    }

    /// <summary>On the hill they fly to its own tea, which is raised until it has them.</summary>
    static void FlyCups(int count)
    {
        const float SecondsUntilLowered = .5f;

        if (UIManager.GetUIByPrefabName(ModalChooseLevelDefinition.Path) is not UIPanel_ChooseLevel hill) return;
        // Not this panel by name, because after a boost it is closed; the cups start from whatever
        // is showing last.
        var start = UIManager.GetLastShowingUI();
        if (!start) return;
        UIPanel_ChooseLevel.DepthChalicesEnergyChange(isRaised: true);
        UICollectEffect.StartPlay(UICollectEffectType.IsLevelEngergy, start.SceneObject, hill.Tea, count, static () =>
        {
            // Stopping the earlier routine starts the wait afresh, so a second flight isn't cut
            // short by the lowering that belongs to the first.
            energyGetAnim?.Stop();
            energyGetAnim = DelayInvoke.DelayDo(LowerTea, SecondsUntilLowered, ignoreTimeScale: true);
        });
    }

    static void LowerTea()
    {
        energyGetAnim?.Stop();
        // Cleared so that OnHideBegin doesn't lower the tea a second time.
        energyGetAnim = null;
        UIPanel_ChooseLevel.DepthChalicesEnergyChange(isRaised: false);
    }

    /// <summary>
    /// The number of cups is only written on the plate; what is credited is settled by the handler
    /// behind the price, so the two must be changed together.
    /// </summary>
    static Widget Offer(string picture, int cups, UIPrice price) => Plate(Column(Gap,
        Over(Icon(picture, 120, 5), .95f, .9f, Row(4, Icon("1f375", 56, 3), Label($"+{cups}", Lead, White, Tokens.Ink))),
        price));
}

/*
 * Sells the copy under a glass, either for premium currency or for a number of watched films. Open
 * shows the panel and binds it to one glass, its copy and the timer of that glass. OnUpdate then
 * redraws the button about once a second and closes the panel when the timer has run out. A press
 * leads to Pay, or to a film that ends in CountFilm; both finish in
 * QVProgressionDupeController.HandOver. Film counts are saved under the glass's id, so they
 * outlast the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers what stands under a glass: for dew, or for some films with a pause after each. If the glass breaks meanwhile, the offer is over.</summary>
[Panel(Path)]
public sealed class Modal_ProgressionDupeOffer : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ProgressionDupeOffer";

    const float ButtonWidth = 340, SecondsUntilNoFilm = 3;

    static readonly TimeSpan BetweenFilms = TimeSpan.FromMinutes(1);

    readonly UIPrize drawnObjectIcon = new(230);
    readonly UILabel description = Text();
    readonly UI_Progress_Green progress_Green = new();
    readonly UIPrice purchaseButton;

    DrawnObject? glassCase;
    MatchObjectDefinition? matchObjectDefinition;
    string timerId = "";
    double _openedAt;
    /// <summary>
    /// The second last drawn; -1 matches none and so forces a redraw on the next update.
    /// </summary>
    int _second = -1;

    public Modal_ProgressionDupeOffer() => Window("UI/Dupe/Title", 820, close: Hide, content: Column(Far,
        drawnObjectIcon, new UICountdown(() => (long)TimeLeft, "Dialogs/ProgressionDupe_Breaks"), description, progress_Green,
        purchaseButton = new(OnPurchase, ButtonWidth)));

    /// <summary>
    /// This and the two properties below need the definition that Show sets, and ask for it by the
    /// kind of area the player is in.
    /// </summary>
    int Films => matchObjectDefinition!.GetDupeVideoTimes(Game.InAnEventArea);

    int Price => Math.Max(0, matchObjectDefinition!.GetDupeCostGems(Game.InAnEventArea));

    bool IsForFilms => matchObjectDefinition!.IsVideoDupe(Game.InAnEventArea);

    int ADWatched => Prefs.GetInt(ADIDTimes);

    string ADIDTimes => timerId + "AD";

    string ADTag => timerId + "TAG";

    /// <summary>
    /// Zero also when there is no timer or it is not running, which closes the panel and blocks a
    /// purchase.
    /// </summary>
    double TimeLeft => QVServices.GetTimerService().GetTimer(timerId) is { Status: EnumTimerStatus.STARTED } timer ? timer.RemainingTime : 0;

    public static void Open(DrawnObject glass, MatchObjectDefinition copy)
    {
        if (UIManager.Instance.OpenUIPanel(Path) is Modal_ProgressionDupeOffer panel) panel.Show(glass, copy);
    }

    protected override void OnUpdate()
    {
        if (!isShowUI || _second == (int)Clock.RealTime) return;
        _second = (int)Clock.RealTime;
        if (TimeLeft <= 0) Hide();
        else ShowPrice();
    }

    void Show(DrawnObject glass, MatchObjectDefinition copy)
    {
        (glassCase, matchObjectDefinition, timerId) = (glass, copy, QVProgressionDupeController.GetDupeId(glass));
        (_openedAt, _second) = (Clock.RealTime, -1);
        drawnObjectIcon.Show(copy.PrefabName, 1);
        description.Text = Terms.Say("UI/Dupe/Body", copy.Name);
        progress_Green.SceneObject.Active = Films > 1;
        if (IsForFilms) QVAnalyticsHelper.FirebaseTrackEvent("videojar_video_show");
        ShowPrice();
    }

    void ShowPrice()
    {
        if (!IsForFilms)
        {
            purchaseButton.Ask(CurrencyID.Premium, Price);
            return;
        }
        progress_Green.Init(Films, ADWatched, needFade: false);
        bool hasSeen = AdManager.TryGetLastWatchADDatetime(ADTag, out var last);
        // What remains of the minute since this glass's last film: after 40 seconds, 20 are left.
        // Without an earlier film there is no pause.
        var pause = hasSeen ? BetweenFilms - TimeSpan.FromTicks(Clock.LocalDate.Ticks - last.Ticks) : TimeSpan.Zero;
        if (pause > TimeSpan.Zero) purchaseButton.Count("23f0", UIGlobal.GetFormatTime((long)Math.Ceiling(pause.TotalSeconds)));
        else if (AdManager.CanShowAD()) purchaseButton.Say("Script/RV_VideoRewards_Button", Green);
        else purchaseButton.Refuse(Clock.RealTime - _openedAt < SecondsUntilNoFilm ? "UI/EnergyInfo/Loading" : "UI/EnergyInfo/NoFilm");
    }

    void OnPurchase()
    {
        // The glass may have gone since the last redraw, so it is asked for again at the press.
        if (!glassCase || TimeLeft <= 0) return;
        if (IsForFilms)
        {
            QVAnalyticsHelper.FirebaseTrackEvent("videojar_video_click");
            AdManager.PlayAd_WithInterval(Brambleton.ADTag.Default, ADTag, BetweenFilms, CountFilm);
        }
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, Price, useInfoText: false)) Pay();
    }

    void Pay()
    {
        // The price is read once, so the sum charged and the sum noted as spent today are the
        // same.
        var (glass, copy, price) = (glassCase!, matchObjectDefinition!, Price);
        Hide();
        Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.DUPLICATE, source: copy, give: () =>
        {
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.GemBottle, price);
            QVProgressionDupeController.HandOver(glass, timerId, copy);
        });
    }

    /// <summary>The glass may have broken while he watched. Whoever has seen the last film has the copy all the same.</summary>
    void CountFilm()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("videojar_video_success");
        // Worked out before the new count is saved, since ADWatched reads the saved one: of 3
        // films with 2 watched, 2 + 1 makes this the last.
        bool isLast = ADWatched + 1 >= Films;
        if (isLast) Hide();
        Deal.Close(() =>
        {
            Prefs.SetInt(ADIDTimes, ADWatched + 1);
            if (!isLast) return;
            // The count has done its work once the copy is given, so its key is removed.
            Prefs.DeleteKey(ADIDTimes);
            QVProgressionDupeController.HandOver(glassCase, timerId, matchObjectDefinition!);
        });
        // Lets the next update show the new count and pause without waiting for the second to
        // change.
        _second = -1;
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}

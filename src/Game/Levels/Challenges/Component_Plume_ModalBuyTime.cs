/*
 * Offers more time in a challenge for premium currency, for nothing when the cost is 0, or for a
 * film. InitFromDefinition brings the callbacks and reopens the question; OnShowBegin then asks
 * ChallengeLevelController for the cost, the seconds and whether time is up. Buying and refusing
 * meet in Answer, which runs one callback and closes the panel. The film takes its own way: it
 * closes all panels and adds its seconds through AwardMoreTime, past both callbacks.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Offers more time in a challenge. Whoever refuses when none is left begins anew.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalBuyTime : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BuyMoreTime";

    /// <summary>
    /// What a film brings is fixed, whatever GetTimeAwarded offers for a purchase.
    /// </summary>
    const int SecondsForFilm = 15;

    readonly UILabel TimeAddedLabel = Label("", Headline, White, Night);
    readonly UILabel SpecialFreeBadge = Label("UI/Challenge/TimeGift", Body, Soft);
    readonly UILabel _lastChance = Label("UI/Challenge/LastChance", Body, Soft);
    readonly UIPrice _buy;
    readonly UIButton adButton;
    readonly UIButton closeBtn;
    /// <summary>
    /// Starts with an offer of its own, so the callbacks are there even before InitFromDefinition
    /// has run.
    /// </summary>
    ModalDialogDefinition _definition = Offer();

    /// <summary>There is one answer, however often the player taps.</summary>
    bool _isAnswered;

    public Component_Plume_ModalBuyTime()
    {
        _buy = new(OnConfirm, 320);
        Window("UI/Challenge/MoreTime", 820, isFeast: true, tone: Red, content: Column(Gap,
            Icon("23f0", 200, 6), TimeAddedLabel, SpecialFreeBadge, _lastChance,
            Row(Gap, closeBtn = Button(Paper, "", OnCancel, 320), adButton = Button(Blue, "Script/RV_VideoRewards_Button", Click_AdButton, icon: "1f3ac"), _buy)));
        // A tap beside the window refuses just as the button does, with the same callback and the
        // same tracking.
        bgMaskBtn.Tapped = OnCancel;
    }

    /// <summary>
    /// An offer made here keeps the film button hidden, since OnShowBegin goes by showAdButton.
    /// </summary>
    public static ModalDialogDefinition Offer() => ModalDialogDefinition.Create(Path)
        .SetCallbacks(ChallengeLevelController.OnExtraTimePurchased, ChallengeLevelController.OnExtraTimeCancelled)
        .SetAD(showAdButton: false, ADRewardType.LevelTime);

    public void InitFromDefinition(ModalDialogDefinition definition) => (_definition, _isAnswered) = (definition, false);

    /// <summary>The purse may have changed since it was opened.</summary>
    public override void OnShowBegin()
    {
        int cost = ChallengeLevelController.GetTimeBoostCost();
        if (cost > 0) _buy.Ask(CurrencyID.Premium, cost);
        else _buy.Say("UI/Btn/Free", Green);
        SpecialFreeBadge.SceneObject.Active = cost == 0;
        _lastChance.SceneObject.Active = ChallengeLevelController.IsTimeUp;
        closeBtn.Text = Terms.Find(ChallengeLevelController.IsTimeUp ? "UI/Challenge/NoTime" : "Script/Button_Cancel");
        TimeAddedLabel.Text = Describe((int)ChallengeLevelController.GetTimeAwarded());
        adButton.SceneObject.Active = _definition.showAdButton;
        if (_definition.showAdButton) QVAnalyticsHelper.FirebaseTrackEvent("revival_video_show");
        // The refusing button is hidden when all three hold: a level, a challenge, never
        // completed. Without a current level the pattern doesn't match and the button stays.
        closeBtn.SceneObject.Active = Game.CurrentLevel is not { Data: { IsALevel: true, IsChallenge: true, EverCompleted: false } };
    }

    public override void GoBack() => OnCancel();

    /// <summary>"1 minute", "90 seconds": each with its own words.</summary>
    public static string Describe(int seconds)
    {
        // 45 gives (0, 45): no suffix, and the seconds take the first place in the text. 60 gives
        // (1, 0) and "_JustMinute", 120 gives (2, 0) and "_JustMinutes", 90 gives (1, 30) and
        // "_MinutesSeconds".
        var (minutes, rest) = int.DivRem(seconds, 60);
        string form = minutes == 0 ? "" : rest > 0 ? "_MinutesSeconds" : minutes == 1 ? "_JustMinute" : "_JustMinutes";
        return Terms.Say($"Script/GetTime_HowMuch{form}", minutes == 0 ? rest : minutes, rest);
    }

    void OnConfirm() => Answer(_definition.ConfirmCallback);

    void OnCancel()
    {
        // Answer has the same test, but without this one a second tap would still report the
        // failed level again.
        if (_isAnswered) return;
        Answer(_definition.CloseCallback);
        QVAnalyticsHelper.BackEndTrackEventChallengeLevelFailed(
            Game.CurrentLevel?.Data.trackEventLevelID ?? "", ChallengeLevelController.NumPurchasesMade, ChallengeLevelController.trackEventSpendDiamond);
    }

    void Answer(Action? callback)
    {
        if (_isAnswered) return;
        // Set before the callback runs, so that nothing it sets off can answer a second time.
        _isAnswered = true;
        callback?.Invoke();
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }

    void Click_AdButton()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("revival_video_click");
        ModalDefinition_AD.Ask("UI/Challenge/MoreTime", "SceneUI/AD/AddTime/Desc", ADTag.AddChallengeTime, static () =>
        {
            // The panels go first; this one closes here without passing through Answer, so neither
            // callback runs.
            UIManager.Instance.CloseAllUI();
            Deal.Close(static () =>
            {
                // This also sets the clock to running, so a level whose time was up goes on: from
                // 0 it has 15 seconds again.
                ChallengeLevelController.AwardMoreTime(SecondsForFilm);
                ChallengeLevelController.MakeNextVisitDearer();
            });
            QVAnalyticsHelper.FirebaseTrackEvent("revival_video_success");
        }, layer: UILayer.Normal);
    }
}

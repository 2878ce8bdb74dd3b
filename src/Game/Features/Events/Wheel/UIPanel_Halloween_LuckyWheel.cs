/*
 * Lets the player turn the wheel for emblems or for a film, and plays out a result that is already
 * settled. LuckyWheel.Turn pays, draws the field and gives the prize at once; all that follows is
 * show. A click leads through Turn, which spins to that field, to ShowPrize, which waits for a
 * tap, and on to RollOn, which redraws the fields and frees the buttons. isDrawing spans all of
 * this, while RewardCallBack is set only as long as the prize waits for its tap.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event's wheel of fortune. One thing on it is larger than the others, and stands beside it, too.</summary>
[Panel(Path)]
public sealed class UIPanel_Halloween_LuckyWheel : PopupUIBase
{
    public const string Path = "Prefabs/Plume/EventUI/Common/LuckyWheel/UIPanel_Event_LuckyWheel";

    /// <summary>
    /// Leeway is in degrees. A field spans 36, so 14 to either side of its middle stays 4 short of
    /// its edge.
    /// </summary>
    const int WholeTurns = 7, Leeway = 14;
    const float Slot = 360f / LuckyWheel.Slots, TimeToTurn = 3.6f, TimeBetweenTicks = .07f, TimeToLook = 3;
    const string Turning = "Turn";

    static readonly SKColor Golden = Tints.Rgb(0xFFDF7E);

    readonly UIWheel LuckyWheelObj;
    readonly UICommonIconItem _big = new(190, isBest: true, isNamed: true);
    readonly UIPrice GemCostText;
    readonly UIPrice ADBtn;
    readonly UICommonIconItem RewardMaskIcon = new(200);
    readonly Widget RewardMaskAnim;
    readonly double _opened = Clock.RealTime;

    LuckyWheel? _wheel;
    /// <summary>
    /// The fields as drawn. LuckyWheel.Turn has already stored the next layout by the time the
    /// wheel stops, so ShowPrize must read the prize from here.
    /// </summary>
    IReadOnlyList<(int Item, int Count)> _shown = [];
    Action? RewardCallBack;
    int _frames;

    public UIPanel_Halloween_LuckyWheel()
    {
        RewardMaskAnim = Over(new UISun(420), .5f, .5f, RewardMaskIcon);
        LuckyWheelObj = new(740, Over(Over(new UISun(180), .5f, .5f, Icon("1f31f", 110, 5)), .5f, .5f, RewardMaskAnim));
        GemCostText = new(ClickRollBtn, 340, 112);
        ADBtn = new(ClickADBtn, 340);
        Window("UI/Wheel/Title", 1300, close: ClickCloseBtn, content: Row(Far * 2, LuckyWheelObj, Column(Far,
            Sized(Plate(Column(Near, Label("UI/Wheel/Big", Lead), _big)), 340), Column(Near, Label("UI/Wheel/Turn"), GemCostText), ADBtn)));
        ShipSetting = new() { levelShipPos = ShipPlace(.07f, .84f), closeToCollectToShipImmediately = false };
        RewardMaskAnim.SceneObject.Active = false;
    }

    /// <summary>It turns, or shows what it has brought.</summary>
    public bool isDrawing { get; private set; }

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>The next event begins with a new wheel.</summary>
    public static void ResetWheelData() => LuckyWheel.Reset(Feast.Event);

    public static void ResetFestivalWheelData() => LuckyWheel.Reset(Feast.Festival);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnShowBegin()
    {
        LocalDB.RequestServerPDTTime();
        Hud.SetCoinBtnDepth(showFront: true);
    }

    public override void OnRefresh()
    {
        if (Feast.Here is not { } feast) return;
        FeastPanel.Dress(this, feast.Theme);
        _wheel = new(feast);
        ShowFields();
        ShowButtons();
        // Comes after ShowButtons, which decides whether the film button is there at all.
        if (ADBtn.SceneObject.Active && AdManager.CanShowAD()) QVAnalyticsHelper.FirebaseTrackEvent("remains_roulette_show");
    }

    public override void OnHideBegin() => Hud.SetCoinBtnDepth(showFront: false);

    public override void OnRemove()
    {
        // The panel can be closed while a prize is showing, before RollOn gives the coin button
        // back, so it is done here too.
        Hud.SetCoinBtnEnable(true);
        Hud.HalloweenLuckyWheelBtn.CheckStatus();
    }

    protected override void OnUpdate()
    {
        // The wait for the next film runs down by itself, so it is redrawn every Clock.Rate
        // frames. During a turn it is left alone.
        if (++_frames % Clock.Rate == 0 && !isDrawing) ShowFilm();
    }

    void ShowFields()
    {
        if (_wheel is not { Layout: { Count: LuckyWheel.Slots } layout } wheel) return;
        _shown = layout;
        for (int i = 0; i < LuckyWheel.Slots; i++)
        {
            LuckyWheelObj.DrawnObjectIcons[i].InitIcon(wheel.NameOf(layout[i].Item), Shown(layout[i].Count));
            LuckyWheelObj.DrawnObjectIcons[i].Tint = layout[i].Item == wheel.Big ? Golden : SKColors.White;
        }
        _big.InitIcon(wheel.NameOf(wheel.Big), 0);
        _big.UpdateNameInfo();
    }

    /// <summary>Nothing is said of a single one.</summary>
    static int Shown(int count) => count == 1 ? 0 : count;

    /// <summary>
    /// A waiting prize goes before a free turn, and a free turn before the price. With a prize the
    /// button stays enabled although isDrawing is true, because the click then collects it.
    /// </summary>
    void ShowButtons()
    {
        if (_wheel is not { } wheel) return;
        bool hasPrize = RewardCallBack is not null;
        if (hasPrize) GemCostText.Say("UI/Claim", Yellow);
        else if (wheel.HasFreeTurn) GemCostText.Say("Script/FreeExclamation", Green);
        else GemCostText.Ask(CurrencyID.Emblems, wheel.Cost);
        GemCostText.Button.IsEnabled = hasPrize || !isDrawing;
        GemCostText.Button.IsFocused = hasPrize || !isDrawing && (wheel.HasFreeTurn || Currencies.CanAfford(CurrencyID.Emblems, wheel.Cost));
        ShowFilm();
    }

    /// <summary>One is looked for a moment before the player hears that none is showing.</summary>
    void ShowFilm()
    {
        if (_wheel is not { } wheel) return;
        var pause = wheel.UntilFilm;
        bool hasFilm = AdManager.CanShowAD();
        ADBtn.SceneObject.Active = wheel.FilmsToday < LuckyWheel.FilmsADay;
        // Clock.RealTime is measured from when the panel was built, so the button looks busy only
        // in the first 3 seconds without a film.
        ADBtn.Button.IsBusy = !hasFilm && Clock.RealTime - _opened < TimeToLook;
        if (!hasFilm) ADBtn.Refuse("BabyTask/NoFilm");
        else if (pause > TimeSpan.Zero) ADBtn.Count("23f0", UIGlobal.GetFormatTime((long)Math.Ceiling(pause.TotalSeconds)));
        else ADBtn.Say("UI/Wheel/Film", Paper);
        // Must stay last, so that none of the calls above has the final word on whether the button
        // is enabled.
        if (isDrawing || wheel.HasFreeTurn) ADBtn.Button.IsEnabled = false;
    }

    void ClickRollBtn()
    {
        // A click first puts away a prize that is showing. isDrawing is still true then, until
        // RollOn is done, so the same click can't pay for another turn.
        ClickRewardMask();
        if (isDrawing || _wheel is not { } wheel) return;
        if (!wheel.HasFreeTurn && !Currencies.CanAffordOrTip(CurrencyID.Emblems, wheel.Cost, useInfoText: true)) return;
        // Null means that no turn took place, so nothing on the panel has been changed yet.
        if (wheel.Turn() is not { } slot) return;
        isDrawing = true;
        Hud.SetCoinBtnEnable(false);
        ShowButtons();
        Turn(slot);
    }

    void Turn(int slot)
    {
        // Field n stands at n * 36 + Turned degrees, so it comes to the top at a whole number of
        // turns less n * 36. For slot 3 that is 2520 - 108 = 2412, give or take the leeway. Taking
        // the start modulo 360 keeps each spin about as long as the last.
        float from = LuckyWheelObj.Turned % 360, to = 360 * WholeTurns - slot * Slot + Globals.RandomInt(-Leeway, Leeway);
        int seen = 0;
        double lastTick = 0;
        Tween.Value(SceneObject, Turning, TimeToTurn, share =>
        {
            LuckyWheelObj.Turned = float.Lerp(from, to, share);
            // Half a field is added so that the count changes at the border between fields, at 18
            // degrees, and not at their middles. A tick that comes too soon leaves seen as it was,
            // so it can still sound a little later.
            int passed = (int)((LuckyWheelObj.Turned + Slot / 2) / Slot);
            if (passed == seen || Clock.Uptime - lastTick < TimeBetweenTicks) return;
            (seen, lastTick) = (passed, Clock.Uptime);
            Sounds.Play("wheeltick1");
        }, static time => Ease.Out(time, Ease.InCubic)).Done = () => ShowPrize(slot);
    }

    /// <summary>It is the player's already. He looks at it as long as he likes; then the field gets the large one.</summary>
    void ShowPrize(int slot)
    {
        var icon = LuckyWheelObj.DrawnObjectIcons[slot];
        bool isBig = _shown[slot].Item == _wheel!.Big;
        Sounds.Play(isBig ? "lotto_special" : "wheelstop");
        RewardMaskIcon.InitIcon(_wheel.NameOf(_shown[slot].Item), Shown(_shown[slot].Count));
        RewardMaskAnim.SceneObject.Active = true;
        RewardMaskAnim.SceneObject.Scale = Vector2.Zero;
        Tween.Scale(RewardMaskAnim.SceneObject, "Show", .4f, Vector2.One, Ease.OutBack);
        RewardMaskIcon.Tapped = ClickRewardMask;
        // Set before ShowButtons, which reads it to offer the claim.
        RewardCallBack = () => RollOn(() =>
        {
            ShowFields();
            OrrinTween.PunchScale(icon.SceneObject, "Large", .4f, .4f);
        });
        ShowButtons();
    }

    void ClickRewardMask()
    {
        if (!this || RewardCallBack is not { } then) return;
        // Cleared before anything else, so that a second tap finds nothing and ShowButtons locks
        // the button while the wheel rolls on.
        RewardCallBack = null;
        RewardMaskAnim.SceneObject.Active = false;
        ShowButtons();
        then();
    }

    /// <summary>The pointer comes to stand between two fields: a large prize right under it would look won.</summary>
    void RollOn(Action done)
    {
        const float FieldsOn = 2.5f, Seconds = .7f;

        // Rounding drops the leeway, and the half in FieldsOn leads to a border. From 2420: 2420 /
        // 36 rounds to 67, and 69.5 * 36 = 2502, halfway between two fields.
        float from = LuckyWheelObj.Turned, to = (MathF.Round(from / Slot) + FieldsOn) * Slot;
        Tween.Value(SceneObject, Turning, Seconds, share => LuckyWheelObj.Turned = float.Lerp(from, to, share), Ease.Soft).Done = () =>
        {
            done();
            isDrawing = false;
            Hud.SetCoinBtnEnable(true);
            ShowButtons();
        };
    }

    void ClickADBtn()
    {
        // A free turn is a flag and not a count, so a second film before it is used would bring
        // nothing more.
        if (isDrawing || _wheel is not { HasFreeTurn: false } wheel) return;
        QVAnalyticsHelper.FirebaseTrackEvent("remains_roulette_click");
        LocalDB.RequestServerPDTTime();
        AdManager.PlayAd_WithInterval(ADTag.Default, wheel.FilmId, LuckyWheel.BetweenFilms, () =>
        {
            wheel.OnFilmSeen();
            QVAnalyticsHelper.FirebaseTrackEvent("remains_roulette_success");
            // OnFilmSeen has to come first, since this click spends the free turn it sets. If the
            // panel is gone by then, the turn stays stored for later.
            if (this) ClickRollBtn();
        });
    }

    void ClickCloseBtn()
    {
        // Closing is refused while the wheel moves, but not while a prize is showing, which has
        // been given already.
        if (!isDrawing || RewardCallBack is not null) UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
    }
}

/*
 * Sells four chests for premium currency in an event or festival, and gives the smallest away once
 * a day and once more after an ad. The constructor builds a price button and a points label for
 * each chest, and OnRefresh fills them for the current feast. A tap leads either to TakeFree,
 * which claims against a stored time, or to Event_BuyChest, which asks before CompletePurchase
 * charges. Both ways hand out goods and points through Give inside a Deal, then ShowGiven plays
 * the effects and refreshes the panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An event's chests for dew. Each brings points, too. The small one is free once a day, and once more for a film.</summary>
[Panel(Path)]
[Panel(NewPath)]
public sealed class UIPanel_Common_DiamondPack : FeastPanel
{
    public const string Path = "Prefabs/Plume/EventUI/Common/GiftPack/UIPanel_Event_DiamondPack",
        NewPath = "Prefabs/Plume/EventUI/Common/GiftPack/UIPanel_NewEvent_DiamondPack";

    /// <summary>When the small one was had for nothing, and for a film.</summary>
    internal const string Free = "DP_FreeTime", Film = "DP_ADTime";

    const float Width = 250;

    /// <summary>
    /// Indexed by the number of the chest, as _points is.
    /// </summary>
    readonly UIPrice[] _prices;
    readonly UILabel[] _points = [.. Enum.GetValues<Chest>().Select(static _ => Label("", Small, Soft))];
    readonly UIButton Btn_FreeAD;
    readonly UIPanel_Halloween_DiamondPack diamondPack;

    /// <summary>
    /// True from the opening of the confirmation until it is answered, so that a second tap can't
    /// open another.
    /// </summary>
    bool _purchaseInProgress;

    public UIPanel_Common_DiamondPack()
    {
        _prices = [.. Enum.GetValues<Chest>().Select(chest => new UIPrice(() => OnTapped(chest), Width))];
        Btn_FreeAD = Button(Paper, "UI/Event/Chest/Film", ClickADBtn, icon: "1f3ac", height: 80);
        diamondPack = new([.. _prices.Select((price, i) => Column(Near, _points[i], price))]);
        Window("HUD/Chests", 1280, close: ClickCloseBtn, content: Column(Far, diamondPack, Btn_FreeAD));
        ShipSetting = new() { levelShipPos = ShipPlace(.07f, .84f), closeToCollectToShipImmediately = false };
    }

    /// <summary>
    /// The numbers are indices into _prices and _points, and plus one they end the template's name:
    /// free is 0 and gives Event_GemChest_1, C is 3 and gives Event_GemChest_4.
    /// UIPanel_Halloween_DiamondPack takes exactly four names, so another member needs a change
    /// there, too.
    /// </summary>
    public enum Chest
    {
        free,
        A,
        B,
        C,
    }

    /// <summary>Whether the small one is free now.</summary>
    bool IsFree => Feast.IsFromAnotherDay(Free);

    /// <summary>The next event begins with all of them.</summary>
    public static void ResetInfo() => Reset(Feast.Event);

    public static void ResetFestivalInfo() => Reset(Feast.Festival);

    /// <summary>In dew, unless it is free.</summary>
    internal static int GetChestCost(Chest chest, bool isFestival) => chest switch
    {
        Chest.free => 5,
        Chest.A => isFestival ? 99 : 49,
        Chest.B => isFestival ? 490 : 290,
        _ => isFestival ? 990 : 690,
    };

    /// <summary>The points that come with it.</summary>
    internal static int GetChestScore(Chest chest, bool isFestival) => chest switch
    {
        Chest.free => 5,
        Chest.A => isFestival ? 400 : 100,
        Chest.B => isFestival ? 2000 : 1000,
        _ => isFestival ? 4000 : 2000,
    };

    public override void OnRefresh()
    {
        base.OnRefresh();
        diamondPack.OnRefresh([.. Enum.GetValues<Chest>().Select(NameOf)]);
        foreach (var chest in Enum.GetValues<Chest>())
        {
            _points[(int)chest].Text = Terms.Say("UI/Event/ChestPoints", $"{GetChestScore(chest, Game.InAFestivalArea):n0}", Feast.PointsName);
            _prices[(int)chest].Ask(CurrencyID.Premium, GetChestCost(chest, Game.InAFestivalArea));
        }
        // Must follow the loop, where Ask has just put the price of 5 on this button.
        if (IsFree) _prices[0].Say("Script/FreeExclamation", Green).Button.IsFocused = true;
        // The film's turn comes only after today's free chest was taken, and only while an ad can
        // be shown.
        Btn_FreeAD.IsEnabled = !IsFree && Feast.IsFromAnotherDay(Film) && AdManager.CanShowAD();
    }

    public override void OnShowBegin()
    {
        if (IsFree) QVAnalyticsHelper.FirebaseTrackEvent("remains_freechest_show");
        Raise(showFront: true);
    }

    public override void OnHideBegin() => Raise(showFront: false);

    /// <summary>
    /// Showing and hiding must both call this, or the premium button and the points would keep the
    /// wrong depth after the panel has closed.
    /// </summary>
    static void Raise(bool showFront)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.SetPremiumBtnDepth(showFront, enableBtn: true);
        hud.SetEventScorePanelDepth(showFront);
    }

    static void Reset(Feast feast)
    {
        foreach (string name in (string[])[Free, Film]) Prefs.DeleteKey(feast.KeyOf(name));
    }

    string NameOf(Chest chest) => Feast.NameOf($"Event_GemChest_{(int)chest + 1}");

    void OnTapped(Chest chest)
    {
        // Once today's free one is gone, the same button sells the small chest for its price of 5.
        if (chest == Chest.free && IsFree) TakeFree(Free);
        else Event_BuyChest(chest);
    }

    /// <summary>Once a day of the server's for nothing, and once for a film.</summary>
    void TakeFree(string time)
    {
        // The key decides which of the two daily chests is spent. Its time is stored in the same
        // claim that gives the chest; without that, the chest would stay free.
        if (Deal.Claim(Feast.IsFromAnotherDay(time), () => Give(Chest.free), () => Feast.StoreTime(time))) ShowGiven(Chest.free);
    }

    void ClickADBtn()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("remains_freechest_click");
        // The chest is given in the callback, not when the button is tapped.
        AdManager.PlayAd(ADTag.Default, () =>
        {
            TakeFree(Film);
            QVAnalyticsHelper.FirebaseTrackEvent("remains_freechest_success");
        });
    }

    void Event_BuyChest(Chest chest)
    {
        int cost = GetChestCost(chest, Game.InAFestivalArea);
        if (_purchaseInProgress || !Currencies.CanAffordOrTip(CurrencyID.Premium, cost, useInfoText: false)) return;
        _purchaseInProgress = true;
        var thing = MatchObjectDefinition.GetDefinition(NameOf(chest));
        // The cost is fixed here and handed on, so the player pays what the dialog showed.
        // Declining clears the flag, too.
        UIManager.Instance.OpenUIPanel(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", thing?.Name ?? ""),
            CurrencyID.Premium, cost, obscureScreen: true, thing, showSpinningRaysForFocalObject: true, () => CompletePurchase(chest, cost), () => _purchaseInProgress = false), UILayer.MostTop, hideOpenUI: false);
    }

    void CompletePurchase(Chest chest, int cost)
    {
        // Cleared before the purchase is tried, so that a failed one doesn't block the next.
        _purchaseInProgress = false;
        if (!Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.BUY_ITEM, () =>
        {
            Give(chest);
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, cost);
            // What is spent in a festival counts in both totals: chest B adds 490 to each.
            if (Game.InAFestivalArea) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.FestivalGem, cost);
        })) return;
        Feast.Track("remains_chest", $"{cost}");
        ShowGiven(chest);
    }

    /// <summary>Called within a <see cref="Deal"/>.</summary>
    void Give(Chest chest)
    {
        Globals.ClaimGoodsReward([new(GoodsType.Item, NameOf(chest), 1)], RewardFromType.EventLevelDiamondPackReward, giveLevel: true);
        // Needs a current level. The points are added here, before anything flies on the screen.
        Game.CurrentLevel!.UpdateEventLevelScore(GetChestScore(chest, Game.InAFestivalArea));
    }

    void ShowGiven(Chest chest)
    {
        UIManager.ShowUIFloatingText(Terms.Say("HUD/Gain", MatchObjectDefinition.GetDefinition(NameOf(chest))?.Name));
        UIManager.ShowUIFloatingText(Terms.Find("UI/BuyTips/InEvent"));
        // The texts above need nothing of this panel, but the rest takes a position from its
        // button and refreshes it.
        if (!this) return;
        var hud = CommonUISystem.Instance.mainPanel;
        UICollectEffect.StartPlay(UICollectEffectType.EventScore, _prices[(int)chest].SceneObject.Position, hud.eventLevelScoreRewardPanel.SceneObject, GetChestScore(chest, Game.InAFestivalArea), null);
        hud.HalloweenDiamondPackBtn.CheckPip();
        OnRefresh();
    }

    void ClickCloseBtn() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

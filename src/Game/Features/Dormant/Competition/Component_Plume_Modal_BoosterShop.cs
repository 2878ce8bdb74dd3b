/*
 * Sells one booster or a bundle of five for premium currency. Show opens the panel and passes on a
 * booster type, from which Goods works out the currency, picture and both prices at each read.
 * Both buttons end in PurchaseAndCreditBooster, which closes the panel and then tries the deal.
 * ShowGoods has to run before a purchase, since the stored type decides what is sold.
 */
using Corvalis.Brambleton.Network.Game.EventsKind2;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Sells helpers for the puzzle of the old competition, one or a bundle. The puzzle is long over, so only the console leads here.</summary>
[Panel(Path)]
public sealed class Component_Plume_Modal_BoosterShop : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Competition/UIPanel_BoosterShop";

    /// <summary>
    /// PriceOfNone is asked for one and for a bundle alike, when the type is none of the three that
    /// Goods knows.
    /// </summary>
    const int Bundle = 5, PriceOfNone = 5;
    const string Shovel = "26cf-fe0f";

    readonly UIIcon _one = Icon(Shovel, 150), _many = Icon(Shovel, 150);
    readonly UILabel _description = Text(size: Lead);
    readonly UIPrice labelCostOfOne, labelCostOfBundle;
    QVBoosterType QVBoosterType;

    public Component_Plume_Modal_BoosterShop() => Window("UI/Competition/Boosters", 860, close: ClosePopup, content: Column(Far, _description, Row(Far,
        Column(Near, _one, Label("×1", Lead), labelCostOfOne = new(OnPurchaseSingleClicked, 260)),
        Column(Near, _many, Label($"×{Bundle}", Lead), labelCostOfBundle = new(OnPurchaseBundleClicked, 260)))));

    (CurrencyID Booster, string Picture, int One, int Many) Goods => QVBoosterType switch
    {
        QVBoosterType.BombSelected => (CurrencyID.Booster_Bomb, "1f4a3", Currencies.k_PremiumCostBomb, Currencies.k_PremiumCostBundleBomb),
        QVBoosterType.SwapperSelected => (CurrencyID.Booster_Swapper, "1f504", Currencies.k_PremiumCostSwapper, Currencies.k_PremiumCostBundleSwapper),
        QVBoosterType.ShovelSelected => (CurrencyID.Booster_Shovel, Shovel, Currencies.k_PremiumCostShovel, Currencies.k_PremiumCostBundleShovel),
        _ => (CurrencyID.Booster_Shovel, Shovel, PriceOfNone, PriceOfNone),
    };

    public static void Show(QVBoosterType booster)
    {
        // If the panel doesn't open, or is of another type, the pattern fails and nothing is
        // filled in.
        if (UIManager.Instance.OpenUIPanel(Path) is Component_Plume_Modal_BoosterShop shop) shop.ShowGoods(booster);
    }

    void ShowGoods(QVBoosterType booster)
    {
        // Has to come first, since Goods reads it in the lines below.
        QVBoosterType = booster;
        _one.Picture = _many.Picture = Goods.Picture;
        _description.Text = Terms.Find($"UI/Competition/{Goods.Booster}");
        labelCostOfOne.Ask(CurrencyID.Premium, Goods.One);
        labelCostOfBundle.Ask(CurrencyID.Premium, Goods.Many);
    }

    void OnPurchaseSingleClicked() => PurchaseAndCreditBooster(1, Goods.One, Goods.Booster);

    /// <summary>
    /// Goods.Many is the price of the whole bundle, so it isn't multiplied by the quantity.
    /// </summary>
    void OnPurchaseBundleClicked() => PurchaseAndCreditBooster(Bundle, Goods.Many, Goods.Booster);

    void PurchaseAndCreditBooster(int quantity, int cost, CurrencyID currencyId)
    {
        ClosePopup();
        // The credit is handed over as a callback, so it is up to Deal.Buy to run it. A false
        // result leads to the message about missing currency.
        if (Deal.Buy(CurrencyID.Premium, cost, EnumEconSpendType.BOOSTER_PURCHASE, () => Currencies.Credit(currencyId, quantity))) Sounds.Play(static it => it.SFX_BuyBoost);
        else Currencies.ShowNotEnoughPremiumCurrency();
    }

    void ClosePopup() => UIManager.Instance.CloseUIPanel(this);
}

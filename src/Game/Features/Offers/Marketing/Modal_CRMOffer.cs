/*
 * Shows one personal offer and carries out its purchase. Open checks the offer, opens the panel
 * and passes it to Show, which keeps it in activeCRMOffer and fills the window. An offer priced in
 * gems is paid for within a Deal; any other goes to Billing as its catalogue pack. Hide clears
 * activeCRMOffer before it closes the panel, and late callbacks compare against that field to see
 * whether they still matter.
 */
using Corvalis.Module.Core;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows an offer that was made to this player only. If it comes once, he is asked before he lets it go.</summary>
[Panel(Path)]
public sealed class Modal_CRMOffer : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CRMOffer";

    /// <summary>
    /// Shared by all windows of this type and made when the first picture is needed.
    /// </summary>
    static CRMImageDownloader? s_pictures;

    readonly UILabel packNameLabel;
    readonly UILabel remainingTimeLabel = Label("", Small, Soft);
    readonly UISticker savingsLabel = new("", Red, 140);
    readonly UILabel descriptionLabel = Text();
    readonly UIPhoto offerImage = new(760, 340);
    readonly Row offerGrid = Row(Gap);
    readonly UIOldPrice _before = new();
    readonly UIPrice buyButton;

    KHCRMOffer? activeCRMOffer;

    public Modal_CRMOffer()
    {
        packNameLabel = Window("", 900, close: OnClickCloseButton, isFeast: true, content: Column(Far,
            Over(Column(Gap, offerImage, offerGrid), 1, 0, savingsLabel, dx: 60), descriptionLabel, remainingTimeLabel, Column(Near, _before, buyButton = new(OnClickBuyButton, 340))));
        // Paired with the removal in OnDestroyed, so a closed window that still exists also hears
        // the event; OnCRMOfferEnded has to cope with having no offer.
        EventDispatcher.AddEventListener(KHCRMOffer.Expired, OnCRMOfferEnded);
    }

    public static void Open(KHCRMOffer offer)
    {
        // Checked again at each opening, because the player may have bought the land since the
        // offer was accepted.
        if (CRMOfferManager.IsValidOffer(offer) && UIManager.Instance.OpenUIPanel(Path) is Modal_CRMOffer panel) panel.Show(offer);
    }

    /// <summary>He may have bought dew meanwhile.</summary>
    public override void OnShowBegin() => ShowPrice();

    protected override void OnDestroyed() => EventDispatcher.RemoveEventListener(KHCRMOffer.Expired, OnCRMOfferEnded);

    void Show(KHCRMOffer offer)
    {
        activeCRMOffer = offer;
        (packNameLabel.Text, descriptionLabel.Text) = (offer.GetLocalizedName, offer.GetLocalizedDescription);
        remainingTimeLabel.Text = Terms.Find("Script/CRM_Offer_One_Time");
        remainingTimeLabel.SceneObject.Active = offer.IsOneTime;
        // The cast cuts off fractions: savings of 0.255 are shown as -25%.
        savingsLabel.Words.Text = $"-{(int)(offer.Savings * 100)}%";
        offerGrid.Clear();
        foreach (var (name, amount) in ThingsIn(offer)) offerGrid.Add(new UIPrize(120).Show(name, amount));
        ShowPicture(offer);
        ShowPrice();
    }

    /// <summary>It comes when it comes. What is in the offer is said in any case.</summary>
    void ShowPicture(KHCRMOffer offer)
    {
        // Emptied first, so that the last offer's picture doesn't stand here while the new one
        // loads.
        offerImage.Picture = null;
        if (offer.HasImage) (s_pictures ??= new(QVServices.GetDB())).GetImage(offer.ImageLink, picture =>
        {
            // By the time the picture arrives, the window may be gone or show another offer; then
            // it is dropped.
            if (this && activeCRMOffer == offer) offerImage.Picture = picture;
        });
    }

    void ShowPrice()
    {
        if (activeCRMOffer is not { } offer) return;
        // The old price is worked out backwards from the savings: 300 gems at 0.25 give 300 / 0.75
        // = 400. Savings of 1 would divide by zero, which is why CRMOfferSource only accepts less
        // than 1.
        _before.Show(offer.IsGemPurchase ? (int)MathF.Round(offer.Price / (1 - offer.Savings)) : 0, offer.Price);
        savingsLabel.SceneObject.Active = _before.SceneObject.Active;
        if (offer.IsGemPurchase) buyButton.Ask(CurrencyID.Premium, offer.Price);
        else buyButton.AskMoney(offer.LocalizedPrice);
    }

    void OnClickBuyButton()
    {
        if (activeCRMOffer is not { } offer) return;
        if (!offer.IsGemPurchase)
        {
            if (PremiumCurrencyPackDefinition.GetCRMOffer(offer.BundleId) is { } pack) Billing.TryMakePurchase(pack);
            Hide();
        }
        else if (Currencies.CanAffordOrTip(CurrencyID.Premium, offer.Price, useInfoText: false))
        {
            // Hide clears activeCRMOffer, so the delivery below works with the local offer. When
            // Finish then announces the end, this window has no offer left and isn't closed twice.
            Hide();
            Deal.Buy(CurrencyID.Premium, offer.Price, EnumEconSpendType.BUY_BUNDLE, () =>
            {
                CRMOfferManager.OnPurchaseCRMOffer(offer);
                // Finish ends whatever is in Current, so it is called only if that is still the
                // offer just bought.
                if (CRMOfferSource.Current == offer) CRMOfferSource.Finish();
            });
        }
    }

    void OnClickCloseButton()
    {
        // A one-time offer isn't hidden here. If he agrees to leave, Finish stores its id and
        // sends the Expired event, and OnCRMOfferEnded closes the window; if he cancels, it stays
        // open.
        if (activeCRMOffer is not { IsOneTime: true }) Hide();
        else UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("UI/CRMOffer/Leave_Title"), Terms.Find("UI/CRMOffer/Leave_Body"), Terms.Find("UI/CRMOffer/Leave"), Terms.Find("Script/Button_Cancel"),
            CRMOfferSource.Finish, null, null, closeWithExternalTap: true, obscureScreen: true), uiLayer: UILayer.PopupNear, hideFirstUI: false);
    }

    void OnCRMOfferEnded(string eventType, IReadOnlyDictionary<string, object?>? payload)
    {
        if (activeCRMOffer is { } offer && payload?.GetValueOrDefault(KHCRMOffer.OfferId) as string == offer.Id) Hide();
    }

    void Hide()
    {
        activeCRMOffer = null;
        UIManager.Instance.CloseUIPanel(this);
    }

    /// <summary>What costs money comes as the catalogue has it, so that is shown.</summary>
    static IEnumerable<(string Name, int Amount)> ThingsIn(KHCRMOffer offer) => offer.IsGemPurchase
        ? offer.OfferedItems.Select(static it => (PictureOf(it), it.Amount))
        : PremiumCurrencyPackDefinition.GetCRMOffer(offer.BundleId)!.BundleItems.Select(static it => (it.BundleItemID, it.Amount));

    /// <summary>
    /// Currencies are drawn with fixed pictures; anything else is looked up by its own item id.
    /// </summary>
    static string PictureOf(OfferItem item) => item.Type switch
    {
        OfferItemType.COIN => "Magic_Coin_3_Root",
        OfferItemType.STONE => "Stone_3_Root",
        OfferItemType.GEM => "Premium_3_Root",
        _ => item.ItemId,
    };
}

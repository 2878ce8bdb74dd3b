using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to pay for a locked chest, and shows what may be in it.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalChestOpen : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_ChestOpen";

    const int MostShown = 5;

    readonly UILabel m_header;
    readonly UILabel _body;
    readonly Component_Plume_DrawnObjectIcon m_drawnFocalObject = new(180);
    readonly UICommonIconItem[] mayDropIcons = [.. Enumerable.Range(0, MostShown).Select(static _ => new UICommonIconItem(116))];
    readonly UIButton m_confirmButton;

    Action? m_purchaseConfirmedCallback;
    Action? m_purchaseCancelledCallback;
    CurrencyID m_currencyType;
    int m_currencyCost;

    public Component_Plume_ModalChestOpen() => m_header = Window("", 820, close: CloseBoxPressed, content: Column(Far,
        Wide(Row(Far, m_drawnFocalObject, _body = Text(left: true))),
        Column(Near, Label("UI/RandomItem", Small, Soft), Row(Near, mayDropIcons)),
        m_confirmButton = Button(Yellow, "", ConfirmButtonPressed, 320, "1f4a7")));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var offer = (ModalConfirmPurchaseWithPreviewDefinition)definition;
        (m_purchaseConfirmedCallback, m_purchaseCancelledCallback) = (offer.ConfirmCallback, offer.CloseCallback);
        (m_currencyType, m_currencyCost) = (offer.CurrencyType, offer.DrawnObject ? offer.DrawnObject.TapCost : offer.Cost);
        m_header.Text = offer.HeaderText;
        _body.Text = offer.BodyText;
        m_confirmButton.Text = $"{m_currencyCost}";
        m_confirmButton.IsTooDear = !CanPay;
        if (offer.FocalObjectDefinition is not { } chest) return;
        m_drawnFocalObject.Show(chest.PrefabName);
        ShowWhatMayDrop(chest);
    }

    bool CanPay => m_currencyCost == 0 || Currencies.CanAfford(m_currencyType, m_currencyCost);

    void ShowWhatMayDrop(MatchObjectDefinition chest)
    {
        var loot = chest.TapBehavior?.CreateOnTap?.GetAllLoots().Distinct().ToList() ?? [];
        for (int i = 0; i < MostShown; i++)
        {
            mayDropIcons[i].SceneObject.Active = i < loot.Count;
            if (i < loot.Count) mayDropIcons[i].InitIcon(loot[i], count: 0);
        }
    }

    void ConfirmButtonPressed()
    {
        if (!CanPay)
        {
            if (m_currencyType == CurrencyID.Premium) Currencies.ShowNotEnoughPremiumCurrency();
            return;
        }
        Answer(m_purchaseConfirmedCallback);
    }

    void CloseBoxPressed() => Answer(m_purchaseCancelledCallback);

    /// <summary>A second tap before it is gone finds nothing left to run.</summary>
    void Answer(Action? callback)
    {
        (m_purchaseConfirmedCallback, m_purchaseCancelledCallback) = (null, null);
        UIManager.Instance.CloseUIPanel(this);
        callback?.Invoke();
    }
}

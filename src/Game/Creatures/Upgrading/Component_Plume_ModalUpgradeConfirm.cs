/*
 * Fills and runs the dialog that offers an upgrade for the premium currency. InitFromDefinition
 * copies icons, texts, cost and both callbacks out of an UpgradeConfirmationDefinition, and
 * OnShowBegin then puts the cost on the price button. From there the player leaves by OnClick,
 * which confirms, or by OnClose, which declines; each calls its callback and closes the panel.
 * Nothing is charged here: paying is left to whoever gave the callback.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows what something would become, what comes with it, and what that costs.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalUpgradeConfirm : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_UpgradeConfirm";

    readonly Component_Plume_DrawnObjectIcon FromItem = new(190);
    readonly Component_Plume_DrawnObjectIcon ToItem = new(230);
    readonly Component_Plume_DrawnObjectIcon BonusItem = new(90);
    readonly UILabel FromDescription = Label("", Small, Soft);
    readonly UILabel ToDescription = Label("");
    readonly UILabel BonusDescription = Label("", Small);
    readonly Row _bonus;
    readonly UIPrice _price;

    Action? _onPurchaseConfirmed;
    Action? _onPurchaseDeclined;

    public Component_Plume_ModalUpgradeConfirm() => Window("Dialogs/Upgrade", 860, close: OnClose, content: Column(Far,
        Text("Dialogs/Upgrade_Zen_Temple_Question"),
        Row(Far, Column(Near, FromItem, FromDescription), Label("→", Title, Soft), Column(Near, ToItem, ToDescription)),
        _bonus = Row(Near, Label("Script/Bonus", Small, Soft), BonusItem, BonusDescription),
        _price = new(OnClick, 320)));

    public int UpgradeCost { get; private set; }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // A definition of another kind leaves the panel as it was built, with a cost of 0 and no
        // callbacks.
        if (definition is not UpgradeConfirmationDefinition upgrade) return;
        FromItem.Show(upgrade.FromDefinition.PrefabName);
        ToItem.Show(upgrade.ToDefinition.PrefabName);
        (FromDescription.Text, ToDescription.Text) = (Describe(upgrade.FromDefinition), Describe(upgrade.ToDefinition));
        // The row needs both an item and a quantity above 0. With an item but a quantity of 0 it
        // is filled in below, yet stays hidden.
        _bonus.SceneObject.Active = upgrade.BonusItem is not null && upgrade.BonusQuantity > 0;
        if (upgrade.BonusItem is { } bonus)
        {
            BonusItem.Show(bonus.PrefabName);
            BonusDescription.Text = $"{bonus.Name} x{upgrade.BonusQuantity}";
        }
        UpgradeCost = upgrade.UpgradeCost;
        (_onPurchaseConfirmed, _onPurchaseDeclined) = (upgrade.ConfirmCallback, upgrade.CloseCallback);
    }

    /// <summary>
    /// Reads UpgradeCost, so InitFromDefinition has to run first, or the button asks for 0.
    /// </summary>
    public override void OnShowBegin() => _price.Ask(CurrencyID.Premium, UpgradeCost);

    /// <summary>Who has too little dew comes back here from the shop.</summary>
    void OnClick()
    {
        // Too small a purse ends the click here: the panel stays open, and neither callback is
        // called.
        if (!Currencies.CanAffordOrTip(CurrencyID.Premium, UpgradeCost, useInfoText: true)) return;
        _onPurchaseConfirmed?.Invoke();
        UIManager.Instance.CloseUIPanel(this);
    }

    void OnClose()
    {
        _onPurchaseDeclined?.Invoke();
        UIManager.Instance.CloseUIPanel(this);
    }

    static string Describe(MatchObjectDefinition kind) =>
        Terms.Join("{0}\n({1})", kind.Name, Terms.Say("Script/ObjectLevelLabel_WithNumber", kind.ItemLevel));
}

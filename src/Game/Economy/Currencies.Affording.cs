namespace Corvalis.Brambleton;

/// <summary>Whether the player can pay, and what he is told if he can't.</summary>
public static partial class Currencies
{
    /// <summary>What costs nothing can be had with a locked purse, too.</summary>
    public static bool CanAfford(CurrencyID currency, int cost) =>
        cost == 0 || (currency != CurrencyID.Premium || Game.CanMakePurchase) && GetCurrencyAmount(currency) >= cost;

    public static bool CanAffordOrTip(CurrencyID currencyType, int cost, bool useInfoText)
    {
        if (CanAfford(currencyType, cost)) return true;
        switch (currencyType)
        {
            case CurrencyID.Premium:
                ShowNotEnoughPremiumCurrency();
                break;
            case CurrencyID.Emblems when useInfoText:
                Toast.ShowTip("TaskResult/LessGold", InfoTextColorID.Red, TextTypeID.LocKey);
                break;
            case CurrencyID.Stone when useInfoText:
                Toast.ShowTip("TaskResult/LessStone", InfoTextColorID.Red, TextTypeID.LocKey);
                break;
        }
        return false;
    }

    /// <summary>Says that there are too few gems, and leads to the shop.</summary>
    public static void ShowNotEnoughPremiumCurrency(Action? confirmCB = null)
    {
        var dialog = Game.CanMakePurchase
            ? ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                Terms.Find("Script/Dialog_NotEnoughGems_Title"), Terms.Find("Script/Dialog_NotEnoughGems_Body"),
                Terms.Find(PremiumShopSystem.IsPremiumShopActive ? "UI/Btn/BuyGem" : "Script/Button_Okay"),
                obscureScreen: true, confirmCallback: confirmCB ?? PremiumShopSystem.ShowPanel)
            : ModalDialogDefinition.Presets.NoSpending();
        UIManager.Show(dialog, ShowUIType.AddFirst, hideFirstUI: false, UILayer.PopupFront);
    }
}

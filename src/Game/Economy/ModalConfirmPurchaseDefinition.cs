/*
 * Carries the currency, cost and display options of a purchase question to the panel at the given
 * path.
 */
namespace Corvalis.Brambleton;

/// <summary>Asks whether to spend something.</summary>
public sealed class ModalConfirmPurchaseDefinition() : ModalGeneric1ButtonDefinition(Component_Plume_ModalConfirmPurchase.Path)
{
    public CurrencyID CurrencyType { get; set; }
    public int Cost { get; set; }
    public string guidString { get; set; } = "";
    public bool firstUIShowTween { get; set; } = true;
}

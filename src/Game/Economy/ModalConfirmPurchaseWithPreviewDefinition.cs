namespace Corvalis.Brambleton;

/// <summary>Asks whether to pay for a chest, and shows what may be in it.</summary>
public sealed class ModalConfirmPurchaseWithPreviewDefinition() : ModalGeneric1ButtonDefinition(Component_Plume_ModalChestOpen.Path)
{
    public CurrencyID CurrencyType { get; set; }
    public int Cost { get; set; }
    public string guidString { get; set; } = "";

    /// <summary>The chest on the board.</summary>
    public DrawnObject? DrawnObject { get; set; }
}

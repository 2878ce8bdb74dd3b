namespace Corvalis.Brambleton;

/// <summary>Asks whether to buy the starter pack.</summary>
public sealed class ModalConfirmStarterPackDefinition() : ModalGeneric1ButtonDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_StarterPackPurchase";

    public string LocalizedCost { get; set; } = "";
}

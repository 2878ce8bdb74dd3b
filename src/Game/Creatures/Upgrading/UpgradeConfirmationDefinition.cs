namespace Corvalis.Brambleton;

/// <summary>Asks whether to turn a building into the next one of its chain, and shows what comes on top.</summary>
public sealed class UpgradeConfirmationDefinition(
    MatchObjectDefinition fromDefinition, MatchObjectDefinition toDefinition, MatchObjectDefinition? bonusItem, int bonusQuantity, int upgradeCost)
    : ModalDialogDefinition(Component_Plume_ModalUpgradeConfirm.Path)
{
    public MatchObjectDefinition FromDefinition => fromDefinition;

    public MatchObjectDefinition ToDefinition => toDefinition;

    public MatchObjectDefinition? BonusItem => bonusItem;

    public int BonusQuantity => bonusQuantity;

    public int UpgradeCost => upgradeCost;
}

namespace Corvalis.Brambleton;

/// <summary>What happens around an object when it has come to the board.</summary>
public partial class DrawnObject
{
    [NotBuilt]
    public void Init_TrySatisfyGoals() { }

    [NotBuilt]
    public void TryGiveCreationPoints() { }

    [NotBuilt]
    public void DropBonusPoints() { }

    [NotBuilt]
    public void TryCreateChainBonusEssence() { }

    [NotBuilt]
    public void TryAddWinObjectParticles() { }

    [NotBuilt]
    public void TryShowCreationDialog() { }

    [NotBuilt]
    public void TryAddMapleConversion() { }
}

namespace Corvalis.Brambleton;

/// <summary>What happens around an object when it has come to the board.</summary>
public partial class DrawnObject
{
    public bool m_checkedForChainReactions;

    /// <summary>How many merges led here, one by itself after the other; 0 is what the player has placed.</summary>
    public int ChainReactionDepth;

    /// <summary>Whose merge began the chain.</summary>
    public ulong MatchChainOriginatorGuid;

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

    /// <returns>Whether a merge has begun.</returns>
    [NotBuilt]
    public bool TryFindAndTriggerAnyMerges() => false;

    /// <summary>What has popped out of a merge may complete the next one by itself.</summary>
    public void TryChainReactionMatch()
    {
        if (!MasterCreatedByMatch && !IsLeftoverFromMatch) return;
        CheckForMatchPartners();
        TryActivateMatch();
    }
}

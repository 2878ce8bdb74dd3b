namespace Corvalis.Brambleton;

/// <summary>What has popped out of a merge may complete the next one by itself.</summary>
public partial class DrawnObject
{
    public bool m_checkedForChainReactions;

    /// <summary>How many merges led here, one by itself after the other; 0 is what the player has placed.</summary>
    public int ChainReactionDepth;

    /// <summary>Whose merge began the chain.</summary>
    public ulong MatchChainOriginatorGuid;

    /// <summary>Looks once, when it has landed.</summary>
    public void TryChainReactionMatch()
    {
        if (Site || m_checkedForChainReactions) return;
        m_checkedForChainReactions = true;
        if (!CreatedByMatch && !IsLeftoverFromMatch) return;

        if (!Definition.Matchable) ChainMatchInfo.PingFromNonMatchableMatchOutput(this);
        else if (Idle && (MasterCreatedByMatch || IsLeftoverFromMatch) && TryFindAndTriggerAnyMerges()) return;
        else ChainMatchInfo.ObjectFailedToChain(this);
        ChainReactionDepth = 0;
    }

    /// <returns>Whether a merge has begun.</returns>
    public bool TryFindAndTriggerAnyMerges()
    {
        if (RequiresCellPlacement) CheckForMatchPartners();
        else CheckForMatchPartners_OffGrid();
        return TryActivateMatch();
    }
}

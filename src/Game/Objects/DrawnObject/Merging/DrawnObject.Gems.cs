namespace Corvalis.Brambleton;

/// <summary>The craftsman's gem is one more of whatever it is put to, and listed under its own kind all the same.</summary>
public partial class DrawnObject
{
    bool IsCraftsmansGem => OriginalDefinition is { IsBoostCR: true };

    /// <summary>The gem takes on the kind that it merges with.</summary>
    public void CheckBoostCRMatchingDefinition()
    {
        if (!IsCraftsmansGem || m_matchPartners.Count == 0) return;
        var kind = m_matchPartners[0].Definition;
        if (kind != OriginalDefinition && kind.m_locKey_Chain != OriginalDefinition!.m_locKey_Chain) Definition = kind;
    }

    /// <summary>While the gem is held over something, it already is of that kind.</summary>
    void TakeKindOf(MetaCell target)
    {
        if (!IsCraftsmansGem) return;
        var (gem, below) = (OriginalDefinition!, target.Anchor.Occupant);
        bool isMergeable = below && below.OriginalDefinition is { Matchable: true } kind && kind.m_locKey_Chain != gem.m_locKey_Chain && kind.IsSameSize(gem);
        Definition = isMergeable ? below!.Definition : gem;
    }
}

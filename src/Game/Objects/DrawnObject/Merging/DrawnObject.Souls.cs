namespace Corvalis.Brambleton;

/// <summary>A soul has no kind of its own: it merges as one more of those that it is put on.</summary>
public partial class DrawnObject
{
    /// <summary>The kind that a soul stands in for.</summary>
    public static MatchObjectDefinition? soulMasterMatchFirstDef;

    /// <summary>That kind has just been set, and outlives the next reset.</summary>
    public static bool soulOverlapOccupy;

    /// <summary>A merge with a soul is under way.</summary>
    public static bool soulMatching;

    public bool IsSoul => Definition is { Matchable: false } and ({ IsSoulEgg: true } or { IsSoulPowerful: true });

    /// <summary>What tasks count it as: a soul is of the kind that it has merged with.</summary>
    public MatchObjectDefinition CountedKind => IsSoul ? m_matchInputs ?? Definition : Definition;

    public static void ResetSoulMasterMatchFirstDef()
    {
        if (soulOverlapOccupy) soulOverlapOccupy = false;
        else if (!soulMatching) soulMasterMatchFirstDef = null;
    }

    /// <summary>Whether it may be put on another to merge with it. From then on a soul stands in for that kind.</summary>
    public bool CanMergeOnto(DrawnObject occupant)
    {
        if (!IsSoul) return occupant.Definition == Definition || occupant.IsValidInputCategoryMatch(this);
        if (Definition.IsSoulEgg && occupant.Definition != Definition && !occupant.HasCategory(CategoryID.Eggs)) ResetSoulMasterMatchFirstDef();
        else (soulOverlapOccupy, soulMasterMatchFirstDef) = (true, occupant.Definition);
        return occupant.Definition == Definition || IsValidInputCategoryMatch(occupant);
    }

    /// <summary>One soul is enough for a merge; a second one is left out.</summary>
    public bool CheckPartnersOnlyOneSoulEgg(List<DrawnObject> partners, bool incorrectTip)
    {
        int souls = partners.Count(static partner => partner.IsSoul);
        if (!IsSoul) return souls <= 1;
        if (souls == 0) return true;
        if (partners.Count - souls <= 1)
        {
            if (incorrectTip && souls == partners.Count && souls > 1)
                FloatingText.CreateInfoText(ScriptLocalization.Get("UI/SoulEggMergeTips"), InfoTextColorID.Yellow, this);
            return false;
        }
        foreach (var soul in partners.FindAll(static partner => partner.IsSoul)) soul.SetMatchState(MatchStateID.Idle);
        partners.RemoveAll(static partner => partner.IsSoul);
        return true;
    }
}

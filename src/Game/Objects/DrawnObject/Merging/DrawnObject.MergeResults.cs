namespace Corvalis.Brambleton;

/// <summary>What pops out of a merge.</summary>
public partial class DrawnObject
{
    /// <summary>The higher the step of its chain, the more flies about; at home, a creature gets some gold on top.</summary>
    public static void CreateMatchParticlesFor(DrawnObject obj)
    {
        EffectRenderer.Play("ParticleRoot_MatchLow", obj.Position2D, step: obj.Definition.ItemLevel);
        if (obj.IsAMonster && Game.InAHomeArea) EffectRenderer.Play("ParticleRoot_ShopBuyImpact", obj.Position2D);
    }

    /// <summary>Each group gives its main result and what fell to it by chance; groups of five come last.</summary>
    void CreateOutputs()
    {
        int firstOfFive = m_matchOutputs.Count - m_matchTally.GroupsOfFive;
        int merged = NumItemsUsedInMatch * m_matchInputs.DragonPower, groups = m_matchOutputs.Count;
        for (int group = 0; group < m_matchOutputs.Count; group++)
        {
            var main = CreateOutput(m_matchOutputs[group][0]);
            if (!main) continue;
            main.m_mergedDragonPower = merged * (group + 1) / groups - merged * group / groups;
            main.WasTheMasterMatchOutput = group == 0;
            main.MasterCreatedByMatch = group == 0 || group >= firstOfFive;
            if (group == 0) Celebrate(main);
            if (group == firstOfFive) TreatAsBonusDrop(main, m_matchTally.GroupsOfFive);
            if (group >= firstOfFive) main.OnBonus();
            CreateChanceOutputs(m_matchOutputs[group]);
        }
    }

    /// <summary>Once something has found no room, all that follows goes into the same parcel. Puzzles know no chance.</summary>
    void CreateChanceOutputs(List<string> group)
    {
        if (Game.InAnEventArea_Type2_ScorePuzzle) return;
        LootOrb? parcel = null;
        for (int i = 1; i < group.Count; i++)
        {
            var output = CreateOutput(group[i], parcel);
            if (!parcel && output) parcel = output.SceneObject.Get<LootOrb>();
        }
    }

    /// <summary>Five alike have brought it on top.</summary>
    partial void OnBonus();

    DrawnObject? CreateOutput(string prefabName, LootOrb? parcel = null)
    {
        var output = PopUp(prefabName, parcel);
        if (!output) return null;
        output.ChainReactionDepth = ChainReactionDepth + 1;
        output.CreatedByMatch = true;
        ChainMatchInfo.MatchOutputCreated(output);
        output.OnMade();
        return output;
    }

    /// <summary>A merge gives it. It is there, and not yet set up.</summary>
    partial void OnMade();

    /// <summary>If a soul has taken part, it comes back first.</summary>
    void CreateLeftovers()
    {
        for (int i = 0; i < m_matchTally.Remainders; i++)
        {
            var leftover = PopUp(i == 0 ? Definition.PrefabName : m_matchInputs.PrefabName);
            if (!leftover) continue;
            leftover.IsLeftoverFromMatch = true;
            leftover.TryTrackNewDragonPower(); // before the results, which may lift fog with it
            ChainMatchInfo.MatchOutputCreated(leftover);
        }
    }

    /// <summary>Pops up here, and lands on the nearest free block.</summary>
    DrawnObject? PopUp(string prefabName, LootOrb? parcel = null)
    {
        var created = CreateAtPoint(prefabName, Position2D, lootOrb: parcel);
        if (!created) return null;
        created.MatchChainOriginatorGuid = MatchChainOriginatorGuid == k_NO_GUID ? m_guid : MatchChainOriginatorGuid;
        created.m_landingFrame = Clock.Frame + MergeMotion.Landing;
        ObjectAnim.PlayNewObjectAppear(created);
        return created;
    }

    /// <summary>A creature passes on its name, and great things are shown from near.</summary>
    void Celebrate(DrawnObject result)
    {
        if (this is Monster { FirstName: not "" } parent && result is Monster child)
        {
            child.FirstName = parent.NameWith(m_matchPartners);
            if (Game.InAHomeArea) TellName(child.ShownName, child);
        }
        CreateMatchParticlesFor(result);
        result.PlayMatchCreatedSound();
        result.MatchCreated_HandleSpecialCelebrations();
        Update_Matching_ExtraMergeBuffDrop(result);
        if (HasCategory(CategoryID.MysteryEggs)) TellWhoItWas(result);
        Feature.Tell(it => it.OnMerged(this, result, hasMergedFive: m_matchTally.Inputs >= 5));
    }

    /// <summary>Nobody could know before. Whoever is new is announced anyway.</summary>
    static void TellWhoItWas(DrawnObject hatched)
    {
        if (hatched.Definition.m_discoveryState == DiscoveryItemStateID.Discovered) TellName(hatched.Definition.Name, hatched);
    }

    static void TellName(string name, DrawnObject of) =>
        FloatingText.CreateInfoText(name, InfoTextColorID.White, of, parentToObject: true, moveX: false, moveY: false, rotate: false, TextAppearLocationID.Above);

    /// <summary>Five alike are what one plays for: gold flies, and a number says it.</summary>
    static void TreatAsBonusDrop(DrawnObject bonusDrop, int fiveCount)
    {
        EffectRenderer.Play("ParticleSystem_HomeLand_DiscoveryMergeGlow1x1", bonusDrop.Position2D);
        WorldUI_Merge5Tip.ShowOver(bonusDrop, fiveCount);
    }
}

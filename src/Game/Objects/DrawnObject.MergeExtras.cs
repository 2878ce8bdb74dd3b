namespace Corvalis.Brambleton;

/// <summary>What may follow a merge: a closer look, a gift of the day, an offer.</summary>
public partial class DrawnObject
{
    const int Tier2NestLevel = 6;
    const string BirthdayCandle = "Element_Birthday_StarStick_1";

    /// <summary>Wonders and great nests are shown from near, even if they still lie in something.</summary>
    public void MatchCreated_HandleSpecialCelebrations()
    {
        const float NearWonder = 3.5f, NearNest = 2;
        if (!Game.InLevelOrHome) return;
        if (HasCategory(CategoryID.Wonders)) Celebrate(Definition, "Script/MadeWonder", NearWonder, isNamed: false);
        else if (m_customLootBundle?.CheckContentsFor_Category_AndGetDef(CategoryID.Wonders) is { } wonder)
            Celebrate(wonder, "Script/MadeWonder", NearWonder, isNamed: false);
        else if (HasCategory(CategoryID.Nests) && Definition.ItemLevel == Tier2NestLevel) Celebrate(Definition, "Script/MadeT2Nest", NearNest, isNamed: true);
        else if (m_customLootBundle?.CheckContentsFor_Tier2Nest_AndGetDef() is { } nest) Celebrate(nest, "Script/MadeT2Nest", NearNest, isNamed: true);
    }

    /// <summary>A building of the maple-leaf event is still to be finished; what needs no time gives its leaves at once.</summary>
    public void CheckIfLeafBuild()
    {
        const float UntilItHasLanded = .1f;
        if (!Definition.IsLeafActivityBuild || LeafActivityManager.IsFinishAllFogMap) return;
        if (Definition.LeafActivityObjBuildSec < 0)
        {
            if (Definition.leafActivityType == LeafActivityManager.CurActivityType) CreateLeafPointObj(Definition.LeafActivityBuildCreateObjName, Position2D);
            return;
        }
        ChainReactionDepth = 0;
        leafConstructible = SceneObject.Add<Component_LeafConstructible>();
        DelayInvoke.DelayDo(() =>
        {
            if (!this) return;
            SetLeafBuildAlpha(.5f);
            leafConstructible.needActivate = true;
            leafConstructible.InitBuildingState();
        }, UntilItHasLanded);
    }

    /// <summary>Leaves that a building of that event has brought.</summary>
    public static DrawnObject? CreateLeafPointObj(string leafObjName, Vector2 leafBuildPos)
    {
        const float From = -.2f, To = .3f;
        var leaves = leafObjName == "" ? null : Create(leafObjName);
        if (!leaves) return null;
        leaves.SetRootPosition(leafBuildPos + new Vector2(0, From));
        leaves.SwoopOffGridTo(leafBuildPos + new Vector2(0, To));
        return leaves;
    }

    public void LeafBuildChangeStateToBuildCompleted() => SetLeafBuildAlpha(1);

    /// <summary>The camera goes there, and three more words of praise come while the player looks.</summary>
    void Celebrate(MatchObjectDefinition definition, string victoryTextKey, float zoom, bool isNamed)
    {
        const float FirstPraise = 5, SecondPraise = 6.5f, LastPraise = 8; // seconds
        if (isNamed) SetLabel(definition.Name);
        CameraManager.Instance.SetFollowTarget(this, useGlide: true);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        cinematics.TryStartCinematic(CameraManager.Instance.Position2D, zoom: zoom);
        cinematics.EndCinematic(delay: 1.5f);
        FloatingText.CreateInfoText(ScriptLocalization.Get(victoryTextKey), InfoTextColorID.Yellow, this);

        var place = DrawnCenter;
        foreach (float seconds in new[] { FirstPraise, SecondPraise, LastPraise })
            Globals.WaitThenDo(seconds, () => FloatingText.CreateCelebrationText(place), abortIfSceneChanges: true);
        Globals.WaitThenDo(LastPraise, () => { if (this) AttachParticles("ParticleRoot_ShopBuyImpact"); }, abortIfSceneChanges: true);
    }

    /// <summary>On a day of merging, each group of three gives one more. Fives have their own.</summary>
    void Update_Matching_ExtraMergeBuffDrop(DrawnObject result)
    {
        bool isMeant = Game.InAHomeArea && !result.IsAMonster && !result.HasCategory(CategoryID.LimitMergeEgg)
            && Component_Plume_UI_BuffMonitor.IsCelebrating(CelebrationBuff.CrazyMerge);
        if (!isMeant) return;
        LootOrb? parcel = null;
        for (int i = m_matchTally.Outputs - 2 * m_matchTally.GroupsOfFive; i > 0; i--)
        {
            var more = CreateOutput(result.Definition.PrefabName, parcel);
            if (!more) continue;
            if (!parcel) parcel = more.SceneObject.Get<LootOrb>();
            TellOfGift(more);
        }
    }

    static void TellOfGift(DrawnObject gift) =>
        FloatingText.CreateInfoText(ScriptLocalization.Get("UI/MergeTips/BirthdayMerge3"), InfoTextColorID.Yellow, gift);

    /// <summary>Who has just merged creatures may be offered more of the kind; one offer at a time.</summary>
    void TryOfferCreaturePack(DrawnObject result, bool hasMergedFive)
    {
        const int EnoughPower = 14;
        string made = result.Definition.PrefabName;
        bool isMeant = Game.InAHomeArea && m_matchInputs is MonsterDefinition { ChainPosition: >= 2 and <= 4 }
            && TotalDragonPower + result.Definition.DragonPower >= EnoughPower
            && !CommonUISystem.IsResourcePackInUIQueue && UIPanel_ResourcePack.CheckMeetConditions(made);
        if (!isMeant) return;
        UIManager.Instance.ShowInPatience(hasPrice: true, static () => !CommonUISystem.IsResourcePackInUIQueue, () =>
        {
            CommonUISystem.IsResourcePackInUIQueue = true;
            UIPanel_ResourcePack.Open(made, hasMergedFive);
        });
    }

    void SetLeafBuildAlpha(float alpha)
    {
        foreach (var picture in m_root.GetAll<Picture>(inactive: true)) picture.Alpha = alpha;
    }
}

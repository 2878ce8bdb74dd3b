namespace Corvalis.Brambleton;

/// <summary>What may follow a merge: a closer look, a gift of the day.</summary>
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

    /// <summary>The camera goes there, and three more words of praise come while the player looks.</summary>
    void Celebrate(MatchObjectDefinition definition, string victoryTextKey, float zoom, bool isNamed)
    {
        const float FirstPraise = 5, SecondPraise = 6.5f, LastPraise = 8; // seconds
        if (isNamed) SetLabel(definition.m_locKey_Name);
        CameraManager.Instance.SetFollowTarget(this, useGlide: true);
        var cinematics = InLevel_UIEventHandler.Instance.QVCinematicController;
        if (cinematics.TryStartCinematic(CameraManager.Instance.Position2D, zoom: zoom)) cinematics.EndCinematic(delay: 1.5f);
        FloatingText.CreateInfoText(ScriptLocalization.Get(victoryTextKey), InfoTextColorID.Yellow, this);

        var place = DrawnCenter;
        foreach (float seconds in new[] { FirstPraise, SecondPraise, LastPraise })
            Globals.WaitThenDo(seconds, () => FloatingText.CreateCelebrationText(place), abortIfSceneChanges: true);
        Globals.WaitThenDo(LastPraise, () => { if (this) AttachParticles("ParticleRoot_ShopBuyImpact"); }, abortIfSceneChanges: true);
    }

    /// <summary>On a day of merging, each group of three gives one more. Fives have their own. But large things still take many, and money isn't made of money:
    /// else an hour would be enough for all there is.</summary>
    void Update_Matching_ExtraMergeBuffDrop(DrawnObject result)
    {
        const int LastSmallStep = 4;
        bool isMeant = Game.InAHomeArea && !result.IsAMonster && result.Definition.ChainPosition is > 0 and <= LastSmallStep && !result.HasCategory(CategoryID.LimitMergeEgg)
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
}

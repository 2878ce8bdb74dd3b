/*
 * Runs the island's pass on top of ScoredPass: which groups it draws on, which deeds bring points,
 * and what its prizes turn into. The HUD button loads the data when the player arrives on the
 * island, and without data the pass counts as not there. Deeds come in through OnGain into
 * CategoryBasedGoalAction, or by direct calls of OnDug and OnMineBuilt, and each way checks IsOpen
 * before it scores. Parse swaps prize names for what suits the player's finds, and Give hands
 * prizes over or sends them home. IslandPassOffer ties the purchase of the golden row to the same
 * instance.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>The pass of the island.</summary>
[Listens(nameof(Listen))]
public sealed class IslandBattlePassSystem() : ScoredPass(
    new(Consts.IBP_BPIndex, Consts.IBP_BPPlusIndex, Consts.IBP_BPScore, Consts.IBP_VIPBuy, Consts.IBP_Reclaim, Consts.IBP_TrackEvent,
        Consts.IBP_ItemReceived, Consts.IBP_ItemVipReceived), RemoteConfigKey.island_battlepass)
{
    /// <summary>
    /// Stays null until something asks for Instance. CategoryBasedGoalAction reads this field
    /// itself, so a deed alone does not create the pass.
    /// </summary>
    static IslandBattlePassSystem? s_instance;

    IslandBattlePassData? _data;

    public static IslandBattlePassSystem Instance => s_instance ??= new();

    /// <summary>Whether its button is on the HUD.</summary>
    public bool UIIsOpen => IsThere && VerifyServerTime(isUI: true);

    /// <summary>Whether buildings bring points just now.</summary>
    public bool IsBuildGroup => BattlePassDataGroup?.GoalType == IslandBuild;

    /// <summary>
    /// Only the presence of the key counts, not its value. The pass panel calls UpdateReclaimTime
    /// on a refresh that finds it missing.
    /// </summary>
    protected override bool HasBegun => Prefs.HasKey(Consts.IBP_Reclaim);

    protected override (List<BattlePassDataGroup> Usual, List<BattlePassDataGroup> Plus, List<BattlePassDataGroup> Former)? Groups =>
        _data is null ? null : (_data.IslandBattlePassDataGroups, _data.IslandBattlePassPlusDataGroups, _data.IslandBattlePassPlusDataGroups);

    protected override OfferButton Button => ButtonOf(static hud => hud.IslandBattlePassBtn);

    protected override string Claimed => "claim";

    protected override UICollectEffectType Star => UICollectEffectType.IslandBattlePass;

    protected override string PanelPath => UIPanel_IslandBattlePass.Path;

    protected override string ReminderPath => UIPanel_BuyIslandBP_Tips.Path;

    /// <summary>
    /// ResetDataInitState makes this false at once, so both the button's check and the scoring stop
    /// until the data is loaded again.
    /// </summary>
    bool IsThere => _data is not null && isOpenByRemoteConfig && !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1);

    /// <summary>Once in each run, when the player comes to the island.</summary>
    public void LoadIslandBattlePassData()
    {
        if (_data is not null) return;
        _data = DataAsset.Load<IslandBattlePassData>();
        ReadSettings();
        // A failed load leaves _data null, so the next call tries again and logs again.
        if (_data is null) EngineLog.Error("The island's pass has no data.");
        else if (isOpenByRemoteConfig) LoadOrReset();
    }

    /// <summary>Another save has come from the cloud: the next visit reads it.</summary>
    public void ResetDataInitState() => _data = null;

    public override bool IsOpen() => Game.InDemonIsland && IsThere && VerifyServerTime(isUI: false);

    protected override void Give(List<RewardItemSystem.RewardID> rewards, bool sendToHome)
    {
        if (!sendToHome)
        {
            RewardItemSystem.GiveReward(rewards, RewardFromType.IslandBattlePass, showTip: false, isEvent: true);
            return;
        }
        // The saved list takes a name without a count, so three of a thing make three entries.
        foreach (var reward in rewards)
            for (int i = 0; i < reward.count; i++) SaveLoad.AddItemToSavedBringHomeRewards(reward.name, BringHomeFromType.DemonIsland);
        if (Game.GoodsShipOn) GoodsShipManager.CreateFlyGoodsShip([.. rewards.SelectMany(static reward => ShipCollectData.Many(reward.name, reward.count))], default);
        UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/MiniBattlePass_RewardTip"));
    }

    /// <summary>A name may stand for something that suits what the player has found.</summary>
    protected override List<RewardItemSystem.RewardID> Parse(BattlePassDataItem item, bool isGolden) =>
    [
        .. (new RewardItemSystem.ParseRewardGroup().ParseData(isGolden ? item.vipReward : item.freeReward, GroupLibUseType.IslandBattlePass)?.groupData ?? [])
            .Select(reward => reward with { name = MatchRealRewardID(reward.name) }),
    ];

    public override void Track(string what, string value = "1") =>
        VantorSdk.TrackEvent("demonisland_bp", $"theme_id,{GetTrackEventIndexString()},{what},{value},{QVAnalyticsHelper.premiumUser}");

    string MatchRealRewardID(string name)
    {
        // A name without choices, or with an empty list, stands for itself.
        if (_data?.IslandBattlePassDataCustomRewards.GetValueOrDefault(name) is not { Count: > 0 } choices) return name;
        // The first found one in the list wins, so their order matters: of A, B and C, where B and
        // C are found, B's prize is given. If none is found it is the last one's, whose
        // ProgressPrefabName then plays no part.
        return (choices.Find(static choice => IsFound(choice.ProgressPrefabName)) ?? choices[^1]).RewardPrefabName;
    }

    /// <summary>
    /// A name without a definition gives null here, which matches neither state and so counts as
    /// not found.
    /// </summary>
    static bool IsFound(string name) => MatchObjectDefinition.Definitions.GetValueOrDefault(name)?.m_islandDiscoveryState
        is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered;

    /// <summary>Something was dug up or cleared away.</summary>
    /// <param name="energy">What it took.</param>
    public void OnDug(DrawnObject thing, int energy)
    {
        if (IsOpen() && BattlePassDataGroup is { GoalType: IslandDig, TargetCategory: CategoryID.obstacle }) AddScore(thing, IslandPassScores.OfEnergy * energy);
    }

    public void OnMineBuilt(DrawnObject mine, int stars)
    {
        // One star brings 10 points, two bring 55 and three 400; any other number brings 0.
        if (IsOpen() && BattlePassDataGroup is { GoalType: IslandBuild, TargetCategory: CategoryID.building }) AddScore(mine, IslandPassScores.OfMine(stars));
    }

    /// <summary>A merge has made something, a building is finished, or a chest is empty.</summary>
    public static void CategoryBasedGoalAction(GameActionTypeID deed, DrawnObject thing)
    {
        // Things outside a chain and the integral categories count only when they are built or
        // merged.
        bool isOfChain = thing.Definition.HasChain || thing.HasCategory(CategoryID.IntegralCategories);
        if ((isOfChain || deed is IslandBuild or Match) && s_instance?.IsOpen() == true) s_instance.Count(deed, thing);
    }

    static void Listen() => GameActionHandler.OnGain += CategoryBasedGoalAction;

    /// <summary>Nothing hatches or grows there, so each thing is what it is.</summary>
    protected override bool IsMeant(DrawnObject thing, CategoryID wanted) =>
        wanted == CategoryID.ANY || wanted != CategoryID.NONE && thing.HasCategory(wanted);

    /// <summary>
    /// The wanted category picks the table: a merge at ChainPosition 2 brings 3 points where
    /// IntegralCategories is wanted, otherwise 10, or 3 for a building.
    /// </summary>
    protected override int PointsOf(GameActionTypeID deed, DrawnObject thing, CategoryID wanted) => IslandPassScores.Of(deed, thing, wanted);
}

/// <summary>The golden row of the island's pass.</summary>
sealed class IslandPassOffer : PaidOffer
{
    public const int BillingId = 449;

    public override IEnumerable<int> BillingIds => [BillingId];

    public override bool IsTold => false;

    public override bool IsOffered => IslandBattlePassSystem.Instance.IsGoldenRowOffered;

    public override TimeSpan? TimeLeft => IslandBattlePassSystem.Instance.TimeLeft(IncludeNotice: true);

    public override void OnBought(BillingData bought)
    {
        IslandBattlePassSystem.Instance.BuySucceedCallBack();
        UIPanel_BuyIslandBP_Tips.AfterPurchase();
    }
}

using System.Globalization;
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <summary>The small pass of the home camp.</summary>
[Listens(nameof(Listen))]
public sealed partial class MiniBattlePassSystem() : ScoredPass(
    new(Consts.MBP_BPIndex, Consts.MBP_BPPlusIndex, Consts.MBP_BPScore, Consts.MBP_VIPBuy, Consts.MBP_NewReclaim, Consts.MBP_NewTrackEvent,
        Consts.MBP_ItemReceived, Consts.MBP_ItemVipReceived), RemoteConfigKey.diamond_battlepass)
{
    static MiniBattlePassSystem? s_instance;

    MiniBattlePassData? _data;
    int _unlockPower;
    bool _isForLeaves;

    /// <summary>What a pass is about. Statistics know it by this name, and the shop of the week follows it.</summary>
    public enum MiniBPType { LifeFlower, FruitTree, Elf, Chest, MagicOrb, LifeFlowerPlus, Harvest, Coin }

    public static bool Exists => s_instance is not null;

    public static MiniBattlePassSystem Instance => s_instance ??= new();

    /// <summary>The pluck with which the player may begin.</summary>
    public int SystemOpenPower { get; private set; }

    public bool SystemOpenByPower => DrawnObject.TotalDragonPower >= SystemOpenPower;

    /// <summary>Whether the player has ever begun one.</summary>
    public static bool HasOpened => Prefs.GetInt(Consts.MBP_OpenBefore) > 0;

    /// <summary>Whether he could pay for the golden row in dew when this one began. Its gifts follow that.</summary>
    public static bool VIPAffordable => Prefs.GetInt(Consts.MBP_VIPAffordable) > 0;

    /// <summary>Whether its button is on the HUD.</summary>
    public bool UIIsOpen
    {
        get
        {
            bool isKnown = Prefs.GetInt(Consts.MBP_UnlockBefore) > 0;
            if (!isKnown && _data is not null && (HasOpened || DrawnObject.TotalDragonPower >= _unlockPower)) Prefs.SetInt(Consts.MBP_UnlockBefore, 1);
            return Prefs.GetInt(Consts.MBP_UnlockBefore) > 0 && IsThere && VerifyServerTime(isUI: true);
        }
    }

    protected override bool HasBegun => HasOpened;

    protected override bool HasPlusGroups => PlusBP_Open;

    protected override (List<BattlePassDataGroup> Usual, List<BattlePassDataGroup> Plus, List<BattlePassDataGroup> Former)? Groups =>
        _data is null ? null : (_data.MiniBattlePassDataGroups, _data.MiniBattlePassPlusDataGroups, _data.MiniBattlePassFormerDataGroups);

    protected override OfferButton Button => ButtonOf(static hud => hud.MiniBattlePassBtn);

    protected override UICollectEffectType Star => UICollectEffectType.MiniBattlePass;

    protected override string PanelPath => UIPanel_MiniBattlePass.Path;

    protected override string ReminderPath => UIPanel_BuyMiniBP_Tips.Path;

    /// <summary>The store's number of the golden row.</summary>
    public int BillingId => PlusIndex == 0 && !IsNewComer ? SmallPassOffer.Plus : SmallPassOffer.Usual;

    /// <summary>A new pass, levels that can be claimed, and its last hours as long as some can still be reached.</summary>
    IEnumerable<string> News
    {
        get
        {
            yield return $"{GetMiniBPType()}";
            if (TaskFinishedButNotReceived) yield return $"level {GetLevelByScoreNow()}";
            if (!IsFinishAllTaskThisBP && TimeLeft() < HalfADay) yield return "ends";
        }
    }

    bool IsThere => _data is not null && isOpenByRemoteConfig && LevelDataManager.WasWon(Consts.LEVEL_START_1);

    /// <summary>Loads the pass as soon as the server has told its time.</summary>
    /// <param name="force">Even if it was done in this run.</param>
    public void Initialize(bool force = false)
    {
        if (_data is not null && !force) return;
        if (LocalDB.serverTimeRequestedBefore) Load();
        else LocalDB.RequestServerPDTTime(() =>
        {
            if (!LocalDB.serverTimeRequestedBefore) return;
            Load();
            Refresh();
        });
    }

    public void LoadDataAfterSyncCloud() => Initialize(force: true);

    public override bool IsOpen() => Game.InAHomeArea && HasOpened && IsThere && VerifyServerTime(isUI: false);

    public MiniBPType GetMiniBPType() => BattlePassDataGroup switch
    {
        { GoalType: Harvest } => MiniBPType.Harvest,
        { TargetCategory: CategoryID.Coins } => MiniBPType.Coin,
        { TargetCategory: CategoryID.Eggs } => MiniBPType.Elf,
        { TargetCategory: CategoryID.FruitTrees } => MiniBPType.FruitTree,
        { TargetCategory: CategoryID.LifeOrbs } => MiniBPType.MagicOrb,
        { TargetCategory: CategoryID.IntegralCategories } => MiniBPType.Chest,
        _ => PlusIndex == 0 ? MiniBPType.LifeFlowerPlus : MiniBPType.LifeFlower,
    };

    /// <summary>Whether its panel opens by itself when the player comes home: there is something to claim or to do, and he hasn't seen that today.</summary>
    public static bool ShouldPopup() => s_instance is { ReclaimReady: false } pass && pass.IsOpen()
        && UI_DailyPopupItem.IsDue(UI_DailyPopupItem.UI_DailyPopupType.UIPanelMiniBP, pass.News)
        && (!pass.IsFinishAllTaskThisBP || pass.TaskFinishedButNotReceived);

    /// <summary>The player begins his first one.</summary>
    public void Begin()
    {
        RememberPurse();
        Track("click_start");
        Prefs.SetInt(Consts.MBP_OpenBefore, 1);
        DateForm.Second.Store(Consts.MBP_NewPlayerEndTime, Now + TimeOfNewcomers);
        UpdateReclaimTime();
        Refresh();
    }

    /// <summary>In the weeks of the leaves, other prizes are paid. Whoever opens the pass sees those of today.</summary>
    public override void OnLook()
    {
        UI_DailyPopupItem.RememberSeen(UI_DailyPopupItem.UI_DailyPopupType.UIPanelMiniBP, News);
        bool isForLeaves = IsLeafActivityNow();
        if (isForLeaves == _isForLeaves) return;
        _isForLeaves = isForLeaves;
        ParseRewards();
    }

    public override void OpenReminder()
    {
        base.OpenReminder();
        Track("fulllevel_purchasevip");
    }

    public override void BuySucceedCallBack()
    {
        bool isReminded = UIManager.Exists && UIManager.GetUIByPrefabName(ReminderPath);
        base.BuySucceedCallBack();
        if (isReminded) Track("fulllevel_purchase");
    }

    protected override void OnBegun()
    {
        foreach (string done in (string[])[Consts.MBP_LeafTrackEvent, Consts.MBP_GiftLeftPurchased, Consts.MBP_GiftRightPurchased])
            Prefs.SetInt(done, 0);
        RememberPurse();
        CommonUISystem.Instance.mainPanel.BillingGroupBtn.DiamondShopBtn.BeginSeason();
    }

    protected override void Give(List<RewardItemSystem.RewardID> rewards, bool sendToHome) =>
        RewardItemSystem.GiveReward(rewards, RewardFromType.MiniBattlePass, showTip: false);

    protected override List<RewardItemSystem.RewardID> Parse(BattlePassDataItem item, bool isGolden)
    {
        string usual = isGolden ? item.vipReward : item.freeReward, leaves = isGolden ? item.leafVipReward : item.leafFreeReward;
        bool isForLeaves = _isForLeaves && !FogMap.IsLeafFogGone && Feature.Season is not null; // they may be over since he has looked
        return new RewardItemSystem.ParseRewardGroup().ParseData(isForLeaves && leaves != "" ? leaves : usual, GroupLibUseType.MiniBattlePass)?.groupData ?? [];
    }

    public override void Track(string what, string value = "1") =>
        VantorSdk.TrackEvent("gems_battlepass", $"{what},{value},gems_battlepass_id,{GetMiniBPType()}{(IsNewComer ? "_NewComer" : "")},{QVAnalyticsHelper.premiumUser}");

    void RememberPurse() => Prefs.SetInt(Consts.MBP_VIPAffordable, BattlePassDataGroup is { VIPCost: var cost } && Currencies.CanAfford(CurrencyID.Premium, cost) ? 1 : 0);

    bool IsLeafActivityNow()
    {
        bool isOver = FogMap.IsLeafFogGone;
        if (Prefs.GetInt(Consts.MBP_LeafTrackEvent) == 0)
        {
            Track("leafmap_complete", $"{isOver}");
            Prefs.SetInt(Consts.MBP_LeafTrackEvent, 1);
        }
        return !isOver && Feature.Season is not null;
    }

    void Load()
    {
        _data = DataAsset.Load<MiniBattlePassData>();
        if (_data is null)
        {
            EngineLog.Error("The small pass has no data.");
            return;
        }
        var settings = ReadSettings();
        (_unlockPower, SystemOpenPower) = (NumberOf("unlock_power", 50), NumberOf("open_power", 110));
        if (isOpenByRemoteConfig) LoadOrReset();

        int NumberOf(string name, int fallback) => int.TryParse(settings?[name]?.ToString(), CultureInfo.InvariantCulture, out int number) ? number : fallback;
    }

    /// <summary>A merge has made something, a harvest has brought it, or a chest is empty.</summary>
    public static void CategoryBasedGoalAction(GameActionTypeID deed, DrawnObject thing)
    {
        bool isOfChain = thing.Definition.HasChain || thing.Definition.IsEgg || thing.HasCategory(CategoryID.IntegralCategories);
        if ((isOfChain || deed == Harvest) && s_instance?.IsOpen() == true) s_instance.Count(deed, thing);
    }

    static void Listen() => GameActionHandler.OnGain += CategoryBasedGoalAction;

    protected override int PointsOf(GameActionTypeID deed, DrawnObject thing, CategoryID wanted) => SmallPassScores.Of(deed, thing, wanted);
}

/// <summary>The golden row of the small pass.</summary>
sealed class SmallPassOffer : PaidOffer
{
    public const int Usual = 422, Plus = 438;

    public override IEnumerable<int> BillingIds => [Usual, Plus];

    public override bool IsTold => false;

    public override bool IsOffered => MiniBattlePassSystem.Instance.IsGoldenRowOffered;

    public override TimeSpan? TimeLeft => MiniBattlePassSystem.Instance.TimeLeft(IncludeNotice: true);

    public override void OnBought(BillingData bought)
    {
        MiniBattlePassSystem.Instance.BuySucceedCallBack();
        UIPanel_BuyMiniBP_Tips.AfterPurchase();
    }
}

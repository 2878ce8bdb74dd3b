/*
 * Sells three sets of rewards for a limited time, with a button, a window and the handling of the
 * purchase. InitData reads the sets and the duration from the remote settings, and
 * ActivePopupCheck stores the start time and shows the button. Left is worked out from that start
 * and the duration, and it drives both the countdown and IsOffered. A purchase ends the offer by
 * overwriting the start time. The position of a set links its rewards, its card and its number in
 * EnergyGifts.Ids, so these must keep the same order.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Hours without a nap, for a few hours. The store has no price for them yet, so the button waits.</summary>
public sealed class UI_EnergyGift_Btn() : OfferButton(order: 80, "1f375", "HUD/Awake")
{
    bool dataHasInit;
    /// <summary>
    /// Stays zero until Parse finds a valid time, and at zero IsOpen is false.
    /// </summary>
    TimeSpan _duration;

    /// <summary>Three sets.</summary>
    public List<RewardItemSystem.RewardGroup> RewardGroups { get; private set; } = [];

    protected override TimeSpan? TimeLeft => Left;

    /// <summary>
    /// A start 600 seconds ago and a duration of 7200 leave 6600. With no stored start the sum
    /// begins at the earliest DateTime, so the result is far below zero and nothing is offered.
    /// </summary>
    public TimeSpan Left => (DateForm.Second.Past(Consts.EG_LastTime, Clock.LocalDate) ?? default) + _duration - Clock.LocalDate;

    public void InitData()
    {
        // The flag is set before the settings are read, so a failed read isn't tried again: the
        // sets stay empty and the duration zero.
        if (dataHasInit) return;
        dataHasInit = true;
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.elf_life_shop, ForceRequst: true) is JsonObject settings) RewardGroups = Parse(settings);
        else EngineLog.Error("没值啊");
    }

    public bool IsOpen()
    {
        // The duration is known only after the settings are read, so this must come before the
        // test.
        InitData();
        return _duration > TimeSpan.Zero && LevelDataManager.WasWon(Consts.LEVEL_START_1);
    }

    /// <summary>The clock begins when the button comes.</summary>
    public void ActivePopupCheck()
    {
        bool isOpen = Game.InAHomeArea && IsOpen();
        // The start is stored only when the button is to be shown; a visit elsewhere, or before
        // the level is won, doesn't touch it.
        if (isOpen) DateForm.Second.Store(Consts.EG_LastTime, Clock.LocalDate);
        SceneObject.Active = isOpen;
    }

    public override void CheckStatus() => SceneObject.Active = false;

    public override void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(UIPanel_EnergyGift.Path, UILayer.Normal);

    /// <summary>
    /// The same index picks number and rewards: set 1 is billed as -36 with the second group.
    /// Callers check HasGoods first, as a missing set would throw.
    /// </summary>
    public BillingData GoodsOf(int set) => Offer.Pack(EnergyGifts.Ids[set], RewardGroups[set].groupData);

    /// <summary>
    /// Returns the sets in the order of the settings and also fills _duration. The entry called
    /// time holds seconds: 7200 gives two hours, and a negative number gives zero. Any other entry
    /// is read as a set.
    /// </summary>
    List<RewardItemSystem.RewardGroup> Parse(JsonObject settings)
    {
        List<RewardItemSystem.RewardGroup> sets = [];
        foreach (var (name, value) in settings)
            if (name != "time") sets.Add(Offer.Read($"{value}", GroupLibUseType.EnergyGift));
            else if (int.TryParse($"{value}", CultureInfo.InvariantCulture, out int seconds)) _duration = TimeSpan.FromSeconds(Math.Max(0, seconds));
            else EngineLog.Error("体力计费点 时间解析失败 已设置为0");
        return sets;
    }
}

/// <summary>What comes of them: one was enough.</summary>
public sealed class EnergyGifts : PaidOffer
{
    const string TimeOver = "19010101000000";

    /// <summary>In their order. The store doesn't know these numbers yet.</summary>
    public static int[] Ids => [-35, -36, -37];

    public override IEnumerable<int> BillingIds => Ids;

    public override void OnBought(BillingData bought)
    {
        // With a start so long ago, Left is negative and IsOffered false, so no separate mark for
        // a finished offer is needed.
        Prefs.SetString(Consts.EG_LastTime, TimeOver);
        // The var pattern matches even null; it is the test of panel after it that decides whether
        // there is a window to close.
        if (UIManager.GetUIByPrefabName(UIPanel_EnergyGift.Path) is var panel && panel) UIManager.Instance.CloseUIPanel(panel, firstUIShowTween: false);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EnergyGift_Btn EnergyGiftBtn { get; } = new();
}

/// <summary>Three pots, side by side.</summary>
[Panel(Path)]
public sealed class UIPanel_EnergyGift : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_EnergyGift";

    const int Sets = 3, ThingsInASet = 3;

    readonly UICard[] _cards = new UICard[Sets];
    readonly UIPrice[] _prices = new UIPrice[Sets];
    readonly UIPrize[] _pots = new UIPrize[Sets];
    readonly Row[] _others = new Row[Sets];

    public UIPanel_EnergyGift()
    {
        for (int i = 0; i < Sets; i++)
        {
            // Each button needs its own copy: the lambda would share i, which is 3 by the time
            // anybody taps.
            int set = i;
            _cards[i] = new(_pots[i] = new(190), _prices[i] = new(() => Event_Buy(set)), 400, 600, more: _others[i] = Row(Near)) { Tone = Yellow };
        }
        Window("HUD/Awake", 1400, close: Event_OnConfirm, isFeast: true, content: Column(Far,
            Row(Gap, [.. _cards]), new UICountdown(static () => (long)Button.Left.TotalSeconds, "UI/Offer/Ends")));
    }

    protected override bool IsOffered => Button.Left > TimeSpan.Zero;

    static UI_EnergyGift_Btn Button => CommonUISystem.Instance.mainPanel.EnergyGiftBtn;

    /// <summary>
    /// Exactly three sets, none empty: OnRefresh relies on this when it takes rewards[0] and
    /// indexes the sets by card.
    /// </summary>
    static bool HasGoods => Button.RewardGroups.Count == Sets && Button.RewardGroups.TrueForAll(static set => set.groupData.Count > 0);

    public override void OnRefresh()
    {
        // Makes sure the settings are read before HasGoods looks at them; it does nothing if they
        // have been.
        Button.InitData();
        if (!HasGoods)
        {
            EngineLog.Error("EnergyGift 数据出错 物品奖励不符合");
            return;
        }
        for (int i = 0; i < Sets; i++)
        {
            var rewards = Button.RewardGroups[i].groupData;
            _cards[i].Title.Text = Terms.Find("Obj/Name/UnlimitedElfEnergy");
            _pots[i].Show(rewards[0]);
            _others[i].Clear();
            if (rewards.Count > ThingsInASet) EngineLog.Error("? EnergyGift 下发数据出错 第四个物品");
            // The first reward is already in the pot, so this row gets the second and third. A
            // fourth is logged above and not drawn.
            foreach (var reward in rewards.Take(ThingsInASet).Skip(1)) _others[i].Add(new UIPrize(108).Show(reward));
            _prices[i].AskMoney(Offer.PriceOf(Button.GoodsOf(i).billingId));
        }
    }

    static void Event_Buy(int set)
    {
        if (HasGoods) Billing.PayWithPayload(Button.GoodsOf(set));
    }
}

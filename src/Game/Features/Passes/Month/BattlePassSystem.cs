namespace Corvalis.Brambleton;

/// <summary>The way into the pass of the month.</summary>
public static class BattlePassSystem
{
    /// <summary>With fewer left, nobody can be won any more.</summary>
    const int FewestDays = 3;

    /// <summary>Null while it isn't open.</summary>
    public static UIPanel_BattlePass? uiPanel_BattlePass =>
        UIManager.Exists ? UIManager.GetUIByPrefabName(UIPanel_BattlePass.Path) as UIPanel_BattlePass : null;

    /// <summary>"The month of Night Post".</summary>
    public static string SeasonName => Terms.Say("OtherSystem/BattlePass/Season/Name", BattlePassActivity.GetRewardPayGoodDragon() is { } best ? Terms.Find(best.m_locKey_Chain) : "");

    /// <summary>Something about the pass has changed: whatever shows it looks again.</summary>
    public static void Refresh()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.BattlePassBar.RefreshRewardItemState();
        var panel = uiPanel_BattlePass;
        if (panel) panel.RefreshData();
    }

    /// <summary>How near a prize of a level is.</summary>
    /// <param name="isGolden">Golden ones are locked as long as the golden pass isn't bought.</param>
    /// <param name="reached">The level up to which the player has seen them open.</param>
    public static PrizeState JudgeLevelRewardCanCollect(int level, bool isGolden, int reached)
    {
        if (isGolden && !BattlePassActivity.IsPayGoldPass) return PrizeState.Locked;
        if (reached < level) return PrizeState.Coming;
        bool isTaken = isGolden ? BattlePassActivity.GetReceivePayState(level) : BattlePassActivity.GetReceiveNormalState(level);
        return isTaken ? PrizeState.Taken : PrizeState.Ready;
    }

    /// <summary>Opens the pass. One whose month is over pays what it owes before it goes.</summary>
    public static void ClickBattlePassBtn()
    {
        CompetitionSeason.CheckReclaim();
        UIManager.Instance.OpenUIPanel(UIPanel_BattlePass.Path, UILayer.Normal);
    }

    /// <summary>The great pass has brought levels: what the last of them pays comes first, then the pass opens them all. Whoever had all of them before may have nothing to fetch.</summary>
    public static void ShowNewLevels()
    {
        if (!uiPanel_BattlePass) ClickBattlePassBtn();
        if (BattlePassActivity.CanReceiveCount(countVIP: true) > 0) UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ShowReward.Path, UILayer.PopupNear);
    }

    /// <summary>Asks the store for the golden pass.</summary>
    public static void BuyGoldPass()
    {
        if (BattlePassActivity.IsPayGoldPass) Toast.ShowTip("TaskResult/AlreadyPay", InfoTextColorID.Blue, TextTypeID.LocKey);
        else if (PremiumCurrencyPackDefinition.GetBattlePassDefinition() is { } pack) Billing.TryMakePurchase(pack);
    }

    /// <summary>Asks the store for the great pass.</summary>
    public static void BuyGreatPass()
    {
        if (BattlePassActivity.IsPayGoldPass_VIP) Toast.ShowTip("TaskResult/AlreadyPay", InfoTextColorID.Blue, TextTypeID.LocKey);
        else Billing.PayWithPayload(new(MonthlyPassOffer.GreatPass));
    }

    /// <summary>What the player doesn't know yet: who can be won now, and what the last level pays. The panels change the flags when they have been seen.</summary>
    internal static IEnumerable<Turn> Greetings => [Introduction, Reward];

    /// <summary>Whoever comes home when the month is over gets what is left of it.</summary>
    public static void Greet()
    {
        if (BattlePassActivity.IsOpen() && CompetitionSeason.CheckReclaim())
            Turns.Ask(new(Moment.Change, ClickBattlePassBtn)
            {
                Who = UIPanel_BattlePass.Path, IsDue = CompetitionSeason.CheckReclaim, Arrives = CompetitionSeason.Settle, Debt = static () => $"{BattlePassActivity.MonthlyIndex}",
            });
    }

    static bool IsFlagged(string key, int flag) => BattlePassActivity.IsOpen() && Prefs.GetInt(key) == flag;

    internal static void ShowReward() => UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ShowReward.Path, UILayer.PopupNear);

    /// <summary>It shows what the golden pass would have, too: in the first week the prize waits behind its button.</summary>
    internal static Turn Reward => new(Moment.Gift, ShowReward)
    {
        Rank = 150, IsDue = static () => IsFlagged(Consts.BP_LevelRewardTipReady, 1) && BattlePassActivity.CanReceiveCount(countVIP: true) > 0 && (Patience.MayNamePrices || BattlePassActivity.IsPayGoldPass),
    };

    /// <summary>Tells who can be won this month.</summary>
    public static void Introduce() => UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_ElfIntroduce.Path, UILayer.PopupNear, hideOpenUI: false);

    /// <summary>Whoever has opened the pass knows. At the end of a month, it waits for the next.</summary>
    internal static Turn Introduction => new(Moment.Offer, Introduce)
    {
        Rank = 600, IsDue = static () => (Globals.EndOfMonth - Clock.LocalDate).Days >= FewestDays
            && IsFlagged(Consts.BP_NewSeasonTip, 0) && Prefs.GetInt(Consts.BP_LastOpenLevel) == 0 && !CompetitionSeason.CheckReclaim(),
    };
}

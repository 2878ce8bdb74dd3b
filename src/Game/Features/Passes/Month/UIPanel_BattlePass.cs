/*
 * Builds the monthly pass's main panel and keeps it in step with BattlePassActivity. OnRefresh
 * loads the last level seen from Prefs, builds the items and calls RefreshData, which renews the
 * texts, prices and prizes; OnShowEnd then settles a finished season or starts the level
 * animation. Much turns on _shownLevel, which can lag behind the level reached: prize states and
 * the skip price go by it until the animation or a claim brings it up. While IsUnlocking holds,
 * closing and buying are refused, whereas a claim cuts the animation short.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The pass of the month: who can be won, what is to do next, and thirty levels in a row.</summary>
[Panel(Path)]
public sealed partial class UIPanel_BattlePass : PassPanel
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BattlePass";

    /// <summary>
    /// Price in premium currency for finishing one level. The button, the dialog, the payment and
    /// the spending record share it, so they agree.
    /// </summary>
    const int CurrentCost = 30;

    /// <summary>A dozing sun.</summary>
    const string AllDone = "Life_Orb_5_Root";

    readonly UILabel seasonLabel;
    readonly Component_Plume_DrawnObjectIcon monsterContainer = new(170);
    readonly UILabel seasonName = Label("", Lead);
    readonly UILabel VipIconRoot = Label("", Lead, White, Violet.Edge);
    /// <summary>
    /// Stands at 0 once the season is ready to be settled, and also while no end time is known.
    /// </summary>
    readonly UICountdown seasonRemainTime = new(static () => CompetitionSeason.ReclaimReady ? 0 : CompetitionSeason.SeasonEndTime?.SecondsLeft ?? 0);
    /// <summary>
    /// In the order speed, energy, capacity, which the icons in the constructor and ShowBuffs rely
    /// on.
    /// </summary>
    readonly UIProgress[] buffSliderArray = [Buff(), Buff(), Buff()];
    readonly UIButton activeGoldPassBtn;
    readonly UIPrice SkipBtn;
    readonly UILabel battlePassLevel = Label("", Title, White, Tokens.Ink);
    readonly Component_Plume_DrawnObjectIcon _task = new(92);
    readonly UI_BattlePassDLC battlePassDlc;

    /// <summary>
    /// Makes the offers up front, because the base constructor and battlePassDlc must get the same
    /// object.
    /// </summary>
    public UIPanel_BattlePass() : this(new()) { }

    UIPanel_BattlePass(UI_BattlePassDLC offers) : base(offers, SeenCards * UI_BattlePassItem.Width)
    {
        battlePassDlc = offers;
        string[] buffs = ["1f4a8", "1f375", "1f4aa"];
        monsterContainer.Tapped = BattlePassSystem.Introduce;
        var season = Column(Near,
            Over(Over(new UISun(196), .5f, .5f, monsterContainer), 1, .14f, Round(Violet, VipIconRoot, Event_LevelReward, 64)), seasonName,
            Row(Near, seasonRemainTime, Round(Blue, "?", Event_HelpClicked, 56)),
            Wide(Column(6, [.. buffSliderArray.Select((bar, i) => Wide(Row(Near, Icon(buffs[i], 44, 3), Fill(bar))))])),
            activeGoldPassBtn = Button(Yellow, "UI/Pass/Gold", ClickActiveGoldPassBtn, Side - 48, "1f3ab~200"));
        var task = Row(Near, Over(new UISlot("2600-fe0f", 92), .5f, .5f, battlePassLevel), _task);
        SkipBtn = new(Event_BuyLevel, 150, 72);
        seasonLabel = Lay(season, task, SkipBtn, TagsOver(scrollView), ClickCloseBattlePassBtn);
        ShipSetting = new() { homeShipPos = ShipPlace(.9f, .86f), closeToCollectToShipImmediately = false };
    }

    protected override int LevelCount => BattlePassData.LEVEL_MAX;

    protected override int FirstSeenLevel
    {
        // The first opened level with a prize ready in either row, so unclaimed prizes come into
        // view; failing that, the next level. With 7 levels opened and only level 3 unclaimed it
        // is 3; with all claimed it is 8.
        get
        {
            for (int level = 1; level <= _shownLevel; level++)
                if (StateOf(level, isGolden: false) == PrizeState.Ready || StateOf(level, isGolden: true) == PrizeState.Ready) return level;
            return NextLevel;
        }
    }

    /// <summary>
    /// One past the level reached, held at LEVEL_MAX so that the last level doesn't point to one
    /// that doesn't exist.
    /// </summary>
    static int NextLevel => Math.Min(BattlePassActivity.GetCurrentLevel() + 1, BattlePassData.LEVEL_MAX);

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _shownLevel = Prefs.GetInt(Consts.BP_LastOpenLevel);
        seasonLabel.Text = BattlePassSystem.SeasonName;
        // The name comes from the drawn object, so it is set only when the month has a creature
        // and Show succeeded.
        if (BattlePassMonth.GetCustomOsso(BattlePassActivity.MonthlyIndex) is { } creature && monsterContainer.Show(creature))
            seasonName.Text = monsterContainer.DrawnObj!.Definition.Name;
        // RefreshData returns at once while there are no items, so they are built first.
        Build();
        RefreshData();
    }

    /// <summary>Shows what has changed.</summary>
    public void RefreshData()
    {
        // While the season settles, the display stands still, although the claims and the new
        // season change the data beneath it.
        if (_isSettling || Items.Count == 0) return;
        // Null means that no level is left: then the picture is AllDone, the text says so and the
        // skip price is hidden.
        var next = BattlePassActivity.NextLevelData;
        string picture = next?.IconPrefab ?? AllDone;
        if (_task.PrefabNameOfDrawnObject != picture) _task.Show(picture);
        battlePassLevel.Text = LeftTagLabel.Text = $"{NextLevel}";
        battlePassTask.Text = next is null
            ? Terms.Find("UI/Battlepass/taskover")
            : Terms.Say(IsToWakeLevels(next) ? "UI/Pass/Task/LandAway" : next.levelTasklocKeyText, next.levelTimesToComplete);
        (battlePassProgressSlider.Value, battlePassProgressSlider.Text) = (BattlePassActivity.Progress, BattlePassActivity.ProgressWords);
        // A level is for sale only when the opened levels have caught up with those reached, so
        // the price never stands beside levels still to open.
        SkipBtn.SceneObject.Active = next is not null && _shownLevel == BattlePassActivity.GetCurrentLevel();
        SkipBtn.Ask(CurrencyID.Premium, CurrentCost);
        VipIconRoot.Text = $"{BattlePassActivity.VipLevel}";
        activeGoldPassBtn.Text = Terms.Find(BattlePassActivity.IsPayGoldPass ? "UI/Btn/Active" : "UI/Pass/Gold");
        ShowBuffs();
        RefreshItems();
        battlePassDlc.SetInfo();
    }

    /// <summary>Where all of his home is awake, land still sleeps up the hill.</summary>
    static bool IsToWakeLevels(BattlePassData task) =>
        task.levelTaskType == GameActionTypeID.HealLandCell && Game.InAHomeArea && Board.Instance.IsAllLandHealed_ExcludingFoggedPremium();

    /// <summary>
    /// EndSeason begins the next season while this panel stays open a little longer; _isSettling
    /// keeps the new season's levels from being animated in it.
    /// </summary>
    public override void OnShowEnd()
    {
        if (CompetitionSeason.ReclaimReady) Settle();
        else if (!_isSettling) PlayItemLevelUpgrade();
    }

    public void ClickCloseBattlePassBtn()
    {
        if (!IsUnlocking) UIManager.Instance.CloseUIPanel(this);
    }

    /// <summary>
    /// UIPanel_BattlePass_LevelReward calls this too, so these checks cover both ways to the
    /// purchase. Who can't spend gets a dialog instead.
    /// </summary>
    public void ClickActiveGoldPassBtn()
    {
        if (IsUnlocking) return;
        if (Game.CanMakePurchase) UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_Purchase.Path);
        else UIManager.Show(ModalDialogDefinition.Presets.NoSpending(), uiLayer: UILayer.PopupFront);
    }

    /// <summary>Gives all that is due, and lets it fly into the post boat.</summary>
    public override void ReceiveAllUnlockedReward() => FlyToShip(RewardFromType.BigBattlePass, BattlePassActivity.ReceiveAllUnlockedReward());

    /// <summary>
    /// Makes one level's card from both prizes, their states and the share done: 1 for an opened
    /// level, the progress for the next, 0 beyond.
    /// </summary>
    protected override PassStep StepOf(int level)
    {
        var (gold, free) = (BattlePassActivity.GetRewardPay(level)!, BattlePassActivity.GetRewardNormal(level)!);
        // The next level shows progress only when all reached levels are opened. With 5 reached
        // and 3 opened, levels 4 to 6 stand at 0. The floor of .01 sets a level just begun apart
        // from those not yet in turn.
        bool isNext = level == BattlePassActivity.GetCurrentLevel() + 1 && level == _shownLevel + 1;
        return new([(gold.PrefabName, gold.Num)], StateOf(level, isGolden: true), (free.PrefabName, free.Num), StateOf(level, isGolden: false),
            level <= _shownLevel ? 1 : isNext ? MathF.Max(BattlePassActivity.Progress, .01f) : 0);
    }

    /// <summary>Whoever takes a prize while levels still open has seen enough of that. Without the post boat, each one is fetched by itself.</summary>
    protected override void Claim(int level, bool isGolden)
    {
        // Skipping brings _shownLevel up to the level reached before anything is given. With the
        // post boat on, level and isGolden don't matter, as one tap claims all that is due.
        if (IsUnlocking) SkipUnlocking();
        if (Game.GoodsShipOn) ReceiveAllUnlockedReward();
        else BattlePassActivity.Receive(level, isGolden);
    }

    /// <summary>
    /// Passes _shownLevel and not the level reached, so a prize's state goes by what has opened on
    /// screen.
    /// </summary>
    PrizeState StateOf(int level, bool isGolden) => BattlePassSystem.JudgeLevelRewardCanCollect(level, isGolden, _shownLevel);

    /// <summary>
    /// A buff's bar is either empty or full, and its text holds the size: 20 gives a full bar and
    /// "+20%". At 0 the first bar reads as inactive, while the other two name the great pass.
    /// </summary>
    void ShowBuffs()
    {
        var (speed, energy, capacity) = BattlePassActivity.GetCurrentBuffInfo();
        int[] percents = [speed, energy, capacity];
        for (int i = 0; i < percents.Length; i++)
            (buffSliderArray[i].Value, buffSliderArray[i].Text) =
                percents[i] == 0 ? (0, Terms.Find(i == 0 ? "OtherSystem/BattlePass/Inactive" : "UI/Pass/Great")) : (1, $"+{percents[i]}%");
    }

    void Event_HelpClicked() => UIManager.Instance.OpenUIPanel(UIPanel_GoalBattlePassInfo.Path, UILayer.PopupFront, hideOpenUI: false);

    void Event_LevelReward()
    {
        if (!IsUnlocking) UIManager.Instance.OpenUIPanel(UIPanel_BattlePass_LevelReward.Path);
    }

    /// <summary>Whoever is in a hurry pays for the level that he is working on.</summary>
    void Event_BuyLevel()
    {
        // Nothing is paid here; CompletePurchase is handed to the dialog as its callback.
        if (!IsUnlocking) UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("UI/Battlepass/BuyLevel/Title"), Terms.Say("UI/Battlepass/BuyLevel/Tips", CurrentCost),
            CurrencyID.Premium, CurrentCost, obscureScreen: true, focalObject: null, showSpinningRaysForFocalObject: false, CompletePurchase, eventCancelled: null));
    }

    static void CompletePurchase()
    {
        // Asked again here, since the data may have changed while the dialog stood open; with no
        // level left, nothing is paid.
        if (BattlePassActivity.NextLevelData is null) return;
        // The level is completed and the spending recorded inside the callback of Deal.Buy, which
        // ties both to the payment. If it returns false, the player is told what he can't afford.
        bool isPaid = Deal.Buy(CurrencyID.Premium, CurrentCost, EnumEconSpendType.UNLOCK, static () =>
        {
            BattlePassActivity.ForceComplete();
            LocalDB.UpdateGemSpendInOneDay(GemSpendTo.SkipBattlePassLevel, CurrentCost);
        });
        if (!isPaid) Currencies.CanAffordOrTip(CurrencyID.Premium, CurrentCost, useInfoText: true);
    }

    static UIProgress Buff() => Progress(Yellow, 200, 36);
}

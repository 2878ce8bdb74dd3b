/*
 * Shows a level, a challenge or a home in one window and lets the player enter from there.
 * InitFromDefinition decides whether the window stands aside, then ShowForLevel stores the level
 * and fills the widgets from it. The same widgets serve each kind of level, so every path must
 * also switch off what an earlier one may have left visible. OnUpdate keeps the price and the
 * position current, while taps on the tallies and the progress bar open explanations.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Before a level: what wins it, what it brings, how well the player has done it, and what the way there costs.</summary>
[Panel(LevelInfoModalDialogDefinition.Path)]
public sealed partial class Component_Plume_LevelInfoPanel : PopupUIBase, IModalDialog
{
    const float MostUsualSize = 150, Width = 860;

    readonly UILabel Label_LevelName;

    /// <summary>What wins it, and how far he has come with that. At home nobody wins.</summary>
    readonly Widget _about;

    readonly UIPrize LevelWinGoal = new(MostUsualSize);
    readonly UILabel _name = Label("", Lead);
    readonly UILabel _goal = Label("", Body, Soft);
    readonly UIStars _stars = new(52);
    readonly UILabel _starsLeft = Label("UI/Win/Stars", Small, Soft);
    readonly Widget StandardUI;
    readonly Component_Plume_ChallengeUIHolder_v2 ChallengeLevelUI_v2 = new();
    readonly UIPrize[] EggDrawnObjectIcons = [new(116), new(116), new(116)];
    readonly UILabel[] EggRarityLabels = [Label("", Small), Label("", Small), Label("", Small)];

    /// <summary>No later win brings all of them.</summary>
    readonly UILabel Obj_LabelRewards = Label("UI/Level/Perhaps", Small, Soft);

    readonly UILabel Obj_LabelBestDragons = Label("UI/Level/MostPluck", Small, Soft);

    /// <summary>The suitcase of a win; pale while there is no room for another.</summary>
    readonly UIPrize VictoryChestIcon = new(116);

    /// <summary>A lucky winner gets a larger one, which takes longer.</summary>
    readonly UILabel VictoryChestTimeStamp = Text(size: Small);

    /// <summary>As high as what is said over the prizes. A suitcase without words below it stands in line with them.</summary>
    readonly Widget _overChest = Space(30);

    /// <summary>
    /// Holds the time stamp at a fixed width; ShowChest switches this holder, not the label inside
    /// it.
    /// </summary>
    readonly Widget _time;
    readonly UILabel _noRoom = Text("", Small, Soft);

    readonly UILabel NoneLevelRewardsTitle2 = Label("UI/Level/NoRewards", Small, Soft);
    readonly Row _bests;
    readonly UITally Label_BestTime = new("23f1-fe0f", 190, 56);
    readonly UITally Label_HighScore = new("1f3c5", 190, 56);
    readonly Widget Slot3Container;
    readonly UIPrize DrawnIcon3 = new(84);
    readonly UIProgress Slot3ProgressSlider = Progress(Yellow, 420, 44);
    readonly UILabel _winsLeft = Text(size: Small, left: true);
    readonly UILabel Label_PlayButtonText = Label("", Title, White, Green.Edge);
    readonly UILabel Label_EnergyCost = Label("", Title, White, Green.Edge);
    readonly Widget EnergySpriteObj;

    /// <summary>How much there was when the price was written.</summary>
    int _tea;

    /// <summary>
    /// Blank rather than null, so that the members that read it work before a level has been shown.
    /// </summary>
    LevelData m_currentLevelData = new();

    /// <summary>
    /// The order matters: Slot3Container must exist before StandardUI takes it in, and StandardUI
    /// before the window does. _time, _bests and _about are assigned in the middle of the layout
    /// they belong to.
    /// </summary>
    public Component_Plume_LevelInfoPanel()
    {
        Label_HighScore.Tapped = PointsClicked;
        Label_BestTime.Tapped = TimeDragonPowerClicked;
        Slot3Container = Row(Near, DrawnIcon3, Sized(Column(4, _winsLeft, Slot3ProgressSlider), 420));
        Slot3ProgressSlider.Tapped = RewardHealProgressClicked;
        StandardUI = Column(Gap,
            Wide(Plate(Column(Near,
                Row(Gap, Column(4, Obj_LabelRewards, Obj_LabelBestDragons, Row(Gap, [.. EggDrawnObjectIcons.Zip(EggRarityLabels, Under)])), Column(4, _overChest, Under(VictoryChestIcon, _time = Sized(VictoryChestTimeStamp, 190)))),
                _noRoom, NoneLevelRewardsTitle2))),
            Slot3Container,
            _bests = Row(Gap, Label_BestTime, Label_HighScore));
        var cost = EnergySpriteObj = Row(4, Icon("1f375", 60, 3), Label_EnergyCost);
        Label_LevelName = Window("", Width, close: HidePanel, content: Column(Gap,
            _about = Wide(Row(Gap, LevelWinGoal, Fill(Column(Near, _name, _goal, _stars, _starsLeft)))),
            StandardUI, ChallengeLevelUI_v2,
            new UIButton(Green, Row(Gap, Label_PlayButtonText, cost), PlayLevelButtonClicked) { Name = "PlayBtn", Width = 420, Height = 100 }));
    }

    /// <summary>How far from the middle it stands where the map shows the level beside it.</summary>
    public static float ShiftBesideMap => (Screen.Width - Width) / 2 - 40;

    static string None => " - ";

    public override float HeightOfNotices => 320;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var wish = (LevelInfoModalDialogDefinition)definition;
        // StandAside reads from the mask whether the window belongs in the middle, so the mask has
        // to be set first.
        bgMaskContainer.Active = !wish.isBesideMap;
        StandAside();
        ShowForLevel(wish.levelData);
    }

    /// <summary>
    /// The ID must belong to a known level, as there is no fallback here for a missing one.
    /// </summary>
    public void ShowForLevel(string levelID) => ShowForLevel(LevelDataManager.LevelData[levelID]);

    public void ShowForLevel(LevelData level)
    {
        // Comes first because ShowGoal, ShowPlayButton, ShowRewards and the rest take the level
        // from this field and not as a parameter.
        m_currentLevelData = level;
        Label_LevelName.Text = level.IsAHomeArea ? Terms.Find("HUD/Camp") : Terms.Join("{0} {1}", Terms.Find("Script/GameLevel_Singular"), level.LevelIndex);
        _name.Text = level.NameOnMap;
        _about.SceneObject.Active = !level.IsAHomeArea;
        ShowGoal();
        ShowPlayButton();
        StandardUI.SceneObject.Active = !level.IsChallenge;
        ChallengeLevelUI_v2.SceneObject.Active = level.IsChallenge;
        // A challenge fills its own holder and needs nothing of the standard part, which is hidden
        // by now.
        if (level.IsChallenge)
        {
            ChallengeLevelUI_v2.Init(level);
            return;
        }
        // One tally serves two meanings: dragon power at home, best time elsewhere.
        // TimeDragonPowerClicked makes the same distinction.
        Label_BestTime.Picture = level.IsAHomeArea ? "1f525" : "23f1-fe0f";
        bool isNewcomer = !level.IsAHomeArea && !LevelDataManager.UnlockedLevelRewardsYet(); // he hears of bests and further wins once he has won
        _bests.SceneObject.Active = !isNewcomer;
        if (level.IsAHomeArea)
        {
            ShowHome();
            return;
        }
        // ShowHome may have switched it on when the panel last showed a home.
        Obj_LabelBestDragons.SceneObject.Active = false;
        ShowRewards();
        // ShowRewards has just set this from the level's progress rewards. The &= can only hide it
        // further, so it must stay after that call.
        Slot3Container.SceneObject.Active &= !isNewcomer;
        Label_BestTime.Text = level.EverCompleted ? BestTime : None;
        Label_HighScore.Text = level.EverCompleted ? $"{level.HighScore:n0}" : None;
    }

    /// <summary>
    /// Null while the panel is hidden, although the field still keeps the last level.
    /// </summary>
    public string? GetCurrentLevelID() => SceneObject.ActiveInTree ? m_currentLevelData.LevelID : null;

    public bool IsShowingFor(string levelID) => isShowUI && m_currentLevelData.LevelID == levelID;

    public int GetCost() => LevelManager.GetEnergyCost(m_currentLevelData);

    public void HidePanel() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);

    /// <summary>Home is remembered as it is now, for those who ask while the player is away.</summary>
    public void PlayLevelButtonClicked()
    {
        // Without an ID there is no level to enter.
        if (m_currentLevelData.LevelID == "") return;
        if (m_currentLevelData.IsAHomeArea)
        {
            UIManager.Instance.CloseAllUI(); // the map is opened there
            return;
        }
        // Only a player who stands at home right now can have it remembered, and it must happen
        // before he is sent off.
        if (Level.IsHomeLevel(Game.CurrentLevelID)) LocalDB.RememberHome();
        // The panel doesn't close itself here; closing is handed over as a callback along with the
        // level's ID.
        WorldMapManager.TryEnterLevelAndChargeProperEnergyCost(m_currentLevelData.LevelID, HidePanel);
    }

    /// <summary>Tea may come while he looks.</summary>
    protected override void OnUpdate()
    {
        // ShowPlayButton stores the new amount in _tea, so the button is written once for each
        // change and not on every update.
        if (_tea != Currencies.Energy) ShowPlayButton();
        // The window is put in its place only when that place has moved, so the other updates
        // leave it alone.
        if (StandAside()) PutAtRest();
    }

    /// <returns>Whether the window's shape has changed since.</returns>
    bool StandAside()
    {
        // In a window 1920 wide the shift is (1920 - 860) / 2 - 40 = 490. Half the panel is 430,
        // so its outer edge lies at 920 of 960, which leaves a margin of 40.
        var place = new Vector3(bgMaskContainer.Active ? 0 : ShiftBesideMap, 0, 0);
        if (place == defaultPos) return false;
        defaultPos = place;
        return true;
    }

    /// <summary>
    /// Shorter times are shown as one second, so a level without a time never reads as zero or
    /// less.
    /// </summary>
    string BestTime => Timer.GetDisplayString(MathF.Max(m_currentLevelData.BestTime, 1), addLeadingZeros: false);

    void ShowGoal()
    {
        var level = m_currentLevelData;
        LevelWinGoal.SceneObject.Active = level.HasWinCondition;
        if (level.HasWinCondition) LevelWinGoal.Show(level.LevelCompletion_PrefabName, level.LevelCompletion_PrefabAmount);
        var plain = level.IsChallenge ? level.Twin : level; // a challenge has its own stars over its prizes
        // A challenge may have no twin; then plain is null, which counts as not won and gives no
        // stars.
        bool isWon = plain is { EverCompleted: true };
        _goal.Text = isWon ? Terms.Say("UI/Level/Again", MatchObjectDefinition.GetDefinition(level.LevelCompletion_PrefabName)?.Name ?? "") : level.Wish;
        // The first condition also keeps a missing twin away from GetDisplayStarsNum: a challenge
        // gets past it only when its twin exists and is won.
        _stars.SceneObject.Active = (isWon || !level.IsChallenge) && LevelManager.GetDisplayStarsNum(plain) > 0;
        _stars.Won = plain?.DisplayStars ?? 0;
        _starsLeft.SceneObject.Active = !level.IsChallenge && level.DisplayStars < level.ActiveStarGoals.Count;
    }

    void ShowPlayButton()
    {
        var level = m_currentLevelData;
        int cost = GetCost();
        // Noted before anything is written, as OnUpdate compares against it to find out whether
        // the price needs new colours.
        _tea = Currencies.Energy;
        // The first match wins: a saved game offers to continue even if the level was won before,
        // and a challenge never says "play again".
        string play = Level.LevelSaveFileExists(level.LevelID) ? "Level_Continue"
            : level.IsChallenge ? "Challenge_PlayChallenge" : level.EverCompleted ? "Level_PlayAgain" : "Level_Play";
        Label_PlayButtonText.Text = Terms.Find($"Script/{play}");
        // A free level shows neither the cup nor a 0.
        EnergySpriteObj.SceneObject.Active = cost > 0;
        Label_EnergyCost.Text = $"{cost}";
        // Only the colour is replaced; size and edge stay as they were.
        Label_EnergyCost.Style = Label_EnergyCost.Style with { Color = Currencies.CanAfford(CurrencyID.Energy, cost) ? White : Red.Light };
    }

    /// <summary>The first level gives away nothing before it is won. A first win brings one thing for certain, and only that is promised.</summary>
    void ShowRewards()
    {
        // A first drop of 3 gives an empty left place, 3 in the middle and an empty right place.
        // The middle place carries the main reward in both cases, which is why the headings below
        // test rewards[1].
        var level = m_currentLevelData;
        (MatchObjectDefinition? Thing, int Count)[] rewards = level is { EverCompleted: false, FirstDropReward: { } first }
            ? [(null, 0), (first, level.FirstDropRewardCount), (null, 0)]
            : [(level.FreeReward_Chance1, 1), (level.FreeRewardEgg, 1), (level.FreeReward_Chance2, 1)];
        bool isKnown = LevelDataManager.UnlockedLevelRewardsYet();
        // Until level rewards are unlocked the prizes are shown as locked instead of being left
        // out.
        for (int i = 0; i < rewards.Length; i++) ShowReward(i, rewards[i].Thing, isKnown ? PrizeState.Coming : PrizeState.Locked, rewards[i].Count);
        NoneLevelRewardsTitle2.SceneObject.Active = rewards[1].Thing is null;
        Obj_LabelRewards.SceneObject.Active = level.EverCompleted && rewards[1].Thing is not null;
        // Has to follow the line above, because ShowChest reads whether that label is visible.
        ShowChest();
        Slot3Container.SceneObject.Active = level.HasProgressRewards;
        if (!level.HasProgressRewards) return;
        DrawnIcon3.Show(level.GetProgressRewardPrefabName(), 1);
        Slot3ProgressSlider.Value = level.GetProgressPercentToProgressReward();
        _winsLeft.Text = TellOfWins();
        // With 2 wins since the last reward and 3 still to go, the bar reads "2 / 5" and the word
        // for wins is chosen for 5.
        int wins = level.TimesWonSinceLastReward + level.WinsToNextReward;
        Slot3ProgressSlider.Text = Terms.Join("{0} / {1} {2}", level.TimesWonSinceLastReward, wins, Terms.Say("Script/Level_Wins", wins));
    }

    /// <summary>
    /// Empties the place when there is no reward. The rarity label is switched on with the icon at
    /// first, then hidden again for common things and those without a rarity.
    /// </summary>
    void ShowReward(int place, MatchObjectDefinition? reward, PrizeState state, int count = 1)
    {
        EggDrawnObjectIcons[place].SceneObject.Active = EggRarityLabels[place].SceneObject.Active = reward is not null;
        if (reward is null) return;
        EggDrawnObjectIcons[place].Show(reward.PrefabName, count, state);
        EggRarityLabels[place].SceneObject.Active = reward.Rarity is { Rareness: not RarityID.Common };
        reward.Rarity?.FormatRarityLabel(EggRarityLabels[place], reward.Rarity.Name);
    }

    void ShowChest()
    {
        // A chest needs three things: boxes unlocked, a reward egg on this level and a current
        // ExtraPrize. If one is missing, chest is null and all its widgets are hidden.
        var chest = LevelDataManager.UnlockedBoxRewardsYet() && m_currentLevelData.FreeRewardEgg is not null ? ExtraPrize.Current?.Find(m_currentLevelData, isBig: false) : null;
        bool hasRoom = ExtraPrize.Current is { HasRoom: true };
        VictoryChestIcon.SceneObject.Active = chest is not null;
        _time.SceneObject.Active = chest is not null && hasRoom;
        _noRoom.SceneObject.Active = chest is not null && !hasRoom;
        // Both labels it depends on must be settled by now: _noRoom just above, Obj_LabelRewards
        // in ShowRewards before this call.
        _overChest.SceneObject.Active = _noRoom.SceneObject.Active && Obj_LabelRewards.SceneObject.Active;
        if (chest is null) return;
        // Current can't be null here, since the chest was found through it.
        _noRoom.Text = ExtraPrize.Current!.WhyNoRoom;
        VictoryChestIcon.Show(chest.PrefabName, 1, hasRoom ? PrizeState.Coming : PrizeState.Missed);
        VictoryChestTimeStamp.Text = Terms.Say("UI/Level/UsuallyOpens", UIGlobal.GetFormatTime((long)chest.TimedUnlockSeconds));
    }

    void TimeDragonPowerClicked()
    {
        if (m_currentLevelData.IsAHomeArea) TellOfHome("DragonPower", "LevelInfo_DragonPowerIcon");
        else Tell("FastestTime", "LevelInfo_Time", BestTime);
    }

    void PointsClicked()
    {
        if (m_currentLevelData.IsAHomeArea) TellOfHome("HomeScore", "TriPhase_6_Root");
        else Tell("Points", "TriPhase_6_Root", $"{m_currentLevelData.HighScore:n0}");
    }

    void Tell(string about, string picture, string best)
    {
        // Before the first win the "None" text is chosen, whatever number was passed as best.
        string body = Terms.Say($"Script/Dialog_LevelInfo_{about}_{(m_currentLevelData.EverCompleted ? "Tally" : "None")}", best);
        Explain(Terms.Find($"Script/Dialog_LevelInfo_{about}_Title"), body, MatchObjectDefinition.GetDefinition(picture), hasRays: false);
    }

    void RewardHealProgressClicked()
    {
        if (m_currentLevelData.IsAHomeArea)
        {
            TellOfHome("HealedLand", "HomeInfo_HealLand");
            return;
        }
        Explain(Terms.Find("Script/Dialog_MultiWinReward_Progress"), TellOfWins(), ProgressReward, hasRays: true);
    }

    /// <summary>
    /// Null when the name has no definition; TellOfWins then puts an empty name into its text.
    /// </summary>
    MatchObjectDefinition? ProgressReward => MatchObjectDefinition.GetDefinition(m_currentLevelData.GetProgressRewardPrefabName());

    /// <summary>How many more bring what only several wins bring.</summary>
    string TellOfWins()
    {
        // More than 1 gives the plural text. At 1 or less it depends on the past: "First" for a
        // level never won, "Singular" for one won before.
        int wins = m_currentLevelData.WinsToNextReward;
        return Terms.Find($"Script/Dialog_MultiWinReward_Body_{(wins > 1 ? "Plural" : m_currentLevelData.TimesWon == 0 ? "First" : "Singular")}")
            .Replace("{WINSNEEDED}", $"{wins}").Replace("{REWARDNAME}", ProgressReward?.Name ?? "");
    }

    static Widget Under(Widget prize, Widget words) => Column(2, prize, words);

    /// <summary>
    /// Opens in the layer for tips and asks not to hide the panel it explains.
    /// </summary>
    static void Explain(string header, string body, MatchObjectDefinition? focus, bool hasRays) => UIManager.Show(
        ModalGeneric1ButtonDefinition.Presets.Simple1Button(header, body, Terms.Find("Script/Button_Okay"), obscureScreen: true, focus, hasRays, null),
        hideFirstUI: false, uiLayer: UILayer.Tip);
}

/// <summary>Tells about a level before the player enters it.</summary>
/// <param name="isBesideMap">It leaves room for the map, which can still be used.</param>
public sealed class LevelInfoModalDialogDefinition(LevelData levelData, bool isBesideMap = false) : ModalDialogDefinition(Path)
{
    /// <summary>
    /// The panel's attribute takes its path from here, so dialog and panel can't drift apart.
    /// </summary>
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_LevelInfo";

    public LevelData levelData { get; } = levelData;

    /// <summary>
    /// Read once, in InitFromDefinition, where it turns off the mask; from then on the mask's state
    /// stands for it.
    /// </summary>
    public bool isBesideMap { get; } = isBesideMap;
}

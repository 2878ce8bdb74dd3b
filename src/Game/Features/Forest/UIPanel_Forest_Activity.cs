using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A floor of the tall tree: four suitcases, of which one is picked. Left is what is to come, right what is in the bag and can be lost.
/// It only shows where the climb stands. However it was left, it begins there again.</summary>
[Panel(Path)]
public sealed partial class UIPanel_Forest_Activity : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Forest/UIPanel_Forest_Activity";

    const int FloorsShown = 6;
    const float SecondsToSlide = .4f;
    const string Sliding = "Slide";

    static readonly int[] Hues = [0, 150, 60, 230];

    readonly SceneObject trans_top, trans_left, trans_right;
    readonly TreeView _tree;
    readonly Row grid_LevelNums = Row(Gap);
    readonly Column grid_goalItems = Column(Near);
    readonly Grid grid_rewardItems = Grid(2, Near);
    readonly UIScroll _goals;
    readonly Surface _bag;
    readonly ForestBoxItem[] boxItemList;
    readonly UITally lab_safeCount = new("1f6e1-fe0f", 130, 64), obj_gem = new("1f4a7", 150, 64) { IsSolid = true, Tapped = PremiumShopSystem.ShowPanel };
    readonly UIRibbon _pick = Ribbon("UI/Forest/Pick", Violet, 520);

    /// <summary>Asks whether the player stays awake.</summary>
    readonly UISpeech obj_monster;
    readonly UIPrice lab_reviveCost, obj_btnVideo;
    readonly UIButton obj_btnFree;

    /// <summary>Asks whether one suitcase is enough.</summary>
    readonly UISpeech obj_openAgain;

    readonly List<ForestGoalItem> _floorsAhead = [];
    Routine? _sequence;
    bool _stands;

    public UIPanel_Forest_Activity()
    {
        boxItemList = [.. Hues.Select((hue, index) => new ForestBoxItem(hue, () => OnBoxOpenCallBack(index)))];
        lab_reviveCost = new(Click_Revive, 170);
        obj_btnVideo = new(Click_VideoRevive, 260);
        obj_btnFree = Button(Green, "UI/Forest/StayAwake", Click_FreeRevive, 300);
        obj_monster = new(Icon("1f971~265", 130, 8), 1130, "UI/Forest/Yawn", beside: Row(Gap, obj_btnVideo, lab_reviveCost, obj_btnFree));
        obj_openAgain = new(Icon("1f989", 130, 8), 1000, beside: Button(Green, "UI/Forest/GoUp", Click_Continue, 280));
        _tree = new(mainContainer, Row(0, boxItemList));
        _goals = Scroll(grid_goalItems, 500);
        (trans_top, trans_left, trans_right) = (new("Top", mainContainer), new("Left", mainContainer), new("Right", mainContainer));
        Pin(trans_top, .5f, 0, Row(Far, lab_safeCount, grid_LevelNums, Round(Blue, "?", Click_Rule, 64)));
        PinAbove(trans_left, 0, Side(Row(Near, Label("UI/Forest/Above", Lead, White, Night), Round(Blue, "?", Click_ChestRule, 48)), _goals));
        PinAbove(trans_right, 1, _bag = Side(Label("UI/Forest/Bag", Lead, White, Night),
            Column(Gap, Scroll(grid_rewardItems, 370), Button(Paper, "UI/Forest/Leave", Click_Close, 236, height: 76))));
        Pin(trans_right, 1, 0, obj_gem);
        Pin(mainContainer, .5f, .97f, Column(0, _pick, obj_monster, obj_openAgain));
    }

    static ForestRun? Run => ForestManager.Run;

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>No key leads away from a full bag.</summary>
    public override void GoBack() { }

    /// <summary>It comes back from behind a question as it was, and from anywhere else where the climb stands now.</summary>
    public override void OnShowBegin()
    {
        if (_stands) return;
        Ask(null);
        foreach (var box in boxItemList) box.Hide();
        Slide(isIn: false, 0);
        if (Run is null) return;
        ForestManager.ContinueGame();
        ShowFloor();
        _tree.Show(Run.CurForestLevel);
    }

    public override void OnShowEnd()
    {
        if (_stands) return;
        _stands = true;
        if (Run is null) Close();
        else Begin(Arrive());
    }

    public override void OnRemove() => MusicManager.Instance.StartTrack();

    protected override void OnDisabled() => _stands = false;

    /// <summary>All that stands around the suitcases.</summary>
    void ShowFloor()
    {
        if (Run is not { } run) return;
        MusicManager.Instance.StartTrackOfForest(run.CurForestLevel);
        grid_LevelNums.Clear();
        for (int floor = run.CurForestLevel; floor < run.CurForestLevel + FloorsShown; floor++)
            if (ForestConfig.GetForestDataByIndex(floor) is not null)
                grid_LevelNums.Add(new ForestLevelNumItem(floor, select: floor == run.CurForestLevel, lucky: ForestConfig.IsSafe(floor)));
        for (int floor = ForestRun.Top; floor > 0 && _floorsAhead.Count < ForestRun.Top / ForestGoalItem.Floors; floor -= ForestGoalItem.Floors)
        {
            _floorsAhead.Add(new(floor, run.Forest.type));
            grid_goalItems.Add(_floorsAhead[^1]);
        }
        ShowGoals();
        ShowBag(popping: "");
        lab_safeCount.SceneObject.Active = run.SafeLevelCount > 0 && run.Stage != ForestStage.Yawn && !run.CurLevelData.IsSafeLevel;
        lab_safeCount.Text = $"{run.SafeLevelCount}";
    }

    void ShowGoals()
    {
        foreach (var floor in _floorsAhead) floor.Refresh(Run!);
        int next = ForestGoalItem.NextFrom(Run!.CurForestLevel);
        _goals.GlideTo(1 - (next - ForestGoalItem.Floors) / (float)(ForestRun.Top - ForestGoalItem.Floors));
    }

    /// <param name="popping">What has just come into it.</param>
    void ShowBag(string popping)
    {
        const int InView = 6; // more of them scroll, and leave room for the thumb
        float size = Run!.RewardDic.Count > InView ? 92 : 112;
        grid_rewardItems.Clear();
        foreach (var (thing, count) in ForestBag.Sort(Run.RewardDic))
        {
            var prize = new UIPrize(size).Show(thing, count);
            grid_rewardItems.Add(prize);
            if (thing != popping) continue;
            prize.SceneObject.Scale = new(.3f);
            Tween.Scale(prize.SceneObject, Sliding, .3f, Vector2.One, Ease.OutBack);
        }
    }

    /// <summary>What the player is asked now, at the lower edge; nothing while something moves.</summary>
    void Ask(Widget? question)
    {
        foreach (var it in (Widget[])[_pick, obj_monster, obj_openAgain]) it.SceneObject.Active = it == question;
        obj_gem.SceneObject.Active = question == obj_monster || question == obj_openAgain;
        obj_gem.Text = $"{Currencies.Premium:n0}";
    }

    /// <summary>While he is on his way, nothing covers the tree.</summary>
    void Slide(bool isIn, float seconds = SecondsToSlide)
    {
        Move(trans_top, new(0, 200, 0));
        Move(trans_left, new(-600, 0, 0));
        Move(trans_right, new(600, 0, 0));

        void Move(SceneObject part, Vector3 away)
        {
            Tween.Stop(part, Sliding);
            if (seconds == 0) part.LocalPosition = isIn ? default : away;
            else Tween.Move(part, Sliding, seconds, isIn ? default : away, isIn ? Ease.OutBack : Ease.InBack);
        }
    }

    void Begin(IEnumerator<Wait?> steps)
    {
        _sequence?.Stop();
        _sequence = StartRoutine(steps);
    }

    /// <summary>Beside the suitcases; in a tall window, above them.</summary>
    static void PinAbove(SceneObject owner, float x, Widget side) => new Pinned(x, .25f, side) { End = 0 }.SceneObject.Parent = owner;

    static Surface Side(Widget title, Widget content) =>
        new(static (canvas, place) => canvas.Glass(place, 40), new(24, 18, 24, 26), Column(Near, title, content)) { Width = 284 };

    void Click_Close() => OpenOver(UIPanel_Forest_SecondConfirm.Path);

    void Click_Rule() => OpenOver(UIPanel_Forest_Rule.Path);

    void Click_ChestRule() => OpenOver(UIPanel_Forest_ChestRule.Path);

    /// <summary>The climb goes on behind it.</summary>
    static PopupUIBase? OpenOver(string path) => UIManager.Instance.OpenUIPanel(path, UILayer.Tip, hideOpenUI: false);
}

/*
 * Lays out the current picture under its patches on one side, and two tabs for wishes and finished
 * pictures on the other. OnShowBegin fills everything, and OnShowEnd starts the routine that
 * settles wishes, which needs those rows. RefreshAllPanel brings the view up to date after a
 * change by reading BabyTaskSystem again. Claim takes a shorter way, as it redraws only the
 * picture side and the finished pictures. Patches and reward buttons are matched to pieces and
 * stops by index, so their order has to stay the same.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The little one's wishes, and the picture that they uncover.</summary>
[Panel(Path)]
public sealed partial class UIPanel_BabyTask : PopupUIBase
{
    public const string Path = "Prefabs/Plume/BabyTask/UIPanel_BabyTask";

    /// <summary>
    /// The wishes get 640 - 300 = 340, and the little one's seat fills the rest, so both tabs are
    /// equally high.
    /// </summary>
    const float PictureSize = 560, ListHeight = 640, SeatHeight = 300;
    const int PiecesInARow = 4;

    readonly UITabs _tabs;
    readonly UILabel titleLabel = Label("", Lead);
    readonly UIIcon chapterSprite = Icon("1f3e1", PictureSize * .74f, 8);
    readonly Widget[] pictureFragmentArray = [.. Enumerable.Range(0, BabyTask_ChapterData.Pieces).Select(static _ => MakePatch())];
    readonly UITrack _track;
    readonly UIPrize[] rewardsBtnArray;
    readonly Column _tasks = Column(Near), _chapters = Column(Near);
    readonly UIScroll task1ScrollView, task2ScrollView;
    readonly Drawing _littleOne = new(SeatHeight, SeatHeight, PaintLittleOne);

    public UIPanel_BabyTask()
    {
        // Each button keeps its own stop for the claim. They stand in the order of RewardStops, on
        // which SetChapterInfo and Claim rely when they go by index.
        rewardsBtnArray = [.. RewardStops.Select(stop => new UIPrize(96, () => Claim(stop)))];
        _track = new(Yellow, PictureSize, [.. RewardStops.Zip(rewardsBtnArray)]);
        // Four patches of 140 fill the width of 560, and the height of 420 has room for three
        // rows. With 12 on each side the frame is 584 by 444.
        var picture = new Surface(PaintMeadow, new(12, 12, 12, 12),
            Over(Over(Space(0), .5f, .5f, chapterSprite), .5f, .5f, Grid(PiecesInARow, 0, pictureFragmentArray)))
        { Width = PictureSize + 24, Height = PictureSize * .75f + 24 };
        _tabs = Tabs(SwitchTabBtn, new UITab("1f4cb", "BabyTask/Wishes"), new UITab("1f5bc-fe0f", "BabyTask/Pictures"));
        // Has to be set before Pages below, which lays it over the rest.
        showPictureContainer = MakeViewer();
        Pages(_tabs, 1580, Over(Row(Far,
            Column(Gap, titleLabel, picture, _track),
            Fill(Column(0, task1ScrollView = Scroll(_tasks, ListHeight - SeatHeight), _littleOne, task2ScrollView = Scroll(_chapters, ListHeight)))), .5f, .5f, showPictureContainer), Close);
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Slow);
    }

    /// <summary>How many pieces pay something.</summary>
    static int[] RewardStops => [3, 6, 9, 12];

    /// <summary>
    /// Looked up at each use, so it follows CurrentChapterID when that moves on. Null when there is
    /// no such chapter.
    /// </summary>
    static BabyTask_ChapterData? Chapter => BabyTaskSystem.GetChapterData(BabyTaskSystem.CurrentChapterID);

    public override void OnShowBegin()
    {
        // OnHideEnd takes this back with false, so the two calls have to stay a pair.
        CommonUISystem.Instance.mainPanel.SetGoalStarCountPanelDepth(true);
        // MakeViewer doesn't hide what it makes, and a viewer left open would lie over the panel
        // again.
        showPictureContainer.SceneObject.Active = false;
        RefreshAllPanel();
    }

    /// <summary>What was brought is settled before the player's eyes.</summary>
    public override void OnShowEnd() => StartRoutine(CheckCurrentList());

    public override void OnHideEnd() => CommonUISystem.Instance.mainPanel.SetGoalStarCountPanelDepth(false);

    public override void OnRemove() => BabyTaskSystem.ShowOrHideBabyTaskPip();

    public void RefreshAllPanel()
    {
        var tasks = BabyTaskSystem.GetCurrentShowTaskData();
        // Without a chapter the picture side stays as it was, while both lists are still rebuilt.
        if (Chapter is { } chapter) SetChapterInfo(chapter);
        // Passes the tab that is open already, so a refresh doesn't throw the player back to the
        // first one.
        SwitchTabBtn(_tabs.Open);
        RefreshTaskItems(tasks);
        RefreshChapterItems();
    }

    public void SetChapterInfo(BabyTask_ChapterData chapter)
    {
        titleLabel.Text = Terms.Find("BabyTask/ChapterTitle");
        chapterSprite.Picture = chapter.spriteName;
        // A patch covers its piece until the mark is 1. The marks must be at least as many as the
        // patches.
        for (int i = 0; i < pictureFragmentArray.Length; i++) pictureFragmentArray[i].Alpha = chapter.PictureUnlockArray[i] == 1 ? 0 : 1;
        int pieces = chapter.GetPictureUnlockCount();
        _track.Value = pieces;
        for (int i = 0; i < RewardStops.Length; i++)
        {
            int stop = RewardStops[i];
            // Only the first reward of a stop is shown. A stop without any gives an amount of 0,
            // and its button is hidden below.
            var (type, amount) = chapter.rewardDict.GetValueOrDefault(stop, []).FirstOrDefault();
            rewardsBtnArray[i].SceneObject.Active = amount > 0;
            // Marks count from 0, so the stop at 3 pieces is mark 2. With 7 pieces and only that
            // one taken, 3 is ticked, 6 is ready, and 9 and 12 are still to come.
            rewardsBtnArray[i].Show(ThingOf(type), amount, chapter.isCollectArray[stop - 1] == 1 ? PrizeState.Taken : pieces >= stop ? PrizeState.Ready : PrizeState.Coming);
        }
    }

    static string ThingOf(BabyTask_ChapterData.RewardType type) => type switch
    {
        BabyTask_ChapterData.RewardType.Premium => "Premium_1_Root",
        BabyTask_ChapterData.RewardType.Stone => "Stone_1_Root",
        _ => "Magic_Coin_1_Root",
    };

    /// <summary>What the picture's house stands on.</summary>
    static void PaintMeadow(SKCanvas canvas, SKRect place)
    {
        canvas.Hollow(place, 28);
        // In the panel this is the same 12 as the surface's margin, so the sky fills just the 560
        // by 420 that the patches cover.
        var sky = place.Inset(12);
        canvas.Box(sky, 0, Tints.Rgb(0xBFE9FB), Tints.Rgb(0xFFF4D6));
        canvas.Box(sky with { Top = sky.Bottom - sky.Height * .3f }, 0, Green.Light, Green.Full);
    }

    /// <summary>A patch of the quilt that still lies over the picture.</summary>
    static Drawing MakePatch() => new(PictureSize / PiecesInARow, PictureSize / PiecesInARow, static (canvas, place) =>
    {
        canvas.Box(place, 0, Violet.Light, Violet.Full);
        canvas.Rim(place.Inset(8), 12, 3, White.WithAlpha(120), White.WithAlpha(60));
    });

    void SwitchTabBtn(int tab)
    {
        task1ScrollView.SceneObject.Active = _littleOne.SceneObject.Active = tab == 0;
        task2ScrollView.SceneObject.Active = tab == 1;
    }

    void Claim(int pieces)
    {
        // When ClaimReward says no, nothing is redrawn and nothing flies.
        if (Chapter is not { } chapter || !BabyTaskSystem.ClaimReward(chapter, pieces)) return;
        if (chapter.rewardDict[pieces][0].Type == BabyTask_ChapterData.RewardType.Premium)
            UICollectEffect.CollectPremiumFlyAnimateOnUI(chapter.rewardDict[pieces][0].Amount, rewardsBtnArray[Array.IndexOf(RewardStops, pieces)].SceneObject);
        SetChapterInfo(chapter);
        RefreshChapterItems();
    }

    /// <summary>Pictures that can be seen as a whole, with whatever was forgotten there.</summary>
    void RefreshChapterItems()
    {
        _chapters.Clear();
        foreach (var chapter in BabyTaskSystem.chapterDataDict.Values.Where(static chapter => chapter.IsFinishedPicture))
        {
            // Only whole pictures get here, so every stop whose mark is still 0 can be offered.
            List<int> left = [.. chapter.rewardDict.Keys.Where(stop => chapter.isCollectArray[stop - 1] == 0)];
            var gift = left.Count == 0 ? null : Button(Yellow, "UI/Claim", () =>
            {
                // The list was made with the row, so the refresh afterwards has to build the row
                // anew without its button.
                foreach (int stop in left) BabyTaskSystem.ClaimReward(chapter, stop);
                RefreshAllPanel();
            }, 220);
            var entry = new UIEntry(new UISlot(chapter.spriteName, 160), null, gift) { Tapped = () => ShowPicture(chapter) };
            entry.Title.Text = Terms.Find(chapter.describleKey);
            _chapters.Add(Wide(entry));
        }
        // Stands only where no finished picture has added a row.
        if (_chapters.SceneObject.Children.Count == 0) _chapters.Add(Text("BabyTask/NoPicture", Body, Soft));
    }

    public override void Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The base of all passes: what is to do next, and below it two lanes of prizes, one for everybody and one that is paid for.</summary>
public abstract class PassPanel : PopupUIBase
{
    protected const float Side = 360, Room = 1160;

    const int MostInAFrame = 3, MostFlying = 12;

    protected readonly UILabel battlePassTask = Text(size: 32, left: true);
    protected readonly UIProgress battlePassProgressSlider = Wide(Progress(Green, 300, 38));
    protected readonly UIScroll scrollView;

    readonly Row _lanes = Row(0);
    readonly List<UI_BattlePassItem> battlePassItemsArray = [];
    int _filled;

    /// <param name="end">Stands behind the last level.</param>
    /// <param name="seenLength">How much of the lanes is seen at once.</param>
    protected PassPanel(Widget? end = null, float seenLength = Room)
    {
        SeenLength = seenLength;
        scrollView = Scroll(Row(Gap, _lanes, end), seenLength, across: true);
    }

    protected float SeenLength { get; }

    /// <summary>Gives all that is due.</summary>
    public abstract void ReceiveAllUnlockedReward();

    /// <summary>Its time is over: gives what is due, and the next pass begins.</summary>
    public abstract void EndSeason();

    /// <summary>How many levels there are.</summary>
    protected abstract int LevelCount { get; }

    /// <summary>The level that comes into view first.</summary>
    protected abstract int FirstSeenLevel { get; }

    protected IReadOnlyList<UI_BattlePassItem> Items => battlePassItemsArray;

    protected abstract PassStep StepOf(int level);

    /// <summary>A prize that is ready was tapped: all that are ready come.</summary>
    protected virtual void Claim(int level, bool isGolden) => ReceiveAllUnlockedReward();

    /// <param name="season">What stands at the left: whom or what the pass is about.</param>
    /// <param name="task">The picture of what is to do.</param>
    /// <param name="button">Beside the task.</param>
    /// <param name="lanes">The scrolled lanes, with what lies over them.</param>
    /// <returns>The title.</returns>
    protected UILabel Lay(Widget season, Widget task, Widget? button, Widget lanes, Action close)
    {
        var side = new Surface(static (canvas, place) => canvas.Hollow(place, 28), new(24, 18, 24, 22), season) { Width = Side };
        return Window("", 1660, close: close, content: Row(Far, side, Fill(Column(Gap,
            Plate(Row(Gap, task, Fill(Column(8, battlePassTask, battlePassProgressSlider)), button)),
            lanes))));
    }

    /// <summary>Makes the cards anew, and goes to where the player is.</summary>
    protected void Build()
    {
        foreach (var item in battlePassItemsArray) item.SceneObject.Destroy();
        battlePassItemsArray.Clear();
        for (int level = 1; level <= LevelCount; level++)
        {
            var item = new UI_BattlePassItem(level, Claim);
            battlePassItemsArray.Add(item);
            _lanes.Add(item);
        }
        _filled = 0;
    }

    /// <summary>Shows what has changed.</summary>
    protected void RefreshItems()
    {
        for (int i = 0; i < _filled; i++) battlePassItemsArray[i].Show(StepOf(i + 1));
    }

    /// <summary>How far the lanes are scrolled when a level stands about the middle, from 0 to 1. Only at the very end may a card be cut off at the left.</summary>
    protected float PlaceOf(int level)
    {
        float place = UIGlobal.CalculateScrollX_ForSortByGrid(SeenLength, level - 1, LevelCount, UI_BattlePassItem.Width, 0);
        return place is 0 or 1 ? place : MathF.Floor(place * scrollView.End / UI_BattlePassItem.Width) * UI_BattlePassItem.Width / scrollView.End;
    }

    /// <summary>The things of thirty levels are too many for one frame.</summary>
    protected override void OnUpdate()
    {
        if (_filled == battlePassItemsArray.Count) return;
        for (int i = 0; i < MostInAFrame && _filled < battlePassItemsArray.Count; i++) battlePassItemsArray[_filled].Show(StepOf(++_filled));
        if (_filled == battlePassItemsArray.Count) scrollView.GlideTo(PlaceOf(FirstSeenLevel));
    }

    /// <summary>What was claimed flies into the post boat, and that comes to the board when the panel has closed. A few stand for all.</summary>
    protected void FlyToShip(RewardFromType from, IEnumerable<(int Level, bool IsGolden)> paid) => GoodsShipManager.ReadyFlyToShip(from,
    [
        .. paid.Select(it => new FlyToShipData(battlePassItemsArray[it.Level - 1].PlaceOf(it.IsGolden), NameOf(StepOf(it.Level), it.IsGolden)))
            .OrderBy(static it => MathF.Abs(it.startPos.X)).Take(MostFlying),
    ]);

    static string NameOf(PassStep step, bool isGolden) => isGolden ? step.Gold[0].Name : step.Free.Name;
}

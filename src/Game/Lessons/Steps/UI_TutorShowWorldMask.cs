using XUtils;

namespace Corvalis.Brambleton;

/// <summary>Leaves light on some things, or on a block of cells, and shows with a hand what to do there. Nothing else can be touched.</summary>
public sealed class UI_TutorShowWorldMask : UI_TutorAtomBaseData
{
    /// <summary>Goes on by itself after so long; 0 waits for what the player does.</summary>
    public float GoNextTutorTime_;

    public bool digHoleMask = true;

    /// <summary>The template of the things.</summary>
    public string highlightPrefabName = "";

    /// <summary>Their kind, in place of a template.</summary>
    public CategoryID focusCategory;

    public UI_TutorCameraControl.Filter filter;

    /// <summary>The cells on which they stand, in place of a template.</summary>
    public List<(int X, int Y)> focusCells = [];

    /// <summary>A stretch of fog, in place of things. Its sign is tapped.</summary>
    public FogGroupID fog;

    /// <summary>With fewer of them, the step is left out.</summary>
    public int highlightObjNum = 1;

    public bool highlightObjIncludeDead;

    /// <summary>Taps on them don't go on.</summary>
    public bool notToNextTutor;

    public int needTapCount = 1;
    public bool drawnObjectNeedDoubleTap;

    /// <summary>The lit block: its cell at the left and back, and how far it reaches from there. Without one, only the first thing is lit.</summary>
    public Vector2 leftTopCellIdx = new(-1);

    public int rightCount;
    public int downCount;

    /// <summary>Before, the block's first cell falls asleep as deeply as this.</summary>
    public int leftTopCellDeadLevelValue;

    /// <summary>Cells between which the hand glides.</summary>
    public List<(int X, int Y)> point1 = [], point2 = [];

    /// <summary>The thing that it takes along, in place of the first cell.</summary>
    public string elf = "";

    /// <summary>A term that says what there is to do.</summary>
    public string words = "";

    public override bool HoldsView => true;

    /// <summary>Fog has to be ready, and things have to be there. At home, some of them also have to meet where the player may put them.</summary>
    public override bool CanBeDone => fog != FogGroupID.NONE
        ? Board.Instance.GetFogArea(fog) is var area && area && (area.IsLifting || area.IsReady)
        : !IsAboutThings || FindTargets() is { Count: > 0 } targets && (!IsAboutMerge || targets.Exists(static it => !it.Idle) || CanMerge(targets));

    bool IsAboutThings => focusCells.Count > 0 || highlightPrefabName != "" || focusCategory != default;

    bool IsAboutMerge => IsAboutDrag && Game.InAHomeArea && TouchGate.WaitsForMerge(UI_TutorManager.currentTutorStep);

    bool highlightArea => leftTopCellIdx.X >= 0;

    /// <summary>Else it is about a tap.</summary>
    bool IsAboutDrag => point2.Count > 0;

    public override void OnBeginTutor() => Begin(looksLeft: 100);

    /// <summary>It waits for things that are still on their way, but not for ever: meanwhile nobody can move the land. Whoever drags something puts it down first.</summary>
    void Begin(int looksLeft)
    {
        const float SecondsBetweenLooks = .1f;
        if (fog != FogGroupID.NONE)
        {
            PointAtFog();
            return;
        }
        var targets = NearBlock(FindTargets());
        bool isHeldUp = MasterObjectMover.IsDraggingObject();
        if (isHeldUp || targets.Exists(static target => !target.Idle))
        {
            if (!isHeldUp && looksLeft == 0) UI_TutorManager.GoNextTutor();
            else After(SecondsBetweenLooks, UI_TutorManager.OnlyHere(() => Begin(isHeldUp ? looksLeft : looksLeft - 1)));
            return;
        }
        int wanted = focusCells.Count > 0 ? focusCells.Count : IsAboutThings ? Math.Max(1, highlightObjNum) : 0;
        var carried = elf == "" ? null : UI_TutorCameraControl.Find(elf, default, default).FirstOrDefault();
        bool hasArea = highlightArea && TryPrepareCell();
        if (targets.Count < wanted || (elf != "" && !carried) || (highlightArea && (HasHopped() || (!hasArea && targets.Count == 0))))
        {
            UI_TutorManager.GoNextTutor();
            return;
        }
        var next = UI_TutorManager.NextFromHere();
        if (!IsAboutDrag && (drawnObjectNeedDoubleTap || !notToNextTutor)) targets.ForEach(target => Await(target, next));
        var outline = hasArea ? AreaOf(leftTopCellIdx, rightCount, downCount) : [];
        var guide = UI_TutorManager.Instance.ShowWorldMask(outline, carried ? [.. targets, carried] : targets, digHoleMask);
        ShowHand(guide, targets, carried);
        if (words != "") guide.Say(words);
        if (GoNextTutorTime_ > 0) After(GoNextTutorTime_, next);
        if (targets.Count > 0) UI_TutorManager.Instance.StartRoutine(GoOnWithout(targets, next));
    }

    /// <summary>Fog that can't lift yet, or is about to, asks for nothing. Once it lifts, it goes on by itself.</summary>
    void PointAtFog()
    {
        var area = Board.Instance.GetFogArea(fog);
        if (!area || area.IsLifting || !area.IsReady)
        {
            UI_TutorManager.GoNextTutor();
            return;
        }
        UI_TutorManager.Instance.ShowWorldMask([.. area.Fog.SelectMany(static square => AreaOf(new(square.X, square.Y), 0, 0))], []).Tap(area.SceneObject.Position.AsVector2());
        UI_TutorManager.Instance.StartRoutine(Await(area, UI_TutorManager.NextFromHere()));

        static IEnumerator<Wait?> Await(Component_FogArea area, Action next)
        {
            while (area && !area.IsLifting) yield return null;
            next();
        }
    }

    /// <summary>Whoever quits in the middle of a merge may find the thing where it should go, and nothing where the hand begins.</summary>
    bool HasHopped()
    {
        if (elf != "" || highlightPrefabName == "" || point1 is not [var (x, y), ..]) return false;
        var thing = Board.Instance.GetCell(x, y)?.Occupant;
        return !thing || thing.GetPrefabName() != highlightPrefabName;
    }

    /// <summary>What the hand takes along goes with two of another kind, which stay where they are. The others may meet in several ways.</summary>
    bool CanMerge(List<DrawnObject> targets) => elf != ""
        ? Board.Instance.GetCell(point2[0].X, point2[0].Y)?.Occupant is var twin && twin && MergeMove.CountPartners(twin, twin.m_metaCell!.Anchor) > 0
        : FindMerges(targets).Any();

    /// <summary>All ways in which one of them can be brought to the others.</summary>
    static IEnumerable<(DrawnObject Thing, Cell To)> FindMerges(List<DrawnObject> targets) =>
        TouchGate.Of(UI_TutorManager.currentTutorStep) is not { } gate ? [] :
        from cell in Board.Instance.LivingCells
        where gate.CanDrag(cell)
        from thing in targets
        where gate.CanSelect(thing) && MergeMove.CountPartners(thing, cell) > 1
        select (thing, cell);

    /// <summary>From where to where the hand glides. Once the player has put something elsewhere, it is the shortest way on which they still merge.</summary>
    public (Vector2 From, Vector2 To) FindWay()
    {
        var end = MiddleOf(point2[0]);
        var usual = (From: point1 is [var cell] ? MiddleOf(cell) : end, To: end);
        if (!IsAboutMerge || elf != "") return usual;
        var ways = FindMerges(FindTargets().FindAll(static it => it.Idle))
            .Select(static it => (From: PlaceOf(it.Thing), To: it.To.Center)).Where(static way => way.From != way.To).ToList();
        return ways.Count == 0 || ways.Contains(usual) ? usual : ways.MinBy(static way => Vector2.Distance(way.From, way.To));
    }

    /// <summary>The corners of a block of cells in units, going round from the lower left.</summary>
    public static Vector2[] AreaOf(Vector2 leftTop, int right, int down) =>
    [
        Board.MapGridToWorld(leftTop.X, leftTop.Y - down), Board.MapGridToWorld(leftTop.X, leftTop.Y + 1),
        Board.MapGridToWorld(leftTop.X + right + 1, leftTop.Y + 1), Board.MapGridToWorld(leftTop.X + right + 1, leftTop.Y - down),
    ];

    /// <summary>From where it is taken along: what lies on a cell is dragged from there to another.</summary>
    public static Vector2 PlaceOf(DrawnObject carried) => carried.m_metaCell is { } block ? block.Anchor.Center : carried.DrawnCenter;

    List<DrawnObject> FindTargets()
    {
        if (focusCells.Count > 0) return [.. focusCells.Select(static cell => Board.Instance.GetCell(cell.X, cell.Y)?.Occupant).OfType<DrawnObject>()];
        if (focusCategory != default || !highlightObjIncludeDead) return UI_TutorCameraControl.Find(highlightPrefabName, focusCategory, filter);
        return Tools.GetDefAvailableObject(highlightPrefabName, removeInFog: true) ?? [];
    }

    /// <summary>Of things that lie in the lit block or right beside it, others of their kind may be anywhere. The light would stretch to them.</summary>
    List<DrawnObject> NearBlock(List<DrawnObject> targets)
    {
        if (!highlightArea) return targets;
        var (x, y) = ((int)leftTopCellIdx.X, (int)leftTopCellIdx.Y);
        var around = new CellSpan(x - 1, y - downCount - 1, x + rightCount + 1, y + 1);
        var near = targets.FindAll(it => around.Contains(it.m_metaCell?.Anchor));
        return near.Count > 0 ? near : targets;
    }

    /// <returns>False when there is no such cell.</returns>
    bool TryPrepareCell()
    {
        var (x, y) = ((int)leftTopCellIdx.X, (int)leftTopCellIdx.Y);
        if (Board.Instance.GetCell(x, y) is not { } cell)
        {
            EngineLog.Notice($"cell load failed:::{x}, {y}"); // then the things alone are lit
            return false;
        }
        if (leftTopCellDeadLevelValue > 0 && !cell.Dead)
            Board.Instance.AddDeathComponentToCell(cell).InitDeadLevel(leftTopCellDeadLevelValue, giveRevivalScore: true);
        return true;
    }

    void Await(DrawnObject target, Action next)
    {
        if (drawnObjectNeedDoubleTap) target.SetTutorDoubleTapAction(next);
        else target.SetTutorTapAction(() => { next(); LessonsOfThings.GoOnAfter(target); }, needTapCount);
    }

    void ShowHand(Component_FingelGuide guide, List<DrawnObject> targets, DrawnObject? carried)
    {
        if (IsAboutDrag)
        {
            var way = FindWay();
            guide.Glide(() => carried ? PlaceOf(carried) : way.From, () => way.To, isEndless: carried);
            if (!carried) guide.StartRoutine(LookAgain());

            IEnumerator<Wait?> LookAgain()
            {
                const float SecondsBetweenLooks = .3f;
                while (true)
                {
                    yield return Wait.Seconds(SecondsBetweenLooks);
                    if (targets.TrueForAll(static it => !it || it.Idle)) way = FindWay();
                }
            }
        }
        else if (!notToNextTutor && targets is [var first, ..]) guide.Tap(first, drawnObjectNeedDoubleTap);
    }

    /// <summary>What the lesson is about may be gone before the player has done what it asks for.</summary>
    static IEnumerator<Wait?> GoOnWithout(List<DrawnObject> targets, Action next)
    {
        const float SecondsForWhatFollows = 1.5f;
        while (targets.Exists(static target => target)) yield return null;
        yield return Wait.Seconds(SecondsForWhatFollows);
        next();
    }

    static Vector2 MiddleOf((int X, int Y) cell) => Board.MapGridToWorld(cell.X + .5f, cell.Y + .5f);
}

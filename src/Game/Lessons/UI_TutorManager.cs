using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>Plays one lesson at a time, step by step. Whatever ends it leaves the screen as it was before.</summary>
public sealed partial class UI_TutorManager : Singleton<UI_TutorManager>
{
    /// <summary>Preference: the day on which a lesson has opened a list of prizes.</summary>
    const string LatestPrizes = "Tutor_LatestPrizes";

    /// <summary>A lesson takes less to begin. Nobody waits longer for one that doesn't come.</summary>
    const float SecondsOfPatience = 3;

    /// <summary>How far the running lesson has got.</summary>
    public static int CurrentRunningDataIndex_ = -1;

    /// <summary>A lesson of the island asks for a touch.</summary>
    public static bool IslandTouchEnableTag;

    /// <summary>Panels about newcomers' tasks, which are read first.</summary>
    static readonly string[] PanelsThatGoFirst =
        [Doors.TaskDone, Doors.Task];

    /// <summary>Each step has another number, so that nothing which an earlier one has left behind moves a later one.</summary>
    static int _stepNumber;

    static Task<UI_TutorData?>? _reading;
    static UI_TutorData? UI_TutorData_;
    static ILookup<(string Moment, string What), TutorStep>? s_moments;

    /// <summary>How many lessons the player has left in their middle.</summary>
    static int _abandonedCount;

    readonly Timer _untilLook = new(.5f);
    float _lockedSeconds;

    public static UI_TutorAtomData? CurrentRunningTutorData_ { get; private set; }

    public static bool HoldsView => CurrentRunningTutorData_?.GetDataByIndex(CurrentRunningDataIndex_) is { HoldsView: true };

    /// <summary>The board is bright, no hand shows, and something is on its way.</summary>
    public static bool OnlyWaits => CurrentRunningTutorData_?.GetDataByIndex(CurrentRunningDataIndex_) is var step
        && (step is UI_TutorCodeWait or UI_TutorHideWorldMask || step is UI_TutorShowWorldMask && !Instance._fingelGuide);

    protected override void OnCreated() => Scenes.Changed += Abandon;

    protected override void OnDestroyed() => Scenes.Changed -= Abandon;

    protected override void OnUpdate()
    {
        if (Game.IsLoaded && Game.UserStartPlay && Game.UpdateSceneLoading)
        {
            GuidePlayManager.UpdatePlaying();
            KeyholeGuide.Update();
            TapGuide.Update();
        }
        if (Input.WasPressed) _latestTry = Clock.RealTime;
        if (!_untilLook.IsUpdateDone(Clock.FrameTime)) return;
        _untilLook.Reset();
        LookAfterLesson(_untilLook.OriginalTime);
        if (!Game.IsLoaded || !Game.InAHomeArea || Game.GameState != GameStateID.InLevel || IsTutoring) return;
        if (_hasBeginner) FlashEggs();
        _lockedSeconds = DrawnObject.IsLessonNear ? _lockedSeconds + _untilLook.OriginalTime : 0;
        if (_lockedSeconds > SecondsOfPatience) CommonUISystem.FreeWhoeverWaits();
    }

    static UI_TutorData Lessons => UI_TutorData_ ??= ReadAhead().GetAwaiter().GetResult() ?? [];

    /// <summary>Begins to read all lessons while the game does something else.</summary>
    internal static Task<UI_TutorData?> ReadAhead() => _reading ??= Task.Run(UI_TutorData.GetData);

    static bool IsWritten(string lesson) => Lessons.IsDataNameExist(lesson);

    /// <summary>Begins a lesson now. Whoever can wait calls <see cref="TeachInTurn"/>.</summary>
    public static void RunTutorWithTutorStep(TutorStep tutorStep) => RunTutorWithName($"{tutorStep}");

    /// <summary>Something has happened that there may be a lesson about. Each says in its own YAML when it begins, and the first that is due gets its turn; before one that can wait, one that can't.
    /// One that has nothing to be about counts as learnt, so that nobody ever waits for it.</summary>
    /// <returns>Whether there is one.</returns>
    public static bool Teach(string moment, string what = "")
    {
        bool isAnyWaiting = false;
        foreach (var lesson in LessonsAt(moment, what))
        {
            if (!IsPending(lesson) || !IsDue(lesson, moment) || isAnyWaiting && CanWait(lesson)) continue;
            if (CanBeTaught(lesson))
            {
                TeachInTurn(lesson, () => IsDue(lesson, moment));
                if (!CanWait(lesson)) return true;
                isAnyWaiting = true;
            }
            else LeaveOut(lesson);
        }
        return isAnyWaiting;
    }

    static bool IsDue(TutorStep lesson, string moment) => IsItsDay(lesson) && LessonTerms.Hold(Lessons.GetTutorAtomData($"{lesson}")?.when ?? [], moment);

    static bool IsItsDay(TutorStep lesson) => Lessons.GetTutorAtomData($"{lesson}") is not { hasPrizes: true } || DateForm.Day.Past(LatestPrizes, Clock.LocalDate)?.Date != Clock.LocalDate.Date;

    /// <summary>Begins it when its moment is there, unless there is nothing left to learn then. One about an open panel can't wait until that has closed.</summary>
    /// <param name="isDue">What has to hold besides.</param>
    public static void TeachInTurn(TutorStep lesson, Func<bool>? isDue = null)
    {
        if (Lessons.GetTutorAtomData($"{lesson}") is not { } data) return;
        if (data is { allowUIwhenTutor: true, comesAs: Moment.Free }) Instance.StartRoutine(TeachOfPanel(lesson));
        else Turns.Ask(new(data.comesAs, Begin)
        {
            Who = data.Name, Rank = data.turn, IsForHome = data.comesAs != Moment.Free, TakesView = data.HoldsView,
            IsDue = () => IsPending(lesson) && IsItsDay(lesson) && isDue?.Invoke() != false, Arrives = data.comesAs == Moment.News ? () => LeaveOut(lesson) : null,
        });

        void Begin()
        {
            if (CanBeTaught(lesson))
            {
                RunTutorWithTutorStep(lesson);
                return;
            }
            LeaveOut(lesson);
            CommonUISystem.Instance.TeachNext(); // nothing can be touched while the next one is due
        }
    }

    /// <summary>It doesn't follow the player to another place.</summary>
    static IEnumerator<Wait?> TeachOfPanel(TutorStep lesson)
    {
        var place = Game.CurrentLevel;
        while (IsTutoring) yield return Wait.Seconds(.2f);
        if (IsPending(lesson) && Game.CurrentLevel == place) RunTutorWithTutorStep(lesson);
    }

    internal static bool CanWait(TutorStep lesson) => Lessons.GetTutorAtomData($"{lesson}") is { CanWait: true };

    /// <summary>Those that may begin at a moment, in their order.</summary>
    /// <param name="what">The thing that has woken, or the fog that has lifted.</param>
    internal static IEnumerable<TutorStep> LessonsAt(string moment, string what = "") => (s_moments ??= Lessons.Values
        .SelectMany(static lesson => lesson.begins.Select(begin => (Moment: begin.Split(' '), Lesson: lesson)))
        .OrderBy(static it => it.Lesson.turn)
        .ToLookup(static it => (it.Moment[0], it.Moment.ElementAtOrDefault(1) ?? ""), static it => Enum.Parse<TutorStep>(it.Lesson.Name)))[(moment, what)];

    /// <summary>Whether a lesson that is still to come has its own arrow for a thing.</summary>
    internal static bool IsAbout(string? thing)
    {
        foreach (var lesson in LessonsAt("woken", thing ?? ""))
            if (IsPending(lesson)) return true;
        return false;
    }

    /// <summary>Whether there is on the board what a lesson is about.</summary>
    internal static bool CanBeTaught(TutorStep lesson)
    {
        string needs = Lessons.GetTutorAtomData($"{lesson}")?.needs ?? "";
        return needs == "" || Array.TrueForAll(needs.Split("; "), static need => IsThere(need.Split(' ')));
    }

    /// <param name="need">A thing, and how many have to lie on the board, or on which cells.</param>
    static bool IsThere(string[] need) => need is [var thing, var count] && !count.Contains(',')
        ? (XUtils.Tools.GetDefAvailableObject(thing, removeDead: true, removeInFog: true)?.Count ?? 0) >= int.Parse(count)
        : Array.TrueForAll(need[1..], cell => cell.Split(',') is [var x, var y] && Board.Instance.GetCell(int.Parse(x), int.Parse(y))?.Occupant is var there && there && !there.Dead && there.GetPrefabName() == need[0]);

    public static void RunTutorWithName(string name)
    {
        if (Game.GameState == GameStateID.InFriendCamp) return;
        if (Game.IsFlyDragonToUnFog || PanelsThatGoFirst.Any(static path => UIManager.GetUIByPrefabName(path)))
        {
            Turns.Ask(new(Moment.Free, () => RunTutorWithName(name)) { Who = name });
            return;
        }
        if (IsTutoring) EngineLog.Error($"当前教学未结束,新教学未能正常进行, 当前教学:::{currentTutorStep}, 新教学:::{name}");
        else if (Lessons.GetTutorAtomData(name) is { dataList_.Count: > 0 } lesson) Begin(lesson);
    }

    /// <summary>The player has done what the running lesson waited for, or its time is over.</summary>
    public static void GoNextTutor()
    {
        if (CurrentRunningTutorData_ is not { } lesson) return;
        if (lesson.GetDataByIndex(CurrentRunningDataIndex_) is { } last) last.OnEndTutor();
        _stepNumber++;
        CurrentRunningDataIndex_++;
        if (lesson.GetDataByIndex(CurrentRunningDataIndex_) is { } next) Begin(next);
        else EndCurrentTutor();
    }

    /// <summary>Moves on, but only from the step that runs now, and only once.</summary>
    public static Action NextFromHere() => OnlyHere(GoNextTutor);

    /// <summary>Does nothing any more when another step has begun.</summary>
    public static Action OnlyHere(Action action)
    {
        int number = _stepNumber;
        return () =>
        {
            if (number == _stepNumber) action();
        };
    }

    /// <summary>Does nothing any more when the player has left the lesson in its middle. Its end doesn't matter.</summary>
    public static Action UnlessAbandoned(Action action)
    {
        int count = _abandonedCount;
        return () =>
        {
            if (count == _abandonedCount) action();
        };
    }

    /// <summary>It is learnt.</summary>
    public static void EndCurrentTutor()
    {
        if (CurrentRunningTutorData_ is not { } lesson) return;
        if (EventOf(lesson.Name) is { } name) QVAnalyticsHelper.FirebaseTrackEvent(name);
        End(lesson);
    }

    /// <summary>The player takes over another save, in which it counts as learnt.</summary>
    public static void StopCurrentTutor()
    {
        if (CurrentRunningTutorData_ is { } lesson) UpdateTutorState(lesson.Name, isPending: false);
        _abandonedCount++;
        Forget();
    }

    /// <summary>The player has gone elsewhere. The lesson comes again when he is back.</summary>
    static void Abandon()
    {
        if (CurrentRunningTutorData_ is null) return;
        _abandonedCount++;
        Forget();
    }

    static void Begin(UI_TutorAtomData lesson)
    {
        currentTutorStep = Enum.TryParse<TutorStep>(lesson.Name, out var step) ? step : Tip_EvilFog;
        CurrentRunningTutorData_ = lesson;
        CurrentRunningDataIndex_ = -1;
        _stepNumber++;
        if (lesson.hasPrizes) DateForm.Day.Store(LatestPrizes, Clock.LocalDate);
        Feature.Tell(it => it.OnLesson(step));
        CommonUISystem.Instance.mainPanel.CheckRecoverBtnStateWhenTutorStart(step);
        CommonUISystem.Instance.mainPanel.HushArrows();
        if (step is not (Tip_SoulEgg2 or Tip_DemonIsland2)) CommonUISystem.Instance.BlockAllInputEvent(false);
        ClosePanels();
        InputManager.m_fingerCount = 0;
        if (MasterObjectMover.Exists) MasterObjectMover.Instance.DeselectActiveObject();
        if (CameraManager.Exists) CameraManager.Instance.ReleaseForTutor();
        GoNextTutor();
    }

    /// <summary>A step that fails is left out.</summary>
    static void Begin(UI_TutorAtomBaseData step)
    {
        var next = NextFromHere();
        try
        {
            step.OnBeginTutor();
        }
        catch (Exception e)
        {
            EngineLog.Error($"{currentTutorStep}, step {CurrentRunningDataIndex_}: {e}");
            next();
        }
    }

    static void Forget()
    {
        (CurrentRunningTutorData_, CurrentRunningDataIndex_, currentTutorStep) = (null, -1, None);
        _stepNumber++;
        Instance.TidyUp();
    }

    static string? EventOf(string lesson) => lesson switch
    {
        nameof(SD_DragonEggs) => "teach1_merge_airelf",
        nameof(SD_MergeStep2) => "teach2_merge_flower",
        nameof(Tome_Essence) => "teach3_gather_flower",
        nameof(Tip_TapCoin) => "teach4_click_coin",
        nameof(Tome_TapEggNests) => "teach6_click_eggnest",
        nameof(Tip_SoulEgg2) => "teach11_merge_soulEgg",
        nameof(Tip_HomeLevelGoal) => "teach18_unlock_task",
        nameof(Tip_DemonIsland2) => "demonisland_step1_merge_rudder",
        nameof(Tip_DemonIsland_Task2) => "demonisland_step5_task_success",
        nameof(Tip_DemonIsland_DemonShip2) or nameof(Tip_DemonIsland_DemonShip3) => "demonisland_step8_ship_success",
        nameof(Tip_DemonIsland_CraftsmanGem1) => "demonisland_step15_merge_craftsmangem",
        nameof(Tip_DemonIsland_CraftsmanGem2) => "demonisland_step16_use_craftsmangem",
        _ => null,
    };
}

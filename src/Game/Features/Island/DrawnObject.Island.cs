namespace Corvalis.Brambleton;

/// <summary>What the island adds to its objects: clocks, workers, and bubbles that show the loot.</summary>
public partial class DrawnObject
{
    /// <summary>So many seconds before its end, a job is finished for nothing.</summary>
    public const int FREE_BUILD_TIME = 30;

    /// <summary>Seconds that a video takes off a job.</summary>
    public static int watchADMinusTimePer = 900;

    public static List<BuildObject> Builds = [];
    public static List<WorkerObject> boostWorkers = [];
    public static List<MineObject> AllMineList = [];
    public static Dictionary<string, CastleObject> CastleUp = [];

    public Component_ClockTimer? m_clockTimer;
    public Component_ShowLoot? m_showLoot;

    /// <summary>Called when the bubble goes.</summary>
    public Action<DrawnObject>? onDeleteShowLoot;

    public SceneObject? m_workerDoing;
    public Timer? watchADRewardTimer;
    public float moveTempTimeAfter;

    /// <summary>A video was watched, and the clock runs fast.</summary>
    public bool isWatchADFinish { get; set; }

    [NotBuilt]
    public Component_ClockTimer? ClockTimer => null;

    [NotBuilt]
    public Component_ClockTimer? CreateClockTimer(bool showHourglass, Vector2 offsetPos = default, float scaleMultiple = 1) => null;

    [NotBuilt]
    public void DeleteClockTimer() { }

    [NotBuilt]
    public static bool IsInFreeTime(TimeStamp? stamp) => false;

    [NotBuilt]
    public void CreateWorkerDoing(float seconds) { }

    [NotBuilt]
    public void DeleteWorkerDoing() { }

    [NotBuilt]
    public bool IsWorldShowLoot() => false;

    [NotBuilt]
    public void TryShowLootTip() { }

    [NotBuilt]
    public void DeleteWorldUIShowLoot() { }

    /// <summary>The player let it go over the ship's hold: it travels on as its name.</summary>
    public void PlayerDroppedFromDrag_ByDemonShip()
    {
        if (m_dragMomentum) m_dragMomentum.DragReleased();
        HideDropTargetHighlightAndInfo();
        DestroyDrawnObject(DeathReasonID.DemonShip);
    }

    [NotBuilt]
    public bool IsRightMetaCell(bool ignoreSelect = false) => false;

    [NotBuilt]
    public void CreateDestroyAndRepalceParticle(float scaleMultiple = 1) { }

    [NotBuilt]
    public void WorkerFlyToUI() { }

    [NotBuilt]
    public void TryFlyToCollect() { }
}

/*
 * Clears an obstacle in as many steps as its level. A tap opens a bubble, ClickFreeToClear pays
 * and starts a job through TryBegin, and OnClearFinish puts the finds into the loot. The shared
 * state is curentIndex, which goes up when a step begins, not when it ends, and goes back down if
 * the job is stopped. Rows, prices, durations and signs are all looked up by it, so RestoreFrom
 * must set it before MainInitialization resumes the job.
 */
namespace Corvalis.Brambleton;

/// <summary>Something on the island that is in the way, or that the sea has left. Craftsmen clear it away step by step, and each step gives something.</summary>
public sealed class ObstacleObject : Workplace
{
    const int SecondsOfStep = 3;

    /// <summary>
    /// 0 means that nobody was at work, and Resume then does nothing.
    /// </summary>
    ulong _savedEnd;

    /// <summary>The step that was begun last.</summary>
    public int curentIndex { get; private set; }

    public override bool IsNail => !Definition.Draggable && ObstacleDefinition.HasKey(Definition.Template);

    /// <summary>Whether there is something on the island that craftsmen could clear away.</summary>
    public static bool IsAnyLeft => GetAllDrawnObjects().Exists(static it => it is ObstacleObject { Dead: false, InFog: false, ProgressEmpty: false });

    /// <summary>Whether nothing is left to clear.</summary>
    public bool ProgressEmpty => Steps > 0 && curentIndex >= Steps && !Job;

    int Steps => Definition.ItemLevel;

    /// <summary>
    /// Capped at the last step: with 4 steps, index 2 gives row 3, and index 4 still gives row 4.
    /// </summary>
    ObstacleDefinition? NextRow => RowOf(Math.Min(Steps, curentIndex + 1));

    /// <summary>
    /// While a step runs and when it ends, curentIndex already names it, so this is the price of
    /// that step and not of the next.
    /// </summary>
    public PrefabItem? GetCostItem() => RowOf(Math.Min(Steps, curentIndex))?.Price;

    public override void MainInitialization()
    {
        if (m_initialized) return;
        base.MainInitialization();
        if (!IsIcon && Game.CurrentLevel is not null) Resume(KindOf(curentIndex), _savedEnd, SecondsOf(curentIndex), OnClearFinish);
    }

    /// <summary>A lesson shows what to do.</summary>
    public void ShowObstacleProgressForTutor() => OpenBubble();

    public override void SaveTo(SaveData_DrawnObject record) =>
        (record.m_object_type, record.m_obstacleData) = (DrawnObjectTypeID.Obstacle, new() { m_clearTimer = EndOfJob, m_curentIndex = curentIndex });

    public override void RestoreFrom(SaveData_DrawnObject record)
    {
        if (record.m_obstacleData is { } saved) (_savedEnd, curentIndex) = (saved.m_clearTimer, saved.m_curentIndex);
    }

    internal override void OnJobStopped(JobKind kind)
    {
        // The step was counted when it began, so a stop gives it back: from 3 to 2, and step 3 is
        // offered again. This precedes the base call, which wakes the pile.
        curentIndex--;
        base.OnJobStopped(kind);
    }

    protected override void OpenBubble()
    {
        TryRemoveTapArrow();
        if (HasCustomLoot || NextRow is not { } row) return;
        var bubble = WorldBubble.ShowSteps(this, Steps, Steps - curentIndex, row.Price, ClickFreeToClear);
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Obstacle) PointAt(bubble);
    }

    protected override void RefreshSigns()
    {
        base.RefreshSigns();
        // A draggable pile shows its sign from the start, a fixed one after its first step has
        // begun. Passing 0 removes the sign.
        bool isShown = IsAtRest && !Job && !HasCustomLoot && (Definition.Draggable || curentIndex >= 1) && !ProgressEmpty;
        Component_ObstacleAdd.Show(this, Steps, isShown ? Steps - curentIndex : 0);
    }

    JobKind KindOf(int step) => step >= Steps ? JobKind.ClearAway : JobKind.Clear;

    /// <summary>
    /// With 4 steps, steps 1 to 3 take 3 seconds each and step 4 takes what its row says, or 3
    /// seconds if it has no row.
    /// </summary>
    int SecondsOf(int step) => step >= Steps ? RowOf(Steps)?.GetLastDelay(Definition) ?? SecondsOfStep : SecondsOfStep;

    ObstacleDefinition? RowOf(int step) => ObstacleDefinition.TryGetDefinition(Definition.Template, step);

    void ClickFreeToClear()
    {
        bool isLesson = UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Obstacle;
        int step = Math.Min(Steps, curentIndex + 1);
        if (!TryBegin(KindOf(step), SecondsOf(step), OnClearFinish, NextRow?.Price, IslandEnergySpendTo.Obstacle)) return;
        // Moves on after TryBegin has succeeded, so a refused click leaves the same step on offer.
        // The price above was still read through the old index.
        curentIndex = step;
        if (isLesson)
        {
            QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step3_collect_obstacle");
            UI_TutorManager.EndCurrentTutor();
        }
        DemonIslandManager.TryShowOnceEnergyBillingPanel();
    }

    /// <summary>What has nothing in it goes at once.</summary>
    void OnClearFinish()
    {
        // ProgressEmpty also requires that Job is gone, so the final loot depends on the job being
        // cleared before this runs. If there is none, or steps remain, the row's ordinary loot is
        // drawn.
        var found = ProgressEmpty ? ObstacleDefinition.GetLastLoot(Definition) : [];
        if (found.Count == 0) found = RowOf(curentIndex)?.GetLoot(Definition) ?? [];
        CustomLootBundle.Clear();
        CustomLootBundle.AddPrefabLoots(found);
        GameActionHandler.RegisterAction(GameActionTypeID.IslandClearPile, this);
        IslandBattlePassSystem.Instance.OnDug(this, GetCostItem()?.num ?? 0);
        if (!HasCustomLoot && ProgressEmpty) DropChestCustomLoot_NotInOrbs();
        else if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_StormPort)) AddTapArrowObstacle(liveTime: -1, arrowOffset: 0); // the first one shows itself
    }
}

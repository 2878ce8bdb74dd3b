namespace Corvalis.Brambleton;

/// <remarks>What the lessons of the island do there, and at home before the player goes there for the first time.</remarks>
public sealed partial class UI_TutorDoAction
{
    const string Rudder = "DI_Tut_Rudder_1", Wheel = "DI_Tut_Rudder_2";

    static readonly Vector2[] Rudders = [new(45.25f, 13.19f), new(44.55f, 12.33f), new(46.25f, 11.99f)];

    static Component_FogArea? FirstMist => Board.Instance.m_fogMap.FogAreas.GetValueOrDefault(FogGroupID.DI1);

    /// <summary>Whoever has left in the middle begins anew. What is his, a ship brings to him.</summary>
    public static void ClearItemsForIslandStart()
    {
        foreach (string part in new[] { Rudder, Wheel })
            foreach (var left in DrawnObject.GetDefObject(part)?.ToArray() ?? []) left.DestroyDrawnObject_Immediate();
        foreach (var (x, y) in Board.Instance.StartLand())
        {
            var there = Board.Instance.GetCell(x, y)?.Occupant;
            if (!there) continue;
            SaveLoad.AddItemToSavedBringHomeRewards(there.GetPrefabName()!, BringHomeFromType.DemonIsland);
            there.DestroyDrawnObject_Immediate();
        }
    }

    public static void ReadyItemsForIslandStart()
    {
        foreach (var place in Rudders) DrawnObject.CreateAtPointAndSwoopToFreeCell(Rudder, place);
    }

    public static void ShowBrokenShip() => DemonIslandManager.StartBrokenShip();

    public static void DemonIsland_EnableTouch() => UI_TutorManager.IslandTouchEnableTag = true;

    /// <summary>By then the ship is whole, even if nobody has brought its wheel.</summary>
    public static void DestroyStartIsland()
    {
        ClearItemsForIslandStart();
        if (BrokenShipKeeper.Here is var wreck && wreck) wreck.HitCallBack();
        var island = InLevel_UIEventHandler.Instance.HomeDemonIslandArea;
        if (!island) return;
        island.ShowDestroyIslandAnim();
        UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/IsletLeaves"));
    }

    public static void DemonIsland_FreeDig() => MineObject.IsDigFree = true;

    /// <summary>The player may touch the beavers.</summary>
    public static void DemonIsland_WorkerChangeLayer() => DemonIsland_EnableTouch();

    public static void DemonIsland_WorkerUnlock()
    {
        if (!Game.InDemonIsland) return;
        QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step2_merge_craftsman");
        UI_TutorManager.IslandTouchEnableTag = false;
    }

    /// <summary>Whoever is still asleep wakes up, too.</summary>
    public static void DemonIsland_WorkerFly()
    {
        if (!Game.InDemonIsland) return;
        foreach (var sleeper in DrawnObject.GetDefObject("Worker1")?.ToArray() ?? []) sleeper.WorkerFlyToUI();
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_DemonIsland_Craftsman, isPending: false);
    }

    /// <summary>Nobody waits for a pile that is gone.</summary>
    public static void DemonIsland_Obstacle_OpenUI()
    {
        if (Board.Instance.GetCell(14, 5)?.Occupant is ObstacleObject pile && pile && !pile.Job && !pile.HasCustomLoot && Worker.GetIdleWorker() is not null) pile.ShowObstacleProgressForTutor();
        else UI_TutorManager.EndCurrentTutor();
    }

    public static void DemonIsland_EvilFog_AddArrow()
    {
        DemonIsland_EnableTouch();
        if (FirstMist is var mist && mist) mist.Point();
    }

    /// <summary>She stands beside what she can build.</summary>
    public static void DemonIsland_ChangeMagicCraftsmanLayer()
    {
        if (Board.Instance.GetCell(10, 11)?.Occupant is BuildObject site && site) site.WakeUp();
    }

    /// <summary>Nobody waits for mist that has lifted.</summary>
    public static void DemonIsland_UnlockFog_OpenUI()
    {
        if (FirstMist is var mist && mist && !mist.IsLifting) mist.ShowClearFogPanelForTutor();
        else UI_TutorManager.EndCurrentTutor();
    }

    public static void DemonIsland_StormPort_HighLightFog()
    {
        if (FirstMist is var mist && mist) mist.ShowHightScale();
    }

    /// <summary>From now on there are things to do on the island.</summary>
    public static void DemonIsland_Unlock_Task()
    {
        UI_TutorManager.UpdateTutorState(TutorStep.Tip_DemonIsland_Task1, isPending: false);
        if (LevelDataManager.LevelData.GetValueOrDefault(Consts.LEVEL_ISLAND) is not { } island) return;
        island.TryUpdateActiveGoalSetIfChainsExist(force: false);
        GoalManager.SetLevelGoalsTextAndState(island.ActiveStarGoals, island.LevelID);
    }

    public static void ShowDemonShipDragAnim()
    {
        if (UIManager.GetUIByPrefabName(UIPanel_DemonShip.Path) is UIPanel_DemonShip panel) panel.ShowDragAnim();
    }

    /// <summary>The harbour goes to its castle by itself, if the player hasn't thought of it.</summary>
    public static void DemonIsland_AutoCastle2()
    {
        const float SecondsUntilLesson = .6f;

        if (DrawnObject.GetDefObject("DI_A_StormPort_7") is not { Count: > 0 }) return;
        CommonUISystem.Instance.BlockAllInputEvent(true);
        DelayInvoke.DelayDo(static () =>
        {
            CommonUISystem.Instance.BlockAllInputEvent(false);
            if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Castle2)) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_Castle2);
        }, SecondsUntilLesson);
    }
}

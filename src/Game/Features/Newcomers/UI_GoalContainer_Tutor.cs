using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The newcomer's tasks on the HUD, one below the other. The fog that lifts next shows him the way while he has none, and from his first win on it stays for good.</summary>
public sealed class UI_GoalContainer_Tutor : HudFeature
{
    readonly Column UiGrid = Column(Tokens.Gap);
    List<UI_GoalContainer_Tutor_Item> GoalButtons_Group = [];

    public UI_GoalContainer_Tutor() : base(HudGroup.Tasks, order: 230) => Whole = UiGrid;

    internal bool LeadsToFog => SceneObject.Active && GoalButtons_Group.Exists(static item => item.Goal.IsFogGoal);

    public override void OnPlaceReady()
    {
        CheckStatus();
        if (Game.InAHomeArea) NewTutorTaskSystem.CheckAnyIncompleteTask();
    }

    /// <summary>Shows the tasks that the player has now.</summary>
    public void CheckStatus()
    {
        bool showsFog = !NewTutorTaskSystem.HasAnyTask || NewTutorTaskSystem.HasWonFirstLevel;
        List<Goal> goals = [.. NewTutorTaskSystem.activeTasks, .. showsFog ? NextFog() : []];
        SceneObject.Active = Game.InAHomeArea && goals.Count > 0;
        if (!GoalButtons_Group.Select(static item => item.Goal).SequenceEqual(goals))
        {
            UiGrid.Clear();
            GoalButtons_Group = [.. goals.Select(static goal => new UI_GoalContainer_Tutor_Item(goal))];
            foreach (var item in GoalButtons_Group) UiGrid.Add(item);
        }
        Refresh();
    }

    public void Refresh()
    {
        foreach (var item in GoalButtons_Group) item.UpdateItemInfo(show: false);
    }

    /// <summary>Says how far a task is.</summary>
    public void UpdateGoalInfo(Goal goal)
    {
        var item = ItemOf(goal);
        if (item) item.UpdateItemInfo(show: true);
    }

    /// <summary>A new task flies to its place from the panel that has told of it.</summary>
    /// <param name="start">Where its picture was.</param>
    public void Welcome(Goal goal, Vector3 start, float delay)
    {
        var item = ItemOf(goal);
        if (item) item.Slot.Welcome(goal, start, delay);
    }

    /// <summary>Before the first task, nobody needs that, and elsewhere there is none.</summary>
    static List<Goal> NextFog() => !Game.InAHomeArea || !NewTutorTaskSystem.HasBegun ? []
        : [.. GoalManager.FogGoals!.Where(static goal => goal.GoalType == GameActionTypeID.DragonPower && FogOf(goal)).OrderBy(static goal => goal.TimesToComplete).Take(1)];

    /// <summary>Null once it lifts.</summary>
    internal static Component_FogArea? FogOf(Goal goal)
    {
        var fog = Board.Instance.m_fogMap.FogAreas.GetValueOrDefault(goal.FogGroup);
        return fog && !fog.IsLifting ? fog : null;
    }

    UI_GoalContainer_Tutor_Item? ItemOf(Goal goal) => GoalButtons_Group.Find(item => item.Goal == goal);
}

/// <summary>One of them. A tap says what it asks for, or hands over its reward.</summary>
public sealed class UI_GoalContainer_Tutor_Item : UIAssembly
{
    /// <summary>The lesson about it says it all.</summary>
    const string Untold = "CompleteLevel_01";

    /// <summary>A tap within these seconds was meant for what stood here before.</summary>
    const float SecondsToSeeIt = 1;

    readonly double _shownAt = Clock.Time;

    public UI_GoalContainer_Tutor_Item(Goal goal)
    {
        Goal = goal;
        Whole = Slot = new(Goal_InfoPanelToggle);
    }

    public Goal Goal { get; }

    public GoalSlot Slot { get; }

    /// <param name="show">Whether it has just gone on, which is seen.</param>
    public void UpdateItemInfo(bool show)
    {
        Slot.IsInReach = !UI_TutorManager.IsTutoring;
        Slot.Show(Goal);
        if (!show) return;
        if (Goal.TimesDoneEnough) Slot.Popup.Show(Goal.CountLabelText);
        else UIEffect.Play("ParticleRoot_GoalProgressUI", Slot.SceneObject);
    }

    void Goal_InfoPanelToggle()
    {
        if (UI_TutorManager.IsTutoring || Goal.LocalID == Untold || Clock.Time < _shownAt + SecondsToSeeIt) return;
        Goal.EverViewed = true;
        UpdateItemInfo(show: false);
        if (Goal is { IsFogGoal: true, m_completed: true }) LiftFog();
        else if (Goal.IsFogGoal) UIManager.Show(UIPanel_GoalFogInfo_ElfPowerPanel.Path);
        else if (Goal.m_completed) NewTutorTaskSystem.Pay(Goal);
        else UIManager.Show(new ModalDefinition_GoalInfo(Goal, isTask: true), uiLayer: UILayer.Normal);
    }

    /// <summary>The player is there to see it.</summary>
    void LiftFog()
    {
        const float Speed = .15f;

        var fog = UI_GoalContainer_Tutor.FogOf(Goal);
        if (fog) CameraManager.Instance.SwoopTo(fog.DragonPowerIcon, () =>
        {
            if (!fog) return;
            fog.Tapped();
            CommonUISystem.Instance.mainPanel.GoalContainer_Tutor.CheckStatus();
        }, Speed);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_GoalContainer_Tutor GoalContainer_Tutor { get; } = new();
}

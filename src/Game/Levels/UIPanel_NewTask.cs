using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What there is to do in a level. When it closes, each goal flies to its place in the HUD.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask : NewTaskPopup
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask";

    const float SecondsBetweenFlights = .33f, SecondsUntilLesson = .75f;

    readonly UILabel Title;
    readonly UIPrize[] taskIcon = [new(100), new(100), new(100)];
    readonly UIEntry[] task;
    readonly UIButton _start;

    /// <summary>At most as many as there are rows.</summary>
    Goal[] _goals = [];

    /// <summary>Moves on the lesson that has opened it.</summary>
    Action _goNext = static () => { };

    public UIPanel_NewTask()
    {
        task = [.. taskIcon.Select(static icon => new UIEntry(icon, below: null, new UIIcon("2b50", 64, 4)))];
        Title = Window("UI/Goal/New", 860, Column(Far, Wide(Column(Near, [.. task.Select(Wide)])), _start = Button(Green, "UI/Goal/Start", Event_OnConfirm, 340)));
        bgMaskBtn.Tapped = Event_OnConfirm;
    }

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        var (uiIndex, allGoals) = (UIPanelData_NewTask)definition;
        var goals = Game.CurrentLevel?.Data.ActiveStarGoals ?? [];
        _goals = [.. allGoals ? goals.Take(task.Length) : goals.Skip(uiIndex).Take(1)];
        string title = Game.InAHomeArea ? "Tut/Header/Tip_HomeLevelGoal_1" : "Tut/Header/Tip_DemonIslandLevelGoal_1";
        Title.Text = allGoals ? string.Format(Terms.Find("UI/FunctionUnlock/Title"), Terms.Find(title)) : Terms.Find("UI/Goal/New");
        _goNext = UI_TutorManager.NextFromHere();
    }

    public override void OnRefresh()
    {
        for (int i = 0; i < task.Length; i++)
        {
            task[i].SceneObject.Active = i < _goals.Length;
            if (i >= _goals.Length) continue;
            taskIcon[i].Show(_goals[i].IconPrefabName, _goals[i].TimesToComplete);
            task[i].Title.Text = _goals[i].Text;
        }
        _start.IsFocused = true;
    }

    protected override void Confirm()
    {
        AudioPlayer.Instance.PlaySound("Lootball_Reward_UIget");
        DelayInvoke.DelayDo(_goNext, SecondsUntilLesson);
        var slots = CommonUISystem.Instance.mainPanel.GoalContainer.GoalButtons_Group;
        for (int i = 0; i < _goals.Length; i++)
        {
            if (!GoalManager.VerifyGoalIndex(_goals[i].UIIndex)) continue;
            slots[_goals[i].UIIndex].Welcome(_goals[i], taskIcon[i].SceneObject.Position, i * SecondsBetweenFlights);
            taskIcon[i].Thing.HideDrawnObject();
        }
    }
}

/// <summary>Tells of all goals of the level, or of the one that has just come.</summary>
/// <param name="uiIndex">Its place on the HUD.</param>
public sealed class UIPanelData_NewTask(int uiIndex, bool allGoals) : ModalDialogDefinition(UIPanel_NewTask.Path)
{
    public void Deconstruct(out int index, out bool all) => (index, all) = (uiIndex, allGoals);
}

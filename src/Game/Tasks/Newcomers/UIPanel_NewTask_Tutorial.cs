/*
 * Lists up to three new goals and, on the player's answer, sends each to the goal strip on the
 * HUD. InitFromDefinition takes the goals and the lesson's next step, OnRefresh fills the rows,
 * and Confirm starts the flights and the delayed lesson.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells a newcomer what there is to do. His answer sends the tasks to their place on the HUD.</summary>
[Panel(Path)]
public sealed class UIPanel_NewTask_Tutorial : NewTaskPopup
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NewTask_Tutorial";

    /// <summary>
    /// Three goals leave at 0, .33 and .66 seconds, so at .75 the last is already on its way when
    /// the lesson goes on.
    /// </summary>
    const float SecondsBetweenFlights = .33f, SecondsUntilLesson = .75f;

    readonly UILabel Title;
    readonly UIPrize[] taskIcon = [new(100), new(100), new(100)];
    readonly UIEntry[] task;
    readonly UIButton _start;

    /// <summary>At most as many as there are rows.</summary>
    List<Goal> _goals = [];

    /// <summary>Moves on the lesson that has opened it.</summary>
    Action _goNext = static () => { };

    public UIPanel_NewTask_Tutorial()
    {
        task = [.. taskIcon.Select(static icon => new UIEntry(icon, below: null))];
        Title = Window("UI/NewTask/Title_NewTask", 800, Column(Far,
            Wide(Column(Near, [.. task.Select(Wide)])), _start = Button(Green, "UI/Goal/Start", Event_OnConfirm, 340)));
        bgMaskBtn.Tapped = Event_OnConfirm;
    }

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is UIPanelData_NewTask_Tutorial data) _goals = data.goals;
        else EngineLog.Error("vok> -,- UIPanelData_NewTask_Tutorial data <as> error");
        // Fetched on opening and kept until the answer; before that the field holds an action that
        // does nothing.
        _goNext = UI_TutorManager.NextFromHere();
    }

    public override void OnRefresh()
    {
        // Only several goals get this heading; a single one keeps the title from the constructor.
        if (_goals.Count > 1) Title.Text = string.Format(Terms.Find("UI/FunctionUnlock/Title"), Terms.Find("Tut/Header/Tip_HomeLevelGoal_1"));
        for (int i = 0; i < task.Length; i++)
        {
            task[i].SceneObject.Active = i < _goals.Count;
            // Rows without a goal are hidden and skipped, as reading past the list would throw.
            if (i >= _goals.Count) continue;
            taskIcon[i].Show(_goals[i].IconPrefabName, _goals[i].TimesToComplete);
            task[i].Title.Text = _goals[i].Text;
        }
        _start.IsFocused = true;
    }

    protected override void Confirm()
    {
        AudioPlayer.Instance.PlaySound("Lootball_Reward_UIget");
        DelayInvoke.DelayDo(_goNext, SecondsUntilLesson);
        var strip = CommonUISystem.Instance.mainPanel.GoalContainer_Tutor;
        // Goals beyond the three rows have no icon to fly from, so they are left out.
        for (int i = 0; i < Math.Min(_goals.Count, task.Length); i++)
        {
            strip.Welcome(_goals[i], taskIcon[i].SceneObject.Position, i * SecondsBetweenFlights);
            // Hidden only after its position was handed over, so that the thing doesn't appear in
            // both places.
            taskIcon[i].Thing.HideDrawnObject();
        }
    }
}

/// <summary>What there is to do now.</summary>
public sealed class UIPanelData_NewTask_Tutorial(List<Goal> goals) : ModalDialogDefinition(UIPanel_NewTask_Tutorial.Path)
{
    public List<Goal> goals { get; } = goals;
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lists what there is to do now. The player's answer sends each of it to its place on the HUD.</summary>
public abstract class NewTaskListPopup : NewTaskPopup
{
    const float SecondsBetweenFlights = .33f, SecondsUntilLesson = .5f;

    readonly UILabel Title;
    readonly UIPrize[] taskIcon = [new(100), new(100), new(100)];
    readonly UIPrize[] _prizes;
    readonly UIEntry[] task;
    readonly UIButton _start;

    /// <summary>At most as many as there are rows.</summary>
    Goal[] _goals = [];

    /// <summary>Moves on the lesson that has opened it.</summary>
    Action _goNext = static () => { };

    /// <param name="tellsPrize">Whether what it pays stands at the end of each row.</param>
    protected NewTaskListPopup(float width, bool tellsPrize)
    {
        _prizes = tellsPrize ? [new(84), new(84), new(84)] : [];
        task = [.. taskIcon.Select((icon, i) => new UIEntry(icon, below: null, tellsPrize ? _prizes[i] : null))];
        Title = Window("", width, Column(Far, Wide(Column(Near, [.. task.Select(Wide)])), _start = Button(Green, "UI/Goal/Start", Event_OnConfirm, 340)));
        bgMaskBtn.Tapped = Event_OnConfirm;
    }

    public override void OnRefresh()
    {
        for (int i = 0; i < task.Length; i++)
        {
            task[i].SceneObject.Active = i < _goals.Length;
            if (i >= _goals.Length) continue;
            taskIcon[i].Show(_goals[i].IconPrefabName, _goals[i].TimesToComplete);
            task[i].Title.Text = _goals[i].Text;
            if (i < _prizes.Length) _prizes[i].Show(_goals[i].GetNormalRewardPrefab(), 1);
        }
        _start.IsFocused = true;
    }

    protected void Tell(IEnumerable<Goal> goals, string title)
    {
        _goals = [.. goals.Take(task.Length)];
        Title.Text = title;
        _goNext = UI_TutorManager.NextFromHere();
    }

    /// <summary>The title of several tasks.</summary>
    protected static string AllOf(string place) => Terms.Say("UI/FunctionUnlock/Title", Terms.Find(place));

    /// <summary>The lesson moves on even if another panel has pushed this one away.</summary>
    public override void OnRemove()
    {
        base.OnRemove();
        DelayInvoke.DelayDo(_goNext, SecondsUntilLesson);
    }

    /// <returns>Whether it has a place there.</returns>
    protected abstract bool SendToHud(Goal goal, Vector3 start, float delay);

    protected override void Confirm()
    {
        Sounds.Play("Lootball_Reward_UIget");
        for (int i = 0; i < _goals.Length; i++)
            if (SendToHud(_goals[i], taskIcon[i].SceneObject.Position, i * SecondsBetweenFlights)) taskIcon[i].Thing.HideDrawnObject();
    }
}

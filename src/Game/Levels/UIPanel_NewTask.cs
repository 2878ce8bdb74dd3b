using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What there is to do in a level. When it closes, each goal flies to its place in the HUD.</summary>
[Panel("Prefabs/Plume/GameUI/UIPanel_NewTask"), NotBuilt]
public sealed class UIPanel_NewTask : PopupUIBase
{
    readonly UIPrize[] taskIcon = [new(100), new(100), new(100)];
    readonly UIEntry[] task;
    readonly UIButton _start;

    public UIPanel_NewTask()
    {
        task = [.. taskIcon.Select(static icon => new UIEntry(icon, below: null, new UIIcon("2b50", 64, 4)))];
        Window("UI/Goal/New", 860, Column(Far, Wide(Column(Near, [.. task.Select(Wide)])), _start = Button(Green, "UI/Goal/Start", Event_Start, 340)));
    }

    void Event_Start() => UIManager.Instance.CloseUIPanel(this);

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        (string Name, int Count, string Text)[] goals =
            [("Vuzozuzazed_2", 2, "UI/Goal/Sample"), ("Dragon_Crimson_1_Root", 1, "UI/Goal/Sample2"), ("Life_Orb_1_Root", 4, "UI/Goal/Sample3")];
        for (int i = 0; i < goals.Length; i++)
        {
            taskIcon[i].Show(goals[i].Name, goals[i].Count);
            task[i].Title.Text = Terms.Find(goals[i].Text);
        }
    }
}

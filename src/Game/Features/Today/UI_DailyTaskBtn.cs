namespace Corvalis.Brambleton;

/// <summary>The way to the tasks of the day. It says how many are done, and counts the rewards that wait.</summary>
public sealed class UI_DailyTaskBtn : HudFeature
{
    readonly UIHudButton _button;

    public UI_DailyTaskBtn() : base(HudGroup.Offers, order: 10) => Whole = _button = new UIHudButton("1f4cb", "HUD/Tasks", UIPanel_DailyTask.Path);

    public override void OnPlaceReady() => CheckStats();

    public void CheckStats()
    {
        SceneObject.Active = Game.InAHomeArea && DailyTaskSystem.IsOpen;
        UpdateStats();
    }

    /// <summary>The lesson about it shows it before it is open.</summary>
    public void UpdateStats() => (_button.News, _button.TimeLeft) = (DailyTaskSystem.RewardsWaiting, DailyTaskSystem.TodayTasksProgress);
}

public sealed partial class UIPanel_MainPanel
{
    public UI_DailyTaskBtn DailyTaskBtn { get; } = new();
}

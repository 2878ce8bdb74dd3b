namespace Corvalis.Brambleton;

/// <summary>The way to the tasks of the day.</summary>
public sealed class UI_DailyTaskBtn : HudFeature
{
    [NotBuilt]
    public void CheckStats() { }
}

namespace Corvalis.Brambleton;

public sealed partial class Level
{
    public LevelStateID State { get; private set; }

    /// <summary>Open dialogs; while there is one, the board stands still.</summary>
    public List<Component_Plume_IsModal> ActivePausers { get; } = [];

    /// <summary>Whether goals count what happens.</summary>
    public bool AllowGoalProgress => State == LevelStateID.Playing;

    /// <summary>The only way to win, lose or reset a level.</summary>
    [NotBuilt]
    public void SetState(LevelStateID newState) { }

    [NotBuilt]
    public bool ShouldSimulateLevel(bool ignoreUI) => true;
}

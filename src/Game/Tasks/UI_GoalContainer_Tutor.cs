namespace Corvalis.Brambleton;

/// <summary>The newcomer's tasks on the HUD.</summary>
public static partial class UI_GoalContainer_Tutor
{
    [NotBuilt]
    public static void CheckStatus() { }
}

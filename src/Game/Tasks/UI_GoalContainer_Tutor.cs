namespace Corvalis.Brambleton;

/// <summary>The newcomer's tasks on the HUD.</summary>
public sealed class UI_GoalContainer_Tutor : HudFeature
{
    [NotBuilt]
    public void CheckStatus() { }
}

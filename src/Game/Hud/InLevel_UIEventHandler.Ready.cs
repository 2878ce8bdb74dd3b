namespace Corvalis.Brambleton;

/// <remarks>What happens when a place is ready to be played.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Called when all that belongs to the place stands, before it goes on.</summary>
    public void CurrentLevelReady()
    {
        var level = Game.CurrentLevel!.Data;
        CommonUISystem.Instance.ResetMainPanel_ForLevelOrHome(level);
    }
}

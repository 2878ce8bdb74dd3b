namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>Ends the event that is over, and makes the one of these days the player's.</summary>
    public static void CheckEventLevelState() => Feast.Event.Check();

    public static void CheckFestivalLevelState() => Feast.Festival.Check();
}

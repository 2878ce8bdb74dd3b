namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Turns the clock of a challenge.</summary>
    public static void SetTimeLeft(float seconds) => ChallengeLevelController.AwardMoreTime(seconds - ChallengeLevelController.TimeLeftInSeconds);
}

namespace Corvalis.Brambleton;

/// <remarks>What adverts have made cheaper.</remarks>
public static partial class LocalDB
{
    /// <returns>So many gems less does it cost to have the goal done.</returns>
    public static int GetGoalWatchVideoReducedCost(string goalID) => Prefs.GetInt($"GWVRC.{goalID}");
}

namespace Corvalis.Brambleton;

/// <remarks>What adverts have made cheaper.</remarks>
public static partial class LocalDB
{
    internal const string PaidByFilms = "GWVRC.";

    /// <returns>So many gems less does it cost to have the goal done.</returns>
    public static int GetGoalWatchVideoReducedCost(string goalID) => Prefs.GetInt(PaidByFilms + goalID);

    public static void UpdateGoalWatchVideoReduceCost(string goalID, int reduceCount) =>
        Prefs.SetInt(PaidByFilms + goalID, Math.Clamp(GetGoalWatchVideoReducedCost(goalID) + reduceCount, 0, maxIntNum));
}

using System.Globalization;
using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>How the home camp stood when the player left it.</remarks>
public static partial class LocalDB
{
    const string HomeFigures = "HomeDataBfLevel.";
    const int HomeFigureCount = 8;

    /// <returns>Its pluck, its score, its woken land, what its coins are worth, its open fogs, its leaf land, its stars and its horns; all 0 before.</returns>
    public static int[] GetHomeDataBeforeEnterLevel()
    {
        const int Fewest = 4;

        int[] figures = new int[HomeFigureCount];
        string[] parts = Prefs.GetString(HomeFigures).Split(',');
        for (int i = 0; parts.Length >= Fewest && i < Math.Min(HomeFigureCount, parts.Length); i++)
            int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out figures[i]);
        return figures;
    }

    /// <summary>To be called before the player leaves the home camp.</summary>
    public static void RememberHome()
    {
        UpdateHomeDataBeforeEnterLevel(
            DrawnObject.TotalDragonPower, Level.TryGetCampHighScore(), Level.TryGetCampHealLand(), Tools.GetMapCoinValue(), CountOpenFogs(),
            FogMap.GetLeafMapUnlockedCellCount(), LevelDataManager.TotalStarsEarned, Tools.GetMapHornValue());
        UpdateHomeWondersBeforeEnterLevel();
    }

    /// <summary>How much fog has lifted here; what was bought doesn't count.</summary>
    public static int CountOpenFogs() =>
        Game.CurrentLevel?.Data.FogGoals.Values.Count(static goal => goal.m_completed && !IsForSale(goal.GoalType)) ?? 0;

    /// <param name="figures">In the order in which they are given back.</param>
    public static void UpdateHomeDataBeforeEnterLevel(params ReadOnlySpan<int> figures) =>
        Prefs.SetString(HomeFigures, string.Join(',', figures.ToArray().Select(static figure => figure.ToString(CultureInfo.InvariantCulture))));

    static bool IsForSale(GameActionTypeID land) => land is
        GameActionTypeID.PremiumLand or GameActionTypeID.PremiumLand2 or GameActionTypeID.PremiumLand3 or GameActionTypeID.PremiumLand0 or GameActionTypeID.GemLand1;
}

using System.Globalization;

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
}

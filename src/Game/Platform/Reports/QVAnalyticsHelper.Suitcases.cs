namespace Corvalis.Brambleton;

/// <remarks>How many suitcases the player has got and opened today.</remarks>
public static partial class QVAnalyticsHelper
{
    const string GetChestCount = "GetChestCount", Key_OpenChestOneDay = "OpenChestOneDay";

    public static void UpdateGetChestCount(int addNum) => AddTo(GetChestCount, addNum);

    public static void OpenChestBoxOneDayTrackEvent(int addNum) => AddTo(Key_OpenChestOneDay, addNum);

    static void AddTo(string key, int number) => Prefs.SetInt(key, Math.Max(0, Prefs.GetInt(key) + number));
}

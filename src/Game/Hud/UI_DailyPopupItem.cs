namespace Corvalis.Brambleton;

/// <summary>"Don't show this again today."</summary>
public sealed partial class UI_DailyPopupItem
{
    [NotBuilt]
    public static void ClearAllUIDailyPopupData() { }
}

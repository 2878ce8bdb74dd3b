namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Opens the calendar as it is after so many claims.</summary>
    public static void OpenCalendar(int claims)
    {
        Prefs.SetInt("LoginRwd7Idx", claims);
        Prefs.DeleteKey("LLoginDate");
        LocalDB.CheckLoginRewardState();
        UIManager.Instance.OpenUIPanel(Doors.Gifts);
    }
}

namespace Corvalis.Brambleton;

/// <summary>How things merge at an event, as the player wants it.</summary>
public static partial class UIPanel_Setting_activity
{
    /// <summary>The next event begins as usual.</summary>
    [NotBuilt]
    public static void ResetEventSetting() { }

    [NotBuilt]
    public static void ResetFestivalSetting() { }
}

namespace Corvalis.Brambleton;

/// <summary>An event's wheel of fortune.</summary>
public static partial class UIPanel_Halloween_LuckyWheel
{
    /// <summary>The next event begins with a new wheel.</summary>
    [NotBuilt]
    public static void ResetWheelData() { }

    [NotBuilt]
    public static void ResetFestivalWheelData() { }
}

namespace Corvalis.Brambleton;

/// <summary>How long creatures sleep. It gets shorter with the player's stars.</summary>
public static partial class SleepingTimeData
{
    [NotBuilt]
    public static void LoadData() { }
}

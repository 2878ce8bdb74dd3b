namespace Corvalis.Brambleton;

/// <summary>Lets the player choose between fine pictures and a long battery life.</summary>
public sealed partial class Modal_Battery
{
    [NotBuilt]
    public static float GetPerformanceAsFloat() => 1;

    [NotBuilt]
    public static void InitPerformanceWithFloat(float ratio) { }
}

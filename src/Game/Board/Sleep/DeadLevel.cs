namespace Corvalis.Brambleton;

/// <summary>How deep land can sleep.</summary>
/// <param name="HP">How much daylight it takes to wake it.</param>
/// <param name="RevivalScore">What that is worth.</param>
public sealed record DeadLevel(int Level, int HP, float DeadSaturation, float DeadBrightness, int RevivalScore)
{
    /// <summary>Daylight can't wake it.</summary>
    public const int Immune = 10;

    /// <summary>Only the island has it.</summary>
    public const int Island = 20;

    /// <summary>The deepest sleep that there is.</summary>
    public static int s_MaxDeadLevel;
}

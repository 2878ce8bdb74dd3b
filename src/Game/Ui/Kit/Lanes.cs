using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What prizes stand on where some are for everybody and some are paid for.</summary>
static class Lanes
{
    /// <param name="isOpen">Whether the player has come so far.</param>
    public static void FreeLane(this SKCanvas canvas, SKRect place, bool isOpen = true)
    {
        if (isOpen) canvas.Box(place, 0, White, Tints.Rgb(0xFFEFD0));
        else canvas.Box(place, 0, Tints.Rgb(0xF3E8D6), Tints.Rgb(0xE9DAC0));
    }

    /// <param name="isOpen">Whether the player has come so far.</param>
    public static void PaidLane(this SKCanvas canvas, SKRect place, bool isOpen = true)
    {
        if (isOpen) canvas.Box(place, 0, Tints.Rgb(0xFFDF7A), Tints.Rgb(0xFFB73A));
        else canvas.Box(place, 0, Tints.Rgb(0xEBD9B0), Tints.Rgb(0xDDBE86));
    }
}

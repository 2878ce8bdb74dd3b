namespace Corvalis.Brambleton;

/// <remarks>A feast has the light of its theme.</remarks>
public sealed partial class Mood
{
    internal static Mood? OfFeast(LevelData level) => EventTheme.OfLevel(level.LevelID) is { } theme ? Feast(theme.Hue, theme.IsNight) : null;

    /// <summary>A sea of any colour, and its shine on the land. Farther out it turns to violet, as shadows do; at night it gets there.</summary>
    static Mood Feast(float hue, bool isNight) => isNight
        ? new()
        {
            Light = 0xBDB4EC, Sun = 0x1A1C34, Cliff = 0xB0A4DC, Flowers = 1.4f, Shore = [ShorePlant.Lilies, ShorePlant.Rocks],
            Shallow = Color(hue, 55, 66), Water = Color(Shaded(hue, 45), 42, 42), Deep = Color(Shaded(hue, 90), 45, 30),
        }
        : new()
        {
            Light = Color(hue, 100, 97), Sun = Color(hue, 60, 10), Cliff = Color(hue, 70, 95), Flowers = 1.4f, Shore = [ShorePlant.Lilies, ShorePlant.Rocks],
            Shallow = Color(hue, 62, 86), Water = Color(hue, 58, 70), Deep = Color(Shaded(hue, 14), 50, 57),
        };

    /// <param name="most">How many degrees it may turn.</param>
    static float Shaded(float hue, float most) => hue + Math.Clamp((270 - hue + 540) % 360 - 180, -most, most);

    static uint Color(float hue, float saturation, float lightness) => (uint)SKColor.FromHsl((hue + 360) % 360, saturation, lightness) & 0xFFFFFF;
}

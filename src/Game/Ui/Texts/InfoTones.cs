/*
 * Turns the colour of a notice into its tone, where White and any undefined value fall through to
 * Paper.
 */
namespace Corvalis.Brambleton;

/// <summary>The tones of short notices.</summary>
static class InfoTones
{
    public static Tone Of(InfoTextColorID color) => color switch
    {
        InfoTextColorID.Blue => Tokens.Blue,
        InfoTextColorID.Green => Tokens.Green,
        InfoTextColorID.Red => Tokens.Red,
        InfoTextColorID.Yellow => Tokens.Yellow,
        _ => Tokens.Paper,
    };
}

using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>How each language writes large numbers and percentages.</summary>
static class NumberForms
{
    /// <summary>Only what players read differs: the decimal point stays, for files have it, too.</summary>
    public static CultureInfo Of(string language)
    {
        const int Apart = 0, Together = 1, SignFirst = 2; // 15 %, 15%, %15

        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        culture.NumberFormat.NumberGroupSeparator = language switch
        {
            "de" or "es" or "it" or "nl" or "pt-BR" or "tr" => ".",
            "fr" or "ru" => "\u00A0",
            _ => ",",
        };
        culture.NumberFormat.PercentPositivePattern = language switch
        {
            "de" or "es" or "fr" or "ru" => Apart,
            "tr" => SignFirst,
            _ => Together,
        };
        return culture;
    }
}

using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>How each language writes large numbers, percentages and dates, and the words beside them.</summary>
static class NumberForms
{
    /// <summary>Only what players read differs: outside percentages the decimal point stays, for files have it, too.</summary>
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
        culture.NumberFormat.PercentDecimalSeparator = culture.NumberFormat.NumberGroupSeparator == "," ? "." : ",";
        culture.NumberFormat.PercentPositivePattern = language switch
        {
            "de" or "es" or "fr" or "ru" => Apart,
            "tr" => SignFirst,
            _ => Together,
        };
        return culture;
    }

    /// <summary>A day and its time. In English, only a month that is spelled can't be taken for the day.</summary>
    public static string LayoutOfMoment(string language) => language switch
    {
        "de" or "ru" or "tr" => "dd.MM.yyyy H:mm",
        "es" or "fr" or "it" or "pt-BR" => "dd/MM/yyyy H:mm",
        "nl" => "dd-MM-yyyy H:mm",
        "ko" => "yyyy. M. d. H:mm",
        "ja" or "zh-CN" or "zh-TW" => "yyyy/M/d H:mm",
        _ => "d MMM yyyy, H:mm",
    };

    /// <summary>Which form of a word stands beside a number. In the texts, forms follow each other in the order in which they are counted here;
    /// where a text has fewer, its last one serves all the others.</summary>
    public static Func<decimal, int> After(string language) => language switch
    {
        "ja" or "ko" or "zh-CN" or "zh-TW" => static _ => 0,
        "ru" => static number => Slavic(number),
        "fr" or "pt-BR" => static number => Math.Floor(number) is 0 or 1 ? 0 : Romance(number),
        "es" or "it" => static number => number == 1 ? 0 : Romance(number),
        _ => static number => number == 1 ? 0 : 1,
    };

    /// <summary>Whole millions want a word between: "1.000.000 de gotas".</summary>
    static int Romance(decimal number) => number != 0 && number % 1_000_000 == 0 ? 2 : 1;

    /// <summary>1, 21 or 31 drops, then 2 to 4, then all the others. After a fraction, a word stands as after 2.</summary>
    static int Slavic(decimal number)
    {
        if (number % 1 != 0) return 1;
        return (number % 10, number % 100) switch
        {
            (1, not 11) => 0,
            ( >= 2 and <= 4, < 12 or > 14) => 1,
            _ => 2,
        };
    }
}

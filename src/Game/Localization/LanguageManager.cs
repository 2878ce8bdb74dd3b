namespace Corvalis.Brambleton;

/// <summary>Knows the languages of the game, chooses the first one, and changes to the one that the player wants.</summary>
public static class LanguageManager
{
    const string English = "en";
    const string RememberedLanguage = "Language";

    /// <summary>Each language by its own name, in the order in which the player sees them.</summary>
    public static readonly IReadOnlyList<(string Name, string Code)> LocalizedLanguageNameToCode =
    [
        ("English", English), ("Español", "es"), ("Deutsch", "de"), ("Dutch", "nl"), ("Français", "fr"), ("Italiano", "it"), ("Português", "pt-BR"),
        ("Русский", "ru"), ("Türkçe", "tr"), ("中文", "zh-CN"), ("繁體中文", "zh-TW"), ("日本語", "ja"), ("한국어", "ko"),
    ];

    /// <summary>Called when the player reads another language. Labels with a term needn't listen.</summary>
    public static event Action? Changed;

    /// <summary>The languages that the system prefers, by their codes, the dearest first.</summary>
    public static IReadOnlyList<string> SystemLanguages { get; set; } = [];

    /// <summary>Setting it is remembered for the next run.</summary>
    public static string CurrentLangaugeCode
    {
        get => ScriptLocalization.Language;
        set => Speak(value, isRemembered: true);
    }

    public static bool CurrentLanguageIsEnglish => CurrentLangaugeCode == English;

    /// <summary>Those that have texts.</summary>
    public static IEnumerable<(string Name, string Code)> Offered => LocalizedLanguageNameToCode.Where(static language => IsOffered(language.Code));

    /// <summary>The English words of a term, whatever language is spoken. Chains and creatures are told apart by them.</summary>
    public static string GetEnglish(string term) => ScriptLocalization.EnglishWords.GetValueOrDefault(term, term);

    public static string GetCurrentLanguageName() => NameOf(CurrentLangaugeCode);

    /// <summary>What the player once chose, else what his system speaks. Only that may change from run to run.</summary>
    public static void SelectStartupLanguage()
    {
        string remembered = Prefs.GetString(RememberedLanguage);
        if (IsOffered(remembered))
        {
            Speak(remembered, isRemembered: true);
            return;
        }
        var code = SystemLanguages.Select(FindOffered).FirstOrDefault(static code => code is not null);
        Speak(code ?? English, isRemembered: code is null);
    }

    /// <param name="name">As it stands in the list.</param>
    public static void PlayerSelectedNewLanguage(string name)
    {
        string code = LocalizedLanguageNameToCode.FirstOrDefault(language => language.Name == name).Code;
        if (code is null)
        {
            EngineLog.Error(
                $"Player was able to choose language: {name} but it isn't in the LocalizedLanguageNameToCode dictionary in LanguageManager.");
            return;
        }
        if (code == CurrentLangaugeCode) return;
        CurrentLangaugeCode = code;
        DEBUG.Log($"Language changed to: {name} ({code})");
    }

    static string NameOf(string code) => LocalizedLanguageNameToCode.FirstOrDefault(language => language.Code == code).Name ?? code;

    static void Speak(string code, bool isRemembered)
    {
        ScriptLocalization.Load(code);
        if (isRemembered) Prefs.SetString(RememberedLanguage, code);
        Changed?.Invoke();
    }

    static bool IsOffered(string code) => code != "" && Resources.Has(ScriptLocalization.ResourceOf(code));

    /// <summary>The same language as it is spoken elsewhere does, too. Hong Kong and Macau write as Taiwan does.</summary>
    static string? FindOffered(string wanted)
    {
        if (wanted is "zh-HK" or "zh-MO" || wanted.StartsWith("zh-Hant", StringComparison.Ordinal)) wanted = "zh-TW";
        string language = wanted.Split('-')[0];
        return Offered.Select(static it => it.Code).OrderByDescending(code => code == wanted).FirstOrDefault(code => code.Split('-')[0] == language);
    }
}

/*
 * Checks how texts, plural words, numbers and dates follow the chosen language. The constructor
 * resets the statics and points Resources.Folder at a temporary folder with four small text
 * tables, so the expected words come from these tables; Dispose puts the old folder back.
 * Language, preferences and resource folder are all static, so a test first sets the language and
 * then looks up, fills or compares text. The later tests hand numbers over as formatted text,
 * which ties the choice of a plural form to the way the language writes numbers.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class LanguageTests : IDisposable
{
    readonly TemporaryFolder _resources = new();
    /// <summary>
    /// A field initializer runs before the constructor's body, so this still holds the folder that
    /// was set before the test.
    /// </summary>
    readonly string _oldResources = Resources.Folder;

    public LanguageTests()
    {
        FreshStatics.Restore();
        Directory.CreateDirectory(_resources.File("Texts"));
        // The doubled backslash puts the two characters \n into the file, and reading has to turn
        // them into a line break. Bye is missing from the German table, which is what makes the
        // fallback to English visible.
        File.WriteAllText(_resources.File("Texts/en"), "Egg = Egg\nEggs = {0} times {1}\nBye = Good\\nnight\n");
        File.WriteAllText(_resources.File("Texts/de"), "Egg = Ei\nEggs = {0} mal {1}\n");
        File.WriteAllText(_resources.File("Texts/zh-CN"), "Egg = 蛋\n");
        File.WriteAllText(_resources.File("Texts/zh-TW"), "Egg = 蛋\n");
        Resources.Folder = _resources.Path;
    }

    public void Dispose()
    {
        // The static outlives this instance; without this, the next test would read from this
        // test's folder.
        Resources.Folder = _oldResources;
        _resources.Dispose();
    }

    /// <summary>
    /// A remembered language wins if it has a table. Otherwise the system's list is tried in order:
    /// "fr,de-DE" passes over fr and ends at de, and zh-HK leads to zh-TW. English is the last
    /// resort and is then remembered, while a language found through the system is not. A
    /// remembered fr without a table stays remembered, although zh-CN is spoken.
    /// </summary>
    [Theory]
    [InlineData("", "de-AT", "de", "")]
    [InlineData("", "zh-SG,de", "zh-CN", "")]
    [InlineData("", "zh-HK,de", "zh-TW", "")]
    [InlineData("", "fr,de-DE", "de", "")]
    [InlineData("", "fr-FR", "en", "en")]
    [InlineData("", "", "en", "en")]
    [InlineData("de", "zh-CN", "de", "de")]
    [InlineData("fr", "zh-CN", "zh-CN", "fr")]
    public void TheFirstLanguageIsTheChosenOneOrTheSystems(string remembered, string system, string spoken, string rememberedNow)
    {
        Prefs.SetString("Language", remembered);
        // Splitting an empty string gives one empty entry, so the case without a system language
        // passes a list of one blank code.
        LanguageManager.SystemLanguages = system.Split(',');
        LanguageManager.SelectStartupLanguage();
        Assert.Equal((spoken, rememberedNow), (LanguageManager.CurrentLangaugeCode, Prefs.GetString("Language")));
    }

    [Fact]
    public void WhatIsNotTranslatedIsEnglish()
    {
        LanguageManager.SelectStartupLanguage();
        LanguageManager.PlayerSelectedNewLanguage("Deutsch");
        // Egg is in the German table, Bye only in the English one, and Hen in neither, so its key
        // comes back. GetEnglish passes over the chosen language.
        string[] texts = [.. new[] { "Egg", "Bye", "Hen" }.Select(ScriptLocalization.Get), LanguageManager.GetEnglish("Egg")];
        Assert.Equal(["Ei", "Good\nnight", "Hen", "Egg"], texts);
    }

    /// <summary>Words that somebody looked up for a label change with it, and so does a sentence around them. A name stays.</summary>
    [Fact]
    public void OpenPanelsSpeakTheNewLanguageAtOnce()
    {
        LanguageManager.SelectStartupLanguage();
        var style = new TextStyle(24, Tokens.Ink);
        // The fourth text below is put together at run time. It equals "Egg" but is not the string
        // that Terms.Find returned, so it has to stay when the language changes.
        UILabel[] labels = [new("Egg", style), new("", style), new("", style), new("", style), new("", style)];
        (labels[1].Text, labels[2].Text, labels[3].Text) = (Terms.Find("Egg"), Terms.Say("Eggs", 3, Terms.Find("Egg")), "Eg" + "g!"[..1]);
        // One argument is itself a filled sentence, so a change has to reach through two levels:
        // "Ei: 3 mal Ei".
        labels[4].Text = Terms.Join("{0}: {1}", Terms.Find("Egg"), labels[2].Text);
        foreach (var (language, sentence) in new[] { ("de", "3 mal Ei"), ("en", "3 times Egg"), ("de", "3 mal Ei") })
        {
            LanguageManager.CurrentLangaugeCode = language;
            string egg = language == "de" ? "Ei" : "Egg";
            Assert.Equal([egg, egg, sentence, "Egg", $"{egg}: {sentence}"], labels.Select(static label => label.Text));
        }
    }

    [Theory]
    [InlineData("en", "1,234 12.5% 4 Mar 2026, 5:06")]
    [InlineData("de", "1.234 12,5 % 04.03.2026 5:06")]
    [InlineData("ru", "1\u00A0234 12,5 % 04.03.2026 5:06")]
    [InlineData("tr", "1.234 %12,5 04.03.2026 5:06")]
    [InlineData("fr", "1\u00A0234 12,5 % 04/03/2026 5:06")]
    public void NumbersAndDatesAreWrittenAsTheLanguageDoes(string language, string expected)
    {
        LanguageManager.CurrentLangaugeCode = language;
        // The formats n0 and p1 name no culture, so they show whether setting the language has
        // also changed the current culture. TellMoment drops the seconds: 5:06:07 becomes 5:06.
        Assert.Equal(expected, $"{1234:n0} {.125f:p1} {UIGlobal.TellMoment(new(2026, 3, 4, 5, 6, 7))}");
    }

    /// <summary>
    /// Zero is plural in English but singular in French, a French million takes the third form, and
    /// Russian 21 goes with 1 while 11 does not.
    /// </summary>
    [Theory]
    [InlineData("en", "{0} {0|drop|drops}", "0 drops, 1 drop, 2 drops, 11 drops, 21 drops, 1,000,000 drops")]
    [InlineData("fr", "{0} {0|goutte|gouttes|de gouttes}", "0 goutte, 1 goutte, 2 gouttes, 11 gouttes, 21 gouttes, 1\u00A0000\u00A0000 de gouttes")]
    [InlineData("es", "{0} {0|gota|gotas}", "0 gotas, 1 gota, 2 gotas, 11 gotas, 21 gotas, 1.000.000 gotas")]
    [InlineData("ru", "{0} {0|капля|капли|капель}", "0 капель, 1 капля, 2 капли, 11 капель, 21 капля, 1\u00A0000\u00A0000 капель")]
    [InlineData("ja", "{0}{0|滴}", "0滴, 1滴, 2滴, 11滴, 21滴, 1,000,000滴")]
    public void WordsStandAsTheirNumberWants(string language, string words, string sentences)
    {
        LanguageManager.CurrentLangaugeCode = language;
        int[] numbers = [0, 1, 2, 11, 21, 1_000_000];
        // The number arrives as grouped text, so Fill has to read "1.000.000" back by the rules of
        // the language.
        Assert.Equal(sentences, string.Join(", ", numbers.Select(number => Terms.Fill(words, $"{number:n0}"))));
        // In a range the last number decides: "20-21" takes the form of 21.
        Assert.Equal(Terms.Fill(words, 21).Replace("21", "20-21"), Terms.Fill(words, "20-21"));
    }

    [Fact]
    public void AThousandIsMoreThanOneAndAFractionIsNone()
    {
        // Each letter stands for an index that FormFor can return, so the expected side and the
        // template name the same form.
        const string Forms = "abc";
        foreach (var (_, language) in LanguageManager.LocalizedLanguageNameToCode)
        {
            LanguageManager.CurrentLangaugeCode = language;
            // "1,000" must not be read as 1 with a fraction. Fractions are tried with a point and
            // with a comma, whichever the language itself writes.
            foreach (decimal number in (decimal[])[1000, 1073, 2001, 21_000, 1_000_000, 1.5m, .25m])
                foreach (string text in number % 1 == 0 ? [$"{number:n0}"] : (string[])[$"{number}", $"{number}".Replace('.', ',')])
                    Assert.Equal($"{language}: {text} {Forms[Terms.FormFor(number)]}", $"{language}: {Terms.Fill("{0} {0|a|b|c}", text)}");
        }
    }

    [Fact]
    public void WordsOnTheBoardFollowTheLanguage()
    {
        LanguageManager.SelectStartupLanguage();
        Resources.Folder = _oldResources; // the fonts are there
        var sign = new SceneObject("Sign");
        sign.Add<WordsRenderer>(static it => it.Style = new(Tokens.Body, Tokens.White));
        var words = sign.Add<Localization_TextObjectToggler>();
        var hidden = new SceneObject("Hint");
        hidden.Add<Localization_ObjectHiderShower>();
        // The arguments are key, text before, text after and the number for {#}, which gives "3 "
        // + "Egg" + " 2/5".
        words.SetText_ByLocKey("Egg", "3 ", " {#}/5", "2");
        var label = new SceneObject("Label").Add<Component_ObjectLabel>(static it => it.SetLabel("Egg"));
        Assert.Equal(("3 Egg 2/5", false, "Egg"), (words.GetText(), hidden.Active, label.Words.Text));

        // The German table with Ei is in the temporary folder, so the folder has to be back before
        // the language is chosen.
        Resources.Folder = _resources.Path;
        LanguageManager.PlayerSelectedNewLanguage("Deutsch");
        Assert.Equal(("3 Ei 2/5", true, "Ei"), (words.GetText(), hidden.Active, label.Words.Text));
    }
}

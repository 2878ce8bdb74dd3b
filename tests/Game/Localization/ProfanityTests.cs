/*
 * Checks which names a player may give to a camp, and that the names the game gives to its
 * creatures pass the same kind of check. The first test goes through CampProfile.IsValidCampName;
 * the second asks ProfanityCheck directly, looking across words, in each language on offer.
 */
namespace Corvalis.Brambleton.Tests;

public class ProfanityTests
{
    /// <summary>
    /// A bad word inside a longer harmless one is accepted, as in "Teapot". Digits and signs are
    /// read as letters, and single letters with spaces or dots between them are joined, but "Ru
    /// Spot m" is not. Web addresses are refused too.
    /// </summary>
    [Theory]
    [InlineData("Teapot", true)]
    [InlineData("Sunny Spot", true)]
    [InlineData("Buttercup Hill", true)]
    [InlineData("Potter's Grass-Glasses", true)]
    [InlineData("Blue Tit", true)]
    [InlineData("Tit", false)]
    [InlineData("Buttercup2", false)] // 2 is read as z
    [InlineData("Beer Garden", false)]
    [InlineData("Teapot Rum", false)]
    [InlineData("R u m", false)]
    [InlineData("R.u_m", false)]
    [InlineData("P0T", false)]
    [InlineData("Ru Spot m", true)]
    [InlineData("www.hill", false)]
    [InlineData("Massimo", true)]
    [InlineData("Fatma", true)]
    [InlineData("Thomas S", true)]
    [InlineData("Ana L", true)]
    [InlineData("Agnes Lutz", true)]
    [InlineData("Ovídio, Anaëlle", true)]
    [InlineData("Büttner", true)]
    [InlineData("Yoshitaka", true)]
    [InlineData("My Big Assortment", true)]
    [InlineData("A55", false)]
    [InlineData("KissMyA55", false)]
    [InlineData("as s", false)]
    [InlineData("Jack@sses", false)]
    [InlineData("sh 1 thead", false)]
    [InlineData("Fat Cat", false)]
    [InlineData("Pétasse", false)]
    [InlineData("Titten", false)]
    [InlineData("Canalha", false)]
    [InlineData("Prostituta", false)]
    public void OrdinaryNamesOfGardensAreTaken(string name, bool isTaken) => Assert.Equal(isTaken, CampProfile.IsValidCampName(name));

    /// <summary>In every language, whichever is spoken when the player opens the window.</summary>
    [Fact]
    public void WhatTheGameCallsSomebodyIsAllowed()
    {
        FreshStatics.Restore();
        // The array is complete before the first switch, so changing the language inside the loop
        // can't disturb the enumeration.
        foreach (string language in LanguageManager.Offered.Select(static it => it.Code).ToArray())
        {
            LanguageManager.CurrentLangaugeCode = language;
            var names = Enumerable.Range(0, 280).Select(static i => Terms.Find($"DragonName/Name_{i}"));
            // A key without a text comes back as itself, so a name that starts with DragonName
            // means a missing entry.
            Assert.DoesNotContain(names, static name => name.StartsWith("DragonName", StringComparison.Ordinal) || ProfanityCheck.IsProfane(name, acrossWords: true));
        }
    }
}

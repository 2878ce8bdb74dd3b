/*
 * Registers a scene object template for each kind of text over the board, from one table of name,
 * letter size and tone. DefineTemplates walks that table, while the other public members only hand
 * out names that are keys into it. A name from ChainTextPrefabs, Loss or GetCurrencyFloatingText
 * therefore leads to a template defined here only after DefineTemplates has run, and only while a
 * row of the table has the same spelling.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Knows how the texts over the board look.</summary>
public static class FloatingTextManager
{
    /// <summary>Tells of what is lost. All gains are green.</summary>
    public const string Loss = "FloatingTextPro_InfoNormal_Red";

    /// <summary>The longer a chain of merges, the farther back in this list.</summary>
    public static readonly string[] ChainTextPrefabs =
        ["FloatingTextPro_Chain1", "FloatingTextPro_Chain2", "FloatingTextPro_Chain3", "FloatingTextPro_Chain4", "FloatingTextPro_Chain5"];

    /// <summary>
    /// Has to stay below ChainTextPrefabs: static fields are initialised in the order of the text,
    /// so above it the array would still be null and the type would fail to load. Loss is a
    /// constant and may stand anywhere.
    /// </summary>
    static readonly (string Name, float Size, Tone Tone)[] Looks =
    [
        (ChainTextPrefabs[0], 34, Green), (ChainTextPrefabs[1], 36, Blue), (ChainTextPrefabs[2], 38, Violet),
        (ChainTextPrefabs[3], 41, Red), (ChainTextPrefabs[4], 45, Yellow),
        ("FloatingTextPro_Emblems1", Lead, Green), ("FloatingTextPro_Stone1", Lead, Green),
        ("FloatingTextPro_Premium1", Lead, Green), ("FloatingTextPro_Energy1", Lead, Green),
        ("FloatingTextPro_DemonIsland_Vigor", Lead, Green), ("FloatingTextPro_DemonIsland_Horn", Lead, Green),
        ("FloatingTextPro_DragonPower_Up", Lead, Green), ("FloatingTextPro_EngagementEventCurrency", Body, Green),
        ("FloatingTextPro_InfoNormal_Blue", Body, Blue), ("FloatingTextPro_InfoNormal_Green", Body, Green),
        (Loss, Body, Red), ("FloatingTextPro_InfoNormal_White", Body, Paper),
        ("FloatingTextPro_InfoNormal_Yellow", Body, Yellow),
        ("FloatingTextPro_ShoutRed", Lead, Violet), ("FloatingTextPro_ShoutYelloPurple", Body, Yellow),
        ("SceneWorldUITitle_031", Lead, Green), ("SceneWorldUITitle_032", Lead, Green), ("SceneWorldUITitle_034", Lead, Green),
    ];

    /// <returns>The template of a currency's texts; null where there is none.</returns>
    public static string? GetCurrencyFloatingText(CurrencyID currencyID) => currencyID switch
    {
        CurrencyID.Emblems => "FloatingTextPro_Emblems1",
        CurrencyID.Stone => "FloatingTextPro_Stone1",
        CurrencyID.Premium => "FloatingTextPro_Premium1",
        CurrencyID.Energy => "FloatingTextPro_Energy1",
        CurrencyID.IslandEnergy => "FloatingTextPro_DemonIsland_Vigor",
        CurrencyID.IslandPower => "FloatingTextPro_DemonIsland_Horn",
        _ => null,
    };

    public static void DefineTemplates()
    {
        // The loop variables are new in each round, so each factory keeps the name, size and tone
        // of its own row, however late it runs.
        foreach (var (name, size, tone) in Looks) Templates.Define(name, () =>
        {
            var made = new SceneObject(name);
            // Only the Edge of the tone is used; White is the same for all rows.
            made.Add<WordsRenderer>(words => (words.Layer, words.Style) = (BoardLayer.Texts, new(size, White, tone.Edge)));
            return made;
        });
    }
}

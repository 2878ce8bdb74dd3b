using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Knows how the texts over the board look.</summary>
public static class FloatingTextManager
{
    /// <summary>The longer a chain of merges, the farther back in this list.</summary>
    public static readonly string[] ChainTextPrefabs =
        ["FloatingTextPro_Chain1", "FloatingTextPro_Chain2", "FloatingTextPro_Chain3", "FloatingTextPro_Chain4", "FloatingTextPro_Chain5"];

    static readonly (string Name, float Size, Tone Tone)[] Looks =
    [
        (ChainTextPrefabs[0], 50, Green), (ChainTextPrefabs[1], 54, Blue), (ChainTextPrefabs[2], 58, Violet),
        (ChainTextPrefabs[3], 62, Red), (ChainTextPrefabs[4], 68, Yellow),
        ("FloatingTextPro_Emblems1", Title, Red), ("FloatingTextPro_Stone1", Title, Yellow),
        ("FloatingTextPro_Premium1", Title, Blue), ("FloatingTextPro_Energy1", Title, Green),
        ("FloatingTextPro_DemonIsland_Vigor", Title, Green), ("FloatingTextPro_DemonIsland_Horn", Title, Violet),
        ("FloatingTextPro_DragonPower_Up", Title, Red), ("FloatingTextPro_EngagementEventCurrency", Lead, Yellow),
        ("FloatingTextPro_InfoNormal_Blue", Lead, Blue), ("FloatingTextPro_InfoNormal_Green", Lead, Green),
        ("FloatingTextPro_InfoNormal_Red", Lead, Red), ("FloatingTextPro_InfoNormal_White", Lead, Paper),
        ("FloatingTextPro_InfoNormal_Yellow", Lead, Yellow),
        ("SceneWorldUITitle_031", Title, Green), ("SceneWorldUITitle_032", Title, Green), ("SceneWorldUITitle_034", Title, Violet),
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
        foreach (var (name, size, tone) in Looks) Templates.Define(name, () =>
        {
            var made = new SceneObject(name);
            made.Add<WordsRenderer>(words => (words.Layer, words.Style) = (BoardLayer.Texts, new(size, White, tone.Edge)));
            return made;
        });
    }
}

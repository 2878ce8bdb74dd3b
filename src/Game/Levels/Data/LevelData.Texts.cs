/*
 * Finds the names that a level shows, by looking up its localization keys and putting its chain
 * number into the text.
 */
namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    const string k_NUMBER_SIGN = "{#}";

    public string LevelBanner => NameOf(m_locKey_levelBanner);

    /// <summary>What the choice of levels calls it.</summary>
    public string NameOnMap => NameOf(M_LocKey_OnMap);

    public string M_LocKey_OnMap => m_locKey_nameOnMapOverride != "" ? m_locKey_nameOnMapOverride : m_locKey_levelBanner;

    /// <summary>What wins it, in a line.</summary>
    public string Wish => Terms.Say(
        IsWonByWaking ? "Script/Challenge_Start_Wake" : "Script/Challenge_Start_Make", MatchObjectDefinition.GetDefinition(LevelCompletion_PrefabName)?.Name ?? "");

    /// <summary>
    /// An empty key gives an empty name without a lookup. With chain number "3", "Forest {#}"
    /// becomes "Forest 3"; without a number the text stays as it is, sign included.
    /// </summary>
    string NameOf(string term)
    {
        if (term == "") return "";
        string name = ScriptLocalization.Get(term);
        return LevelChainNumber == "" ? name : name.Replace(k_NUMBER_SIGN, LevelChainNumber);
    }
}

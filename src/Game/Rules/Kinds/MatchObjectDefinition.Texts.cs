/*
 * Turns the text keys that a kind holds into the words that are shown. Keys go through TextOf, and
 * Terms.Fill then puts in a name or number where a text needs one; only the English names are
 * looked up apart from it. Nothing is kept here, so each read looks its text up anew. A building
 * site borrows from the kind that DelayFinishTo names.
 */
namespace Corvalis.Brambleton;

/// <remarks>What players read about it.</remarks>
public partial class MatchObjectDefinition
{
    public string m_locKey_Name = "";
    public string m_locKey_NamePlural = "";
    public string m_locKey_Description = "";
    public string m_locKey_Chain = "";
    public string m_locKey_Action = "";
    public string m_locKey_Text2 = "";

    /// <summary>By their English names kinds and chains are known, whatever language is spoken.</summary>
    public string EnglishName => LanguageManager.GetEnglish(m_locKey_Name);

    public string EnglishChainName => LanguageManager.GetEnglish(m_locKey_Chain);

    /// <summary>A building site tells what it will be.</summary>
    public string Name => m_locKey_Name == "Obj/Name/DI_Build_Build" && GetDefinition(DelayFinishTo) is { } built ? Terms.Fill(TextOf(m_locKey_Name), built.Name) : TextOf(m_locKey_Name);

    /// <summary>
    /// Both failures are reported, but they end differently: without a key the singular Name steps
    /// in, while a key whose text is empty gives back that empty text.
    /// </summary>
    public string NamePlural
    {
        get
        {
            if (m_locKey_NamePlural != "")
            {
                string plural = TextOf(m_locKey_NamePlural);
                if (plural == "") EngineLog.Error($"No plural name found for object, but code is trying to use it: {PrefabName}");
                return plural;
            }
            EngineLog.Error($"Trying to get plural for thing that has no plural defined: {Name}> {PrefabName}");
            return Name;
        }
    }

    public string ChainName => TextOf(m_locKey_Chain);

    public string ActionText => TextOf(m_locKey_Action);

    public string Text2 => TextOf(m_locKey_Text2);

    /// <summary>Its name, with its level where it has one.</summary>
    public virtual string InfoPanelHeadlineText => HasVisibleLevel ? $"{Name} - {TextOf("Script/ObjectLevelLabel")} {VisibleLevel}" : Name;

    /// <summary>
    /// The first arm that fits wins, so the order matters: the empty key goes first, and the
    /// general lookup must stay last. A building site whose DelayFinishTo finds no kind gets an
    /// empty description, though Name still gives its own text. For infiniteenergy the Delay is cut
    /// to a whole number before the division, which drops the rest: 150 gives 2.
    /// </summary>
    public string DescriptionShort_Base => m_locKey_Description switch
    {
        "" => "",
        _ when IsLeafActivityPoint => Description(LeafActivityObjPoint),
        _ when IsLeafActivityBuild => Description(GetDefinition(LeafActivityBuildCreateObjName)?.LeafActivityObjPoint ?? 0),
        "Obj/Desc/DI_Build_Build" => GetDefinition(DelayFinishTo) is { } built ? Description(built.Name) : "",
        "Obj/Desc/Element_Birthday_StarStick" => Description(TextOf("UI/FestivalCarnival/Christmas")),
        _ when HasCategory(CategoryID.LifeOrbs) => Terms.Say("Script/LifeOrb_Description", TextOf(m_locKey_Description)),
        _ when HasCategory(CategoryID.MysteryEggs) => Terms.Say(m_locKey_Description, TextOf(Game.Place.OnlyFives ? "Script/MysteryEgg_Five" : "Script/MysteryEgg_Three")),
        _ when HasCategory(CategoryID.infiniteenergy) => Description((int)Delay / 60),
        _ when HasCategory(CategoryID.Nests) && PrefabName != "Mystery_Egg_MegaNest" => TextOf("Obj/Desc/Dragon_Life_Nest"), // some of its eggs may have hatched
        _ when BrambletonAppConfig.MANUAL_WAKE_SLEEP_ENABLED && m_locKey_Description.Contains("Desc/MonsterHouse_") =>
            TextOf("Script/Home_Description_WakeTest"),
        _ => TextOf(m_locKey_Description),
    };

    public string GetVisibleLevelText() => VisibleLevelIn("Script/ObjectLevelLabel_WithNumber");

    public string GetVisibleLevelTextShortParenthetical() => VisibleLevelIn("Script/ObjectLevelLabel_WithNumber_Short");

    /// <summary>
    /// An empty key means no text and is never looked up, so unset keys can be read without a
    /// check.
    /// </summary>
    static string TextOf(string key) => key == "" ? "" : ScriptLocalization.Get(key);

    string Description(object detail) => Terms.Fill(TextOf(m_locKey_Description), detail);

    /// <summary>
    /// Without a visible level the result is empty, not a label with a 0.
    /// </summary>
    string VisibleLevelIn(string key) => HasVisibleLevel ? Terms.Fill(TextOf(key), VisibleLevel) : "";
}

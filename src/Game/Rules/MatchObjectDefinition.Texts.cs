/*
 * Keeps the localization keys of a kind's texts and looks the words up anew at each read.
 */
namespace Corvalis.Brambleton;

public partial class MatchObjectDefinition
{
    public string m_locKey_Name = "";
    public string m_locKey_NamePlural = "";
    public string m_locKey_Description = "";
    /// <summary>
    /// HasChain goes by this key, so it has to stay empty for a kind without a chain.
    /// </summary>
    public string m_locKey_Chain = "";
    public string m_locKey_Action = "";
    public string m_locKey_Text2 = "";

    public string Name => TextOf(m_locKey_Name);

    public string ChainName => TextOf(m_locKey_Chain);

    public string ActionText => TextOf(m_locKey_Action);

    public string Text2 => TextOf(m_locKey_Text2);

    static string TextOf(string key) => key == "" ? "" : ScriptLocalization.Get(key);
}

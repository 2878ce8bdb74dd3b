namespace Corvalis.Brambleton;

/// <summary>Keeps words in the world in the player's language, with what stands before and after them.</summary>
public sealed class Localization_TextObjectToggler : Component
{
    /// <summary>Words that are longer, in units, get smaller.</summary>
    const float MostWidth = 2;

    const string k_REPLACE_NUMBER_SIGN = "{#}";

    readonly WordsRenderer _words;
    readonly TextStyle _style;
    string m_locKey = "";
    (string Before, string After, string Number) _rest = ("", "", "");
    bool _showsTerm;

    public Localization_TextObjectToggler()
    {
        _words = SceneObject.Get<WordsRenderer>()!;
        _style = _words.Style;
    }

    /// <param name="unlocalizedPrepend">What stands before the words in every language.</param>
    /// <param name="unlocalizedReplace">What stands in place of "{#}".</param>
    /// <param name="isShowLockKey">Without it, only what stands around the words is shown.</param>
    public void SetText_ByLocKey(
        string locKey, string unlocalizedPrepend = "", string unlocalizedAppend = "", string unlocalizedReplace = "", bool isShowLockKey = true)
    {
        m_locKey = locKey;
        if (locKey == "") return;
        (_rest, _showsTerm) = ((unlocalizedPrepend, unlocalizedAppend, unlocalizedReplace), isShowLockKey);
        UpdateStringsBasedOnCurrentLanguage();
    }

    /// <summary>Shows words that stay as they are in every language.</summary>
    public void SetText(string text, string unlocalizedPrepend = "", string unlocalizedAppend = "")
    {
        m_locKey = "";
        Show(unlocalizedPrepend + text + unlocalizedAppend);
    }

    public string GetText() => _words.Text;

    public void SetAlpha(float alpha) => _words.Alpha = alpha;

    protected override void OnEnabled()
    {
        LanguageManager.Changed += UpdateStringsBasedOnCurrentLanguage;
        UpdateStringsBasedOnCurrentLanguage();
    }

    protected override void OnDisabled() => LanguageManager.Changed -= UpdateStringsBasedOnCurrentLanguage;

    void UpdateStringsBasedOnCurrentLanguage()
    {
        if (m_locKey == "") return;
        string text = _rest.Before + (_showsTerm ? ScriptLocalization.Get(m_locKey) : "") + _rest.After;
        Show(_rest.Number == "" ? text : text.Replace(k_REPLACE_NUMBER_SIGN, _rest.Number));
    }

    void Show(string text)
    {
        (_words.Text, _words.Style) = (text, _style);
        if (_words.Size.X > MostWidth) _words.Style = _style with { Size = _style.Size * MostWidth / _words.Size.X };
    }
}

/*
 * Shows a grid of the offered languages and changes to the chosen one on Okay. A tap only moves
 * the highlight and _chosen; closing the window drops that choice.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lets the player choose his language. Each stands there by its own name.</summary>
[Panel(Path)]
public sealed class Modal_LanguageSelector : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChooseLanguage";

    readonly List<UIButton> GridChildren = [];
    readonly UIButton okBtn;
    string _chosen = "";

    public Modal_LanguageSelector()
    {
        // The offered languages are read once, when the window is built.
        foreach (var (name, _) in LanguageManager.Offered)
        {
            // The language's own name is also its key: Choose compares it with item.Name, and
            // LanguageManager looks up the code by it.
            var item = Button(Paper, "", () => Event_LanguageSelected(name), 270);
            (item.Name, item.Text) = (name, name);
            GridChildren.Add(item);
        }
        Window("UI/ChooseLanguage/Title", 1180, close: Event_CancelCloseBox, content: Column(Far,
            Wide(Row(Far, Messenger(), Scroll(Grid(3, Gap, [.. GridChildren]), 520))),
            okBtn = Button(Green, "Script/Button_Okay", Event_SaveAndExit, 340)));
    }

    /// <summary>
    /// Each refresh goes back to the language in use, so an unsaved choice is lost.
    /// </summary>
    public override void OnRefresh() => Choose(LanguageManager.GetCurrentLanguageName());

    void Choose(string name)
    {
        _chosen = name;
        foreach (var item in GridChildren) item.Tone = item.Name == name ? Yellow : Paper;
    }

    void Event_LanguageSelected(string name)
    {
        Choose(name);
        TapSounds.PlayToggle(true);
    }

    void Event_SaveAndExit()
    {
        // Choosing the language already in use changes nothing.
        LanguageManager.PlayerSelectedNewLanguage(_chosen);
        Close();
    }

    void Event_CancelCloseBox() => Close();
}

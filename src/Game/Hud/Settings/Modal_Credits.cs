/*
 * Builds the credits once, in the constructor, from a text resource in which each line becomes one
 * widget. Lines that start with "# " are headings and go through the translated terms; the others
 * are shown as they stand. A refresh only scrolls back to the top.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says whose pictures, letters and libraries the game is made with, and under which licences.</summary>
[Panel(Path)]
public sealed class Modal_Credits : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_Credits";
    public const string Resource = "Texts/Credits";

    readonly UIScroll scrollView;

    public Modal_Credits()
    {
        // Without the resource, splitting the empty text still yields one empty paragraph, so the
        // window has a blank content.
        Widget[] paragraphs = [.. (Resources.Text(Resource) ?? "").Split('\n').Select(Show)];
        Window("ScreenUI/Credits/Title", 1180, close: Event_Done, content: scrollView = Wide(Scroll(Wide(Column(14, paragraphs)), 790)));
    }

    public override void OnRefresh() => scrollView.Offset = 0;

    static Widget Show(string paragraph)
    {
        bool isHeading = paragraph.StartsWith("# ");
        var words = isHeading ? Text(size: Lead) : Text(size: Small, color: Soft, left: true);
        words.Text = isHeading ? Translate(paragraph[2..]) : paragraph;
        return words;
    }

    /// <summary>The names of licences are the same everywhere.</summary>
    static string Translate(string heading)
    {
        // A result equal to the term counts as untranslated; the heading then appears without the
        // "Credits/" prefix.
        string term = $"Credits/{heading}", words = Terms.Find(term);
        return words == term ? heading : words;
    }

    void Event_Done() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

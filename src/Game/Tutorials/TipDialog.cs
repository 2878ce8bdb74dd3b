using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How a tip looks: who speaks, what he speaks of, and how many pages there are. A tap anywhere turns the page.</summary>
public sealed class TipDialog : UIAssembly
{
    const float Width = 960;

    readonly UISpeech _speech;
    readonly UILabel m_label_pageCount = Label("", Small, Soft);
    readonly Widget m_obj_nextArrow = new Drawing(34, 34, static (canvas, place) => canvas.Sign(Sign.Next, place.Inset(6), Violet));
    readonly UICommonIconItem m_drawnFocalObject = new(150, isBest: true, isNamed: true);

    public TipDialog()
    {
        var foot = Wide(Row(8, Fill(Space(0)), m_label_pageCount, m_obj_nextArrow));
        Whole = _speech = new(Icon("1f989", 230, 9), Width, " ", foot, m_drawnFocalObject);
    }

    /// <param name="focus">The thing that it is about; empty for none.</param>
    public void Show(string header, string text, int page, int pages, string focus = "")
    {
        _speech.Speaker.Text = header;
        _speech.Words.Text = text;
        m_label_pageCount.Text = pages > 1 ? $"{page}/{pages}" : "";
        m_drawnFocalObject.SceneObject.Active = focus != "";
        if (focus != "") m_drawnFocalObject.InitIcon(focus, 0);
    }
}

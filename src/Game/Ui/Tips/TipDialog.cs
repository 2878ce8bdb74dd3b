using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>How a tip looks: who speaks, what he speaks of, and how many pages there are. A tap anywhere turns the page.</summary>
public sealed class TipDialog : UIAssembly
{
    const float Width = 960, SpeakerSize = 230;

    readonly UISpeech _speech;
    readonly Widget _owl = Icon("1f989", SpeakerSize, 9);
    readonly Component_Plume_DrawnObjectIcon m_drawnSpeaker = new(SpeakerSize);
    readonly UILabel m_label_pageCount = Label("", Small, Soft);
    readonly Widget m_obj_prevArrow = new Drawing(34, 34, static (canvas, place) => canvas.Sign(Sign.Back, place.Inset(6), Violet));
    readonly Widget m_obj_nextArrow = new Drawing(34, 34, static (canvas, place) => canvas.Sign(Sign.Next, place.Inset(6), Violet));
    readonly UICommonIconItem m_drawnFocalObject = new(150, isBest: true, isNamed: true);

    /// <param name="goBack">Turns back a page.</param>
    public TipDialog(Action goBack)
    {
        m_obj_prevArrow.Tapped = goBack;
        var foot = Wide(Row(8, Fill(Space(0)), m_obj_prevArrow, m_label_pageCount, m_obj_nextArrow));
        Whole = _speech = new(Row(0, _owl, m_drawnSpeaker), Width, " ", foot, m_drawnFocalObject);
        _speech.Paper.IsSolid = false;
    }

    /// <param name="speaker">A thing of the board; empty for the owl.</param>
    /// <param name="focus">The thing that it is about; empty for none.</param>
    public void Show(string header, string text, int page, int pages, string speaker = "", string focus = "")
    {
        _speech.Speaker.Text = header;
        _speech.Words.Text = text;
        m_label_pageCount.Text = pages > 1 ? $"{page}/{pages}" : "";
        m_obj_prevArrow.SceneObject.Active = page > 1;
        _owl.SceneObject.Active = speaker == "";
        m_drawnSpeaker.SceneObject.Active = speaker != "";
        if (speaker != "") DrawnObject.CreateIcon_ForPlume(speaker, new(m_drawnSpeaker, removeParticleSystems: true, changeSortingLayer: true));
        m_drawnFocalObject.SceneObject.Active = focus != "";
        if (focus != "") m_drawnFocalObject.InitIcon(focus, 0);
    }
}

/*
 * Draws one letter in the mail list: envelope, title, time left and a badge while it is unread.
 * The tab keeps no read mark of its own; whoever changes the letter's hasRead has to call
 * UpdateMailReadState afterwards. Being open is the tab's own state, set from outside through
 * IsOpen, and changes how Paint draws the background.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A letter in the list: closed until it has been read, or until its gifts are taken.</summary>
public sealed class UIMailTab : Widget
{
    const float Radius = 28, Height = 118, Border = 18;
    const string Opened = "2709-fe0f", Closed = "1f48c";

    readonly Row _row;
    readonly UIIcon _envelope = Icon(Closed, 76, 4);
    readonly UILabel titleTxt = Text(left: true);
    readonly UILabel endTimeTxt = Label("", Small, Soft, left: true);
    readonly Widget unReadObj = Badge("!", 40);

    /// <summary>
    /// The time left is worked out here once and doesn't run on while the tab lives. An end time
    /// that ReadDate can't read is shown as it is written.
    /// </summary>
    public UIMailTab(MailData letter, Action tapped)
    {
        (mailData, IsSolid, Tapped) = (letter, true, tapped);
        (titleTxt.Text, endTimeTxt.Text) = (letter.Title, MailData.ReadDate(letter.mailEndTime) is { } end ? Terms.Say("UI/Mail/Until", UIGlobal.GetFormatTime((long)(end - Clock.LocalDate).TotalSeconds)) : letter.mailEndTime);
        _row = Hold(Row(Near, _envelope, Fill(Column(2, titleTxt, new Row(0, endTimeTxt) { IsLeft = true, IsWide = true }))));
        Hold(unReadObj);
        UpdateMailReadState();
    }

    public MailData mailData { get; }

    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            Repaint();
        }
    }

    /// <summary>
    /// IsOpen belongs in the key because Paint draws a frame or a faint box by it.
    /// </summary>
    protected override object PaintKey => (typeof(UIMailTab), IsOpen);

    public void UpdateMailReadState()
    {
        unReadObj.SceneObject.Active = !mailData.hasRead;
        _envelope.Picture = mailData.hasRead ? Opened : Closed;
        endTimeTxt.SceneObject.Active = mailData is not { HasGoods: true, hasRead: true }; // the post has thrown it away: it is gone the next time
    }

    /// <summary>
    /// The row gets the width less 18 on both sides, and a long title may make the tab taller: a
    /// row that wants 100 gives 136, one that wants 60 stays at 118.
    /// </summary>
    protected override Vector2 Measure(float room) => new(room, MathF.Max(Height, _row.Want(room - 2 * Border).Y + 2 * Border));

    protected override void Arrange(Vector2 size)
    {
        Put(_row, SKRect.Create(size.X, size.Y).Inset(Border));
        PutAround(unReadObj, size.X - 18, 18);
    }

    protected override void Paint(SKCanvas canvas, SKRect place)
    {
        if (IsOpen) canvas.Frame(place, Radius, 7);
        else canvas.Box(place, Radius, White.WithAlpha(150), White.WithAlpha(110));
    }
}

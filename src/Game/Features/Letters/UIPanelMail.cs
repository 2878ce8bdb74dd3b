using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Letters at the left, the open one at the right, with what lay in it.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/PremiumShop/UIPanel_Mail")]
public sealed class UIPanelMail : PopupUIBase
{
    readonly Column mailTabList = Column(Near);
    readonly UILabel _title = Label("", Lead, Violet.Lip, left: true);
    readonly UILabel mailContentTxt = Text(size: 32, left: true);
    readonly Row rewardGrid = Row(Gap);
    readonly UIButton receiveBtn;

    public UIPanelMail()
    {
        var letter = new Surface(PaintLetter, new(48, 40, 48, 36), Column(Gap,
            Wide(new Row(0, _title) { IsLeft = true }), Space(24), mailContentTxt, Fill(Space(0)), rewardGrid,
            receiveBtn = Button(Yellow, "UI/Claim", OnReceive, 320)))
        {
            Height = 620,
        };
        Window("UI/Mail/Title", 1400, close: OnClose, content: Row(Far,
            new Surface(static (canvas, place) => canvas.Hollow(place, 32), new(18, 18, 18, 0), Scroll(mailTabList, 602)) { Width = 480 }, Fill(letter)));
    }

    static void PaintLetter(SKCanvas canvas, SKRect place)
    {
        canvas.Shadow(place, 22, 6, 70);
        canvas.Box(place, 22, White, Tints.Rgb(0xFFFBF0));
        var stamp = SKRect.Create(place.Right - 136, place.Top + 28, 96, 108);
        canvas.Box(stamp, 10, Violet.Light, Violet.Full);
        canvas.Rim(stamp, 10, 8, White, PageLow);
        canvas.Picture("1f989", stamp.Inset(14), 2);
    }

    void OnClose() => UIManager.Instance.CloseUIPanel(this);

    void OnReceive() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        if (mailTabList.SceneObject.Children.Count > 0) return;
        UIMailTab[] letters =
        [
            new("UI/Mail/Sample/Title1", "24.12.", isRead: false, OnReceive) { IsOpen = true }, new("UI/Mail/Sample/Title2", "23.12.", isRead: false, OnReceive),
            new("UI/Mail/Sample/Title3", "21.12.", isRead: true, OnReceive), new("UI/Mail/Sample/Title4", "18.12.", isRead: true, OnReceive),
            new("UI/Mail/Sample/Title5", "15.12.", isRead: true, OnReceive),
        ];
        foreach (var letter in letters) mailTabList.Add(Wide(letter));
        (_title.Text, mailContentTxt.Text) = (Terms.Find("UI/Mail/Sample/Title1"), Terms.Find("UI/Mail/Sample/Text"));
        rewardGrid.Add(new UIPrize(136).Show("Mystery_Egg_2", 2));
        receiveBtn.IsFocused = true;
    }
}

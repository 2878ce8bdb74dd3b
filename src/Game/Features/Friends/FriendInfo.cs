/*
 * Lays out a row with all the buttons it could need and shows only those that suit the person. The
 * constructor builds the widgets once; ShowFriend, ShowStranger and ShowRequest hand their choice
 * to Show, which fills in face, name and power and switches the other parts on or off. Each of the
 * three returns the row itself, so it can be built and filled in one expression.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A row of the friends' panel: a friend, somebody who asks to be one, or somebody to ask.</summary>
public sealed class FriendInfo : UIAssembly
{
    readonly UIEntry _entry;
    readonly UIPortrait Avatar;
    readonly UIFact powerTxt = new("1f525");
    readonly UIFact likesTxt = new("2764-fe0f");
    readonly UIButton btn_AcceptGift;
    readonly UIButton btn_SendGift;
    readonly UIButton btn_SendInvite;
    readonly UIButton btn_Visit;
    readonly Widget btn_Sended = UIPrize.TickMark(64);
    readonly UIButton btn_ConfirmInvite = Round(Green, Sign.Tick, Nothing, 80);
    readonly UIButton btn_RefuseInvite = Round(Red, Sign.Cross, Nothing, 80);

    /// <summary>He needs something that the player may have.</summary>
    readonly Widget obj_TaskHelp = Badge("!", 48);

    /// <summary>
    /// The three gift and invitation buttons and the tick share one place 230 wide; Show leaves at
    /// most one of them active.
    /// </summary>
    public FriendInfo() => Whole = _entry = new(
        Over(Avatar = new(100, Click_ShowUserInfo), .88f, .1f, obj_TaskHelp), Wide(new Row(Gap, powerTxt, likesTxt) { IsLeft = true }),
        Sized(Row(0,
            btn_AcceptGift = Button(Yellow, "UI/Friend/Take", Nothing, 230, "1f36f", 80),
            btn_SendGift = Button(Paper, "UI/Friend/Give", Nothing, 230, "1f36f", 80),
            btn_SendInvite = Button(Paper, "UI/Friend/Ask", Nothing, 230, height: 80),
            btn_Sended), 230),
        btn_Visit = Button(Blue, "UI/Friend/Visit", Click_VisitCamp, 200, height: 80), btn_RefuseInvite, btn_ConfirmInvite);

    /// <param name="gift">Ready: one waits here. Coming: one can be given. Taken: it has been.</param>
    public FriendInfo ShowFriend(string face, string name, int power, int likes, PrizeState gift, bool needsHelp = false)
    {
        // Ready shows the button to take, Taken the tick, and any other state the button to give.
        Show(face, name, power, btn_Visit, likesTxt, gift == PrizeState.Ready ? btn_AcceptGift : gift == PrizeState.Taken ? btn_Sended : btn_SendGift);
        likesTxt.Text = $"{likes}";
        // Has to follow Show, which has just hidden the badge because it isn't among the widgets
        // passed.
        obj_TaskHelp.SceneObject.Active = needsHelp;
        if (gift == PrizeState.Ready) _entry.State = gift;
        return this;
    }

    public FriendInfo ShowStranger(string face, string name, int power)
    {
        Show(face, name, power, btn_Visit, btn_SendInvite);
        return this;
    }

    public FriendInfo ShowRequest(string face, string name, int power)
    {
        Show(face, name, power, btn_RefuseInvite, btn_ConfirmInvite);
        return this;
    }

    /// <param name="shown">Of all that a row may have.</param>
    void Show(string face, string name, int power, params Widget[] shown)
    {
        (Avatar.Face, _entry.Title.Text, powerTxt.Text) = (face, name, $"{power:n0}");
        // Whatever is listed here but not passed gets hidden. A new optional widget must be added
        // to this list, or it stays visible for each kind of person.
        Widget[] all = [btn_AcceptGift, btn_SendGift, btn_Sended, btn_SendInvite, btn_Visit, btn_RefuseInvite, btn_ConfirmInvite, obj_TaskHelp, likesTxt];
        foreach (var widget in all) widget.SceneObject.Active = shown.Contains(widget);
    }

    void Click_ShowUserInfo() { }

    void Click_VisitCamp() { }

    static void Nothing() { }
}

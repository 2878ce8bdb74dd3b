using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What the player sees while he is a friend's guest: who lives here, and a heart for it.</summary>
public sealed class UIPanel_FriendCamp : UIAssembly
{
    readonly UIPortrait profileCom;
    readonly UILabel campName = Label("", Lead, left: true);
    readonly UIFact elfPower = new("1f525");
    readonly UIFact likesCount = new("2764-fe0f");

    public UIPanel_FriendCamp()
    {
        profileCom = new(136, ShowUserInfo);
        var card = new Surface(static (canvas, place) => canvas.Frame(place, 44, 9), new(170, 18, 30, 22),
            Row(Far, Column(4, campName, Row(Gap, elfPower, likesCount)), Button(Red, "UI/Friend/Like", Click_Likes, 200, "1f497", 80)));
        Whole = Over(card, 0, .5f, profileCom, dx: 80);
    }

    /// <summary>Shows whose guest he is.</summary>
    [NotBuilt]
    public static void RefreshUI() { }

    public void Show(string face, string name, int power, int likes) =>
        (profileCom.Face, campName.Text, elfPower.Text, likesCount.Text) = (face, name, $"{power:n0}", $"{likes}");

    void ShowUserInfo() { }

    void Click_Likes() { }
}

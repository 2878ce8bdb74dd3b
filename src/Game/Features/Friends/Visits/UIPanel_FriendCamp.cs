/*
 * Shows the card of the visited camp from the visit data that FirestoreSocialDataManager holds.
 * RefreshUI fills it, and Click_Likes asks for a like and writes the answer back into that shared
 * data, from which ShowLikes redraws. The panel keeps no count of its own, so the data stays right
 * even if the panel is gone when the answer comes.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FirestoreSocialDataManager;

namespace Corvalis.Brambleton;

/// <summary>What the player sees while he is a friend's guest: who lives here, a heart for it, and the way home.</summary>
public sealed class UIPanel_FriendCamp : UIAssembly
{
    readonly UIPortrait profileCom;
    readonly UILabel campName = Label("", Lead, left: true);
    readonly UIFact elfPower = new("1f525");
    readonly UIFact likesCount = new("2764-fe0f");
    readonly UIButton _like;

    /// <summary>He has been given one already.</summary>
    readonly Widget clickedObj = UIPrize.TickMark(64);

    public UIPanel_FriendCamp()
    {
        profileCom = new(136, ShowUserInfo);
        var card = new Surface(static (canvas, place) => canvas.Frame(place, 44, 9), new(170, 18, 30, 22),
            Row(Far, Column(4, campName, Row(Gap, elfPower, likesCount)), _like = Button(Red, "UI/Friend/Like", Click_Likes, 200, "1f497", 80), clickedObj));
        Whole = Over(card, 0, .5f, profileCom, dx: 80);
    }

    /// <summary>Shows whose guest he is.</summary>
    public void RefreshUI()
    {
        // Without an owner the card still fills, with "nil" for the name and 0 for the power.
        var owner = VisitUserData;
        profileCom.Face = CommonUISystem.FaceOfPicture(owner?.avatarUrl);
        (campName.Text, elfPower.Text) = (owner?.gardenName ?? "nil", $"{owner?.homeDragonPower ?? 0:n0}");
        ShowLikes();
    }

    /// <summary>He loses nothing by it, so nobody asks.</summary>
    public void OnExist() => FriendPlace.Leave();

    public void Click_Likes()
    {
        // One like for a visit's data: a further click only brings a tip and sends nothing.
        if (VisitLikesClicked)
        {
            Toast.ShowTip(Terms.Find("Dialogs/Friend_LikedTip"));
            return;
        }
        QVAnalyticsHelper.TrackItems("friends_system", "like_garden", 1);
        RequestLikeClick(VisitFirebaseId, (isLiked, likes) =>
        {
            // A refused like changes nothing, so the button stays and can be pressed again.
            if (!isLiked) return;
            (VisitLikesClicked, VisitLikesCount) = (true, likes);
            // The owner's own record holds a second copy of the count, which has to keep step.
            if (VisitUserData?.userExtraInfo is { } info) info.likeCount = likes;
            if (this) ShowLikes();
            if (VisitUserData is { } owner) Toast.ShowTip(Terms.Say("Dialogs/Friend_LikeTip", owner.gardenName ?? ""));
        });
    }

    void ShowLikes()
    {
        likesCount.Text = $"{VisitLikesCount}";
        (_like.SceneObject.Active, clickedObj.SceneObject.Active) = (!VisitLikesClicked, VisitLikesClicked);
    }

    static void ShowUserInfo()
    {
        // The profile is opened only when the extra information has arrived; otherwise a tip says
        // so.
        if (VisitUserData?.userExtraInfo is null) Toast.ShowTip(Terms.Find("Dialogs/Friend_NoPlayerInformation"));
        else UIManager.Instance.OpenUIPanel(new ProfileModalDefinition(showExtraInfo: true, VisitFirebaseId) { isVisitCamp = true }, UILayer.Normal);
    }
}

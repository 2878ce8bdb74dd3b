/*
 * Tells the player which friend brought the wanted items, and lets him send a like in return. The
 * definition hands over the help data first, then OnRefresh fills the widgets from it, or closes
 * the panel if there is none. Both the like and the close button lead back to the trader's panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A friend has brought what the skipper wanted. He can be thanked.</summary>
[Panel(FriendLikeModalDefinition.Path)]
public sealed class UIPanel_FriendLike : PopupUIBase, IModalDialog
{
    readonly UIPortrait Avatar = new(150);
    readonly UILabel lab_name = Text(size: Lead, left: true);
    readonly UIFact lab_power = new("1f525");
    readonly UIFact lab_likes = new("2764-fe0f");
    readonly UIPrize IconItem = new(170);
    readonly UILabel lab_totalCount = Label("", Body, Soft);
    /// <summary>
    /// Null until InitFromDefinition has run.
    /// </summary>
    TaskHelpData? mHelpData;

    public UIPanel_FriendLike()
    {
        var friend = Fill(Column(8, lab_name, Wide(new Row(Gap, lab_power, lab_likes) { IsLeft = true })));
        Window("UI/Friend/Helped", 820, isFeast: true, close: BackToQuest, content: Column(Far,
            Wide(Row(Far, Avatar, friend)), Row(Gap, IconItem, lab_totalCount), Button(Red, "UI/Friend/Like", Click_Like, 320, "1f497")));
    }

    /// <summary>
    /// A definition of another kind leaves null here, and OnRefresh then closes the panel.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) => mHelpData = (definition as FriendLikeModalDefinition)?.HelpData;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (mHelpData is not { } help)
        {
            UIManager.Instance.CloseUIPanel(this);
            return;
        }
        Avatar.Face = CommonUISystem.FaceOfPicture(help.HelpAvatar);
        (lab_name.Text, lab_power.Text, lab_likes.Text) = (help.HelpName, $"{help.HelpPower:n0}", $"{help.HelpLikes}");
        // If the quest is no longer known, the slot gets an empty item name.
        IconItem.Show(DailyQuestManager.GetQuestDataById(help.QuestID)?.requestedItemId ?? "", help.NeedCount);
        // The total stands on both sides because the request is fulfilled: a total of 5 reads
        // "5/5".
        lab_totalCount.Text = $"{help.TotalCount}/{help.TotalCount}";
    }

    public void Click_Like()
    {
        if (mHelpData is not { } help) return;
        QVAnalyticsHelper.TrackItems("friends_system", "like_letter", 1);
        // The panel closes without waiting for the answer. The callback uses its own copy of the
        // help data, and thanks are shown only if the like was accepted.
        FirestoreSocialDataManager.RequestLikeClick(help.HelpUid, (isLiked, _) =>
        {
            if (isLiked) Toast.ShowTip(Terms.Say("Dialogs/Friend_LikeTip", help.HelpName));
        });
        BackToQuest();
    }

    void BackToQuest()
    {
        UIManager.Instance.CloseUIPanel(this);
        UIPanel_DailyQuest_new.Show(openUI: true);
    }
}

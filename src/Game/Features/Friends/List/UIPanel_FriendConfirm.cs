/*
 * Puts one question to the player and carries out what he confirms. InitFromDefinition has to
 * store the definition before OnRefresh, which draws question, face and buttons from its opType or
 * closes the dialog if there is none. Click_DealConfirm then leaves the place, runs the caller's
 * callback for a deletion, or reports and requests a visit.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.FriendConfirmModalDefinition;

namespace Corvalis.Brambleton;

/// <summary>Asks before the player visits somebody, leaves him, or gives him up.</summary>
[Panel(Doors.Visit)]
public sealed class UIPanel_FriendConfirm : PopupUIBase, IModalDialog
{
    /// <summary>What is reported of a visit, by where it was asked.</summary>
    static readonly (string Category, string Item)[] Reports =
    [
        ("visit_garden_remain", "confirm_leaderboard_garden"), ("visit_garden_remain", "confirm_infopage_garden"),
        ("friends_system", "confirm_list_garden"), ("friends_system", "confirm_infopage_garden"),
    ];

    readonly UILabel _title;
    readonly UILabel _question = Text(left: true);
    readonly UIPortrait _face = new(170);
    /// <summary>
    /// Both buttons start with empty actions because a field initializer can't refer to instance
    /// methods; the constructor puts the real ones in.
    /// </summary>
    readonly UIButton btnCampNo = Button(Paper, "Script/Button_Cancel", static () => { }, 300);
    readonly UIButton btnCampYes = Button(Green, "UI/Friend/Go", static () => { }, 300);
    FriendConfirmModalDefinition? mFriendConfirmDef;

    public UIPanel_FriendConfirm()
    {
        _title = Window("", 860, close: Click_CloseUI, content: Column(Far, Wide(Row(Far, _face, Fill(_question))), Row(Far, btnCampNo, btnCampYes)));
        (btnCampNo.Tapped, btnCampYes.Tapped) = (Click_CloseUI, Click_DealConfirm);
    }

    /// <summary>
    /// A definition of another kind becomes null here, and OnRefresh then closes the dialog.
    /// </summary>
    public void InitFromDefinition(ModalDialogDefinition definition) => mFriendConfirmDef = definition as FriendConfirmModalDefinition;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        if (mFriendConfirmDef is not { } asked)
        {
            Click_CloseUI();
            return;
        }
        // An opType other than these three gives null: the question stays empty and both buttons
        // are hidden, so only the window's own close button is left.
        string? question = asked.opType switch
        {
            Enter => "Dialogs/FriendHelp6",
            Leave => "Dialogs/FriendHelp7",
            Delete => "Dialogs/FriendHelp10",
            _ => null,
        };
        _title.Text = Terms.Find(asked.opType == Delete ? "UI/Friend/Goodbye" : "UI/Friend/Visit");
        _question.Text = question is null ? "" : Terms.Say(question, asked.name);
        _face.Face = CommonUISystem.FaceOfPicture(asked.avatar ?? FriendInfo.PictureOf(asked.firebaseId));
        btnCampYes.Text = Terms.Find(asked.opType == Delete ? "UI/Friend/GiveUp" : "UI/Friend/Go");
        btnCampNo.SceneObject.Active = btnCampYes.SceneObject.Active = question is not null;
    }

    public void Click_DealConfirm()
    {
        if (mFriendConfirmDef is not { } asked) return;
        if (asked.opType == Leave)
        {
            FriendPlace.Leave(); // on the way, all panels close
            return;
        }
        Click_CloseUI();
        // Deleting is the caller's work: the profile page, for one, sends its request from this
        // callback.
        if (asked.opType == Delete)
        {
            asked.callBack?.Invoke();
            return;
        }
        // visitDot is a place in Reports: 2 gives "confirm_list_garden". Outside 0 to 3 the pair
        // is (null, null), the pattern fails and nothing is reported.
        if (Reports.ElementAtOrDefault(asked.visitDot) is { Item: not null } report) QVAnalyticsHelper.TrackItems(report.Category, report.Item, 1);
        if (asked.firebaseId != "") FirestoreSocialDataManager.RequestVisitCamp(asked.firebaseId);
    }

    public void Click_CloseUI() => UIManager.Instance.CloseUIPanel(this);
}

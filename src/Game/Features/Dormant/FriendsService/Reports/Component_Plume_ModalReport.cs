/*
 * Builds the dialog in which a player picks a reason and types details about another player. The
 * definition carries that user into InitFromDefinition, which also resets the text; ShowReasons is
 * a separate call, and until it runs there are no rows and selectedReason is empty. A click on a
 * row travels through its stored callback to OnReportReasonClicked, which sets the state of all
 * rows, so they behave as a single choice. Whether the report button can be pressed depends on the
 * typed detail alone.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

public sealed class ModalReportDefinition(QVUserModel friend) : ModalDialogDefinition(Component_Plume_ModalReport.Path)
{
    public QVUserModel friend { get; } = friend;
}

/// <summary>The player says what is wrong with somebody. As long as there is nobody who reads it, it goes nowhere.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalReport : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/Modal_Report";

    readonly UILabel reportLabel = Text();
    readonly UITextField detailInput = Field("Dialogs/Report_Detail_Placeholder", 660);
    readonly Column reportListParent = Column(Near);
    readonly UIButton reportButton;
    readonly List<Component_Plume_FriendReportReason> _reasons = [];

    public Component_Plume_ModalReport()
    {
        (detailInput.Limit, detailInput.Changed) = (200, OnReasonDetailChanged);
        Window("Script/Friend_Report", 820, close: OnExitClicked, content: Column(Gap,
            reportLabel, reportListParent, detailInput, reportButton = Button(Red, "Script/Friend_Report", OnReportUserClicked, 320)));
    }

    public QVUserModel? friend { get; private set; }

    /// <summary>One of those that were offered.</summary>
    public string selectedReason { get; private set; } = "";

    /// <summary>In the player's own words.</summary>
    public string reportReasonDetail { get; private set; } = "";

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Another kind of definition makes this cast throw, so the panel has to be opened with a
        // ModalReportDefinition.
        friend = ((ModalReportDefinition)definition).friend;
        reportLabel.Text = Terms.Say("Script/Report_Desc", $"[851205]{friend.Name}[-]");
        detailInput.Text = "";
        // Called by hand so that the stored detail is empty and the button disabled from the
        // start, whether or not setting Text raises Changed.
        OnReasonDetailChanged("");
    }

    /// <summary>Offers reasons to choose from; their words are terms.</summary>
    public void ShowReasons(params ReadOnlySpan<string> reasons)
    {
        reportListParent.Clear();
        _reasons.Clear();
        foreach (string reason in reasons)
        {
            var row = new Component_Plume_FriendReportReason();
            // The list is still empty when the first row is made, so three reasons get true,
            // false, false. The reason is passed twice: once as the key that a click returns, once
            // as the term to look up.
            row.Init(selected: _reasons.Count == 0, reason, reason, OnReportReasonClicked);
            _reasons.Add(row);
            reportListParent.Add(Wide(row));
        }
        // Must name the same reason as the row preselected above, since no click has reported it.
        selectedReason = reasons.Length > 0 ? reasons[0] : "";
    }

    public void OnReasonDetailChanged(string text)
    {
        // Stored first, because ToggleReportButton reads the property: three spaces leave the
        // button disabled, " a " enables it.
        reportReasonDetail = text;
        ToggleReportButton();
    }

    public void OnReportReasonClicked(string reason)
    {
        selectedReason = reason;
        // Rows are matched by their text, so reasons have to differ or several rows light up
        // together.
        foreach (var row in _reasons) row.IsSelected = row.Reason == reason;
    }

    /// <summary>Blanks say nothing.</summary>
    void ToggleReportButton() => reportButton.IsEnabled = reportReasonDetail.Replace(" ", "") != "";

    static void OnReportUserClicked() => QVFriendUtils.ShowGenericError();

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);
}

/// <summary>One of the reasons from which the player chooses.</summary>
public sealed class Component_Plume_FriendReportReason : UIAssembly
{
    readonly UILabel reasonLabel = Label("", Body, left: true);
    readonly UIToggle _toggle;

    Action<string>? _onReportReasonClicked;

    /// <summary>
    /// The toggle's new value is ignored and the dialog decides which rows are on, so pressing the
    /// selected row leaves it selected.
    /// </summary>
    public Component_Plume_FriendReportReason() => Whole = Wide(Row(Gap, Fill(reasonLabel), _toggle = Shells.Toggle(_ => OnReasonClicked())));

    public string Reason { get; private set; } = "";

    public bool IsSelected
    {
        set => _toggle.Value = value;
    }

    /// <summary>
    /// The tuple assigns from left to right: on a new row the toggle is set while the callback is
    /// still null, so nothing can reach the dialog yet.
    /// </summary>
    public void Init(bool selected, string reason, string term, Action<string> clicked) =>
        (IsSelected, Reason, reasonLabel.Text, _onReportReasonClicked) = (selected, reason, Terms.Find(term), clicked);

    public void OnReasonClicked()
    {
        _onReportReasonClicked?.Invoke(Reason);
        Sounds.Play(static it => it.SFX_Friend_ShowHideFriend);
    }
}

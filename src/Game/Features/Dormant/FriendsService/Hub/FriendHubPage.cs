using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A page of the friends' hub: rows of people, and what stands there while there are none.</summary>
public abstract class FriendHubPage : UIAssembly
{
    protected const float Length = 450;

    const string Sliding = "SlideOut";

    readonly Column _rows = Column(Near);
    readonly Widget Spinner = new Spinner(90) { Tint = Soft };
    readonly Widget ErrorMessage = Text("Script/Friend_Generic_Error", Lead, Soft);

    /// <summary>Somebody is on his way. Whoever has arrived asks no more.</summary>
    bool _campVisitPending;

    protected FriendHubPage()
    {
        ScrollView = Wide(Scroll(_rows, Length));
        ErrorMessage.SceneObject.Active = false;
    }

    protected UIScroll ScrollView { get; }

    protected static ISocialModuleFriendService Service => QVServices.GetFriendService()!;

    /// <summary>The rows, the sign that somebody is being asked, and the sign that he doesn't answer.</summary>
    protected Column List(params ReadOnlySpan<Widget?> notices) => Wide(Column(Gap, [Spinner, ErrorMessage, .. notices, ScrollView]));

    protected void Show(bool spinner = false, bool error = false) => (Spinner.SceneObject.Active, ErrorMessage.SceneObject.Active) = (spinner, error);

    protected T AddRow<T>(T row) where T : Widget
    {
        _rows.Add(Wide(row));
        return row;
    }

    protected void ClearRows() => _rows.Clear();

    /// <summary>Those below it move up once it is out of sight.</summary>
    protected static void SlideOut(Widget row, Action done) =>
        Tween.Move(row.SceneObject, Sliding, .2f, row.SceneObject.LocalPosition with { X = -1600 }, Ease.Soft).Done = () =>
        {
            row.SceneObject.Destroy();
            done();
        };

    protected void OnVisitClicked(QVUserModel user)
    {
        if (_campVisitPending) return;
        if (!QVFriendUtils.IsConnectionActive())
        {
            OnNoConnection();
            return;
        }
        _campVisitPending = true;
        Service.VisitCamp(user, null, () =>
        {
            UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Message("Dialogs/Friend_NoCamp_Error_Title", "Dialogs/Friend_NoCamp_Error").SetObscureScreen(true));
            _campVisitPending = false;
        });
    }

    protected virtual void OnNoConnection() => QVFriendUtils.ShowGenericError();

    protected static void OnReportFriendClicked(QVUserModel user) => QVFriendUtils.ShowBlockOrReportUser(user);
}

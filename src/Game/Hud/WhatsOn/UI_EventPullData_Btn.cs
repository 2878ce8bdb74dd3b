/*
 * Keeps a HUD button in step with Happening.All and opens the entrance panel when clicked.
 * CheckStatus settles first whether the button shows, then its red tip, picture and guide arrow;
 * Refresh reaches it from outside, while the panel calls the tip and picture checks directly.
 */
namespace Corvalis.Brambleton;

/// <summary>The way to all that is on in these days.</summary>
public sealed class UI_EventPullData_Btn : OfferButton
{
    const string Usual = "1f3aa";

    readonly UIArrow DemonIsland_GuideArrow = new();

    public UI_EventPullData_Btn() : base(order: 190, Usual, "HUD/WhatsOn") => Whole = DemonIsland_GuideArrow.Beside(Face);

    public override bool IsPointedAt => DemonIsland_GuideArrow.SceneObject.Active;

    public override bool IsOfUse => Array.Exists(Happening.All, static it => it.IsDaily);

    public override void CheckStatus()
    {
        SceneObject.Active = Game.InAHomeArea && Array.Exists(Happening.All, static it => it.IsOpen);
        // A hidden button keeps its old tip, picture and arrow; they are renewed when it shows
        // again.
        if (!SceneObject.Active) return;
        CheckRedTipState();
        CheckIconState();
        UI_TutorManager.Teach("hub");
        // Read after Teach, so that a lesson settled there already counts. The arrow needs the
        // first step done and the second still pending.
        DemonIsland_GuideArrow.SceneObject.Active = !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2) && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Craftsman);
    }

    /// <summary>It is known when something takes place.</summary>
    public static void Refresh()
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.EventPullDataBtn.CheckStatus();
    }

    public void CheckRedTipState() => Face.News = Array.Exists(Happening.All, static it => it.HasNews) ? 1 : 0;

    /// <summary>
    /// The first sign in the order of Happening.All wins: null, A, B gives A, and nothing but nulls
    /// gives the usual picture.
    /// </summary>
    public void CheckIconState() => Face.Picture = Happening.All.Select(static it => it.Sign).FirstOrDefault(static sign => sign is not null) ?? Usual;

    /// <summary>Something has arrived there.</summary>
    public void ShakeIcon() => OrrinTween.PunchScale(SceneObject, nameof(ShakeIcon), .4f, .3f);

    public override void Event_BtnClicked()
    {
        if (LocalDB.serverTimeRequestedBefore) UIManager.Instance.OpenUIPanel(UIPanel_EventEntrance.Path, UILayer.Normal);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EventPullData_Btn EventPullDataBtn { get; } = new();
}

public sealed partial class UI_TutorDoAction
{
    public static void DemonIsland_PullBtn_TipArrow() => UI_EventPullData_Btn.Refresh();
}

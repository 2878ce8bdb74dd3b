using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The sale of eggs, as the button of the bramblings' book tells of it.</summary>
public sealed class UI_ElvesBook_Btn() : HudFeature(HudGroup.Shelves, order: 180)
{
    bool _isCounting;

    /// <summary>Whether the book has its sale open. It stays so until the player goes somewhere else.</summary>
    public bool BtnIsOpen { get; private set; }

    static UIHudButton Book => CommonUISystem.Instance.mainPanel.Obj_DragonBookButton;

    public override void OnPlaceReady()
    {
        ElvesBookBillingManager.UpdateBillingData();
        CheckStatus();
    }

    public void CheckStatus()
    {
        BtnIsOpen = _isCounting = Book.SceneObject.Active && ElvesBookBillingManager.IsOpen;
        SceneObject.Active = BtnIsOpen;
        Book.TimeLeft = "";
        if (!BtnIsOpen) return;
        ElvesBookBillingManager.CountUserLevel();
        ElvesBookBillingManager.LoadBillingDictionary();
    }

    protected override void OnUpdate()
    {
        if (!_isCounting) return;
        var left = ElvesBookBillingManager.GetRemainTime();
        _isCounting = left > TimeSpan.Zero;
        Book.TimeLeft = _isCounting ? UIGlobal.GetFormatTime((long)left.TotalSeconds) : "";
    }
}

public sealed partial class UIPanel_MainPanel
{
    Pinned? _bookArrow;

    public UI_ElvesBook_Btn ElvesBookBtn { get; } = new();

    /// <summary>Points to the book of bramblings when somebody in it can grow up.</summary>
    public Component_Plume_UITransition Headline_DragonsBook_ArrowReminder => field ??= BuildBookArrow();

    Component_Plume_UITransition BuildBookArrow()
    {
        const float Seconds = 6;

        var arrow = new UIArrow();
        _bookArrow = Kit.Pin(SceneObject, .5f, .5f, arrow);
        return Passing(arrow, Seconds);
    }

    /// <summary>The button's place depends on who else stands there.</summary>
    internal void PointToBook()
    {
        const float Above = 130;

        Headline_DragonsBook_ArrowReminder.Show();
        _bookArrow!.SceneObject.LocalPosition = Obj_DragonBookButton.SceneObject.Position + new Vector3(0, Above, 0);
    }
}

using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>Sells the thing, throws it away, and takes it back.</remarks>
public sealed partial class Component_ObjectInfoBar
{
    /// <summary>A button may come up under a finger that has just sold something, or taps one thing after the other. It counts once he can have seen it.</summary>
    const float SecondsToSee = .5f;

    readonly UIButton InfoBtn;
    readonly UIButton SellBtn;
    readonly UIButton DeleteBtn;
    readonly UIButton CancelBtn;

    /// <summary>What was just sold.</summary>
    DrawnObject? curCancelObj;

    double _soldAt, _cameAt;

    /// <summary>Whether the guide has taken the buttons away.</summary>
    bool m_guideShield;

    /// <summary>The last thing that was sold, and where it stood.</summary>
    public static SaveData_DrawnObject? CancelDrawObject { get; set; }

    public static MetaCell? CancelMetaCell { get; set; }

    /// <summary>Offers to take back a sale.</summary>
    public void ObjectDestroy(DrawnObject cancelObject)
    {
        (curCancelObj, m_activeInfoObject, _soldAt) = (cancelObject, null, Clock.RealTime);
        var kind = cancelObject.Definition;
        Describe(kind, Terms.Say("UI/Main/Label_CancelSellTip", kind.Name));
        OfferNothing();
        Label_DragonPower.SceneObject.Active = false;
        CancelBtn.SceneObject.Active = true;
        if (UI_TutorManager.IsTutoring) return;
        Appear();
        Run(GoIn(SecondsForSale));
    }

    void CancelButtonClicked()
    {
        if (CancelDrawObject is not { } record || Clock.RealTime < _soldAt + SecondsToSee) return;
        CancelDrawObject = null; // else a second tap would bring a second one
        if (curCancelObj) curCancelObj.DestroyDrawnObject(); // it may still shrink away, and would be pushed into a parcel
        var returned = DrawnObject.LoadFromSave_Entity(record, cancelObj: true);
        if (returned) returned.TryOccupyCancelMetaCellByPushingOccupants(CancelMetaCell);
        ClearInfo();
    }

    void TrashSellButtonClicked()
    {
        if (Clock.RealTime < _cameAt + SecondsToSee) return;
        bool mayGo = m_activeInfoObject && Game.Place.CanThrowAway(m_activeInfoObject.Definition) && m_activeInfoObject.IsInASellableState(ignoreSellable: true);
        if (mayGo) m_activeInfoObject!.TrySell(ignoreSellable: true);
        else Sounds.Play("SelectFault");
    }

    void ObjectChainInfoButtonClicked()
    {
        if (m_activeInfoObject) Feature.FindPage(m_activeInfoObject.Definition)?.Invoke();
    }

    /// <summary>While the guide has use for the thing, nothing can be done with it.</summary>
    public void GuidePlayShieldButton()
    {
        if (!GuidePlayManager.IsShieldButton) return;
        m_guideShield = true;
        OfferNothing();
    }

    public void GuidePlayUnShieldButton()
    {
        if (!m_guideShield) return;
        m_guideShield = false;
        if (m_activeInfoObject) Offer(m_activeInfoObject);
    }

    void Offer(DrawnObject shown)
    {
        if (GuidePlayManager.IsShieldButton)
        {
            OfferNothing();
            return;
        }
        var kind = shown.Definition;
        bool isLeaf = kind.IsLeafActivityBuild || kind.IsLeafActivityPoint;
        bool isSold = !isLeaf && Game.Place.Buys(kind) && shown.SellValue > 0;
        SellBtn.SceneObject.Active = isSold;
        SellBtn.Text = $"{shown.SellValue:n0}";
        DeleteBtn.SceneObject.Active = !isSold && Game.CurrentLevel is not { Data.IsFirstTry: true } && !IsNeededForLesson(shown);
        DeleteBtn.Tone = !isLeaf && Game.Place.CanThrowAway(kind) ? Red : Grey;
        CancelBtn.SceneObject.Active = false;
        InfoBtn.SceneObject.Active = kind.m_locKey_Chain != "" && Feature.FindPage(kind) is not null;
    }

    void OfferNothing()
    {
        foreach (var button in (UIButton[])[InfoBtn, SellBtn, DeleteBtn, CancelBtn]) button.SceneObject.Active = false;
    }

    static bool IsNeededForLesson(DrawnObject shown) =>
        shown.HasCategory(CategoryID.DemonIsland) && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_Mine);
}

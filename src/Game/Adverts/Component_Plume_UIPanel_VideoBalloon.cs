/*
 * Offers the balloon's gifts for a film. OnRefresh redraws the gifts whenever the panel is
 * refreshed, while OnUpdate keeps asking AdManager whether a film is ready, so that either the
 * watch button or the label saying there is none is visible. A tap hands over to
 * VideoBalloonRewardSystem, which gets a callback that closes this panel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What hangs below the balloon, and the film that it costs.</summary>
[Panel(Path)]
public sealed class Component_Plume_UIPanel_VideoBalloon : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_BalloonVideo";

    readonly Row _gifts = Row(Gap);
    readonly UIPrice ADBtn;
    readonly UILabel NoADBtn = Text("UI/Balloon/NoFilm", color: Soft);

    public Component_Plume_UIPanel_VideoBalloon()
    {
        ADBtn = new(ClickADBtn, 320);
        Window("UI/Balloon/Title", 820, close: Event_OkayClicked, content: Column(Far, Row(Far, Icon("1f388", 150, 6), _gifts), UIPanel_Dialogue_AdConfirm.AboutFilms(), ADBtn, NoADBtn));
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void OnRefresh()
    {
        // Emptied first, since a second refresh would otherwise add the same gifts again.
        _gifts.Clear();
        foreach (var gift in VideoBalloonRewardSystem.Gifts) _gifts.Add(new UIPrize(140).Show(gift.goodsName!, gift.goodsCount));
        ADBtn.Say("UI/Balloon/Watch", Green);
        LookForFilm();
    }

    /// <summary>One may be ready a moment later.</summary>
    protected override void OnUpdate()
    {
        // Looks only on frames that Clock.Rate divides: at a rate of 60, on frames 60, 120 and so
        // on.
        if (Clock.Frame % Clock.Rate == 0) LookForFilm();
    }

    public void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this);

    public void ClickADBtn() => VideoBalloonRewardSystem.ShowAD(() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false));

    void LookForFilm()
    {
        bool isReady = AdManager.CanShowAD();
        // Both flags are written together, and only when the pair differs from what is wanted.
        if ((ADBtn.SceneObject.Active, NoADBtn.SceneObject.Active) != (isReady, !isReady)) (ADBtn.SceneObject.Active, NoADBtn.SceneObject.Active) = (isReady, !isReady);
    }
}

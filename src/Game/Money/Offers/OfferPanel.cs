namespace Corvalis.Brambleton;

/// <summary>A window that sells something. It is gone as soon as that isn't offered any more.</summary>
public abstract class OfferPanel : PopupUIBase
{
    const string ToDoor = "ToDoor";

    int _frames;

    protected OfferPanel() => ShipSetting = new() { homeShipPos = ShipPlace(.93f, .84f) };

    /// <summary>Whether it can be bought now, or was bought and holds something still.</summary>
    protected abstract bool IsOffered { get; }

    /// <summary>The button of the HUD that leads here.</summary>
    protected virtual Widget? Door => null;

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    /// <summary>Whoever closes it sees where it can be found again.</summary>
    public override void HidePopupTween()
    {
        HideWithMotion();
        if (Door is var door && door && door.SceneObject.ActiveInTree)
            Tween.Move(mainContainer, ToDoor, HideTweenTime, door.SceneObject.Position - SceneObject.Position, Ease.InQuad);
    }

    protected override void OnUpdate()
    {
        if (++_frames % Clock.Rate == 0 && isShowUI && !IsOffered) Event_OnConfirm();
    }

    protected void Event_OnConfirm() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

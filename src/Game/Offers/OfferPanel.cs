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

/// <summary>An offer's button on the HUD. It counts the time that is left, and goes when that is over.</summary>
public abstract class OfferButton : HudFeature
{
    int _frames;

    /// <param name="name">One word.</param>
    protected OfferButton(int order, string picture, string name, HudPlace places = HudPlace.Home) : base(HudGroup.Offers, order, places) =>
        Face = Hold(new UIHudButton(picture, name, () => Event_BtnClicked()));

    public UIHudButton Face { get; }

    /// <summary>Null where no clock runs.</summary>
    protected virtual TimeSpan? TimeLeft => null;

    /// <summary>The term of what is said then.</summary>
    protected virtual string NoTimeYet => "";

    public override void OnPlaceReady() => CheckStatus();

    /// <summary>Looks whether it is open here and now.</summary>
    public abstract void CheckStatus();

    public abstract void Event_BtnClicked();

    protected override void OnEnabled() => ShowTime();

    protected override void OnUpdate()
    {
        if (++_frames % Clock.Rate == 0) ShowTime();
    }

    protected override Vector2 Measure(float room) => Face.Want(room);

    protected override void Arrange(Vector2 size) => Put(Face, SKRect.Create(size.X, size.Y));

    void ShowTime()
    {
        var left = TimeLeft;
        Face.TimeLeft = left is not { } time ? Terms.Find(NoTimeYet) : time > TimeSpan.Zero ? UIGlobal.GetFormatTime((long)time.TotalSeconds) : Terms.Find("UI/Event/End");
        if (left <= TimeSpan.Zero) CheckStatus();
    }
}

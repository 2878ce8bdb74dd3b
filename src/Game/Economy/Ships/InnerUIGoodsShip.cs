namespace Corvalis.Brambleton;

/// <summary>A small ship in a panel, which takes on board what the player gets there.</summary>
public sealed class InnerUIGoodsShip : Component
{
    public const float Size = .62f;

    const float TimeToShow = .5f;
    const string Fly = "FlyToUI";

    UIPostBoat _boat = null!;
    GoodsShipData? shipData;

    /// <summary>Draws one over a spot of the interface.</summary>
    public static InnerUIGoodsShip Create(Vector3 place)
    {
        var boat = new UIPostBoat();
        var made = Kit.Pin(UIManager.GetUIParent(UILayer.Tip), .5f, .5f, boat).SceneObject;
        made.Position = place;
        made.Scale = new(.1f);
        Tween.Scale(made, "Show", TimeToShow, new(Size), Ease.OutBack);
        PlaySound();
        return made.Add<InnerUIGoodsShip>(it => it._boat = boat);
    }

    /// <summary>Its cargo is that of this ship.</summary>
    public void InitShipData(GoodsShipData data) => shipData = data;

    /// <summary>Shows what it brings to a place.</summary>
    public void UpdateGoodsItem(string levelId, bool playCollectSound)
    {
        if (shipData is not { HasOwnedLevelData: true }) return;
        var goods = shipData.GetOwnedLevel(levelId)?.dataList ?? [];
        _boat.Show([.. goods.Select(static it => it.prefabName ?? "")]);
        UIEffect.Play("ParticleRoot_ShopBuyImpact", SceneObject);
        if (playCollectSound) PlaySound();
    }

    /// <summary>Shows things that are given by other means.</summary>
    public void FakeDisplayGoodsItem(List<FlyToShipData> flyDataList) => _boat.Show([.. flyDataList.Select(static it => it.prefabName)]);

    /// <summary>Sails to the button for all that is on, and is gone.</summary>
    public void FakeFlyGoodsItem()
    {
        var button = CommonUISystem.Instance.mainPanel.EventPullDataBtn;
        Tween.Scale(SceneObject, Fly, .5f, new(1.5f)).Done = () => Tween.Scale(SceneObject, Fly, .5f, new(.6f));
        OrrinTween.MoveTo(SceneObject, Fly, isLocal: false, 1, button.SceneObject.Position.X, button.SceneObject.Position.Y, EaseType.easeInBack).Done = () =>
        {
            button.ShakeIcon();
            CommonUISystem.Instance.BlockAllInputEvent(false);
            SceneObject.Destroy();
        };
    }

    static void PlaySound() => Sounds.Play(static it => it.SFX_Moon_RewardObtained);
}

/// <summary>Hides the ships of other panels as long as its own lies over them. Then they show what has come on board meanwhile.</summary>
public sealed class ControlInnerUIShipState : Component
{
    const float SecondsUntilHidden = .15f;

    double _hidesFrom;

    protected override void OnEnabled() => _hidesFrom = Clock.RealTime + SecondsUntilHidden;

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _hidesFrom) return;
        Hide(GoodsShipManager.GetHomeInnerUIShip);
        Hide(GoodsShipManager.GetLevelInnerUIShip);
    }

    protected override void OnDisabled()
    {
        Show(GoodsShipManager.GetHomeInnerUIShip, Consts.LEVEL_HOME);
        Show(GoodsShipManager.GetLevelInnerUIShip, Game.CurrentLevelID);
    }

    static void Hide(InnerUIGoodsShip? ship)
    {
        if (ship) ship.SceneObject.Active = false;
    }

    static void Show(InnerUIGoodsShip? ship, string levelId)
    {
        if (!ship || ship.SceneObject.Active) return;
        ship.SceneObject.Active = true;
        ship.UpdateGoodsItem(levelId, playCollectSound: false);
    }
}

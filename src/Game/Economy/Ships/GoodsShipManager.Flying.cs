namespace Corvalis.Brambleton;

/// <remarks>What flies into the ship of a panel, and how that leaves when the player has got everything.</remarks>
public static partial class GoodsShipManager
{
    const string Sail = "Sail";
    const float TimeToSail = .5f, TimeToVanish = .2f;

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    /// <summary>Draws a ship in a panel.</summary>
    /// <returns>Null where it can't be drawn.</returns>
    public static InnerUIGoodsShip? GenerateInnerUIShip(SceneObject? shipPos) => shipPos ? InnerUIGoodsShip.Create(shipPos.Position) : null;

    /// <summary>Lets icons fly into the ship of the running collection.</summary>
    public static void ReadyFlyToShip(RewardFromType iFromType, List<FlyToShipData> flyDataList)
    {
        if (flyDataList.Count == 0 || currentCollectShipData is not { } ship || currentShipSetting is not { } setting) return;
        bool goesHome = GoesHome(setting, iFromType);
        if (ship.shipType == GoodsShipType.FullScreen)
        {
            bool isDrawn = !Game.InAHomeArea && goesHome && homeInnerUIShip;
            Fly(flyDataList, isDrawn ? setting.homeShipPos!.Position : default, homeInnerUIShip, Consts.LEVEL_HOME, playSound: true);
        }
        if (ship.shipType != GoodsShipType.InnerUI) return;
        if (homeInnerUIShip && setting.homeShipPos && (Game.InAHomeArea || goesHome))
            Fly(flyDataList, setting.homeShipPos.Position, homeInnerUIShip, Consts.LEVEL_HOME, playSound: true);
        if (levelInnerUIShip && setting.levelShipPos)
            Fly(flyDataList, setting.levelShipPos.Position, levelInnerUIShip, Here, playSound: false);
    }

    /// <summary>What the open panel has laid ready flies into its ship.</summary>
    public static void TakeWaitingIcons(RewardFromType iFromType)
    {
        if (!UIManager.GetLastUseGoodsShipShowingUI() || PopupUIBase.FlyToShipDataList.Count == 0) return;
        ReadyFlyToShip(iFromType, [.. PopupUIBase.FlyToShipDataList]);
        PopupUIBase.FlyToShipDataList.Clear();
    }

    /// <summary>Ends the running collection: its ship comes to the board, if it has something for this place.</summary>
    public static void ShipCollectComplete()
    {
        if (!Game.GoodsShipOn) return;
        if (currentCollectShipData is { } ship) Deliver(ship);
        ResetCurrentShipData();
    }

    /// <summary>Takes away the ships that are drawn in a panel.</summary>
    public static void ResetCurrentInnerUIShip()
    {
        foreach (var ship in new[] { homeInnerUIShip, levelInnerUIShip })
            if (ship) ship.SceneObject.Destroy();
        homeInnerUIShip = levelInnerUIShip = null;
    }

    /// <summary>Forgets the running collection. Ships that are still seen sail away.</summary>
    public static void ResetCurrentShipData()
    {
        if (homeInnerUIShip || levelInnerUIShip) FlyToShipManager.ClearFlyingIcon();
        if (homeInnerUIShip) SailHome(homeInnerUIShip.SceneObject);
        if (levelInnerUIShip) SailTo(levelInnerUIShip.SceneObject, default, TimeToSail);
        homeInnerUIShip = levelInnerUIShip = null;
        (currentFullScreenShip, currentCollectShipData, readyCollectUIBase, currentShipSetting) = (null, null, null, null);
    }

    /// <summary>Shows how things leave that are given by other means.</summary>
    public static void CreateFlyGoodsShip(List<ShipCollectData> shipCollectDataList, Vector3 targetPos)
    {
        const float TimeToGrow = .5f, TimeToWait = .5f, TimeToFly = .8f, TimeToShrink = 1.8f;
        var cargo = CreateShipData(RewardFromType.None, GoodsShipType.FullScreen, generateSortOrderIdx: true);
        cargo.CollectToOwnedLevel(Consts.LEVEL_HOME, shipCollectDataList);
        var ship = InnerUIGoodsShip.Create(default);
        ship.InitShipData(cargo);
        ship.UpdateGoodsItem(Consts.LEVEL_HOME, playCollectSound: false);
        CommonUISystem.Instance.BlockAllInputEvent(true);
        var sailing = ship.SceneObject;
        DelayInvoke.DelayDo(() =>
        {
            if (!sailing) return;
            OrrinTween.MoveTo(sailing, Sail, isLocal: false, TimeToFly, targetPos.X, targetPos.Y, EaseType.easeInCirc);
            Tween.Scale(sailing, Sail, TimeToShrink, new(.3f * InnerUIGoodsShip.Size));
        }, TimeToGrow + TimeToWait);
        DelayInvoke.DelayDo(() =>
        {
            CommonUISystem.Instance.BlockAllInputEvent(false);
            if (sailing) sailing.Destroy();
        }, TimeToGrow + TimeToWait + TimeToShrink);
    }

    /// <summary>Nothing can be touched until the first one has arrived.</summary>
    static void Fly(List<FlyToShipData> icons, Vector3 target, InnerUIGoodsShip? ship, string levelId, bool playSound)
    {
        int count = FlyToShipManager.FlyToShip(icons, target, () =>
        {
            CommonUISystem.Instance.BlockAllInputEvent(false);
            if (ship) ship.UpdateGoodsItem(levelId, playSound);
        });
        if (count > 0) CommonUISystem.Instance.BlockAllInputEvent(true);
    }

    static void Deliver(GoodsShipData ship)
    {
        if (!ship.HasOwnedLevelData)
        {
            EngineLog.Error("Goods Ship OwnedLevel Data Error, at GoodsShipManager.ShipCollectComplete");
            RemoveShipDataByGUID(ship);
            return;
        }
        if (ship.GetOwnedLevel(Here) is not { } cargo) return;
        if (!IsWaiting(cargo))
        {
            if (!cargo.HasData) ship.ownedLevelList.Remove(cargo);
            if (!currentLevelShipDataList.Contains(ship)) currentLevelShipDataList.Add(ship);
        }
        else if (ship.shipType != GoodsShipType.FullScreen || IsEveryday(ship)) GenerateWorldShip(ship, fromFullScreenShip: false, showTween: true, posYOffsetIdx: -1, ignoreGoodsShip: false);
        else if (Game.Place.SharesPurchases) WhenNothingShows(ship, Show);
        else Show();

        void Show() => GenerateFullScreenShip(ship, generateShipObj: true, waitObjFly: true, ignoreGoosShipOn: false);
    }

    /// <summary>Away from home it leaves by the way that the player will take, too.</summary>
    static void SailHome(SceneObject ship)
    {
        var way = Hud.btn_Level_Exit.SceneObject;
        if (Game.InAHomeArea) SailTo(ship, default, TimeToSail);
        else if (!way.ActiveInTree) SailTo(ship, ship.Position, TimeToVanish);
        else
        {
            SailTo(ship, way.Position, TimeToSail);
            DelayInvoke.DelayDo(() => OrrinTween.PunchScale(way, Sail, .4f, .3f), TimeToSail - .05f);
        }
    }

    static void SailTo(SceneObject ship, Vector3 place, float seconds)
    {
        OrrinTween.MoveTo(ship, Sail, isLocal: false, seconds, place.X, place.Y, EaseType.easeInCirc);
        Tween.Scale(ship, Sail, seconds, ship.Scale / 2).Done = ship.Destroy;
    }
}

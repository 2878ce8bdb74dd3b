using XUtils;

namespace Corvalis.Brambleton;

/// <remarks>What the player has found here for his home waits on a small ship, and goes with him.</remarks>
public sealed partial class Component_Plume_ModalLevelOptions
{
    const float TimeToGrow = .2f;
    const float TimeToSail = .5f;

    InnerUIGoodsShip? innerUIShip;

    /// <summary>What was found in this place for home; none where nothing was.</summary>
    public static GoodsShipData? ExtraHomeShipData { get; set; }

    void ShowInnerUIShip()
    {
        if (!Game.GoodsShipOn || ExtraHomeShipData is not { } cargo || !cargo.HasLevelCollectedData(Consts.LEVEL_HOME)) return;
        if (!innerUIShip) innerUIShip = GoodsShipManager.GenerateInnerUIShip(ShipSetting?.homeShipPos);
        if (!innerUIShip) return;
        innerUIShip.SceneObject.Active = true;
        innerUIShip.InitShipData(cargo);
        DelayInvoke.DelayDo(() =>
        {
            if (innerUIShip) innerUIShip.UpdateGoodsItem(Consts.LEVEL_HOME, playCollectSound: false);
        }, TimeToGrow);
    }

    /// <summary>Lets the ship sail first, where there is one. Meanwhile nothing else can be chosen.</summary>
    void HideInnerUIShip(Action leave)
    {
        ExtraHomeShipData = null;
        var ship = innerUIShip ? innerUIShip.SceneObject : null;
        innerUIShip = null;
        if (!Game.GoodsShipOn || !ship)
        {
            leave();
            return;
        }
        SceneObject.TakesTaps = false;
        OrrinTween.ScaleTo(ship, "Shrink", TimeToSail, 0, 0);
        OrrinTween.MoveTo(ship, "Sail", isLocal: false, TimeToSail, Button_Camp.SceneObject.Position.X, Button_Camp.SceneObject.Position.Y).Done = () =>
        {
            ship.Destroy();
            leave();
        };
    }
}

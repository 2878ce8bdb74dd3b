using static Corvalis.Brambleton.SceneryPicture;

namespace Corvalis.Brambleton;

/// <summary>The fountain that has gone to sea beside the home camp. Whoever has a month of dew fetches it there, and it glitters for him;
/// for all others it is grey, and they are offered one.</summary>
public sealed class Component_MonthlyCardGems : Component, IGameObjectInputListener
{
    const string Fountain = "26f2", Drop = "1f4a7";

    /// <summary>Off the nearest coast, in cells.</summary>
    static readonly Vector2 Mooring = new(29.6f, 1.8f);

    static Component_MonthlyCardGems? s_fountain;

    SceneObject _glittering = null!;
    WorldButton _drop = null!;

    /// <summary>A month may have begun or ended, today's dew may have fallen or be fetched.</summary>
    public static void UpdateMonthlyGemsInCampFountain()
    {
        if (!s_fountain) s_fountain = Make();
        s_fountain.ShowMonth();
    }

    public void On_GameObject_Tapped() => Touch_Gems();

    public void On_GameObject_DoubleTapped() => Touch_Gems();

    /// <summary>A new day may begin while he plays.</summary>
    protected override void OnUpdate()
    {
        if (Clock.Frame % Clock.Rate == 0) ShowMonth();
    }

    void ShowMonth()
    {
        bool isRunning = DailyPass.Instance is { IsRunning: true }, hasDew = DailyPass.HasGemsToCollectToday;
        if ((_glittering.Active, _drop.SceneObject.Active) != (isRunning, hasDew)) (_glittering.Active, _drop.SceneObject.Active) = (isRunning, hasDew);
    }

    static Component_MonthlyCardGems Make()
    {
        var place = Board.MapGridToWorld(Mooring.X, Mooring.Y);
        var boat = Put(new(nameof(Component_MonthlyCardGems)), "Boat", place, Flotilla.Boat, PaintGrey, Flotilla.Drift).SceneObject;
        boat.Scale = new(1.5f);
        boat.Add<Collider>(static it => it.Size = new(1, 1.2f));
        return boat.Add<Component_MonthlyCardGems>(it => (it._glittering, it._drop) = (
            Put(boat, "Month", default, Flotilla.Boat, PaintGlittering, Flotilla.Drift, forward: .01f).SceneObject,
            WorldButton.Create(boat, new(0, 1.2f), Drop, Tokens.Blue, Touch_Gems)));
    }

    static void PaintGrey(Brush brush) => BoatPainter.PaintCarrier(brush, Fountain, Pictures.Faded(.7f));

    static void PaintGlittering(Brush brush)
    {
        BoatPainter.PaintCarrier(brush, Fountain);
        brush.Twinkle(-.38f, -.72f, .12f, SKColors.White);
        brush.Twinkle(.4f, -.84f, .09f, SKColors.White);
        brush.Twinkle(.46f, -.5f, .06f, SKColors.White);
    }

    static void Touch_Gems()
    {
        if (DailyPass.HasGemsToCollectToday)
        {
            DailyPass.ShowDailyGemsCollectedDialogAndTryGiveGems();
            HUDButtonSpotManager.UpdateButtonVisibility();
        }
        else if (DailyPass.Instance is { IsRunning: true }) Toast.ShowTip(Terms.Find("Dialogs/DailyPassClaimed"), InfoTextColorID.Blue);
        else if (!Game.CanMakePurchase)
            UIManager.Show(
                ModalDialogDefinition.Presets.NoSpending(),
                uiLayer: UILayer.PopupFront, hideFirstUI: false);
        else if (PremiumCurrencyPackDefinition.GetMonthlyCardDefinition() is { IsSubscription: true } month) InLevel_UIEventHandler.ShowDailyPassConfirmation(month);
        else PremiumShopSystem.ShowPanel();
    }
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Loads the ship that sails between home and the island: a tray between the lower corners.</summary>
/// <remarks>The board above it goes on, and what can't travel is pale there.</remarks>
[NotBuilt]
[Panel("Prefabs/Plume/DemonIslandUI/UIPanel_DemonShip")]
public class UIPanel_DemonShip : PopupUIBase
{
    const float SlotSize = 136;

    /// <summary>Where things are dropped.</summary>
    readonly Surface dragPackItemWidget;
    readonly Row UiGrid = Row(Near);
    readonly UIPrice MoreItemsCost;
    readonly UIButton setSailBtn;
    readonly Surface DragTip;

    public UIPanel_DemonShip()
    {
        MoreItemsCost = new(Event_BuyClicked, 150, 72);
        DragTip = new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(32, 8, 32, 10), Label("UI/Ship/Drag", Lead, White));
        dragPackItemWidget = new(static (canvas, place) => canvas.Frame(place, 48, 14), new(40, 30, 40, 34), Row(Far,
            Icon("26f5", 160, 8),
            Plate(Row(Gap, Scroll(UiGrid, 530, across: true), Column(8, Label("UI/Ship/More", Small, Soft), MoreItemsCost))),
            setSailBtn = Button(Green, "UI/Ship/Sail", Event_SetSail, 250, height: 104)));
        bgMaskContainer.Active = false;
        var close = Round(Red, Sign.Cross, Event_OnBtnCloseClicked, 88);
        close.Name = "CloseBtn";
        Pin(mainContainer, .5f, 1, Column(Gap, DragTip, Over(dragPackItemWidget, 1, 0, close, dx: -16, dy: 6)));
    }

    public override void GoBack() => Event_OnBtnCloseClicked();

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        if (UiGrid.SceneObject.Children.Count > 0) return;
        foreach (string loaded in (string[])["Magic_Coin_4_Root", "Magic_Coin_2_Root", "Magic_Coin_5_Root", "", "", "", "", ""])
        {
            var slot = new UI_DemonShip_Item(SlotSize);
            slot.SetItemInfo(loaded);
            UiGrid.Add(slot);
        }
        MoreItemsCost.Ask(CurrencyID.Premium, 50);
    }

    /// <summary>Whether a point of the screen lies in the hold.</summary>
    [NotBuilt]
    public bool InPackDragArea(Vector2 screenPoint) => false;

    /// <summary>Shows a thing from the board in the player's hand.</summary>
    [NotBuilt]
    public void RefreshUIItemOnDragPackItemPanel(DrawnObject dragged, Vector2 world) { }

    [NotBuilt]
    public void RemoveUIItemOnDragPackItemPanel() { }

    /// <summary>Says that there is no room left.</summary>
    [NotBuilt]
    public void ItemsFullDragArea() { }

    /// <param name="name">Empty hides what is loaded.</param>
    /// <param name="recreate">Whether it is all made anew.</param>
    [NotBuilt]
    public void RefreshPackItemUI(string name, bool recreate) { }

    /// <returns>Whether the ship takes it.</returns>
    [NotBuilt]
    public bool DropUIItemToPack(MatchObjectDefinition definition) => false;

    void Event_BuyClicked() { }

    void Event_SetSail() { }

    void Event_OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}

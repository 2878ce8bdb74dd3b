/*
 * Loads the ship: things from the board are dropped into the tray, and a slot hands its thing back
 * to the player's finger. HangsOver answers for a thing that is being dragged, Take for one that
 * is let go, and both go by whether the finger is over the tray. What is on board is kept in
 * DemonShipManager.Outgoing, from which the slots are filled again each time they are shown; the
 * panel itself only remembers the thing last lifted out. Slots and message share one place, and
 * ShowSlots swaps them. Sailing keeps the cargo, while closing the panel empties the hold.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Loads the ship that sails between home and the island: a tray between the lower corners.</summary>
/// <remarks>The board above it goes on, and what can't travel is pale there. Things are dragged into the tray and out of it.</remarks>
[Panel(Path)]
public sealed class UIPanel_DemonShip : PopupUIBase, IDropPlace
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonShip";

    const float SlotSize = 136, ThingInHand = 130, Pale = .5f;
    const string Grow = "Grow";

    /// <summary>In seconds.</summary>
    const float TimeToGrow = .4f, TimeOfNews = 1;

    /// <summary>Where things are dropped.</summary>
    readonly Surface dragPackItemWidget;
    readonly UIScroll itemScrollView;
    readonly Row UiGrid = Row(Near);
    readonly List<UI_DemonShip_Item> DemonShipItems = [];
    readonly Widget BuyObj;
    readonly UIPrice MoreItemsCost;
    readonly UIButton setSailBtn, goAlongBtn;

    /// <summary>Takes the place of the slots while something is dragged, and says how it went.</summary>
    readonly UILabel DragTip = Label("UI/Ship/Here", Title, Soft);
    readonly UILabel _where = Label("", Lead, White);
    readonly Component_Plume_DrawnObjectIcon dragPackItemPanelDrawnObjectIcon = new(ThingInHand);
    readonly UIFinger dragAnim = new();
    Routine? _news;

    /// <summary>Comes out of the hold. If it finds no place on the board, it goes back.</summary>
    DrawnObject? _lifted;

    public UIPanel_DemonShip()
    {
        // The parts are built from the inside out: the price goes into BuyObj, and that and the
        // scroll go into the tray, so each has to exist before the next line uses it.
        MoreItemsCost = new(Event_BuyClicked, 150, 72);
        BuyObj = Column(8, Label("UI/Ship/More", Small, Soft), MoreItemsCost);
        itemScrollView = Scroll(UiGrid, 530, across: true);
        dragPackItemWidget = new(static (canvas, place) => canvas.Frame(place, 48, 14), new(40, 30, 40, 34), Row(Far,
            Icon("1f6a2", 160, 8),
            Over(Plate(Row(Gap, itemScrollView, BuyObj)), .5f, .5f, DragTip),
            Column(Near, setSailBtn = Button(Green, "UI/Ship/Sail", Event_StartSail, 250, height: 96), goAlongBtn = Button(Blue, "UI/Ship/Along", Event_GoAlong, 250, height: 64))));
        bgMaskContainer.Active = false;
        var close = Round(Red, Sign.Cross, Event_OnBtnCloseClicked, 88);
        close.Name = "CloseBtn";
        var tip = new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(32, 8, 32, 10), _where);
        Pin(mainContainer, .5f, 1, Column(Gap, tip, Over(dragPackItemWidget, 1, 0, close, dx: -16, dy: 6)));
        Pin(mainContainer, .5f, .5f, dragPackItemPanelDrawnObjectIcon);
        Pin(mainContainer, .5f, .5f, dragAnim);
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public override void GoBack() => Event_OnBtnCloseClicked();

    /// <summary>
    /// Brings the panel back to rest: no hand, no icon under the finger, and the slots instead of
    /// the message.
    /// </summary>
    public override void OnRefresh()
    {
        _where.Text = Terms.Find(Game.InDemonIsland ? "UI/Ship/Drag" : "UI/Ship/DragIsland");
        // Going along leaves without Event_OnBtnCloseClicked, which is where the last step of the
        // lesson is run. So the button stays hidden while that step is pending.
        goAlongBtn.SceneObject.Active = !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip3);
        HideDragAnim();
        RemoveUIItemOnDragPackItemPanel();
        ShowSlots(true);
    }

    public override void OnShowBegin()
    {
        // OnHideEnd undoes both steps: the full strength of the pictures and the main panel come
        // back there.
        SetPale(Pale);
        CommonUISystem.Instance.mainPanel.HideMainPanelAnimation();
    }

    public override void OnHideEnd()
    {
        SetPale(1);
        CommonUISystem.Instance.mainPanel.ShowMainPanelAnimation();
    }

    /// <summary>A hand shows how it is done: from the board into the tray, with something that may travel, if there is anything.</summary>
    public void ShowDragAnim()
    {
        const float Seconds = 1.4f;

        dragAnim.SceneObject.Active = true;
        // Only what lies on a cell, alive and out of the fog, and may travel, will do as an
        // example. If there is none, the hand starts from the middle of the screen.
        var cargo = DrawnObject.GetAllDrawnObjects().Find(it => it && it.m_metaCell is not null && !it.Dead && !it.InFog && Wants(it));
        Tween.Value(dragAnim.SceneObject, Grow, Seconds, share =>
        {
            // Worked out anew at each step, so that the hand still starts at the thing when the
            // camera has moved.
            var start = cargo ? CameraManager.Instance.Camera.ToScreen(cargo!.Position2D) : Screen.Middle;
            dragAnim.Point(start, Vector2.Lerp(start, dragPackItemWidget.PlaceOnScreen, share));
        }, Ease.OutQuad).Loops = true;
    }

    public void HideDragAnim() => dragAnim.SceneObject.Active = false;

    /// <summary>Whether a point of the screen lies in the hold.</summary>
    bool InPackDragArea(Vector2 screenPoint)
    {
        // Measured from the middle of the tray, hence the halves. With a tray of 600 by 200, a
        // finger 299 to the side is inside, and one at 300 is not.
        var distance = Vector2.Abs(screenPoint - dragPackItemWidget.PlaceOnScreen);
        return distance.X < dragPackItemWidget.Size.X / 2 && distance.Y < dragPackItemWidget.Size.Y / 2;
    }

    public bool Wants(DrawnObject thing) => DemonShipManager.CanTravel(thing);

    public bool HangsOver(DrawnObject dragged)
    {
        // News from the drop before would otherwise bring the slots back in the middle of this
        // drag.
        StopRoutine(_news);
        HideDragAnim();
        Tell("UI/Ship/Here", Soft);
        bool isHere = InPackDragArea(InputManager.MouseFingerPosition);
        if (isHere) RefreshUIItemOnDragPackItemPanel(dragged);
        else RemoveUIItemOnDragPackItemPanel();
        return isHere;
    }

    /// <summary>Shows a thing from the board in the player's hand.</summary>
    void RefreshUIItemOnDragPackItemPanel(DrawnObject dragged)
    {
        var icon = dragPackItemPanelDrawnObjectIcon;
        icon.SceneObject.Active = true;
        // Runs again and again during a drag, so the picture is only changed for another kind of
        // thing.
        if (icon.PrefabNameOfDrawnObject != dragged.Definition.PrefabName) icon.Show(dragged.Definition.PrefabName);
        // The icon is pinned to the middle of the screen and placed by its distance from there,
        // with Y turned round: a finger at (100, 50) from the middle puts it at (100, -50).
        var way = InputManager.MouseFingerPosition - Screen.Middle;
        icon.SceneObject.Position = new(way.X, -way.Y, 0);
    }

    void RemoveUIItemOnDragPackItemPanel() => dragPackItemPanelDrawnObjectIcon.SceneObject.Active = false;

    /// <summary>
    /// True if the thing is on board now; false leaves it to the board.
    /// </summary>
    public bool Take(DrawnObject dropped)
    {
        RemoveUIItemOnDragPackItemPanel();
        // Only what has just come out of the hold can go back by itself, and then it doesn't
        // matter where the finger is. If there is room on the board beneath the tray, this is
        // false, and the check of the tray below decides.
        bool goesBack = dropped == _lifted && !FindsPlace(dropped);
        _lifted = null;
        if (!goesBack && !InPackDragArea(InputManager.MouseFingerPosition))
        {
            ShowSlots(true);
            return false;
        }
        if (!DemonShipManager.AddItemToShip(dropped))
        {
            ShowNews("UI/Ship/Full", Red.Full);
            return false;
        }
        LearnToLoad();
        Sounds.Play("get_ingredients");
        // A thing that merely returns is no news, so the slots come back at once.
        if (goesBack) ShowSlots(true);
        else ShowNews("UI/Ship/Aboard", Green.Lip);
        return true;
    }

    /// <summary>Whether it can lie down where the player lets it go.</summary>
    static bool FindsPlace(DrawnObject dropped)
    {
        // Room means a cell within the board that is free for it, or whose occupants can be pushed
        // aside.
        var point = InputManager.MouseFingerPositionWorldSpace;
        return Board.Instance.InBounds_WorldSpace(point, alsoCheckForNullInternalCells: true)
            && Board.Instance.GetMetaCell_CenteredOn(point, dropped) is { } block
            && (block.CanBeOccupiedBy(dropped) || block.OccupantsCanBePushedOutAndOccupiedBy(dropped));
    }

    static void LearnToLoad()
    {
        // Once this step is no longer pending, loading teaches nothing more.
        if (!UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip2)) return;
        UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_DemonShip2);
        UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip2, TutorStep.Tip_DemonIsland_DemonShip3);
    }

    void UpdateDemonShipItems()
    {
        // Slots are only ever added, up to the capacity, and used again at the next refresh.
        while (DemonShipItems.Count < DemonShipManager.unlockShipCapacity)
        {
            var slot = new UI_DemonShip_Item(SlotSize, TakeOut);
            DemonShipItems.Add(slot);
            UiGrid.Add(slot);
        }
        var hold = DemonShipManager.Outgoing;
        // Slots beyond the cargo get an empty name and show a free place: with three slots and two
        // things, the third is free.
        for (int i = 0; i < DemonShipItems.Count; i++) DemonShipItems[i].SetItemInfo(hold.ElementAtOrDefault(i) ?? "");
        setSailBtn.IsEnabled = hold.Count > 0;
        setSailBtn.IsFocused = hold.Count > 0;
        // Without a price there are no more slots to buy, and the offer disappears.
        BuyObj.SceneObject.Active = DemonShipManager.GetMoreItemsCost is not null;
        if (DemonShipManager.GetMoreItemsCost is { } price) MoreItemsCost.Ask(CurrencyID.Premium, price);
    }

    void ShowSlots(bool isShown)
    {
        // Filled before they are seen, so they show the cargo of this moment.
        if (isShown) UpdateDemonShipItems();
        (itemScrollView.Alpha, BuyObj.Alpha, DragTip.Alpha) = isShown ? (1, 1, 0) : (0, 0, 1);
    }

    void Tell(string term, SKColor color)
    {
        DragTip.Text = Terms.Find(term);
        DragTip.Style = DragTip.Style with { Color = color };
        ShowSlots(false);
    }

    void ShowNews(string term, SKColor color)
    {
        Tell(term, color);
        DragTip.SceneObject.Scale = new(.01f);
        Tween.Scale(DragTip.SceneObject, Grow, TimeToGrow, Vector2.One, Ease.OutBack);
        // Each piece of news gets its full second. If a second one came after .6 seconds, the
        // first routine would otherwise hide it .4 seconds later.
        StopRoutine(_news);
        _news = StartRoutine(ShowSlotsAgain());

        IEnumerator<Wait?> ShowSlotsAgain()
        {
            yield return Wait.Seconds(TimeOfNews);
            ShowSlots(true);
        }
    }

    void TakeOut(string prefabName)
    {
        // Remembered until the drop, where Take compares it. If nothing comes out, the player is
        // told that there is no space.
        _lifted = DemonShipManager.RemoveItemFromShip(prefabName);
        if (_lifted) MasterObjectMover.Instance.TakeOver(_lifted);
        else UIManager.ShowUIFloatingText(Terms.Find("Script/Info_NotEnoughSpace"));
    }

    /// <summary>What can't travel steps back, and nobody shows what is in him.</summary>
    void SetPale(float strength)
    {
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            if (!thing || thing.IsIcon || thing.IsFog || thing.IsFogArea) continue;
            thing.WakeUp();
            // The ship itself can't travel as cargo, but keeps its full strength.
            if (Wants(thing) || thing.SceneObject.Get<ShipKeeper>()) continue;
            // Hidden pictures too, so that one which appears later doesn't stand out from the
            // rest.
            foreach (var picture in thing.m_root.GetAll<Picture>(inactive: true)) picture.Strength = strength;
        }
    }

    void Event_BuyClicked()
    {
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip2) && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip3)) return;
        // Asks for consent only if there is something to buy and the player can pay; BuySlots runs
        // after the confirmation.
        if (DemonShipManager.GetMoreItemsCost is not { } price || !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: false)) return;
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("UI/DemonIsland/Delivery_BuySecondTip"), CurrencyID.Premium, price,
            obscureScreen: true, null, false, BuySlots, null), hideFirstUI: false, uiLayer: UILayer.Tip);
    }

    void BuySlots()
    {
        if (!DemonShipManager.BuySlots()) return;
        // The new slots have to be in the row before it glides to them.
        ShowSlots(true);
        itemScrollView.GlideTo(1);
    }

    void Event_StartSail()
    {
        // Closes the panel directly: Event_OnBtnCloseClicked would empty the hold before the ship
        // sets off.
        UIManager.Instance.CloseUIPanel(this);
        DemonShipManager.StartShip();
    }

    /// <summary>The player is there at once, whatever the ship carries. That takes its time.</summary>
    void Event_GoAlong()
    {
        // An empty ship stays where it is, and only the player leaves.
        if (DemonShipManager.Outgoing.Count > 0) Event_StartSail();
        else UIManager.Instance.CloseUIPanel(this);
        if (ShipKeeper.Here) ShipKeeper.Here.GoThere();
    }

    void Event_OnBtnCloseClicked()
    {
        // Closing the panel is also what runs the last step of the lesson, if it is still pending.
        if (UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip3))
        {
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_DemonShip3);
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_DemonShip2, TutorStep.Tip_DemonIsland_DemonShip3);
        }
        UIManager.Instance.CloseUIPanel(this);
        // Whatever was loaded but not sent leaves the ship again.
        DemonShipManager.RemoveAllItemFromShip();
    }
}

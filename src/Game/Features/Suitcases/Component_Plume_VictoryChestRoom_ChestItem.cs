/*
 * Draws one slot of the chest inventory and handles the taps on it. SetChest builds the whole card
 * from the chest's present state: on entry, about once a second from OnUpdate, and after actions.
 * The main button starts a locked chest, asks for dew where it can't start or is still unlocking,
 * and collects a ready one. A film can shorten a running countdown. Starting and collecting
 * refresh the whole room, since the other cards depend on the same manager.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One of the places for suitcases.</summary>
public sealed class Component_Plume_VictoryChestRoom_ChestItem : UIAssembly
{
    /// <summary>Room for two lines and two buttons.</summary>
    public const float Height = 640;

    /// <summary>
    /// Both are seconds left or needed: a film is offered above 30 minutes, and a chest that takes
    /// more than 10 hours gets the yellow card.
    /// </summary>
    const int SecondsWorthAFilm = 1800, GreatFrom = 36_000;

    readonly int chestIndex;
    readonly Component_Plume_DrawnObjectIcon drawnObjectIcon = new(200);
    readonly UIIcon _nobody = new("1f9f3", 170, 0) { IsFaded = true };
    readonly UIPrice _button;
    readonly UIButton adBtn;
    readonly UICard _card;
    (VictoryChestState State, string Name) _shown = (VictoryChestState.Empty, "");
    /// <summary>
    /// Starts at zero, so the first update looks at once.
    /// </summary>
    double _nextLook;
    bool _isFilmShown;

    /// <summary>Where the one is that was just taken from here.</summary>
    string _whereabouts = "";

    public Component_Plume_VictoryChestRoom_ChestItem(int index)
    {
        chestIndex = index;
        _button = new(ChestPressed);
        adBtn = Button(Blue, "UI/ChestRoom/Film", ClickADBtn, icon: "1f3ac", height: 64);
        Whole = _card = new(Over(drawnObjectIcon, .5f, .5f, _nobody), _button, height: Height, more: adBtn);
        _card.FrameTapped = ChestClick;
    }

    /// <summary>
    /// Looked up on each use, because the slot can hold another chest after one is collected.
    /// </summary>
    VictoryChestVO Chest => VictoryChestManager.chestsInventory[chestIndex];

    /// <summary>The player comes in, and has found by now what he took the last time.</summary>
    public void Begin()
    {
        _whereabouts = "";
        SetChest();
    }

    public void SetChest()
    {
        var (chest, state) = (Chest, Chest.GetState());
        bool isEmpty = state == VictoryChestState.Empty;
        _nobody.SceneObject.Active = isEmpty;
        if (isEmpty) drawnObjectIcon.DestroyDrawnObject();
        else drawnObjectIcon.Show(chest.m_chestPrefabName);
        // Only a change of state or prefab makes the icon jump. Without the comparison it would do
        // so every second.
        if (_shown != (state, chest.m_chestPrefabName)) drawnObjectIcon.Punch();
        _shown = (state, chest.m_chestPrefabName);

        _card.Tone = isEmpty ? Grey : chest.TimeToUnlockFromDefinition.TotalSeconds > GreatFrom ? Yellow : Violet;
        _card.Title.Text = isEmpty ? Terms.Find("ScreenUI/ChestRoot/Empty") : chest.Definition?.Name ?? "";
        // An empty slot tells where its last chest's content went, until Begin clears that, and
        // otherwise where to find another chest.
        _card.Note = isEmpty ? _whereabouts != "" ? _whereabouts : Terms.Find("ScreenUI/ChestRoot/FindOtherChest") : chest.Definition?.DescriptionShort_Base ?? "";
        if (state == VictoryChestState.Locked) _card.Note += $"\n{Terms.Find("UI/ChestRoom/OneByOne")}";
        // Chests without a slot are mentioned on the first card only, so that the note isn't
        // repeated on each.
        if (chestIndex == 0 && VictoryChestManager.WaitingCount is > 0 and var more) _card.Note += $"\n{Terms.Say("UI/ChestRoom/Waiting", more)}";
        _card.Left = state switch
        {
            VictoryChestState.Locked => UIGlobal.GetFormatTime((long)chest.TimeToUnlockFromDefinition.TotalSeconds),
            VictoryChestState.Unlocking => UIGlobal.GetFormatTime(chest.TimeToUnlockInSeconds),
            VictoryChestState.Ready => Terms.Find("Script/Victory_Chest_Misc_5"),
            _ => "",
        };
        _button.SceneObject.Active = !isEmpty;
        // The order counts: a locked chest shows its price in dew only if it can't start now. An
        // empty slot reaches the last branch too, but its button is hidden.
        if (state == VictoryChestState.Ready) _button.Say("Script/Chest_Room_Collect", Yellow);
        else if (state == VictoryChestState.Locked && VictoryChestManager.CanStartUnlocking) _button.Say("UI/ChestRoom/Begin", Green);
        else _button.Ask(CurrencyID.Premium, VictoryChestManager.PriceOf(chest));
        _button.Button.IsFocused = state == VictoryChestState.Ready;
        adBtn.SceneObject.Active = state == VictoryChestState.Unlocking && chest.TimeToUnlockInSeconds > SecondsWorthAFilm && AdManager.CanShowAD();
        // Reported when the button appears, not at each look, which is why the last visibility is
        // kept.
        if (adBtn.SceneObject.Active && !_isFilmShown) QVAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_show");
        _isFilmShown = adBtn.SceneObject.Active;
    }

    protected override void OnUpdate()
    {
        if (Clock.RealTime < _nextLook) return;
        _nextLook = Clock.RealTime + 1;
        SetChest();
    }

    void ChestPressed()
    {
        // The name is read before the switch, as collecting can change what the slot holds.
        var (chest, name) = (Chest, Chest.Definition?.Name ?? "");
        switch (chest.GetState())
        {
            // The guard itself starts the chest. If it returns false, the same tap goes on to the
            // next case and opens the confirmation for dew.
            case VictoryChestState.Locked when VictoryChestManager.StartUnlocking(chest):
                Sounds.Play(static it => it.SFX_VictoryChest_TapUnlock);
                RefreshRoom();
                break;
            case VictoryChestState.Locked or VictoryChestState.Unlocking:
                UIManager.Show(new PurchaseConfirmationDefinition(chestIndex), ShowUIType.AddFirst, hideFirstUI: false, UILayer.Tip);
                break;
            // Collecting happens in the guard too, and if it fails the tap has no effect here.
            case VictoryChestState.Ready when VictoryChestManager.CollectChest(chest):
                Sounds.Play(static it => it.SFX_VictoryChest_TapCollect);
                _whereabouts = VictoryChestManager.TellWhere(name);
                // At home the room closes once nothing is left to do. Elsewhere it stays open and
                // is redrawn.
                if (Game.InAHomeArea && !VictoryChestManager.HasMoreToDo) UIManager.Instance.CloseAssignUI(Component_Plume_ModalVictoryChestRoom.Path);
                else RefreshRoom();
                break;
        }
    }

    /// <summary>Tells what may be in it.</summary>
    void ChestClick()
    {
        if (Chest.Definition is { } kind) UIGlobal.ShowDrawnObjectInfoWindow(kind, hideFirstUI: false);
    }

    /// <summary>A film takes off a third of the time.</summary>
    void ClickADBtn()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_click");
        var chest = Chest;
        // Fixed before the film begins: with 5400 seconds left it takes off 1800, however long the
        // film lasts.
        var cut = TimeSpan.FromSeconds(chest.TimeToUnlockInSeconds / 3);
        ModalDefinition_AD.Ask("Script/RV_VictoryChestSpeed_GetDialog_Header", "Script/RV_VictoryChestSpeed_GetDialog_Body", ADTag.ChestRoom, saved: cut, watched: () =>
        {
            // The chest may have become ready or been opened during the film, so its state is
            // asked again. If the claim fails, there is neither a tip nor a success event.
            if (!Deal.Claim(chest.GetState() == VictoryChestState.Unlocking, give: static () => { }, mark: () => chest.Shorten(cut))) return;
            Toast.ShowTip(Terms.Say("Suitcase/Sooner", UIGlobal.GetFormatTime((long)cut.TotalSeconds)), InfoTextColorID.Blue);
            QVAnalyticsHelper.FirebaseTrackEvent("chest_speedup_video_success");
            // The card may be gone by the time the film ends, though the chest has been shortened
            // all the same.
            if (this) SetChest();
        });
    }

    static void RefreshRoom()
    {
        // Does nothing if the room is no longer there.
        if (UIManager.GetUIByPrefabName(Component_Plume_ModalVictoryChestRoom.Path) is Component_Plume_ModalVictoryChestRoom room && room) room.RefreshChests();
    }
}

/*
 * Asks in a window whether to open a suitcase at once for premium currency. The definition carries
 * an index into the inventory, from which InitFromDefinition fetches the suitcase; SetChest then
 * fits labels and button to its state, again and again while the window is open. ButtonPressed
 * closes the window and leaves payment and handing over to VictoryChestManager.CollectChest.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to pay for a suitcase in place of waiting.</summary>
public sealed class PurchaseConfirmationDefinition(int chestId) : ModalDialogDefinition(Component_Plume_ModalVictoryChest_PurchaseConfirmationItem.Path)
{
    public int ChestId => chestId;
}

/// <summary>Shows how long it would take, and what it costs now. If it opens meanwhile, it can be taken for nothing.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalVictoryChest_PurchaseConfirmationItem : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_VictoryChestRoom_Purchase";

    readonly UILabel labelName;
    readonly Component_Plume_DrawnObjectIcon drawnObjectIcon = new(180);
    readonly UILabel labelOtherUnlockInProgress = Text("UI/ChestRoom/Busy");
    readonly UICountdown _opensIn, _takes;
    readonly UIPrice buttonBuy;
    VictoryChestVO _chest = new();

    public Component_Plume_ModalVictoryChest_PurchaseConfirmationItem()
    {
        buttonBuy = new(ButtonPressed, 320);
        _opensIn = new(() => SecondsLeft, "ScreenUI/ChestRoot/GetNow");
        _takes = new(() => SecondsLeft, "UI/ChestRoom/Takes");
        labelName = Window("", 720, close: Close, content: Column(Far,
            Over(new UISun(210), .5f, .5f, drawnObjectIcon), labelOtherUnlockInProgress, _opensIn, _takes, buttonBuy));
    }

    /// <summary>
    /// A locked suitcase has no running clock, so its full time from the definition is shown;
    /// otherwise it is what remains.
    /// </summary>
    long SecondsLeft => _chest.GetState() == VictoryChestState.Locked ? (long)_chest.TimeToUnlockFromDefinition.TotalSeconds : _chest.TimeToUnlockInSeconds;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        _chest = VictoryChestManager.chestsInventory[((PurchaseConfirmationDefinition)definition).ChestId];
        labelName.Text = _chest.Definition?.Name ?? "";
        drawnObjectIcon.Show(_chest.m_chestPrefabName);
        SetChest();
    }

    protected override void OnUpdate()
    {
        // Runs once in Clock.Rate frames, so a suitcase that becomes ready meanwhile changes the
        // button without the window being opened anew.
        if (Clock.Frame % Clock.Rate == 0) SetChest();
    }

    void SetChest()
    {
        bool waitsForAnother = _chest.GetState() == VictoryChestState.Locked;
        // Both countdowns read SecondsLeft, and the state decides which of them is seen.
        labelOtherUnlockInProgress.SceneObject.Active = _takes.SceneObject.Active = waitsForAnother;
        _opensIn.SceneObject.Active = !waitsForAnother;
        if (_chest.GetState() == VictoryChestState.Ready) buttonBuy.Say("Script/Chest_Room_Collect", Yellow);
        else buttonBuy.Ask(CurrencyID.Premium, VictoryChestManager.PriceOf(_chest));
    }

    void ButtonPressed()
    {
        if (!_chest.IsNotEmpty) return;
        // Read before CollectChest, since afterwards the state need not tell whether it was opened
        // early; the sound below depends on it.
        bool isReady = _chest.GetState() == VictoryChestState.Ready;
        Close();
        // A refusal is taken as too little currency. The room stays open then, and is closed after
        // a success.
        if (!VictoryChestManager.CollectChest(_chest))
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            return;
        }
        if (!isReady) Sounds.Play(static it => it.SFX_VictoryChest_UnlockNow);
        UIManager.Instance.CloseAssignUI(Component_Plume_ModalVictoryChestRoom.Path);
    }
}

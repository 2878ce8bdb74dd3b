/*
 * Shows the egg bank as a popup with one place per possible egg, a line about the mystery egg and
 * a button that buys the lot. What it shows is read from QVEggBankManager, and its Updated event
 * redraws the popup after each change. A tap on a place draws the egg's content or opens the
 * choice among three. The button asks for confirmation, then CompletePurchase pays, and Hand
 * empties the bank into a chest that drops onto the board.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The egg bank: its eggs are looked into one by one, and then bought together.</summary>
[Panel(Path)]
public sealed class Modal_EggBank : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EggBank";

    const string Chest = "EggBank", MysteryChest = "EggBankMystery";

    readonly Component_EggBankItem[] EggList = [.. Enumerable.Range(0, QVEggBankManager.MaxEggs).Select(static _ => new Component_EggBankItem())];
    readonly UILabel mysteryEggLabel = Text();
    readonly UIPrice openBankButton;

    public Modal_EggBank()
    {
        openBankButton = new(OnOpenBank, 320);
        Window("UI/EggBank/Title", 820, close: Hide, content: Column(Far, Grid(3, Gap, EggList), mysteryEggLabel, openBankButton));
        QVEggBankManager.Updated += Refresh;
    }

    public override void OnRefresh()
    {
        Sounds.Play(static it => it.OpenedEggBank);
        Refresh();
    }

    /// <summary>
    /// The event is static and would keep a destroyed popup alive and go on refreshing it.
    /// </summary>
    protected override void OnDestroyed() => QVEggBankManager.Updated -= Refresh;

    void Refresh()
    {
        // GetEggAt gives null past the last egg, so with two eggs the places 2 to 5 are emptied.
        for (int i = 0; i < EggList.Length; i++) EggList[i].SetData(QVEggBankManager.GetEggAt(i));
        mysteryEggLabel.Text = QVEggBankManager.IsFull()
            ? Terms.Find("Script/EggBank_Modal_MysteryBody_B")
            : Terms.Say("Script/EggBank_Modal_MysteryBody_A", QVEggBankManager.GetRemainingEggCountForMysteryEgg());
        openBankButton.Ask(CurrencyID.Premium, QVEggBankManager.GetCost());
        // An egg that was not looked into still bears the name of its shell, and Hand puts names
        // into the chest as loot. So buying waits until no egg is unopened or undecided, and there
        // is at least one.
        openBankButton.Button.IsEnabled = QVEggBankManager.GetCollectedEggsCount() > 0 && !QVEggBankManager.HasUnopenedEggs() && !QVEggBankManager.HasDecisionEggs();
    }

    static void Hide() => InLevel_UIEventHandler.HideEggBank();

    void OnOpenBank()
    {
        var kind = MatchObjectDefinition.GetDefinition(Chest);
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", kind?.Name),
            CurrencyID.Premium, QVEggBankManager.GetCost(), obscureScreen: true, kind, showSpinningRaysForFocalObject: true, CompletePurchase, eventCancelled: null));
    }

    public void CompletePurchase()
    {
        DrawnObject? chest = null;
        // Hand is passed on as the delivery, so the bank is emptied by the purchase and not before
        // it. If Hand is not run, chest stays null.
        if (!Deal.Buy(CurrencyID.Premium, QVEggBankManager.GetCost(), EnumEconSpendType.EGG_BANK, () => chest = Hand())) Currencies.ShowNotEnoughPremiumCurrency();
        Hide();
        if (!chest) return;
        CameraManager.Instance.Greet(chest);
        OrrinTween.ShakeCamera_VerticalImpact();
        Sounds.Play(static it => it.BuyingEggBankContents);
        FloatingText.CreateCelebrationText(chest.Position2D);
    }

    /// <summary>All eggs come in one chest, and with a full bank another one lies in it.</summary>
    static DrawnObject? Hand()
    {
        // OpenBank clears the bank, so IsFull would answer false from here on. Whether it was full
        // has to come from the result.
        var (eggs, wasFull) = QVEggBankManager.OpenBank();
        var chest = DrawnObject.Create(Chest);
        if (!chest) return null;
        foreach (string egg in eggs) chest.CustomLootBundle.AddLoot(egg);
        // The second chest needs a full bank, a drawn mystery, a known definition and a record. If
        // one of them is missing, the eggs are handed out without it.
        if (wasFull && QVEggBankItemDropManager.GetRandomMysteryEggLoot() is var (mystery, count) && MatchObjectDefinition.GetDefinition(MysteryChest) is { } kind
            && DrawnObject.Create_SaveData(kind) is { } record)
        {
            var content = new LootBundle();
            content.AddLoot(mystery, count);
            record.m_customLootData = content.GetSaveDataObject();
            chest.CustomLootBundle.InstanceLoot.Add(record); // unopened
        }
        chest.SetRootPosition(GuiManager.GetScreenCenterInWorldSpace().AsVector2());
        return Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(chest, wasObjectCreatedThisFrame: true);
    }
}

/// <summary>A place in the bank. A tap looks into the egg, or tells what is in it.</summary>
public sealed class Component_EggBankItem : UIAssembly
{
    readonly UIPrize ItemIcon;
    QVEggBankItemDefinition? _data;

    public Component_EggBankItem() => Whole = ItemIcon = new(170, OnClick);

    public void SetData(QVEggBankItemDefinition? egg)
    {
        _data = egg;
        // Ready marks the eggs on which a tap does something, which are the unopened and the
        // undecided. An empty place and an egg with known content both count as Coming.
        ItemIcon.Show(egg?.Name ?? "", 1, egg is { IsUnopened: false, IsDecision: false } or null ? PrizeState.Coming : PrizeState.Ready);
    }

    void OnClick()
    {
        if (_data is not { } egg) return;
        if (egg.IsDecision)
        {
            // Must be set before the selection is shown, because QVDecisionEggManager.Submit
            // refuses to work without an egg.
            QVDecisionEggManager.ProcessedEgg = egg;
            InLevel_UIEventHandler.ShowDecisionEggSelection();
        }
        else if (QVEggBankItemDropManager.DrawContent(EggContentSlot.Unopened) is { } content) QVEggBankManager.Open(egg, content);
    }
}

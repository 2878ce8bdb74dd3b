/*
 * Warns how much of a gift of energy would go over the cap, and lets him take it now or leave it.
 * InitFromDefinition brings the amount and the callback, and has to run before OnRefresh, which
 * reckons with the amount. Only the confirm button runs the callback; both other ways out just
 * close.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks whether to take a present of tea that doesn't fit into the pot.</summary>
[Panel(Path)]
public sealed class UIPanel_EnergyStoreLimit : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EnergyStoreLimit";

    readonly UILabel EnergyCaps;
    int energyCount;
    Action? confirmCB;

    public UIPanel_EnergyStoreLimit() => Window("UI/EnergyStoreLimit/Title", 820, close: Event_CancelClicked, content: Column(Far,
        Wide(Row(Far, Icon("1f375", 150, 6), EnergyCaps = Text(left: true))),
        Row(Gap, Button(Paper, "UI/EnergyStoreLimit/Later", Event_CancelClicked, 300), Button(Green, "UI/Claim", Event_ConfirmClicked, 300))));

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var gift = (ModalDefinition_EnergyStoreLimit)definition;
        (energyCount, confirmCB) = (gift.energyCount, gift.confirmCB);
    }

    public override void OnRefresh()
    {
        // With 90 energy, a gift of 30 and a cap of 100, the excess is 20. Zero or less means that
        // the gift would have fitted; that is logged, and the text is still written.
        int excess = Currencies.Energy + energyCount - Currencies.GetCurrencyCaps_Energy;
        if (excess <= 0) EngineLog.Error("EnergyStoreLimit:  Wrong Energy Count ! Double check plz");
        EnergyCaps.Text = Terms.Say("UI/EnergyStoreLimit/Tip1", excess);
    }

    void Event_CancelClicked() => UIManager.Instance.CloseUIPanel(this);

    void Event_ConfirmClicked()
    {
        // Taken out and cleared first, so a second click finds null and can't claim twice.
        var confirm = confirmCB;
        confirmCB = null;
        UIManager.Instance.CloseUIPanel(this);
        confirm?.Invoke();
    }
}

/// <param name="energyCount">What he is about to get.</param>
/// <param name="confirmCB">Takes it all the same.</param>
public sealed class ModalDefinition_EnergyStoreLimit(int energyCount, Action confirmCB) : ModalDialogDefinition(UIPanel_EnergyStoreLimit.Path)
{
    public int energyCount { get; } = energyCount;
    public Action confirmCB { get; } = confirmCB;
}

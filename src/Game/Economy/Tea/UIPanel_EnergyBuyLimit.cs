/*
 * Shows a popup with the energy he has against its cap, and one button to put it away. The label
 * is made empty and filled in OnRefresh, so the numbers are those of the latest refresh. The
 * window's close and the button share one handler.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The pot is full: nobody needs more tea.</summary>
[Panel(Path)]
public sealed class UIPanel_EnergyBuyLimit : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_EnergyBuyLimit";

    readonly UILabel EnergyCaps;

    public UIPanel_EnergyBuyLimit() => Window("UI/EnergyBuyLimit/Title", 820, close: Event_OkayClicked, content: Column(Far,
        Wide(Row(Far, Icon("1f375", 150, 6), Fill(Column(Near, EnergyCaps = Label("", Headline), Text("UI/EnergyBuyLimit/Body"))))),
        Button(Green, "Script/Button_GotIt", Event_OkayClicked, 340)));

    public override void OnRefresh() => EnergyCaps.Text = $"{Currencies.Energy}/{Currencies.GetCurrencyCaps(CurrencyID.Energy)}";

    void Event_OkayClicked() => UIManager.Instance.CloseUIPanel(this);
}

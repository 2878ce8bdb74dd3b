using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>An old event is over, and one prize was nearly reached: a little dew makes up for the rest.</summary>
[NotBuilt]
[Panel("Prefabs/Plume/LiveEvent/UIPanel_LiveEvent_Upsell")]
public sealed class Component_Plume_ModalLiveEvent_Upsell : Component_Plume_ModalLiveEvent
{
    readonly UIPrice _price;

    public Component_Plume_ModalLiveEvent_Upsell() : this(new UIPrice(static () => { }, 320)) { }

    Component_Plume_ModalLiveEvent_Upsell(UIPrice price) : base("UI/Pass/Nearly", price) => _price = price;

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        base.OnRefresh();
        howToPlayLabel.Text = Terms.Say("UI/LiveEvent/Missing", "20");
        _price.Ask(CurrencyID.Premium, 3);
        _price.Button.IsFocused = true;
    }
}

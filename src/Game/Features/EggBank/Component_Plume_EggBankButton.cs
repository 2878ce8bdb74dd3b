/*
 * Shows on the home screen how full the egg bank is, and opens it when tapped. OnPlaceReady
 * derives everything from QVEggBankManager, so it can be called again after any change.
 */
namespace Corvalis.Brambleton;

/// <summary>Leads to the egg bank, where there is one.</summary>
public sealed class Component_Plume_EggBankButton : HudFeature
{
    const float FullStatusShowTime = 3;

    readonly UIHudButton _button;

    public Component_Plume_EggBankButton() : base(HudGroup.Shelves, order: 40, HudPlace.Home) =>
        Whole = _button = new UIHudButton("1f95a~190", "UI/Shop/Eggs", InLevel_UIEventHandler.ShowEggBank);

    public override void OnPlaceReady()
    {
        SceneObject.Active = QVEggBankManager.IsFeatureActive();
        // With 2 of 6 eggs this reads 2/6, and the ready text once the bank is full.
        _button.TimeLeft = QVEggBankManager.IsFull() ? Terms.Find("Script/EggBank_HUD_Ready") : $"{QVEggBankManager.GetCollectedEggsCount()}/{QVEggBankManager.MaxEggs}";
        _button.News = QVEggBankManager.HasUnopenedEggs() ? 1 : 0;
    }

    /// <summary>Says for a moment that nothing more fits in.</summary>
    public void ShowFullStatus()
    {
        UIManager.ShowUIFloatingText(Terms.Find("Script/EggBank_HUD_Full"));
        _button.TimeLeft = Terms.Find("Script/EggBank_HUD_Full");
        // OnPlaceReady writes the usual text back after three seconds.
        DelayInvoke.DelayDo(OnPlaceReady, FullStatusShowTime);
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Component_Plume_EggBankButton EggBankBtn { get; } = new();
}

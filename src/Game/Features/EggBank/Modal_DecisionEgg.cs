/*
 * Lets the player choose one of three things for an egg and confirm it. The choice itself lives in
 * QVDecisionEggManager, not in the widgets: a tap selects a slot there, then the dialog redraws
 * all three and the button from it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Three things, of which one is in the egg: the one that the player points at.</summary>
[Panel(Path)]
public sealed class Modal_DecisionEgg : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_DecisionEgg";

    readonly Component_DecisionEggSelection[] _choices =
        [new(EggContentSlot.Decision1), new(EggContentSlot.Decision2), new(EggContentSlot.Decision3)];

    readonly UIButton OkayButton;

    public Modal_DecisionEgg() => Window("UI/EggBank/Decision", 900, close: Hide, content: Column(Far,
        Row(Gap, _choices), OkayButton = Button(Green, "Script/Button_Okay", OnConfirmClick, 320)));

    public override void OnRefresh() => ItemSelected();

    /// <summary>Shows which one he thinks of.</summary>
    public void ItemSelected()
    {
        foreach (var choice in _choices) choice.Refresh();
        // Without a choice there is nothing to submit, so the button waits for one.
        OkayButton.IsEnabled = QVDecisionEggManager.SelectedSlot != EggContentSlot.None;
    }

    void OnConfirmClick()
    {
        // If the manager turns the choice down, the dialog stays open without a sound.
        if (!QVDecisionEggManager.Submit()) return;
        Sounds.Play(static it => it.ConfirmEggDecision);
        Hide();
    }

    static void Hide() => InLevel_UIEventHandler.HideDecisionEggSelection();
}

/// <summary>One of the three.</summary>
public sealed class Component_DecisionEggSelection : UIAssembly
{
    readonly EggContentSlot Slot;
    readonly UIPrize ItemIcon;
    readonly UILabel Title = Label("", Lead);
    readonly UILabel Rarity = Label("", Small, Soft);

    public Component_DecisionEggSelection(EggContentSlot slot)
    {
        Slot = slot;
        ItemIcon = new(200);
        Whole = Column(Near, ItemIcon, Title, Rarity);
    }

    public void Refresh()
    {
        // A slot without an egg becomes an empty name; if no definition is found, title and rarity
        // stay empty.
        string name = QVDecisionEggManager.GetEgg(Slot) ?? "";
        ItemIcon.Show(name, 1, QVDecisionEggManager.SelectedSlot == Slot ? PrizeState.Ready : PrizeState.Coming);
        // Set after each Show, so the tap belongs to whatever Thing is at that moment.
        ItemIcon.Thing.Tapped = OnClick;
        var kind = MatchObjectDefinition.GetDefinition(name);
        (Title.Text, Rarity.Text) = (kind?.Name ?? "", kind?.Rarity?.Name ?? "");
    }

    void OnClick()
    {
        QVDecisionEggManager.Select(Slot);
        // Redraws through the dialog rather than this widget alone, because the one chosen before
        // has to lose its mark. With no dialog open the selection is still kept.
        if (UIManager.GetUIByPrefabName(Modal_DecisionEgg.Path) is Modal_DecisionEgg dialog && dialog) dialog.ItemSelected();
    }
}

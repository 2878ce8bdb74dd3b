/*
 * Shows the gems and the picture of a bought pack. The definition carries the pack and names the
 * panel by its path; the constructor builds the window with an empty text, and InitFromDefinition
 * fills it in.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Says how much dew has come.</summary>
public sealed class BoughtGemsPopupDefinition(PremiumCurrencyPackDefinition pack) : ModalDialogDefinition(Component_Plume_ModalBoughtGems.Path)
{
    public PremiumCurrencyPackDefinition Definition => pack;
}

[Panel(Path)]
public sealed class Component_Plume_ModalBoughtGems : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BuyGems";

    readonly UILabel BodyText = Text("", Lead);
    readonly Component_Plume_DrawnObjectIcon IconContainer = new(220);

    public Component_Plume_ModalBoughtGems()
    {
        Window("Dialogs/BoughtGems_Title", 760, close: Event_Hide, isFeast: true, content: Column(Far,
            Over(new UISun(300), .5f, .5f, IconContainer), BodyText, Button(Green, "UI/Btn/OK", Event_Hide, 320)));
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // A definition of any other kind changes nothing, so text and picture stay as they were.
        if (definition is not BoughtGemsPopupDefinition { Definition: var pack }) return;
        // The number is grouped in the manner of the current culture: 1200 may read 1,200.
        BodyText.Text = Terms.Say("Script/Dialog_BoughtGems_Body", $"{pack.NumberOfGems:n0}");
        // Show also answers whether the icon is to be seen; on false it is hidden.
        IconContainer.SceneObject.Active = IconContainer.Show(pack.IconPrefab);
    }

    void Event_Hide() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}

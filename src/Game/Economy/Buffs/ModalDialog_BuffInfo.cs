using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what a buff makes better, and by how much.</summary>
[Panel(Path)]
public sealed class ModalDialog_BuffInfo : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_BuffInfo";

    readonly UILabel _title;
    readonly UILabel _what;
    readonly UILabel _old = Label("", Headline, Soft);
    readonly UILabel _new = Label("", Hero, White, Green.Edge);
    readonly Component_Plume_DrawnObjectIcon _icon = new(150);

    public ModalDialog_BuffInfo()
    {
        isGenerialPopup = true;
        _title = Window("", 820, close: Close, content: Column(Far,
            Wide(Row(Far, _icon, Fill(Column(Gap, _what = Text(size: Lead), Row(Gap, _old, Label("→", Headline, Soft), _new))))),
            Button(Green, "Script/Button_GotIt", Close, 340)));
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var buff = (ModalDefinition_BuffInfo)definition;
        (_title.Text, _what.Text, _old.Text, _new.Text) = (buff.title, buff.desc, $"+{buff.oldCount}%", $"+{buff.newCount}%");
        _icon.Show(buff.iconPrefabName);
    }
}

/*
 * Shows a thing's picture and name with two buttons, one to keep it and one to use it now.
 * InitFromDefinition must supply the thing and the action before a confirmation can do anything.
 * Keeping and closing both just close the window, so the action runs on confirmation alone.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks before something of the island is used up that the player might want to keep.</summary>
[Panel(Path)]
public sealed class UIPanel_DemonIsland_SecondConfirm : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_DemonIsland_SecondConfirm";

    readonly UICommonIconItem _picture = new(210, isBest: true);
    readonly UILabel lab_desc = Text(left: true);

    /// <summary>
    /// Null until InitFromDefinition has run; confirming then merely closes.
    /// </summary>
    Action? _use;

    public UIPanel_DemonIsland_SecondConfirm() => Window("UI/DemonIsland/Use/Title", 860, close: Close, content: Column(Far,
        Wide(Row(Far, _picture, Fill(lab_desc))),
        Row(Gap, Button(Paper, "UI/DemonIsland/Use/Keep", Close, 280), Button(Green, "UI/DemonIsland/Use/Now", OnConfirmBtnClicked, 280))));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Another kind of definition would throw here.
        var data = (DemonIsland_SecondConfirmData)definition;
        _picture.InitIcon(data.Thing.PrefabName, 0);
        lab_desc.Text = Terms.Say("UI/DemonIsland/Use/Body", data.Thing.Name);
        _use = data.Use;
    }

    void OnConfirmBtnClicked()
    {
        // The action runs before the window closes, so if it throws, Close is not reached.
        _use?.Invoke();
        Close();
    }

    public sealed class DemonIsland_SecondConfirmData(MatchObjectDefinition thing, Action use) : ModalDialogDefinition(Path)
    {
        public MatchObjectDefinition Thing { get; } = thing;

        public Action Use { get; } = use;
    }
}

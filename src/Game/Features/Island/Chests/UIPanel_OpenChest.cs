/*
 * Shows a chest's picture, name and possible contents, and runs the caller's action when the
 * player taps the open button. OpenChest packs chest, action and names into a Data, and
 * InitFromDefinition fills the labels and the grid from it. Closing the window without opening it
 * leaves the action unrun.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A chest of the island, and what may be in it.</summary>
[Panel(Path)]
public sealed class UIPanel_OpenChest : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_OpenChest";

    /// <summary>
    /// Icons in one row of the grid; a sixth one starts the second row, and the grid scrolls.
    /// </summary>
    const int FindsInARow = 5;

    readonly UILabel _title, _likely = Label("", Small, Soft);
    readonly Component_Plume_DrawnObjectIcon mainIcon = new(210);
    readonly Grid grid = Grid(FindsInARow, Gap);

    Action? _open;

    public UIPanel_OpenChest() => _title = Window("", 860, close: OnBtnCloseClicked, content: Column(Far,
        Over(new UISun(260), .5f, .5f, mainIcon),
        Wide(Plate(Column(Gap, _likely, Scroll(grid, 290)))),
        Button(Green, "UI/Btn/Open", OnBtnOpenClicked, 300)));

    /// <param name="open">What happens when the player opens it.</param>
    /// <param name="names">What may be in it.</param>
    public static void OpenChest(MatchObjectDefinition chest, Action open, IEnumerable<string> names) => UIManager.Show(new Data(chest, open, [.. names]), hideFirstUI: false);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var data = (Data)definition;
        (_title.Text, _open) = (data.Chest.Name, data.Open);
        mainIcon.Show(data.Chest.PrefabName);
        // Exactly one name is promised as certain. Several names, or none at all, get the text for
        // chance.
        _likely.Text = Terms.Find(data.Names.Count == 1 ? "UI/CertainItem" : "UI/RandomItem");
        // Icons are added to what the grid already holds, so this counts on running once for each
        // panel.
        foreach (string name in data.Names)
        {
            var icon = new UICommonIconItem(124);
            icon.InitIcon(name, 0);
            grid.Add(icon);
        }
    }

    void OnBtnOpenClicked()
    {
        _open?.Invoke();
        // Forgotten after the first tap, so a second one before the panel is gone can't open the
        // chest twice.
        _open = null;
        OnBtnCloseClicked();
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);

    public sealed class Data(MatchObjectDefinition chest, Action open, List<string> names) : ModalDialogDefinition(Path)
    {
        public MatchObjectDefinition Chest { get; } = chest;

        public Action Open { get; } = open;

        /// <summary>
        /// OpenChest has copied the names into a list of their own, so their source is not read
        /// again later.
        /// </summary>
        public List<string> Names { get; } = names;
    }
}

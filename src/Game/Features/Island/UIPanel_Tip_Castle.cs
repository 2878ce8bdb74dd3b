/*
 * Lists the other pieces of a castle's chain, each with the experience it is worth. Open wraps the
 * castle's definition in a Data, whose base carries the panel's path, and InitFromDefinition takes
 * it out again to fill the grid that the constructor made.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a castle likes, and how much it learns from each.</summary>
[Panel(Path)]
public sealed class UIPanel_Tip_Castle : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Rules_UpgradeCastle";

    const int PiecesInARow = 4;

    readonly Grid grid_scrollView = Grid(PiecesInARow, Gap);

    public UIPanel_Tip_Castle() => Window("UI/Castle/Feeding/Title", 900, close: Close, content: Column(Far,
        Text("UI/Castle/Feeding/Body"), Wide(Plate(Scroll(grid_scrollView, 430)))));

    public static void Open(CastleObject castle) => UIManager.Show(new Data(castle.Definition), uiLayer: UILayer.PopupNear);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        // Needs the Data that Open passes; another kind of definition throws here.
        var castle = ((Data)definition).def;
        // Emptied first, or a second call would add its pieces to the old ones.
        grid_scrollView.Clear();
        // A chain that isn't found gives an empty grid.
        foreach (var piece in DiscoveryChain.GetChainsListByChainName(castle.EnglishChainName) ?? [])
        {
            if (piece == castle) continue;
            var icon = new UICommonIconItem(140);
            icon.InitIcon(piece.PrefabName, 0);
            // Rounded to whole numbers and grouped: 1250 reads +1,250 in English.
            grid_scrollView.Add(Column(Near, icon, new UIFact("2b50", $"+{piece.MKExp:n0}")));
        }
    }

    void Close() => UIManager.Instance.CloseUIPanel(this);

    public sealed class Data(MatchObjectDefinition def) : ModalDialogDefinition(Path)
    {
        public MatchObjectDefinition def { get; } = def;
    }
}

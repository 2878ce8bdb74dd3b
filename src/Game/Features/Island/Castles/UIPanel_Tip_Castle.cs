/*
 * Explains how a castle is fed: its eggs stand beside it, and below are the other pieces of its
 * chain with the experience each one gives. Open passes the castle in a Data, and
 * InitFromDefinition fills the whole panel from it once, so later changes of the castle don't show
 * until it runs again.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a castle likes, how much it learns from each, and which eggs it has at its level.</summary>
[Panel(Path)]
public sealed class UIPanel_Tip_Castle : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Rules_UpgradeCastle";

    const int PiecesInARow = 4;

    readonly Component_Plume_DrawnObjectIcon middlePic = new(150);
    readonly UICommonIconItem egg1 = new(110), egg2 = new(110);
    readonly Grid grid_scrollView = Grid(PiecesInARow, Gap);

    public UIPanel_Tip_Castle() => Window("UI/Castle/Feeding/Title", 900, close: Close, content: Column(Far,
        Row(Gap, egg1, middlePic, egg2), Text("UI/Castle/Feeding/Body"), Wide(Plate(Scroll(grid_scrollView, 430)))));

    public static void Open(CastleObject castle) => UIManager.Show(new Data(castle), uiLayer: UILayer.PopupNear);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var shown = ((Data)definition).castle;
        var castle = shown.Definition;
        CastleObject.ShowAtLevel(middlePic, castle.PrefabName, shown.CurentLevel);
        // Without a recipe both arguments are null, and ShowEgg then hides the icon.
        ShowEgg(egg1, shown.Recipe?.PieceEggType1, shown.Recipe?.PieceEggCount1);
        ShowEgg(egg2, shown.Recipe?.PieceEggType2, shown.Recipe?.PieceEggCount2);
        // Emptied first, or a second call would add the same pieces again.
        grid_scrollView.Clear();
        foreach (var piece in DiscoveryChain.GetChainsListByChainName(castle.EnglishChainName) ?? [])
        {
            // The castle is part of its own chain, but the list is of what it is fed with.
            if (piece == castle) continue;
            var icon = new UICommonIconItem(140);
            icon.InitIcon(piece.PrefabName, 0);
            grid_scrollView.Add(Column(Near, icon, new UIFact("2b50", $"+{piece.MKExp:n0}")));
        }

        void ShowEgg(UICommonIconItem icon, CategoryID? kind, int? count)
        {
            // A null count fails the comparison just as 0 does. A count of 2 shows the egg with a
            // 2, provided that the castle's region has one of that kind.
            string? egg = count > 0 && kind is { } known ? PiecesMakingDefinition.GetEggPrefabName(castle, known) : null;
            icon.SceneObject.Active = egg is not null;
            if (egg is not null) icon.InitIcon(egg, count!.Value);
        }
    }

    public sealed class Data(CastleObject castle) : ModalDialogDefinition(Path)
    {
        public CastleObject castle { get; } = castle;
    }
}

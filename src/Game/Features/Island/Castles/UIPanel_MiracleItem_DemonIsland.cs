/*
 * Describes a castle as it is at its highest level, whatever level the player's own has reached.
 * TurnTo takes the castle's name as the page, fills in title, text and picture, then looks up the
 * recipe of that level for the two rows of icons.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Shows a castle in all its splendour, with what it brings once it is grown.</summary>
[Panel(Path)]
public sealed class UIPanel_MiracleItem_DemonIsland : PopupUIBase
{
    public const string Path = Doors.Castle;

    const int IconsInARow = 6;

    readonly UILabel CastleTitle, CastleDesc = Text(left: true);
    readonly Component_Plume_DrawnObjectIcon CastleIcon = new(230);
    readonly Row TapGrid = Row(Near);
    readonly Grid ChanceGrid = Grid(IconsInARow, Near);

    public UIPanel_MiracleItem_DemonIsland() => CastleTitle = Window("", 900, close: OnBtnCloseClicked, content: Column(Far,
        Wide(Row(Far, Over(new UISun(270), .5f, .5f, CastleIcon), Fill(CastleDesc))),
        Wide(Plate(Column(Near, Label("UI/MiracleItem/Sure", Small, Soft), TapGrid, Label("UI/RandomItem", Small, Soft), ChanceGrid)))));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void TurnTo(string page)
    {
        // A name without a definition leaves the panel untouched.
        if (MatchObjectDefinition.GetDefinition(page) is not { } castle) return;
        (CastleTitle.Text, CastleDesc.Text) = (castle.Name, castle.DescriptionShort_Base);
        CastleIcon.Show(castle.PrefabName);
        // Without a recipe for the highest level, title, text and picture still stand, but both
        // rows of icons get nothing.
        if (PiecesMakingDefinition.TryGetDefinition($"{castle.Template}{CastleObject.HighestLevel}") is not { } recipe) return;
        // The two kinds are fixed here and the recipe's egg counts aren't consulted; a kind that
        // the castle's region lacks is left out.
        foreach (var kind in new[] { CategoryID.DIEgg1, CategoryID.DIEgg2 })
            if (PiecesMakingDefinition.GetEggPrefabName(castle, kind) is { } egg) TapGrid.Add(IconOf(egg));
        foreach (var piece in recipe.PieceWeights.Elements) ChanceGrid.Add(IconOf(piece.Element));
    }

    static UICommonIconItem IconOf(string name)
    {
        var icon = new UICommonIconItem(112);
        icon.InitIcon(name, 0);
        return icon;
    }

    void OnBtnCloseClicked() => UIManager.Instance.CloseUIPanel(this);
}

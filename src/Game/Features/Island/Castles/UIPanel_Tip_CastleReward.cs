/*
 * Lists what a castle brings, one row for each level that has a recipe. InitFromDefinition goes
 * through the levels and looks up each recipe by template and level, and LevelRow turns it into
 * stars, eggs, pieces and a line of words. Levels above the castle's present one are drawn as
 * locked.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a castle brings at each of its levels. Those that are still to come are locked.</summary>
[Panel(Path)]
public sealed class UIPanel_Tip_CastleReward : PopupUIBase, IModalDialog
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_Tip_CastleReward";

    const float Thing = 96;

    readonly Column mGrid = Wide(Column(Gap));

    public UIPanel_Tip_CastleReward() => Window("UI/Castle/Rewards", 960, close: Close, content: Wide(Plate(Scroll(mGrid, 560))));

    public static void Open(CastleObject castle) => UIManager.Show(new Data(castle), uiLayer: UILayer.PopupNear);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var castle = ((Data)definition).castle;
        mGrid.Clear();
        // Levels count from 1 and include the highest. For a castle at level 2, rows 1 and 2 are
        // open and those from 3 on are locked.
        for (int level = 1; level <= CastleObject.HighestLevel; level++)
            if (PiecesMakingDefinition.TryGetDefinition($"{castle.Definition.Template}{level}") is { } recipe)
                mGrid.Add(Wide(LevelRow(castle.Definition, recipe, isLocked: level > castle.CurentLevel)));
    }

    static Widget LevelRow(MatchObjectDefinition castle, PiecesMakingDefinition recipe, bool isLocked)
    {
        var state = isLocked ? PrizeState.Locked : PrizeState.Coming;
        var things = Row(Near);
        AddEgg(recipe.PieceEggType1, recipe.PieceEggCount1);
        AddEgg(recipe.PieceEggType2, recipe.PieceEggCount2);
        // Pieces are drawn by chance, so they carry no number of their own; the words below say
        // how many are drawn in all.
        foreach (var piece in recipe.PieceWeights.Elements) things.Add(new UIPrize(Thing).Show(piece.Element, 0, state));
        string words = Terms.Say("UI/DemonIsland/Building_UpRewardTip", recipe.PieceEggCount1 + recipe.PieceEggCount2, recipe.PieceAmount);
        // The recipe's Index is its level, so the row for level 3 starts with three stars.
        var stars = Row(Near, [.. Enumerable.Repeat("2b50", recipe.Index).Select(static star => Icon(star, 34))]);
        return Shells.Entry(isLocked ? "1f512" : "1f95a", words, Column(Near, stars, things));

        void AddEgg(CategoryID kind, int count)
        {
            // Eggs come in a fixed number, which is shown. A count of 0, or a kind that the region
            // lacks, adds nothing.
            if (count > 0 && PiecesMakingDefinition.GetEggPrefabName(castle, kind) is { } egg) things.Add(new UIPrize(Thing).Show(egg, count, state));
        }
    }

    public sealed class Data(CastleObject castle) : ModalDialogDefinition(Path)
    {
        public CastleObject castle { get; } = castle;
    }
}

/*
 * Celebrates a castle that has gained a level, with its stars and the number of eggs it now
 * brings. The public constructor makes the star row and the label, and the private one hands them
 * to the base as content and keeps them for InitFromDefinition to fill.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A castle has grown: a feast for one more star.</summary>
[Panel(Path)]
public sealed class UIPanel_CastleNewLevel : CastleFeast
{
    public const string Path = "Prefabs/Plume/DemonIslandUI/UIPanel_CastleNewLevel";

    readonly UIStarRow _stars;
    readonly UILabel _news;

    public UIPanel_CastleNewLevel() : this(new(130, isFeast: true), Label("", Lead, White, Night)) { }

    UIPanel_CastleNewLevel(UIStarRow stars, UILabel news) : base("UI/Castle/Grown", stars, news) => (_stars, _news) = (stars, news);

    protected override string Fanfare => "CastleNewLevel";

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        var data = (UIPanelData_CastleNewLevel)definition;
        // A whole number: at 3 the feast row enlarges the star at index 2, the third.
        _stars.Filled = data.level;
        ShowCastle(data.castleName, data.level);
        var castle = MatchObjectDefinition.GetDefinition(data.castleName)!;
        // Template and level joined, the form of PiecesMakingDefinition.ID.
        var recipe = PiecesMakingDefinition.TryGetDefinition($"{castle.Template}{data.level}");
        _news.Text = recipe is null ? "" : Terms.Say("UI/Castle/Eggs", recipe.PieceEggCount1 + recipe.PieceEggCount2);
    }
}

public sealed class UIPanelData_CastleNewLevel(string castleName, int level) : ModalDialogDefinition(UIPanel_CastleNewLevel.Path)
{
    public string castleName { get; } = castleName;
    public int level { get; } = level;
}

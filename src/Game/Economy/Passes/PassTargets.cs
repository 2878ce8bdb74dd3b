/*
 * Decides whether a thing falls under the category a pass wants, and which picture and tip stand
 * for the goal of a group. The two tables are independent, so a new category may need an entry in
 * both. For the tip, a harvest goal wins over whatever category is set.
 */
namespace Corvalis.Brambleton;

/// <summary>What the passes ask for.</summary>
static class PassTargets
{
    /// <summary>An egg is a brambling already, and a tree that gives daylight is a flower, too.</summary>
    public static bool Means(CategoryID wanted, DrawnObject thing)
    {
        var kind = thing.CountedKind;
        // The widening goes one way: a pass that wants Eggs also counts Dragons, but one that
        // wants Dragons falls to the last arm and asks for that category alone.
        return wanted switch
        {
            CategoryID.NONE => false,
            CategoryID.ANY => true,
            CategoryID.Eggs => kind.HasCategory(CategoryID.Eggs) || kind.HasCategory(CategoryID.Dragons),
            CategoryID.LifeFlowers => kind.HasCategory(CategoryID.LifeFlowers) || kind.HasCategory(CategoryID.LifeTrees),
            _ => kind.HasCategory(wanted),
        };
    }

    /// <summary>As a picture and in words.</summary>
    public static (string Picture, string Tip) Of(BattlePassDataGroup group) => (group.GoalType, group.TargetCategory) switch
    {
        (GameActionTypeID.Harvest, _) => ("1f9fa", "UI/Pass/Tip/Harvest"),
        (_, CategoryID.Coins) => ("1fa99", "UI/Pass/Tip/Coins"),
        (_, CategoryID.Eggs) => ("1f95a", "UI/Pass/Tip/Eggs"),
        (_, CategoryID.FruitTrees) => ("1f333", "UI/Pass/Tip/Trees"),
        (_, CategoryID.LifeFlowers) => ("1f337", "UI/Pass/Tip/Flowers"),
        (_, CategoryID.LifeOrbs) => ("1f31e", "UI/Pass/Tip/Suns"),
        (_, CategoryID.IntegralCategories) => ("1f9f3", "UI/Pass/Tip/Chests"),
        (_, CategoryID.obstacle) => ("26cf-fe0f", "UI/Pass/Tip/Dig"),
        (_, CategoryID.building) => ("1f528", "UI/Pass/Tip/Build"),
        _ => ("2728", "UI/Pass/Tip/Merge"),
    };
}

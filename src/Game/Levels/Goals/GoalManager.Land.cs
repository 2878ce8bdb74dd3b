/*
 * Looks up the goals of land that is sold, one kind for each public method, by searching AllGoals
 * through FindFirst. The search covers the loaded goals of all levels, not just of the one being
 * played.
 */
using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton;

/// <remarks>Finds the goals of land that is bought: whoever sells it, fulfils them.</remarks>
public sealed partial class GoalManager
{
    public static Goal? GetPremiumLandGoal0() => FindFirst(PremiumLand0);

    public static Goal? GetPremiumLandGoal() => FindFirst(PremiumLand);

    public static Goal? GetPremiumLandGoal2() => FindFirst(PremiumLand2);

    public static Goal? GetPremiumLandGoal3() => FindFirst(PremiumLand3);

    public static Goal? GetGemLandGoal1() => FindFirst(GemLand1);

    public static Goal? GetIslandPremiumLandGoal1() => FindFirst(IslandPremiumLand1);

    public static Goal? GetIslandPremiumLandGoal2() => FindFirst(IslandPremiumLand2);

    public static Goal? GetIslandGemLandGoal1() => FindFirst(IslandGemLand1);

    public static Goal? GetIslandGemLandGoal2() => FindFirst(IslandGemLand2);

    /// <summary>
    /// Of several with this kind, the one loaded first is returned; null where none is loaded.
    /// </summary>
    static Goal? FindFirst(GameActionTypeID kind) => AllGoals.Find(goal => goal.GoalType == kind);
}

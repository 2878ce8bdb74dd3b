/*
 * Shows the month's pass icon in the Tip_BattlePass step, or the given picture if there is none.
 */
namespace Corvalis.Brambleton;

public sealed partial class UI_TutorShowUISysUnlocked
{
    static partial void ChoosePicture(ref string picture)
    {
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_BattlePass) picture = BattlePassMonth.GetCustomIcon(BattlePassActivity.MonthlyIndex) ?? picture;
    }
}

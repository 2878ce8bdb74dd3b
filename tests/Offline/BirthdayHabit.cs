/*
 * Picks one deed for the caller to carry out: the reward of a task that is ready comes before a
 * purchase, and null means that neither is at hand.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>He does what the party asks for, and spends his candles.</summary>
sealed class BirthdayHabit : Habit
{
    public override (string Gift, Action Take)? Look(Resident player)
    {
        bool wantsThree = UI_Birthday_Shop_Btn.AnniversaryTasks.Exists(static task => task is { State: PrizeState.Coming, Data: { GoalType: GameActionTypeID.Match, TargetCategory: CategoryID.Dragons } });
        if (wantsThree) Game.PreferDragonMerge5 = false;
        if (UI_Birthday_Shop_Btn.AnniversaryTasks.Find(static task => task.State == PrizeState.Ready) is { } wished) return ("party", () => UI_Birthday_Shop_Btn.Receive(wished));
        // Only the first item that can still be bought counts. While it is too dear, he saves,
        // even if a later one is cheaper.
        if (UI_Birthday_Shop_Btn.AnniversaryShopItems.Find(static item => item.BuyTimesLeft > 0) is { Affordable: true } present)
            return ("candles", () => UI_Birthday_Shop_Btn.Buy(present, CommonUISystem.Instance.mainPanel.Obj_DragonBookButton));
        return null;
    }
}

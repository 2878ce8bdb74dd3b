/*
 * Passes days, dates, merges, payments and loading on to the birthday's own code, and keeps no
 * state. A new day resets the buff button's pip.
 */
namespace Corvalis.Brambleton;

/// <summary>Somebody's birthday, which comes with the server's clock.</summary>
sealed class BirthdayFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew)
    {
        if (isNew) Prefs.SetInt(Consts.Birthday_Buff_Btn_PipToday, 0);
    }

    protected internal override void OnDate(int pluck) => UI_Birthday_Shop_Btn.Decide(pluck);

    protected internal override void OnMerged(DrawnObject leader, DrawnObject result, bool hasMergedFive) => leader.Update_Matching_ExtraMergeBirthdayTokenDrop();

    /// <summary>
    /// Payments count towards tasks in whole units of the price, so 4.99 counts as 5.
    /// </summary>
    protected internal override void OnPaid(float price) =>
        UI_Birthday_Shop_Btn.GenericSatisfyOnce_GoalChecker(GameActionTypeID.Billing, (int)MathF.Round(price));

    protected internal override void OnLoaded(SaveData_PlayerData? saved) => UI_Birthday_Shop_Btn.ResetInit();
}

/*
 * Ties the login calendars to the game's day and to save copies: each day checks what can be
 * claimed, and claim count and last date travel with a copy.
 */
namespace Corvalis.Brambleton;

/// <summary>Rewards for coming back.</summary>
sealed class CalendarsFeature() : Feature(order: 0)
{
    protected internal override void OnDay(bool isNew) => LocalDB.CheckLoginRewardState();

    protected internal override void OnCopying(SaveData_PlayerMetaData player) =>
        (player.loginReward7DayIdx, player.lastLoginDate) = (LocalDB.loginReward7DayIdx, LocalDB.GetLastLoginRewardTime());

    protected internal override void OnCopyTaken(SaveData_PlayerMetaData player) => LocalDB.TakeOverLoginRewards(player.loginReward7DayIdx, player.lastLoginDate);
}

/*
 * Picks a wish for a player by the number of levels he has won, and names the item that a wish
 * asks for.
 */
namespace Corvalis.Brambleton;

/// <summary>The skipper has wishes for everybody.</summary>
sealed class SkippersWish : FriendsWish
{
    public override string ThingOf(string questId) => DailyQuestManager.GetQuestDataById(questId)?.requestedItemId ?? "";

    public override (string QuestId, int NeedCount, int TotalCount)? Draw(uint draw)
    {
        int won = LevelDataManager.GetNumLevelsWon();
        DailyQuestData[] fitting = [.. DailyQuestData.Columns.ReadAll(DailyQuestManager.DATA_FILE_NAME).Where(wish => wish.levelRange.Contains(won))];
        // With 4 fitting wishes, draw 10 gives index 2. The cast follows the modulo, so a large
        // draw can't turn negative.
        return fitting.Length > 0 && fitting[(int)(draw % fitting.Length)] is var wish ? (wish.questId, wish.requestItemCount.Min, wish.requestItemCount.Max) : null;
    }
}

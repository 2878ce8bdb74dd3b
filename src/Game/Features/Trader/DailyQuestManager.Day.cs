namespace Corvalis.Brambleton;

/// <remarks>His day begins when the player first comes home, and ends at midnight on the player's clock.</remarks>
public static partial class DailyQuestManager
{
    static DateTime LastRefresh => new(Math.Clamp(_quest.lastRefreshTime, 0, DateTime.MaxValue.AddDays(-2).Ticks));

    public static bool ShouldRefresh()
    {
        if (Globals.IsFromWrongClock(LastRefresh)) _quest.lastRefreshTime = Clock.LocalDate.Ticks;
        return LastRefresh <= DateTime.UnixEpoch || Clock.LocalDate > GetNextRefreshTime();
    }

    public static DateTime GetNextRefreshTime() => LastRefresh.Date.AddDays(1);

    public static TimeSpan GetTimeRemaining() => GetNextRefreshTime() - Clock.LocalDate;

    public static string GetTimeRemainingFormatted() => UIGlobal.GetFormatTime((long)GetTimeRemaining().TotalSeconds);

    /// <summary>How much of his day is over.</summary>
    public static float GetFractionOfTimeLeft()
    {
        var now = Clock.LocalDate;
        return now <= LastRefresh ? 1 : 1 - (float)((GetNextRefreshTime() - now) / (GetNextRefreshTime() - LastRefresh));
    }

    /// <summary>When the next wish comes: the seconds since 1970 on the player's clock. Calls for help end then.</summary>
    public static long GetNextRefreshTimeUTC() => (long)Math.Round((GetNextRefreshTime() - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>Midnight: a new wish, and new things in today's shop.</summary>
    public static void RenewDay()
    {
        _quest.isEnabled = true;
        ChooseNewQuest();
        Feature.Tell(static it => it.OnShelf(isNew: true));
    }

    /// <summary>Chooses what fits the player. Twice the same would be dull.</summary>
    public static void ChooseNewQuest()
    {
        if (HasQuest) _quest.previousQuestId = _quest.questId;
        ReturnGifts();
        (_quest.lastRefreshTime, _quest.playerHasLookedAtQuest, _quest.hasActiveQuest) = (Clock.LocalDate.Ticks, false, false);
        if (_wishes.Count == 0) return;
        int won = LevelDataManager.GetNumLevelsWon();
        List<DailyQuestData> fitting = [.. _wishes.Where(wish => wish.levelRange.Contains(won))];
        if (fitting.Count > 1) fitting.RemoveAll(static wish => wish.questId == _quest.previousQuestId);
        Ask(Draw(fitting) ?? _wishes[0]);
        if (!ReclaimReady && IsListDone) EndSeason();
    }

    /// <summary>Some of what he wished for is no deal: it comes back by post boat.</summary>
    static void ReturnGifts()
    {
        if (!HasQuest || CollectedItemCount == 0) return;
        bool isSent = Deal.Close(static () =>
        {
            GoodsShipManager.SendHome([new(GoodsType.Item, RequestedItem, CollectedItemCount)], RewardFromType.DailyQuest, GoodsShipType.World);
            _quest.collectedItemCount = 0;
        });
        if (isSent) GoodsShipManager.CheckCurrentLevelAllGoodsShip();
    }

    static DailyQuestData? Draw(List<DailyQuestData> wishes)
    {
        int all = wishes.Sum(static wish => wish.weight);
        if (all <= 0) return wishes.FirstOrDefault();
        int drawn = Globals.RandomInt(0, all - 1);
        return wishes.Find(wish => (drawn -= wish.weight) < 0);
    }

    static void Ask(DailyQuestData wish)
    {
        _quest.hasActiveQuest = true;
        _quest.questId = wish.questId;
        _quest.questTextKey = QUEST_TEXT_KEYS[Globals.RandomInt(0, QUEST_TEXT_KEYS.Count - (GetNumOfHelp() > 0 ? 1 : 2))]; // nobody begins with "Last one"
        (_quest.requestedItemId, _quest.requestedItemCount, _quest.collectedItemCount) = (wish.requestedItemId, wish.requestItemCount.Random(), 0);
        (_quest.rewardedItemId, _quest.rewardItemCount) = (DrawOne(wish.rewardLootTable), wish.rewardItemCount);
        (_quest.bonusChance, _quest.bonusItemId, _quest.bonusItemCount) = (wish.bonusChance * 100, DrawOne(wish.bonusLootTable), wish.bonusItemCount);

        static string DrawOne(LootTable? table) => table?.GetAllLoots() is { Count: > 0 } all ? all[Globals.RandomInt(0, all.Count - 1)] : "";
    }
}

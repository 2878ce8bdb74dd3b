namespace Corvalis.Brambleton;

/// <summary>The quest of the day, which a balloon brings.</summary>
public static partial class DailyQuestManager
{
    /// <summary>Reads all quests, and takes up the one that was saved.</summary>
    public static void Load(SaveData_DailyQuest? saved) => _saved = saved;

    /// <summary>The balloon comes when it is due.</summary>
    /// <param name="forceSpawn">It comes in any case.</param>
    public static void OnEnterCamp(bool forceSpawn)
    {
        if (!Game.InAHomeArea || !QVSaveLoad.CanSave) return;
        if (!IsEnabled || ShouldRefresh()) RenewDay();
        else Component_Plume_TimedShopMenu.LoadItemsForSmartTimedShopFromSave();
    }

    /// <summary>Whether a reward waits on the balloon.</summary>
    [NotBuilt]
    public static bool CheckAnyRewardCanReceive() => false;

    /// <summary>Which quest is today's; empty when it is done, and before there is one.</summary>
    [NotBuilt]
    public static string OpenQuestID => "";

    /// <summary>When the next quest comes: the seconds since 1970 on the player's clock.</summary>
    [NotBuilt]
    public static long GetNextRefreshTimeUTC() => 0;

    /// <summary>Which of the skipper's lists is in use; -1 before the first.</summary>
    [NotBuilt]
    public static int VipRewardGroupIndex { get; set; } = -1;

    /// <summary>The skipper begins a new list.</summary>
    [NotBuilt]
    public static void ResetBP() { }

    /// <summary>A friend has brought what was asked for.</summary>
    [NotBuilt]
    public static void CompleteQuestByFriend() { }

    /// <summary>Takes from the board what a friend was given.</summary>
    [NotBuilt]
    public static void ConsumeHelpDataInLevel() { }
}

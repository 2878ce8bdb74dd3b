namespace Corvalis.Brambleton;

/// <remarks>What the player was reminded of, and needn't be again.</remarks>
public static partial class LocalDB
{
    internal const string WakeUpReminder = "MonsterWakeP", EnergyReminder = "LvEnergyP";
    const string GiftReminder = "LgRwdPs", VideoReminder = "VideoPst";

    /// <summary>That all creatures are awake. Each day begins without a message.</summary>
    public static NotificationPushState monsterAllWakeUpPushState => (NotificationPushState)Prefs.GetInt(WakeUpReminder);

    /// <summary>That there is enough tea for a level.</summary>
    public static NotificationPushState levelEnergyFullPushState => (NotificationPushState)Prefs.GetInt(EnergyReminder);

    public static void UpdateMonsterWakeUpPushState(NotificationPushState state) => Prefs.SetInt(WakeUpReminder, (int)state);

    public static void UpdateLevelEnergyPushState(NotificationPushState state) => Prefs.SetInt(EnergyReminder, (int)state);

    /// <summary>Whether a gift for coming back waits today.</summary>
    public static bool hasNormalLoginReward7Day, hasVideoLoginReward7Day;

    public static bool GetLoginRewardNotReceivedPushedState() => GetFlag(GiftReminder);

    public static void UpdateLoginRewardNotReceivedPushedState(bool state) => SetFlag(GiftReminder, state);

    public static bool GetVideoShopPushedState() => GetFlag(VideoReminder);

    public static void UpdateVideoShopPushedState(bool state) => SetFlag(VideoReminder, state);
}

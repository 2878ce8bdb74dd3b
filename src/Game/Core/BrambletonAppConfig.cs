using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>What this edition of the game has. Some of it can be set in the bag of settings; nobody puts it there.</summary>
public static partial class BrambletonAppConfig
{
    /// <summary>Seconds of play after which a place is saved even if nothing has happened.</summary>
    public const int AUTO_SAVE_INTERVAL = 300;

    // ---- Features ----

    public static bool DAILY_QUEST_ENABLED => true;
    public static bool CHALLENGE_LEVELS_ENABLED => true;
    public static bool CHALLENGE_LEVEL_VERSION_2_ACTIVE => true;
    public static bool CHALLENGE_LEVELS_OPTIONAL => Setting("challenge_levels_optional", false);
    public static bool RETENTION_CHESTS_ENABLED => true;
    public static bool LOOT_BOX_INFO_ENABLED => false;
    public static bool ALARM_BONUSES_ENABLED => Setting("abonus_enabled", false);
    public static ChallengeLevelV2VariantID CHALLENGE_LEVEL_VARIANT => ChallengeLevelV2VariantID.Variant1_Easier;
    public static int PURPLE_STARS_AB_TEST => Setting("purple_star_drop_rate", 0);
    public static bool LOCAL_NOTIFICATIONS_ENABLED => true;
    public static bool USE_EOS_FOR_EVENTS => false;
    public static bool UPLOAD_CAMP_TO_NAKAMA_ENABLED => false;

    /// <summary>Whether the player wakes sleeping creatures himself.</summary>
    public static bool MANUAL_WAKE_SLEEP_ENABLED => Setting("dragon_sleep_manual_control_enabled", false);

    // ---- Shop and adverts ----

    public static bool STARTER_PACK_ENABLED => true;
    public static bool BABY_DRAGON_PACK_2_ENABLED => false;
    public static int PREMIUM_LAND_2_STATE => 2;
    public static int PREMIUM_SHOP_2_STATE => 1;
    public static bool TIMED_BUNDLE_CHESTS_ENABLED => Setting("timed_bundle_chests_enabled", false);

    /// <summary>What those cost that are paid in dew: 1 is the usual price, 0 a hundred less.</summary>
    public static int PREMIUM_TIMED_BUNDLE_CHESTS_STATE => Setting("premium_timed_bundle_chests_state", 0);
    public static bool REWARDED_VIDEO_ENABLED => true;
    public static int RV_CHALICE_REWARD => 1;
    public static int RV_CHALICE_COOLDOWN => -1;
    public static int RV_CHALICE_DAILY_THRESHOLD => 2;

    /// <summary>Minutes.</summary>
    public static int RV_DRAGON_SLEEP_COOLDOWN => 1440;

    // ---- Chests with a lock ----

    /// <summary>How much more often they drop.</summary>
    public static float LOCKED_CHEST_FREQUENCY_MULTIPLIER => Setting("locked_chest_frequency", 1f);

    /// <summary>How much more power they ask for.</summary>
    public static float LOCKED_CHEST_APPEARANCE_MULTIPLIER => Setting("locked_chest_appearance", 1f);

    /// <summary>How much more power the better ones ask for.</summary>
    public static float LOCKED_CHEST_TIER_CONST => Setting("locked_chest_tier", 2f);

    // ---- Friends ----

    public static string FRIENDS_INVITE_URL => Prefs.GetString("friends_invite_url");
    public static bool FRIEND_REPORTING_ENABLED => Prefs.GetInt("reporting_enabled", 1) == 1;

    /// <summary>Seconds after which news from friends are old.</summary>
    public static int FRIENDS_NOTIFICATIONS_POLLING_INTERVAL => Prefs.GetInt("friendsNotificationsPollingInterval_v2", 30);

    // ---- The player's own ----

    /// <summary>Nobody buys anything on a child's device. It is looked up once, when the game starts.</summary>
    public static bool CHILD_MODE_ON { get; private set; }

    /// <summary>Seconds for which a second one is offered after a lucky merge.</summary>
    public static int PROGRESSION_HOME_DUPE_DURATION => Prefs.GetInt("progressionDupeDurationHome", 3600);

    public static int PROGRESSION_EVENT_DUPE_DURATION => Prefs.GetInt("progressionDupeDurationEvent", 600);

    public static void Init() => CHILD_MODE_ON = Prefs.GetInt("child_mode_on") == 1;

    static T Setting<T>(string key, T usual) => Context.GetInstance().GetData(KHConsts.SETTINGS__CONTEXT_KEY, key, usual)!;
}

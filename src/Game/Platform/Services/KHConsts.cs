/*
 * Gathers the fixed texts by which settings, stored values, bundles and shops are looked up, so
 * that writer and reader use the same spelling. The compiler copies constants into the code that
 * uses them, so another assembly must be rebuilt to see a changed one. Texts are compared letter
 * by letter, and their style differs from group to group, so none can be derived from its
 * constant's name.
 */
namespace Corvalis.Brambleton;

/// <summary>Names by which services, bundles and shops know things.</summary>
public static class KHConsts
{
    /// <summary>
    /// ContextInitializer opens a context of this name and puts the next two keys into it; a reader
    /// has to give both the context and the key.
    /// </summary>
    public const string SETTINGS__CONTEXT_KEY = "khsettingsctx";
    public const string SETTINGS__KEY__IAP_ACTIVE_ITEMS_FILTER_ENABLED = "sttg/iapitemfilterenabled";
    public const string SETTINGS__KEY__REWARDED_VIDEO_ENABLED = "sttg/rewardedenabled";
    public const string SETTINGS__KEY__CHALICE_DATA = "sttg/chalicedata";
    public const string SETTINGS__KEY__HOME_CAP_VALUE_FIX_EXECUTED = "sttg/homecapvaluefixexecuted";
    public const string SETTINGS__KEY__INITIAL_GEM_AMOUNT = "sttg/initialgemamount";

    public const string FRIENDS_INVITE_URL = "friends_invite_url";
    /// <summary>
    /// Settled at compile time, so a branch on this alone can't change during a run.
    /// </summary>
    public const bool FRIENDS_ENABLED_DEFAULT = true;

    /// <summary>
    /// A changed text here no longer finds what was stored under the old one.
    /// </summary>
    public const string PERSISTENCY_KEY__TIMER_MANAGER_DATA = "kh__timermanager";
    /// <summary>
    /// Ends in a slash, so the rest of the key can follow directly.
    /// </summary>
    public const string PERSISTENCY_KEY__BUNDLE_STATUS_KEY_PREFIX = "bundlestatus/";

    public const string BUNDLE__STARTER_PACK__ID = "starter_pack_bundle";
    /// <summary>
    /// The same text as STORE_TYPE__STARTER_PACK, and not that of the bundle's own ID above; the
    /// text alone doesn't tell which is meant.
    /// </summary>
    public const string BUNDLE__STARTER_PACK__PREMIUM_PACK_ID = "starter_pack";
    public const string BUNDLE__STARTER_PACK_EXPIRED__ID = "starter_pack_expired_bundle";
    public const string BUNDLE__STARTER_PACK_GOLDCHEST__ID = "starter_pack_goldchest_bundle";
    /// <summary>
    /// The nine timed bundles differ only in the number at the end, which runs from 1 to 9 without
    /// a gap.
    /// </summary>
    public const string BUNDLE__TIMED_BUNDLE_1__ID = "TimedBundleChest_1";
    public const string BUNDLE__TIMED_BUNDLE_2__ID = "TimedBundleChest_2";
    public const string BUNDLE__TIMED_BUNDLE_3__ID = "TimedBundleChest_3";
    public const string BUNDLE__TIMED_BUNDLE_4__ID = "TimedBundleChest_4";
    public const string BUNDLE__TIMED_BUNDLE_5__ID = "TimedBundleChest_5";
    public const string BUNDLE__TIMED_BUNDLE_6__ID = "TimedBundleChest_6";
    public const string BUNDLE__TIMED_BUNDLE_7__ID = "TimedBundleChest_7";
    public const string BUNDLE__TIMED_BUNDLE_8__ID = "TimedBundleChest_8";
    public const string BUNDLE__TIMED_BUNDLE_9__ID = "TimedBundleChest_9";
    public const string BUNDLE__BABY_DRAGON_PACK = "baby_dragons_1";
    public const string BUNDLE__BABY_DRAGON_PACK_2 = "baby_dragons_2";

    public const string STORE_TYPE__EGG = "egg_shop";
    public const string STORE_TYPE__IAP = "iap";
    public const string STORE_TYPE__BUILD = "build_shop";
    public const string STORE_TYPE__SHOP = "shop";
    public const string STORE_TYPE__PREMIUM_LAND = "premium_land";
    public const string STORE_TYPE__PREMIUM_LAND_2 = "premium_land_2";
    public const string STORE_TYPE__PREMIUM_LAND_2c = "premium_land_2c";
    public const string STORE_TYPE__PREMIUM_LAND_3 = "premium_land_3";
    public const string STORE_TYPE__STARTER_PACK = "starter_pack";
    public const string STORE_TYPE__GACHA = "gacha";
    public const string STORE_TYPE__EVENT_TIMED_OFFER = "event_offer";
    public const string STORE_TYPE__TIMEDBUNDLECHEST = "timedbundlechest";

    /// <summary>What each further turn of the wheel costs, in gems.</summary>
    public static ReadOnlySpan<int> EVENT_DOUBLE_SPIN_COSTS => [170, 20, 40, 80, 160, 320];
}

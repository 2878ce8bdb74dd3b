/*
 * Fills the shared context with the settings that services look up later by context name and key.
 * Each PutData belongs to the BeginContext before it, so moving a line can put its value where no
 * reader looks. QVServices.Init runs this before it starts QVApp, because GameBackendService and
 * GameBackendServiceUtils read "ctx/gamebackend" from it.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>What the services are told about this game.</summary>
public static class ContextInitializer
{
    /// <summary>Reports that advertisers would be told of.</summary>
    static readonly string[] Milestones =
    [
        "event_day_7", "event_day_30", "event_first_purchase", "event_level_1_complete", "event_level_5_complete", "event_level_10_complete",
        "event_level_20_complete", "event_level_30_complete", "event_level_100_complete", "event_home_unlocked", "event_chest_open5plus",
        "event_chest_open7plus",
    ];

    /// <summary>
    /// The adapter name decides what GameBackendServiceUtils.IsAvailable answers: "Gamesparks"
    /// gives false, and so PersistencyGBSModule takes the adapter that stays silent.
    /// GameBackendService.OnStart makes one module of each type in "enabledModules". Milestones
    /// must be distinct, since building the token map from a repeated key throws.
    /// </summary>
    public static void Initialize() => ContextBuilder.Create()
        .BeginContext("ctx/common")
            .PutData("shared_s", PublisherSettings.SharedSecret)
        .BeginContext("AnalyticsService")
            .PutData("ApplicationId", "brambleton")
            .PutData("AdjustAppToken", PublisherSettings.AdjustAppToken)
            .PutData("AdjustAttributionEventToken", "...")
            .PutData("AdjustRevenueEventToken", PublisherSettings.AdjustRevenueToken)
            .PutData("AdjustCustomEventTokenMap", new OrderedDictionary<string, string>(Milestones.Select(static key => KeyValuePair.Create(key, PublisherSettings.AdjustTokenOf(key)))))
            .PutData("PayloadExtras", new Dictionary<string, Func<string>>())
        .BeginContext("GDPRClientService")
            .PutData("GDPRSkipConsentApproval", false)
            .PutData("HashSecretCode", PublisherSettings.HashSecret)
            .PutData("RollbackTimeScaleValue", 1f)
        .BeginContext("ctx/gamebackend")
            .PutData("gameBackendAdapter", "Gamesparks")
            .PutData("enabledModules", OneOfEach.KindsOf<AbstractGameBackendServiceModule>().ToArray())
        .BeginContext("ctx/crmservice")
        .BeginContext(KHConsts.SETTINGS__CONTEXT_KEY)
            .PutData(KHConsts.SETTINGS__KEY__IAP_ACTIVE_ITEMS_FILTER_ENABLED, false, updateIfExists: true)
            .PutData(KHConsts.SETTINGS__KEY__REWARDED_VIDEO_ENABLED, true, updateIfExists: true);
}

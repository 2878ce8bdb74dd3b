/*
 * Lets timed chests fall in the home camp and keeps each bundle's state. OnStart watches the star
 * total; LetFall then creates the chests that fit it, saves them as ACTIVE and starts their
 * timers. Later, Expire or MarkPurchased writes the closing status and stops the timer. The
 * bundle's ID, in lower case, is the key for the table, the timer and the saved status alike.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;

namespace Corvalis.Brambleton;

/// <summary>Lets chests fall when the home camp has enough stars, if the settings want it.</summary>
public sealed class BundleService : IBundleService, IService
{
    const string Stars = "hometotalstar";

    [ServiceDependency(typeof(IGameStatsService))]
    readonly IGameStatsService _stats = null!;

    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService _persistency = null!;

    static ITimerService Timers => QVServices.GetTimerService();

    public void OnStart() => _stats.TrackStat(Stars, (_, count) => LetFall(count as int? ?? 0));

    public BundleData? GetBundle(string id) => BundleData.All.GetValueOrDefault(id.ToLowerInvariant());

    public void StartBundleTimer(string id, bool listen)
    {
        // The look-up is exact, unlike the one in GetBundle, so the id must come in lower case; an
        // unknown one starts nothing.
        if (!BundleData.All.TryGetValue(id, out var bundle)) return;
        Timers.AddTimer(new(id, Clock.UtcDate, bundle.ExpireSeconds), start: true);
        if (listen) Timers.AddListener(id, (_, _, _, status) => { if (status == EnumTimerStatus.EXPIRED) Expire(id); });
    }

    public void StopBundleTimer(string id)
    {
        if (id != "") Timers.StopTimer(id);
    }

    public void MarkPurchased(string id)
    {
        ShopSaveManager.PurchasedTimedBundleChest(id);
        _persistency.SetInt(id, (int)BundleStatus.PURCHASED);
        StopBundleTimer(id);
        // A chest belongs to the bundle when its prefab name equals the id, whatever the case.
        foreach (var chest in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.TreasureChests).Where(it => it.Definition.PrefabName.Equals(id, StringComparison.OrdinalIgnoreCase)))
            Unlock(chest);
    }

    public void CreateLootContentsFromBundle(BundleData bundle, DrawnObject chest)
    {
        chest.AssignedBundleID = bundle.ID;
        // Emptied first, so that the bundle replaces what the chest held instead of adding to it.
        chest.CustomLootBundle.Clear();
        if (bundle.BundleItems is { } items) chest.CustomLootBundle.AddLoot(items);
    }

    public static void Unlock(DrawnObject chest)
    {
        chest.TryRemoveLock(playUnlockVFXandAudio: true);
        chest.DetachProgressBar();
    }

    /// <summary>
    /// Money comes before gems: with timed chests enabled only IAP bundles fall, otherwise only GEM
    /// ones, and none if the premium state is 0. A bundle for 5 stars falls at a count of 5, not at
    /// 4 or 6.
    /// </summary>
    void LetFall(int stars)
    {
        bool forMoney = BrambletonAppConfig.TIMED_BUNDLE_CHESTS_ENABLED;
        if (!forMoney && BrambletonAppConfig.PREMIUM_TIMED_BUNDLE_CHESTS_STATE == 0) return;
        var wanted = forMoney ? BundlePurchaseType.IAP : BundlePurchaseType.GEM;
        foreach (var bundle in BundleData.All.Values.Where(it => it.StatValue == stars && it.PurchaseType == wanted && it.InGameItemID != ""))
        {
            DrawnObject.CreateInFreeCell(bundle.InGameItemID, "ParticleRoot_EarthImpact", shakeCameraVerticalImpact: true);
            _persistency.SetInt(bundle.ID, (int)BundleStatus.ACTIVE);
            StartBundleTimer(bundle.ID, listen: true);
        }
    }

    void Expire(string id)
    {
        _persistency.SetInt(id, (int)BundleStatus.EXPIRED);
        StopBundleTimer(id);
    }
}

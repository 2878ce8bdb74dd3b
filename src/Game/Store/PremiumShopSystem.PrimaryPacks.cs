using System.Collections.Frozen;
using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>The packs that follow one another: only the next one stands on its shelf.</remarks>
public static partial class PremiumShopSystem
{
    const int FirstPrimaryPack = 401;

    /// <summary>What is in them for who was here before: by type and progress, with much dead land and with little.</summary>
    static readonly FrozenDictionary<(int Type, int Progress), (int StoreId, BundleItem Heavy, BundleItem Light)> LaterPacks = new Dictionary<(int, int), (int, BundleItem, BundleItem)>
    {
        [(1, 2)] = (407, Of("Life_Orb_5_Root", 10), Of("Mystery_Egg_1", 4)),
        [(1, 3)] = (409, Of("Life_Orb_5_Root", 20), Of("Mystery_Egg_1", 8)),
        [(1, 4)] = (411, Of("Life_Orb_6_Root", 20), Of("Mystery_Egg_2_Nest", 16)),
        [(1, 5)] = (413, Of("Life_Orb_8_Root", 30), Of("Mystery_Egg_MegaNest", 5)),
        [(2, 2)] = (408, Of("Life_Orb_5_Root", 3), Of("Mystery_Egg_1", 3)),
        [(2, 3)] = (410, Of("Life_Orb_5_Root", 10), Of("Mystery_Egg_1", 4)),
        [(2, 4)] = (412, Of("Life_Orb_6_Root", 10), Of("Mystery_Egg_2_Nest", 8)),
        [(2, 5)] = (414, Of("Life_Orb_8_Root", 12), Of("Mystery_Egg_MegaNest", 3)),
    }.ToFrozenDictionary();

    /// <summary>Fills those whose content depends on the land, too.</summary>
    static bool IsNextPrimaryPack(PremiumCurrencyPackDefinition pack)
    {
        if (!UIPanel_PrimaryPack.IsOpen) return false;
        if (!Prefs.HasKey(Consts.PP_LastPop)) Prefs.SetString(Consts.PP_LastPop, Clock.LocalDate.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture));
        if (Prefs.GetInt(Consts.PP_Progress) == 0 && InnerMetrics.NumPurchasesMade > 0) Prefs.SetInt(Consts.PP_Progress, 2);
        int progress = Prefs.GetInt(Consts.PP_Progress), type = Prefs.GetInt(Consts.PP_LastType);
        if (progress <= 1 || type == 0) return pack.StoreId == FirstPrimaryPack + progress;
        if (!LaterPacks.TryGetValue((type == 1 ? 1 : 2, progress), out var next) || pack.StoreId != next.StoreId) return false;
        pack.BundleItems = [UIPanel_PrimaryPack.IsHighLandDeathHp(next.StoreId) ? next.Heavy : next.Light];
        return true;
    }

    static BundleItem Of(string name, int count) => new(name, Amount: count);
}

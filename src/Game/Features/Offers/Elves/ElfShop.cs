using static Corvalis.Brambleton.RewardItemSystem;

namespace Corvalis.Brambleton;

/// <summary>Three boxes for dew, about the visitor that the player likes best. Nobody is unlucky three times in a row.</summary>
/// <param name="visitors">He chooses among these.</param>
public sealed class ElfShop(RewardGroup visitors)
{
    const int GemCost1 = 190, GemCost2 = 490, GemCost3 = 990;
    const int SureBox = 3;
    const float Luck = .3f;

    static readonly string[] OfAVisit =
        [Consts.AnniversaryBilling_SelectedType, Consts.AnniversaryBilling_MinimumGuaranteeTimes, Consts.AnniversaryBilling_ShopBuy];

    public static bool IsSeen
    {
        get => LocalDB.GetFlag(Consts.AnniversaryBilling_ElfShopPip);
        set => LocalDB.SetFlag(Consts.AnniversaryBilling_ElfShopPip, value);
    }

    /// <summary>Until he buys the first box.</summary>
    public static bool CanChooseAgain => Prefs.GetInt(Consts.AnniversaryBilling_ShopBuy) < 1;

    /// <summary>In the first small box there is always his favourite.</summary>
    public static bool IsSure => SinceFavourite % SureBox == 0;

    public IReadOnlyList<RewardID> Visitors => visitors.groupData;

    /// <summary>Null as long as he hasn't chosen, or if his favourite isn't among them any more.</summary>
    public RewardID? Favourite => visitors.groupData.ElementAtOrDefault(Prefs.GetInt(Consts.AnniversaryBilling_SelectedType) - 1);

    /// <summary>From the smallest on. Nothing is sold about somebody whom there isn't.</summary>
    public List<ElfBox> Boxes => Favourite is not { name: var name } favourite ? [] : [.. new ElfBox[]
    {
        new(GemCost1, favourite, PoolOf(0), Draws: 1, Offer.Read(Data.unluckyReward).groupData[0]),
        new(GemCost2, new(name.Replace("_Root", "").Replace("_1", "_Nest"), 1), PoolOf(1), Draws: 2),
        new(GemCost3, new(name.Replace("_1", "_2"), 2), PoolOf(2), Draws: 2),
    }.Where(static box => box.Thing is not null)];

    /// <summary>Whoever doesn't look into the shop needn't wait for it.</summary>
    ElfShopData Data => field ??= DataAsset.Load<ElfShopData>()!;

    /// <summary>How many small boxes ago he last got his favourite, that box included; 0 before the first.</summary>
    static int SinceFavourite => Prefs.GetInt(Consts.AnniversaryBilling_MinimumGuaranteeTimes);

    /// <summary>Another visit: he may choose anew.</summary>
    public static void Begin()
    {
        foreach (string key in OfAVisit) Prefs.SetInt(key, 0);
    }

    /// <param name="number">0 to choose again.</param>
    public static void Choose(int number) => Prefs.SetInt(Consts.AnniversaryBilling_SelectedType, number);

    /// <summary>What is in it shows when it is paid for.</summary>
    public bool Buy(ElfBox box, Widget shownAt)
    {
        Track($"{Favourite!.name},box{box.Price}");
        int since = SinceFavourite;
        bool isUnlucky = box.Consolation is not null && !IsSure && !Globals.Chance(Luck);
        var contents = new RewardGroup();
        contents.groupData.Add(isUnlucky ? box.Consolation! : box.First);
        for (int i = 0; i < box.Draws; i++) contents.groupData.Add(Globals.RandomElementWeighted(box.Pool)!);
        return RewardItemSystem.Buy(box.Price, GemSpendTo.ElfBox, contents, RewardFromType.BirthdayReward, shownAt, () =>
        {
            if (box.Consolation is not null) Prefs.SetInt(Consts.AnniversaryBilling_MinimumGuaranteeTimes, isUnlucky ? since + 1 : 1);
            Prefs.SetInt(Consts.AnniversaryBilling_ElfShopCost, Prefs.GetInt(Consts.AnniversaryBilling_ElfShopCost) + box.Price);
            Prefs.SetInt(Consts.AnniversaryBilling_ShopBuy, Prefs.GetInt(Consts.AnniversaryBilling_ShopBuy) + 1);
        });
    }

    /// <summary>What was spent here since it was told last, and on whom.</summary>
    internal static void TellDay()
    {
        if (Prefs.GetInt(Consts.AnniversaryBilling_ShopBuy) < 1) return;
        QVAnalyticsHelper.TrackItems("elfbox",
            "spend_gems", QVAnalyticsHelper.TakeSum(Consts.AnniversaryBilling_ElfShopCost), "choose_elf", Prefs.GetInt(Consts.AnniversaryBilling_SelectedType));
    }

    public void TrackLook() => Track($"{Favourite?.name ?? "NotChosenYet"},show_elfbox");

    static void Track(string what) => VantorSdk.TrackEvent("elfbox", $"choose_elf,{what},1,{QVAnalyticsHelper.premiumUser}");

    List<KeyValuePair<RewardID, float>> PoolOf(int box) => Data.Pools[box].ConvertAll(static draw => KeyValuePair.Create(Offer.Read(draw.Reward).groupData[0], draw.Weight));
}

/// <param name="First">Who is in it.</param>
/// <param name="Pool">What else may be in it, by its weight.</param>
/// <param name="Draws">How much of that is in it.</param>
/// <param name="Consolation">What somebody unlucky finds in place of the first; null where nobody is.</param>
public sealed record ElfBox(int Price, RewardID First, List<KeyValuePair<RewardID, float>> Pool, int Draws, RewardID? Consolation = null)
{
    public MatchObjectDefinition? Thing => MatchObjectDefinition.GetDefinition(First.name);

    /// <summary>All that can be beside the first.</summary>
    public IEnumerable<RewardID> Others => (Consolation is null ? [] : (IEnumerable<RewardID>)[Consolation]).Concat(Pool.Select(static draw => draw.Key));
}

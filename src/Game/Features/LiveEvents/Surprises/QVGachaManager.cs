using Corvalis.Module.Services.GameBackend.LiveEvent;

namespace Corvalis.Brambleton;

/// <summary>Sells surprises for dew, as long as their event lasts: chests with some of what counts there, and things by luck.</summary>
public static class QVGachaManager
{
    static readonly TimeSpan gachaUnlockPeriod = TimeSpan.FromHours(3);
    static readonly string[] Sizes = ["small", "medium", "large", "extra_large"];

    /// <summary>The sizes of a draw.</summary>
    public enum GachaLevel
    {
        Small,
        Medium,
        Large,
        ExtraLarge,
    }

    /// <summary>What is drawn from; null while there is no such event.</summary>
    public static LiveEventGachaRO? gachaDefinition => QVEventManager.eventDefinition?.GachaData;

    /// <summary>Whether the next small one costs nothing.</summary>
    public static bool IsGachaFree => gachaDefinition is not null && Remaining < TimeSpan.Zero;

    /// <summary>How long it takes until then.</summary>
    public static string GetGachaCountdownText =>
        Remaining < TimeSpan.Zero ? Terms.Find("Script/FreeExclamation") : Terms.Say("Script/Event_Camp_Side_Button_Before", QVEventDefinition.FormatTimeSpan(Remaining));

    static TimeSpan Remaining => GetTimeOfLastFreeGacha() is { } last ? last + gachaUnlockPeriod - Now : TimeSpan.MinValue;

    static DateTime Now => Clock.UtcDate.AddSeconds(QVServices.GetTimerService().RemoteLocalTimeDelta);

    /// <summary>Asks first, if it isn't free.</summary>
    /// <param name="completed">Told whether something was drawn; not if the player thinks better of it.</param>
    public static void TryPurchaseGacha(GachaLevel level, Action<bool> completed)
    {
        if (TierOf(level) is not { } tier || MatchObjectDefinition.Definitions.GetValueOrDefault(tier.PrefabName) is not { } chest)
        {
            completed(false);
            return;
        }
        if (IsFree(level)) Purchase();
        else if (Currencies.CanAfford(CurrencyID.Premium, tier.Cost))
            UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
                Terms.Find("Script/Dialog_ConfirmPurchase_Header"), Terms.Find("Script/Dialog_ConfirmPurchase_Body").Replace("{NAME}", chest.Name),
                CurrencyID.Premium, tier.Cost, obscureScreen: true, chest, showSpinningRaysForFocalObject: true, Purchase, null));
        else Refuse();

        void Purchase()
        {
            bool isFree = IsFree(level);
            if (!Deal.Buy(CurrencyID.Premium, isFree ? 0 : tier.Cost, EnumEconSpendType.BUY_GACHA, () => Draw(tier, isFree), chest))
            {
                Refuse();
                return;
            }
            Sounds.Play(static it => it.SFX_Moon_GachaHit);
            completed(true);
        }

        void Refuse()
        {
            Currencies.ShowNotEnoughPremiumCurrency();
            completed(false);
        }
    }

    /// <summary>Pays an amount in things that are worth some of it, the dearest first.</summary>
    /// <param name="left">What is too little for any of them.</param>
    public static IReadOnlyList<string> GetCurrencyRewards(IReadOnlyDictionary<int, string> worth, int amount, out int left)
    {
        List<string> things = [];
        left = amount;
        foreach (var (value, thing) in worth.OrderByDescending(static it => it.Key))
        {
            things.AddRange(Enumerable.Repeat(thing, left / value));
            left %= value;
        }
        return things;
    }

    /// <summary>For developers, who have no publisher: one draw in three sizes.</summary>
    public static LiveEventGachaRO GenerateDummyGachaDefinition()
    {
        string[] things = ["Vuzozuzazed_2", "Magic_Coin_1_Root", "Dragon_Tribal_0", "Life_Orb_3_Root", "RainbowFlower_Seeds"];
        LiveEventGachaTierRO tier = new([.. things.Select(static it => new LiveEventGachaEntryRO(it, Weight: Globals.RandomInt(5, 19), Quantity: Globals.RandomInt(1, 3)))],
            "Treasure_Chest", Cost: 5, MinResource: 15, MaxResource: 25, MinRewards: 2, MaxRewards: 3);
        return new(Sizes.Take(3).ToDictionary(static size => size, _ => tier));
    }

    /// <returns>Null for a size that the event doesn't have.</returns>
    public static LiveEventGachaTierRO? TierOf(GachaLevel level) => gachaDefinition?.GachaTierMap.GetValueOrDefault(Sizes[(int)level]);

    static bool IsFree(GachaLevel level) => level == GachaLevel.Small && IsGachaFree;

    /// <summary>Null if there was none yet.</summary>
    static DateTime? GetTimeOfLastFreeGacha() =>
        QVEventManager.GetEventSaveDataForCurrentEvent() is { m_timeOfLastFreeGacha: > 0 and var last } ? DateTime.FromFileTimeUtc(last) : null;

    static void ResetGachaTimer() => QVEventManager.GetEventSaveDataForCurrentEvent()?.m_timeOfLastFreeGacha = Now.ToFileTimeUtc();

    /// <summary>The chest comes to the board; if there is no room, all of it comes in a parcel.</summary>
    static void Draw(LiveEventGachaTierRO tier, bool isFree)
    {
        if (isFree) ResetGachaTimer();
        int resource = Globals.RandomInt(tier.MinResource, Math.Max(tier.MinResource, tier.MaxResource));
        List<string> things = [.. GetCurrencyRewards(QVEventManager.eventDefinition!.GetCurrencyToPrefabNameDict(), resource, out int left)];
        if (left > 0) QVEventManager.RecieveEventCurrency(left, default);
        for (int i = Globals.RandomInt(tier.MinRewards, tier.MaxRewards); i > 0; i--)
        {
            var entry = GetRewardsFromGachaEntries(tier.Items);
            things.AddRange(Enumerable.Repeat(entry.RewardId, entry.Quantity));
        }
        var chest = DrawnObject.CreateInFreeCell(tier.PrefabName, "ParticleRoot_ShopBuyImpact", shakeCameraVerticalImpact: true);
        if (!chest) return;
        foreach (string thing in things) chest.CustomLootBundle.AddLoot(thing);
        FloatingText.CreateInfoText(Terms.Say("HUD/Gain", chest.Definition.Name), InfoTextColorID.Green, chest, TextAppearLocationID.Right);
        CameraManager.Instance.Greet(chest);
    }

    static LiveEventGachaEntryRO GetRewardsFromGachaEntries(LiveEventGachaEntryRO[] entries) =>
        Globals.RandomElementWeighted(entries.ToDictionary(static entry => entry, static entry => (float)entry.Weight)) ?? entries[0];
}

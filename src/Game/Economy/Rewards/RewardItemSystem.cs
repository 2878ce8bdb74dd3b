/*
 * Walks through a list of rewards in order and sends each down one of two ways. Currencies,
 * energy, woken elves and unlimited work take effect at once in Pay; things go through GiveThings,
 * which loads them as cargo, sets them on the board or passes them to UIGlobal. Cargo is gathered
 * over the whole list and leaves as one shipment after the loop. The lists of cargo and of names
 * already told live for one call only.
 */
namespace Corvalis.Brambleton;

/// <summary>Gives the player what a feature has promised him: money into the purse, things onto the ship. Call it within a <see cref="Deal"/>.</summary>
public static partial class RewardItemSystem
{
    const float SecondsBetweenTips = .875f;

    /// <param name="showTip">Whether he is told of each.</param>
    /// <param name="isEvent">Where no ship comes, things go straight to the board, not home.</param>
    public static void GiveReward(IReadOnlyList<RewardID>? groupData, RewardFromType rewardFromType, bool showTip = true, bool isEvent = false)
    {
        List<ShipCollectData> cargo = [];
        List<string> told = [];
        foreach (var reward in groupData ?? [])
        {
            // Null entries fail this pattern too, so they are skipped like counts of zero or less.
            if (reward is not { count: > 0 }) continue;
            // A type that is no RewardType name is passed over without a log entry, and the rest
            // is still given.
            if (!Enum.TryParse<RewardType>(reward.type, out var type)) continue;
            if (type == RewardType.Item) GiveThings(reward, rewardFromType, isEvent, showTip, cargo, told);
            else Pay(type, reward.count, rewardFromType, showTip);
        }
        // Stays empty when things went to the board or to UIGlobal, and then the ship isn't
        // touched.
        if (cargo.Count == 0) return;
        GoodsShipManager.CollectToShip(rewardFromType, cargo);
        GoodsShipManager.TakeWaitingIcons(rewardFromType);
    }

    static void GiveThings(RewardID reward, RewardFromType from, bool isEvent, bool showTip, List<ShipCollectData> cargo, List<string> told)
    {
        if (MatchObjectDefinition.GetDefinition(reward.name) is not { } kind)
        {
            EngineLog.Error($"Cannot find Definition for item: {reward.name}");
            return;
        }
        // The ship comes first: while it is on, isEvent changes nothing.
        if (Game.GoodsShipOn) cargo.AddRange(ShipCollectData.Many(reward.name, reward.count));
        else if (isEvent)
            for (int i = 0; i < reward.count; i++) RewardItem.CreateOnBoard(reward.name);
        else UIGlobal.GiveReward(new(reward.name, reward.count, from), ShowTip: false);
        // Names are compared as the player reads them, so two entries of the same name are both
        // given but told once.
        if (!showTip || told.Contains(kind.Name)) return;
        told.Add(kind.Name);
        // Three different things A, B and C give "A" at once, "A, B" after 0.875 seconds and "A,
        // B, C" after 1.75.
        TellLater(Terms.Say("SceneUI/Receive_Reward", string.Join(", ", told)), told.Count - 1);
    }

    /// <summary>
    /// Things never get here, as GiveReward sends them to GiveThings; hence there is no case for
    /// Item.
    /// </summary>
    static void Pay(RewardType type, int count, RewardFromType from, bool showTip)
    {
        bool isBought = from == RewardFromType.Billing;
        switch (type)
        {
            case RewardType.WakeElf:
                if (showTip) Tell("Obj/Name/Reward_WakeUp", $"{count}");
                for (int i = 0; i < count; i++) Component_MonsterHome.AwakeABestDragon();
                break;
            case RewardType.Premium:
                if (showTip) Toast.ShowTip(Terms.Say("Script/YouGot", Terms.Say("UI/Shop/DewAmount", count)), InfoTextColorID.Green);
                Currencies.Credit(CurrencyID.Premium, count);
                LocalDB.UpdateGemSourceInOneDay(isBought ? GemSourceFrom.Billing : GemSourceFrom.Reward, count);
                break;
            // Emblems and island energy bring no notice, even with showTip.
            case RewardType.Emblems:
                Currencies.Credit(CurrencyID.Emblems, count, forceAdd: true);
                break;
            case RewardType.Energy:
                GiveEnergy(count, showTip);
                break;
            case RewardType.UnlimitedWork:
                if (showTip) Tell("Obj/Name/Reward_UnlimitedElfEnergy", UIGlobal.GetFormatTime((long)count));
                FlyUnlimitedWork();
                EnableUnlimitedWorkSystem(TimeSpan.FromSeconds(count), laterShowUI: true);
                break;
            case RewardType.IslandEnergy:
                Currencies.Credit(CurrencyID.IslandEnergy, count, forceAdd: true);
                LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Billing, count);
                break;
        }
    }

    /// <summary>A present never fills more cups than there are.</summary>
    static void GiveEnergy(int count, bool showTip)
    {
        // With a cap of 5 and 3 in hand, a present of 4 gives 2 and the rest is lost. Energy
        // already above the cap would make the room negative, so it is held at 0, and then nothing
        // is credited or told.
        int room = Math.Max(0, ChaliceTestManager.GetChaliceCap() - Currencies.Energy), amount = Math.Min(count, room);
        if (amount == 0) return;
        if (showTip) Tell("Obj/Name/Reward_LevelEnergy", $"{amount}");
        Currencies.Credit(CurrencyID.Energy, amount, forceAdd: true);
    }

    static void Tell(string term, string amount) => Toast.ShowTip(Terms.Say(term, amount), InfoTextColorID.Green);

    /// <summary>One name joins the other, so that each can be read, and the last notice has them all.</summary>
    static void TellLater(string words, int place) =>
        DelayInvoke.DelayDo(() => Toast.ShowTip(words, InfoTextColorID.Green), place * SecondsBetweenTips, ignoreTimeScale: true);
}

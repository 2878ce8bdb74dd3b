namespace Corvalis.Brambleton;

/// <remarks>What the levels pay.</remarks>
public static partial class BattlePassActivity
{
    /// <summary>What everybody gets.</summary>
    public static RewardItem? GetRewardNormal(int level) => BattlePassData.GetData(level)?.normalRewardMonthly;

    /// <summary>What the golden pass pays.</summary>
    public static RewardItem? GetRewardPay(int level) => BattlePassData.GetData(level)?.payRewardMonthly[VipLevel - 1];

    /// <summary>The golden prizes of all levels.</summary>
    /// <param name="column">The VIP level that gets them.</param>
    public static RewardItem[] GetRewardPaysByLevel(int column) => [.. Levels.Select(level => level.payRewardMonthly[column - 1])];

    /// <summary>Which of them are better than those of the VIP level before.</summary>
    public static bool[] GetRewardPayShowTip(int column) => [.. Levels.Select(level => level.payRewardUpdateTip[column - 1])];

    /// <summary>The best creature that can be won. The season bears the name of its kind.</summary>
    public static MatchObjectDefinition? GetRewardPayGoodDragon() => Levels
        .Select(static level => MatchObjectDefinition.Definitions.GetValueOrDefault(level.payRewardMonthly[0].PrefabName))
        .Where(static kind => kind?.AsMonsterDef is not null).MaxBy(static kind => kind!.ItemLevel);

    /// <summary>What waits to be claimed.</summary>
    /// <param name="countVIP">Whether golden prizes count, too, if he has the golden pass.</param>
    public static int CanReceiveCount(bool countVIP)
    {
        int count = m_receiveNormal.Take(m_curentLevel).Count(static isTaken => !isTaken);
        return countVIP && IsPayGoldPass ? count + m_receivePay.Take(m_curentLevel).Count(static isTaken => !isTaken) : count;
    }

    public static bool GetReceiveNormalState(int level) => m_receiveNormal[level - 1];

    public static bool GetReceivePayState(int level) => m_receivePay[level - 1];

    /// <summary>Gives all that is due, in one piece.</summary>
    /// <returns>The levels that have paid, and whether it was their golden prize.</returns>
    public static List<(int Level, bool IsGolden)> ReceiveAllUnlockedReward() => Receive(static _ => true);

    /// <summary>Gives one prize, if it is due.</summary>
    public static void Receive(int level, bool isGolden) => Receive(it => it == (level, isGolden));

    static List<(int Level, bool IsGolden)> Receive(Func<(int Level, bool IsGolden), bool> isWanted)
    {
        List<(int Level, bool IsGolden)> paid = [.. Due().Where(isWanted)];
        if (paid.Count == 0 || !Deal.Close(() =>
        {
            Give([.. paid.Select(static it => (it.IsGolden ? GetRewardPay(it.Level) : GetRewardNormal(it.Level))!)]);
            foreach (var (level, isGolden) in paid) (isGolden ? m_receivePay : m_receiveNormal)[level - 1] = true;
            Prefs.SetInt(Consts.BP_LevelRewardTipReady, 0); // whoever claims has seen what his level pays
        })) return [];
        foreach (var (level, isGolden) in paid) Track($"claim_{(isGolden ? "golden" : "free")}_{level}");
        BattlePassSystem.Refresh();
        return paid;
    }

    static IEnumerable<(int Level, bool IsGolden)> Due()
    {
        for (int level = 1; level <= m_curentLevel; level++)
        {
            if (!m_receiveNormal[level - 1]) yield return (level, false);
            if (IsPayGoldPass && !m_receivePay[level - 1]) yield return (level, true);
        }
    }

    static IEnumerable<BattlePassData> Levels => Enumerable.Range(1, BattlePassData.LEVEL_MAX).Select(BattlePassData.GetData).OfType<BattlePassData>();

    /// <summary>Things go by ship, all together; what is none is credited.</summary>
    static void Give(RewardItem[] rewards)
    {
        var things = rewards.ToLookup(static reward => MatchObjectDefinition.ContainsKey(reward.PrefabName));
        RewardItemSystem.GiveReward([.. things[true].Select(static it => new RewardItemSystem.RewardID(it.PrefabName, it.Num))], RewardFromType.BigBattlePass, showTip: false);
        foreach (var reward in things[false])
            if (reward is RewardItemBuff buff)
            {
                buff.SetCutOffTime(CompetitionSeason.SeasonEndTime!);
                buff.GetRewardLucky();
            }
            else reward.Receive();
    }
}

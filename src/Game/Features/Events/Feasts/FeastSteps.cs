namespace Corvalis.Brambleton;

/// <summary>The steps of one event, what they pay, and what the player has got. They outlast it: what he has missed there is still to be had.</summary>
/// <param name="level">Whose steps these are.</param>
public sealed class FeastSteps(Feast feast, EventLevelID level)
{
    const float ShareOfPrice = .75f;

    public EventLevelID Level => level;

    /// <summary>What has become of each step; none before the player has come across it.</summary>
    public List<EventLevelScoreReward> Progress { get; init; } = [];

    /// <summary>Whether the golden prizes are paid for.</summary>
    public bool HasTicket { get; set; }

    /// <summary>The step that the player is at, from 0 on, and his points towards it.</summary>
    public (int Step, int Points, int Needed) Next { get; set; }

    /// <summary>What the steps pay.</summary>
    public List<ScoreRewardData> Prizes => feast.PrizesOf(level);

    /// <summary>Whether a prize waits to be taken.</summary>
    public bool HasPrize => Due().Any();

    /// <summary>Whether he has reached any.</summary>
    public bool HasBegun => Progress.Exists(static it => it.isCompleted);

    /// <summary>The first step that he hasn't reached, from 1 on; 0 when there is none.</summary>
    public int Missed => Progress.FindIndex(static it => !it.isCompleted) + 1;

    /// <summary>What it costs when the event is over.</summary>
    public int PriceOfMissed(int step) => (int)(Prizes[step - 1].gemPrice * ShareOfPrice);

    /// <summary>How a step is shown, where many stand side by side.</summary>
    /// <param name="step">From 1 on.</param>
    public PassStep Show(int step)
    {
        var prize = Prizes[step - 1];
        var progress = Progress.ElementAtOrDefault(step - 1) ?? new();
        float share = progress.isCompleted ? 1 : step - 1 == Next.Step && Next.Needed > 0 ? MathF.Max((float)Next.Points / Next.Needed, .01f) : 0;
        return new([.. prize.Golden.Select(type => (NameOf(type), prize.vipRewardCount))],
            HasTicket ? StateOf(progress, progress.rewardReceivedPayTimes) : PrizeState.Locked,
            (NameOf(prize.prefabName), prize.rewardCount), StateOf(progress, progress.rewardReceivedTimes), share);

        static PrizeState StateOf(EventLevelScoreReward progress, int times) =>
            !progress.isCompleted ? PrizeState.Coming : times > 0 ? PrizeState.Taken : PrizeState.Ready;
    }

    public IEnumerable<(int Step, bool IsGolden)> Due()
    {
        for (int i = 0; i < Math.Min(Progress.Count, Prizes.Count); i++)
        {
            if (!Progress[i].isCompleted) continue;
            if (Progress[i].rewardReceivedTimes < 1) yield return (i + 1, false);
            if (HasTicket && Progress[i].rewardReceivedPayTimes < 1) yield return (i + 1, true);
        }
    }

    public IReadOnlyList<GoodsData> GoodsOf(int step, bool isGolden)
    {
        var prize = Prizes[step - 1];
        return isGolden
            ? [.. prize.Golden.Select(type => new GoodsData(GoodsType.Item, NameOf(type), prize.vipRewardCount))]
            : [new(GoodsType.Item, NameOf(prize.prefabName), prize.rewardCount)];
    }

    /// <summary>He has it.</summary>
    public void Mark(int step, bool isGolden)
    {
        var it = Progress[step - 1];
        Progress[step - 1] = isGolden ? it with { rewardReceivedPayTimes = it.rewardReceivedPayTimes + 1 } : it with { rewardReceivedTimes = it.rewardReceivedTimes + 1 };
    }

    string NameOf(string type) => EventObjectConfig.GetEventObjPrefabName(level > 0 ? level : feast.Level, type);
}

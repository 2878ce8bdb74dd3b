namespace Corvalis.Brambleton;

/// <summary>A stretch of the ladder on which players climb by their points: from one score to another, with a present at its end.</summary>
[Sheet(Sheet)]
public sealed class StageData
{
    public const int STAGE_INDEX_NONE = -1;

    const string Sheet = "Division";

    public static readonly SheetColumns<StageData> Columns = new()
    {
        { "start", d => ref d.startScore },
        { "end", d => ref d.endScore },
        { "reward", d => ref d.rewardName },
        { "num", d => ref d.rewardCount },
        { "img", d => ref d.imgIconPrefab },
        { "Description", d => ref d.desc },
        { "division", d => ref d.stage },
    };

    public int stageId, startScore, endScore, rewardCount;
    public string rewardName = "", imgIconPrefab = "", desc = "";

    /// <summary>The division that begins here; 0 for none.</summary>
    public int stage;

    static int s_max = -1;

    /// <summary>From the lowest to the highest.</summary>
    public static List<StageData> StageRewards { get; private set; } = [];

    public static int Count => StageRewards.Count;

    /// <summary>Where the ladder ends.</summary>
    public static int Max => s_max >= 0 ? s_max : s_max = StageRewards.LastOrDefault()?.endScore ?? 0;

    public RewardItem reward => field ??= new(rewardName, rewardCount, RewardFromType.Default);

    public bool IsStageFlag => stage > 0;

    public static void LoadStageData()
    {
        StageRewards = [.. Columns.ReadAll(Sheet)];
        for (int i = 0; i < Count; i++) StageRewards[i].stageId = i + 1;
    }

    /// <summary>The division in which somebody is who has so many points; 0 below the first.</summary>
    public static int GetStage(int score)
    {
        int last = 0;
        foreach (var row in StageRewards)
        {
            if (row.IsStageFlag) last = row.stage;
            if (row.endScore >= score) break;
        }
        return last;
    }

    /// <summary>The one that he looks forward to.</summary>
    public static int GetNextStage(int score)
    {
        int next = 0;
        foreach (var row in Enumerable.Reverse(StageRewards))
        {
            if (row.IsStageFlag) next = row.stage;
            if (row.endScore <= score) break;
        }
        return next;
    }

    public static int GetIndex(int id) => StageRewards.FindIndex(row => row.stageId == id);

    public static bool IsNoIndex(int index) => index < 0 || index >= Count;

    /// <summary>The row in which a score lies.</summary>
    public static int GetScoreIndex(int score) => Math.Max(0, StageRewards.FindIndex(row => row.endScore >= score));
}

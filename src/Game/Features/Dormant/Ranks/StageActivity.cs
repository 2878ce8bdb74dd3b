namespace Corvalis.Brambleton;

/// <summary>How far the player has climbed, and which presents he has taken on the way. Nobody opens the ladder at the moment.</summary>
public sealed class StageActivity
{
    const string File = nameof(StageActivity);
    const int POINTS_TO_STAGE_SCORE = 500;

    /// <summary>Of what somebody has beyond it, half goes on into the next season, and counts more there.</summary>
    const int KeptPoints = 2_000_000;

    int m_curentStageScore;
    bool[] m_receiveStage = [];

    public static StageActivity Instance { get; private set; } = new();

    public int CurentScore => m_curentStageScore / POINTS_TO_STAGE_SCORE;

    public int CurentStage => StageData.GetStage(CurentScore);

    public int NextStage => StageData.GetNextStage(CurentScore);

    /// <summary>The row whose present comes next.</summary>
    public int CurentReceiveIndex => GetReceiveIndex();

    public static bool IsOpen() => false;

    public static IReadOnlyList<StageData> GetUIData() => StageData.StageRewards;

    /// <summary>Called when the saves can be read.</summary>
    public void Initialize()
    {
        StageData.LoadStageData();
        InitStage();
        if (QVSaveLoad.Load<SaveData_StageActivity>(File) is { } saved) InitFromSaveData(saved);
    }

    /// <summary>A ladder that has grown since has presents that nobody took.</summary>
    public bool GetReceiveState(int rewardIndex) => rewardIndex < m_receiveStage.Length && m_receiveStage[rewardIndex];

    public int GetReceiveIndex()
    {
        int index = StageData.StageRewards.FindIndex(row => !IsReached(row) || !IsTaken(row));
        return index < 0 ? StageData.Count + 1 : index;
    }

    /// <summary>How many presents wait.</summary>
    public int GetStageReceiveCount() => StageData.StageRewards.TakeWhile(IsReached).Count(row => !IsTaken(row));

    /// <summary>The way to the next present: 1 if one waits, 2 if all are taken.</summary>
    public float GetProgressMeterValue()
    {
        foreach (var row in StageData.StageRewards)
        {
            if (!IsReached(row)) return (float)(CurentScore - row.startScore) / (row.endScore - row.startScore);
            if (!IsTaken(row)) return 1;
        }
        return 2;
    }

    /// <returns>What the player gets; null if there is nothing to take.</returns>
    public RewardItem? Receive(int id)
    {
        int index = StageData.GetIndex(id);
        if (StageData.IsNoIndex(index)) return null;
        var row = StageData.StageRewards[index];
        bool isGiven = Deal.Claim(IsReached(row) && !IsTaken(row) && row.reward.PrefabName != "", row.reward.GetRewardLucky, () =>
        {
            if (m_receiveStage.Length < StageData.Count) Array.Resize(ref m_receiveStage, StageData.Count);
            m_receiveStage[index] = true;
            SaveData();
        });
        if (!isGiven) return null;
        if (RankSystem.Instance is var hud && hud) hud.UpdateUIProgressMeter();
        return row.reward;
    }

    public void SetStageScore(int score)
    {
        if (score >= 0) m_curentStageScore = score;
    }

    /// <summary>A new season begins.</summary>
    public void Reset()
    {
        if (m_curentStageScore > KeptPoints)
            m_curentStageScore = (int)Math.Min(int.MaxValue, (m_curentStageScore - KeptPoints) / 2 * (long)POINTS_TO_STAGE_SCORE + KeptPoints);
        m_receiveStage = new bool[StageData.Count];
        SaveData();
    }

    public void SaveData() => QVSaveLoad.Save(GetSaveDataObject(), File);

    public SaveData_StageActivity GetSaveDataObject() =>
        new() { curentStageScore = m_curentStageScore, receiveStage = m_receiveStage.Length == 0 ? null : [.. m_receiveStage] };

    void InitStage() => (m_curentStageScore, m_receiveStage) = (0, new bool[StageData.Count]);

    void InitFromSaveData(SaveData_StageActivity saved) => (m_curentStageScore, m_receiveStage) = (saved.curentStageScore, [.. saved.receiveStage ?? []]);

    bool IsTaken(StageData row) => GetReceiveState(row.stageId - 1);

    bool IsReached(StageData row) => CurentScore >= row.endScore;
}

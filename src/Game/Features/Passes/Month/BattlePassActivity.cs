namespace Corvalis.Brambleton;

/// <summary>The pass of the month: thirty levels, each with a task, a prize for everybody and one for whoever has the golden pass.</summary>
[Listens(nameof(Listen))]
public static partial class BattlePassActivity
{
    static bool s_isLoaded;
    static bool[] m_receiveNormal = [], m_receivePay = [];
    static int m_curentLevel, m_curentScore;
    static TimeStamp? m_payGoldTime, m_clearPayTime;

    /// <summary>The month that the pass belongs to, from 1 to 12.</summary>
    public static int MonthlyIndex { get; private set; }

    /// <summary>Which column of golden prizes is paid. It rises with each great pass and stays.</summary>
    public static int VipLevel { get; private set; } = 1;

    public static bool IsPayGoldPass { get; private set; }

    /// <summary>Whether he has the great golden pass, with all that it brings on top.</summary>
    public static bool IsPayGoldPass_VIP => Prefs.GetInt(Consts.BP_BuyVipVip) > 0;

    /// <summary>Whether the last prize but one was bought once more.</summary>
    public static bool IsPayDLC => Prefs.GetInt(Consts.BP_BuyDLC) > 0;

    /// <summary>Whether the last prize was bought once more.</summary>
    public static bool IsPayVIPDLC => Prefs.GetInt(Consts.BP_BuyVipDLC) > 0;

    /// <summary>What is to do now; null when all levels are reached.</summary>
    public static BattlePassData? NextLevelData { get; private set; }

    /// <summary>How often it was done.</summary>
    public static int TimesDoneSoFar { get; private set; }

    public static string UITimesProgress => NextLevelData is { levelTimesToComplete: > 0 and var target } ? $"{TimesDoneSoFar}/{target}" : "0/0";

    /// <summary>The same, but the last level stays done.</summary>
    public static string ProgressWords =>
        NextLevelData is null && BattlePassData.GetData(BattlePassData.LEVEL_MAX) is { levelTimesToComplete: var last } ? $"{last}/{last}" : UITimesProgress;

    /// <summary>From 0 to 1.</summary>
    public static float Progress => NextLevelData is { levelTimesToComplete: > 0 and var target } ? (float)TimesDoneSoFar / target : 1;

    static bool IsCompleted => NextLevelData is { } next && TimesDoneSoFar >= next.levelTimesToComplete;

    static int ThisMonth => Clock.LocalDate.Month;

    /// <summary>Reads the levels, and takes up what was saved.</summary>
    public static void Initialize()
    {
        var saved = QVSaveLoad.LoadBattlePassActivity();
        BattlePassMonth.Load();
        BattlePassData.Load(saved is { monthly: > 0 } ? saved.monthly : ThisMonth);
        Clear();
        (IsPayGoldPass, VipLevel, m_curentScore, m_payGoldTime, m_clearPayTime) = (false, 1, 0, null, null);
        s_isLoaded = true;
        if (saved is not null) InitFromSaveData(saved);
    }

    /// <summary>The player has another save now.</summary>
    public static void ReLoadGameFromSave() => Initialize();

    /// <summary>From the first lesson on it, the pass counts.</summary>
    public static bool IsOpen() => s_isLoaded && !UI_TutorManager.IsPending(TutorStep.Tip_BattlePass);

    public static int GetCurrentLevel() => m_curentLevel;

    /// <summary>As long as there is no pass, what was saved of it stays as it is.</summary>
    public static SaveData_BattlePassActivity? GetSaveDataObject()
    {
        if (!s_isLoaded) return QVSyncManager.Instance?.GameStateHasData(QVSaveLoad.Activity_BattlePass) ?? false ? null : new();
        return new()
        {
            curentLevel = m_curentLevel,
            curentScore = m_curentScore,
            receiveNormal = [.. m_receiveNormal],
            receivePay = [.. m_receivePay],
            monthly = MonthlyIndex,
            vipLevel = VipLevel,
            isPayGoldPass = IsPayGoldPass,
            payGoldTime = m_payGoldTime?.GetSaveDataObject(),
            clearPayTime = m_clearPayTime?.GetSaveDataObject(),
            nextLevelTimesDoneSoFar = TimesDoneSoFar,
        };
    }

    /// <summary>The pass is saved with the place that the player is in, since his prizes are there.</summary>
    public static void SaveData()
    {
        if (Game.InLevelOrHome) Game.SaveLevelOrCamp();
        else if (GetSaveDataObject() is { } record) QVSaveLoad.SaveBattlePassActivity(record);
    }

    static void InitFromSaveData(SaveData_BattlePassActivity saved)
    {
        SetLevel(Math.Clamp(saved.curentLevel, 0, BattlePassData.LEVEL_MAX));
        (m_curentScore, MonthlyIndex, IsPayGoldPass) = (saved.curentScore, saved.monthly, saved.isPayGoldPass);
        Take(saved.receiveNormal, m_receiveNormal);
        Take(saved.receivePay, m_receivePay);
        m_payGoldTime = saved.payGoldTime is { } paid ? new(paid) : null;
        m_clearPayTime = saved.clearPayTime is { } cleared ? new(cleared) : null;
        VipLevel = Math.Clamp(saved.vipLevel, 1, BattlePassData.VIP_LEVEL_MAX);
        TimesDoneSoFar = saved.nextLevelTimesDoneSoFar;
        TryComplete(isBought: false, isGift: false);
    }

    /// <summary>A list of another length is one of an older version.</summary>
    static void Take(List<bool>? saved, bool[] flags)
    {
        for (int i = 0; i < flags.Length && i < (saved?.Count ?? 0); i++) flags[i] = saved![i];
    }

    /// <summary>An empty pass of this month.</summary>
    static void Clear()
    {
        MonthlyIndex = ThisMonth;
        (m_receiveNormal, m_receivePay) = (new bool[BattlePassData.LEVEL_MAX], new bool[BattlePassData.LEVEL_MAX]);
        SetLevel(0);
    }

    public static void Track(string what, string value = "1") => VantorSdk.TrackEvent("battlepass", $"{what},{value},{QVAnalyticsHelper.premiumUser}");
}

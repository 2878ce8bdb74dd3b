using System.Globalization;
using System.Text.Json.Nodes;
using static Corvalis.Brambleton.Consts;

namespace Corvalis.Brambleton;

/// <summary>The quiz of the week: one question, for a few days, by the server's clock. Right answers in a row pay more.</summary>
public static partial class FunQAManager
{
    public const string k_DataResourceFileName = "FriendQuiz";
    public const string audioClip_Win = "Higher_Perfect", audioClip_Lose = "Higher_Lose";

    const int DaysOfWeek = 7;
    const string FirstSeason = "20230505";

    static List<FunQAData> configs = [];

    /// <summary>Of these, a right answer brings one.</summary>
    public static RewardItemSystem.RewardGroup? RewardGroup { get; private set; }

    /// <summary>Whether there is a quiz at all.</summary>
    public static bool remoteOpen { get; private set; }

    /// <summary>For how many days of each week it is open.</summary>
    public static int keepDaysCount { get; private set; }

    public static DateTime openDate { get; private set; }

    /// <summary>The question of this week; null as long as nobody knows which week it is.</summary>
    public static FunQAData? TodayQA { get; private set; }

    public static bool serTimeUpdate { get; private set; }

    /// <summary>The week.</summary>
    public static int index { get; private set; }

    /// <summary>Where each answer stands, the right one first.</summary>
    public static int[] OrderSort { get; private set; } = [];

    public static DateTime startTimeThisTime { get; private set; }
    public static DateTime endTimeThisTime { get; private set; }
    public static bool openNow { get; private set; }

    public static bool finishedThisWeek => LocalDB.GetFlag(FunQAManager_GetFinish);

    public static bool getRewardThisWeek => LocalDB.GetFlag(FunQAManager_GetReward);

    static DateTime Now => DateTimeOffset.FromUnixTimeSeconds(LocalDB.GetServerSecTimeNow()).UtcDateTime;

    public static void LoadData()
    {
        configs = [.. FunQAData.Columns.ReadAll(k_DataResourceFileName).Where(static question => question.SaveID != "")];
        foreach (var question in configs) question.ReadType();
        Parse(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.quiz, ForceRequst: true) as JsonObject);
    }

    /// <summary>Takes over what the publisher says of it. A new first day begins a new season.</summary>
    public static void Parse(JsonObject? jsonData)
    {
        (remoteOpen, keepDaysCount, openDate) = (false, 0, DateForm.Day.Read(FirstSeason) ?? default);
        if (jsonData is null)
        {
            EngineLog.Error("FunQAManager 没值啊");
            return;
        }
        remoteOpen = bool.TryParse($"{jsonData["open"]}", out bool isOpen) && isOpen;
        keepDaysCount = int.TryParse($"{jsonData["day"]}", CultureInfo.InvariantCulture, out int days) ? days : 0;
        if (jsonData["start"] is { } start) BeginSeason($"{start}");
        if (jsonData["prize"] is { } prize) RewardGroup = new RewardItemSystem.ParseRewardGroup().ParseData($"{prize}");
    }

    /// <summary>Looks which week it is. A new one has a new question, which is drawn a day before, unless the last one is still open.</summary>
    public static void UpdateNewQA()
    {
        serTimeUpdate = LocalDB.serverTimeRequestedBefore;
        index = Prefs.GetInt(FunQAManager_Index);
        if (!serTimeUpdate) return;
        int next = DaysAgoButSerTime(Now) / DaysOfWeek;
        int week = next > 0 && Now < EndOf(next - 1) ? next - 1 : next;
        if (index != week && index != next) BeginWeek(week);
        TodayQA = configs.ElementAtOrDefault(Prefs.GetInt(FunQAManager_QuestionID, -1)) ?? Draw();
        OrderSort = ReadOrder();
        startTimeThisTime = openDate.AddDays(DaysOfWeek * index);
        endTimeThisTime = EndOf(index);
        openNow = TodayQA is not null && Now >= startTimeThisTime && Now < endTimeThisTime;
    }

    /// <summary>Which day of the season it is: 1 is the first, and 0 before.</summary>
    public static int DaysAgoButSerTime(DateTime nowDate) => Math.Max(0, (nowDate.Date - openDate.Date).Days + 1);

    public static string RandomOrderString(int count)
    {
        if (count < 1)
        {
            EngineLog.Error($"vok >> RandomOrderString Wrong Count > {count}");
            return "";
        }
        int[] places = [.. Enumerable.Range(0, count)];
        for (int i = 0; i < count; i++)
        {
            int other = Globals.RandomInt(0, count - 1);
            (places[i], places[other]) = (places[other], places[i]);
        }
        return string.Join(';', places);
    }

    /// <summary>Until it closes, or opens again.</summary>
    public static long SecondsLeft =>
        (long)((openNow ? endTimeThisTime : Now < startTimeThisTime ? startTimeThisTime : startTimeThisTime.AddDays(DaysOfWeek)) - Now).TotalSeconds;

    static DateTime EndOf(int week) => openDate.AddDays(DaysOfWeek * week + keepDaysCount);

    static void BeginSeason(string start)
    {
        if (DateForm.Day.Read(start) is { } day) openDate = day;
        else
        {
            EngineLog.Error("FunQAManager startTime解析失败！");
            start = FirstSeason;
        }
        if (Prefs.HasKey(FunQAManager_StartTime) && Prefs.GetString(FunQAManager_StartTime) != start) Prefs.SetInt(FunQAManager_Index, -1);
        Prefs.SetString(FunQAManager_StartTime, start);
    }

    static void BeginWeek(int week)
    {
        Prefs.SetInt(FunQAManager_Index, index = week);
        LocalDB.SetFlag(FunQAManager_GetReward, false);
        LocalDB.SetFlag(FunQAManager_GetFinish, false);
        Draw();
    }

    /// <returns>Another question than the last one, if there are several.</returns>
    static FunQAData? Draw()
    {
        var question = Globals.RandomElementNoRepeat(configs, Prefs.GetInt(FunQAManager_QuestionID, -1), out int place);
        if (question is null) return null;
        Prefs.SetInt(FunQAManager_QuestionID, place);
        Prefs.SetString(FunQAManager_OrderSort, RandomOrderString(question.AlternativesCount));
        return question;
    }

    /// <summary>An order that was saved for another question is drawn anew.</summary>
    static int[] ReadOrder()
    {
        int count = TodayQA?.AlternativesCount ?? 0;
        if (count == 0) return [];
        int[] order = Read();
        if (!order.Order().SequenceEqual(Enumerable.Range(0, count))) Prefs.SetString(FunQAManager_OrderSort, RandomOrderString(count));
        return Read();

        static int[] Read() => [.. Prefs.GetString(FunQAManager_OrderSort).Split(';').Select(static place => int.TryParse(place, out int number) ? number : -1)];
    }
}

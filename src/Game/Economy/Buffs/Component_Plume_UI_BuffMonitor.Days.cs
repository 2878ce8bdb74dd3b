using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>Days of celebration: each has one kind of magic, which is announced for some hours, and then works for some.</remarks>
public sealed partial class Component_Plume_UI_BuffMonitor
{
    /// <summary>Where today's magic is explained.</summary>
    public const string CelebrationPanel = "Prefabs/Plume/EventUI/BirthdayBuff/UIPanel_Birthday_Buff";

    List<Celebration>? CelebrationBuffs;

    /// <summary>The one that goes on, or the next.</summary>
    public Celebration CelebrationBuffToday { get; private set; }

    public readonly record struct Celebration(CelebrationBuff BuffType, DateTime NoticeStartTime, DateTime BuffStartTime, DateTime BuffEndTime);

    public bool isNoticeBuffNow { get; private set; }

    public bool isOpenBuffNow { get; private set; }

    /// <summary>Whether today's celebration goes on just now, at home, and brings this.</summary>
    public static bool IsCelebrating(CelebrationBuff buff) => CommonUISystem.Exists && CommonUISystem.Instance.mainPanel.BuffMonitor.OpenBuff == buff;

    CelebrationBuff? OpenBuff => isOpenBuffNow ? CelebrationBuffToday.BuffType : null;

    /// <summary>Until it begins, and then until it ends.</summary>
    public long CelebrationSecondsLeft => (long)((isOpenBuffNow ? CelebrationBuffToday.BuffEndTime : CelebrationBuffToday.BuffStartTime) - Now).TotalSeconds;

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    /// <summary>The publisher's plan may be another one by now.</summary>
    public void ResetInitBuff() => CelebrationBuffs = null;

    /// <summary>Those of all days; none if the plan can't be read, which is reported.</summary>
    public static List<Celebration> ParseBuffs(JsonNode? plan)
    {
        if (plan is not JsonObject { Count: > 0 })
        {
            EngineLog.Error("CelebrationBuff 没值啊");
            return [];
        }
        if (ReadDate("start_time", "StartTime") is not { } start || ReadDate("end_time", "EndTime") is not { } end) return [];
        if (end < start)
        {
            EngineLog.Error("CelebrationBuff 结束时间早于开启时间");
            return [];
        }
        if (plan["buff_type"]?.ToString() is not { Length: > 0 } types)
        {
            EngineLog.Error("CelebrationBuff 无buff序列！");
            return [];
        }
        if (ReadNumber("buff_notice", "BuffNoticeHour") is not { } hour || ReadNumber("notice_time", "NoticeKeepSec") is not { } notice
            || ReadNumber("buff_open", "OpenKeepSec") is not { } open) return [];

        string[] kinds = types.Split(',');
        return [.. Enumerable.Range(0, (end - start).Days).Select(day =>
        {
            var announced = start.AddDays(day).AddHours(hour);
            var begin = announced.AddSeconds(notice);
            return new Celebration(KindOf(kinds.ElementAtOrDefault(day)), announced, begin, begin.AddSeconds(open));
        })];

        DateTime? ReadDate(string key, string name)
        {
            string text = plan[key]?.ToString() ?? "";
            if (DateForm.Day.Read(text) is { } date) return date;
            EngineLog.Error(text == "" ? $"CelebrationBuff 无{name}！" : $"CelebrationBuff {name}解析失败！{text}");
            return null;
        }

        int? ReadNumber(string key, string name)
        {
            string text = plan[key]?.ToString() ?? "";
            if (int.TryParse(text, CultureInfo.InvariantCulture, out int number)) return number;
            EngineLog.Error(text == "" ? $"CelebrationBuff 无{name}！" : $"CelebrationBuff {name}解析失败！ {text}");
            return null;
        }
    }

    /// <summary>Chooses the first day that isn't over.</summary>
    public bool UpdateBuffToday(DateTime now)
    {
        int day = CelebrationBuffs!.FindIndex(buff => buff.BuffEndTime >= now);
        CelebrationBuffToday = CelebrationBuffs.ElementAtOrDefault(Math.Max(0, day));
        return day >= 0;
    }

    void CheckCelebration()
    {
        CelebrationBuffs ??= ParseBuffs(RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.buff_event, ForceRequst: true));
        var now = Now;
        bool canHave = Game.IsAtHome && DrawnObject.TotalDragonPower >= LocalDB.UnlockEventPower
            && LevelDataManager.WasWon(Consts.LEVEL_START_1) && UpdateBuffToday(now);
        isNoticeBuffNow = canHave && now >= CelebrationBuffToday.NoticeStartTime && now < CelebrationBuffToday.BuffStartTime;
        isOpenBuffNow = canHave && now >= CelebrationBuffToday.BuffStartTime && now < CelebrationBuffToday.BuffEndTime;
        _celebration.SceneObject.Active = isOpenBuffNow;
        if (isOpenBuffNow) CelebrationBuffObj.Picture = PictureOf(CelebrationBuffToday.BuffType);
    }

    public static string PictureOf(CelebrationBuff buff) => buff switch
    {
        CelebrationBuff.CrazyMerge => "1f381",
        CelebrationBuff.FastHarvest => "1f33e",
        _ => "1f4a4",
    };

    void UpdateCelebration()
    {
        var left = CelebrationBuffToday.BuffEndTime - Now;
        if (left.TotalSeconds < 1) CheckStatus();
        else
        {
            CelebrationBuffObj.Text = UIGlobal.GetFormatTime((long)left.TotalSeconds);
            ProgressSprite.Value = InPixels(BuffTimeProgressBar(left));
        }
    }

    /// <summary>It begins to shrink when as much is left as it was announced for.</summary>
    double BuffTimeProgressBar(TimeSpan left) => left / (CelebrationBuffToday.BuffStartTime - CelebrationBuffToday.NoticeStartTime);

    static CelebrationBuff KindOf(string? number) =>
        int.TryParse(number, CultureInfo.InvariantCulture, out int kind) && Enum.IsDefined((CelebrationBuff)kind) ? (CelebrationBuff)kind : CelebrationBuff.None;

    static void Event_BuffClick() => UIManager.Instance.OpenUIPanel(CelebrationPanel, UILayer.Normal);
}

/// <summary>What a day of celebration brings.</summary>
public enum CelebrationBuff
{
    None,
    CrazyMerge,
    FastHarvest,
    ElfSleep,
}

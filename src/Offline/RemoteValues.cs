using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>What the publisher has changed from afar. Where there is nothing, the game's own settings hold.</summary>
static class RemoteValues
{
    public static string TextOf(string key) => ChangesOf(key) is { } changes ? Change(Enum.Parse<RemoteConfigKey>(key), JsonNode.Parse(changes)!.AsObject()) : "";

    public static int NumberOf(string key) => key switch
    {
        "sent_event_level1" => 1,
        "sent_event_level2" => 5,
        "sent_event_level3" => 10,
        "sent_event_level4" => 20,
        "sent_event_level5" => 30,
        "sent_event_level6" => 100,
        _ => 0,
    };

    static string? ChangesOf(string key) => key switch
    {
        "remains_show" => """{"show":true,"rank":true}""",
        "forest" => """{"show":true,"video_time":1}""",
        "dupe_video" or "gem_purchase" or "shop_interface" => """{"show":true}""",
        "quiz" => """{"open":true,"day":7}""",
        "eventelf" => """{"week":5,"time":172800,"type_count":2}""",
        "diamond_battlepass" => """{"state":"1"}""",
        "threedays_pack" => """{"start_time":"20240101"}""",
        "endless_bundle" => LongShelf(Clock.LocalDate),
        "festive_carniva" => SaleOfTheMonth(Clock.LocalDate),
        "battlepass_elf_return" => Visit(Clock.LocalDate),
        "buff_event" => WeekOfMagic(Clock.LocalDate.Year),
        _ => null,
    };

    /// <summary>Every second fortnight, from a Monday on. The dates are those of the calendar: with new ones, the player would begin anew.</summary>
    static string LongShelf(DateTime now)
    {
        const int Fortnight = 14;
        var first = new DateTime(2025, 1, 6);
        var start = first.AddDays(Math.Floor((now - first).TotalDays / (2 * Fortnight)) * 2 * Fortnight);
        return $$"""{"start_time":"{{start:yyyyMMdd}}","end_time":"{{start.AddDays(Fortnight):yyyyMMdd}}"}""";
    }

    /// <summary>In the first week of a month its guest brings eggs, and very nearly a rainbow. In July it is too warm to travel, and in November the Friday and the Monday have a name of their own.</summary>
    static string SaleOfTheMonth(DateTime now)
    {
        const int LastDay = 8, July = 7, November = 11;
        (string Guest, string Dress)[] months =
        [
            ("Crimson", "newyear"), ("Owl", "lover"), ("Grass", "patrick"), ("Pegasus", "easterday"), ("Butterfly", "tulip"), ("Rooster", "midsummer"),
            default, ("Sharp", "oktoberfest"), ("Rock", "schooldays"), ("Gargoyle", "halloween"), ("Green", "thanksgiving"), ("Tribal", "birthday"),
        ];
        var start = Coming(now, LastDay);
        if (start.Month == July) start = start.AddMonths(1);
        var (guest, dress) = months[start.Month - 1];
        if (start.Month == November) dress = now.DayOfWeek switch { DayOfWeek.Friday => "blackfriday", DayOfWeek.Monday => "cybermonday", _ => dress };
        return $$"""
            {"start_time":"{{start:yyyyMMdd}}","end_time":"{{start.AddDays(LastDay - 1):yyyyMMdd}}","show":"{{dress}}","item":"gems,200;Dragon_{{guest}}_0,3;RainbowFlower_5,1"}
            """;
    }

    /// <summary>In the third week of a month, bramblings come to visit.</summary>
    static string Visit(DateTime now)
    {
        const int FirstDay = 15, LastDay = 22;
        var month = Coming(now, LastDay + 1);
        return $$"""{"start_time":"{{month.AddDays(FirstDay - 1):yyyyMMdd}}","end_time":"{{month.AddDays(LastDay - 1):yyyyMMdd}}"}""";
    }

    /// <summary>Magic works on the days of somebody's birthday, and each is announced on the evening before.</summary>
    static string WeekOfMagic(int year) => $$"""{"start_time":"{{year}}1221","end_time":"{{year}}1228"}""";

    /// <returns>The first of this month, or of the next one once that day has come.</returns>
    static DateTime Coming(DateTime now, int day) => now.Date.AddDays(1 - now.Day).AddMonths(now.Day < day ? 0 : 1);

    /// <summary>A changed setting takes the place of all of it, so it has to say the rest, too.</summary>
    static string Change(RemoteConfigKey key, JsonObject changes)
    {
        var setting = RemoteConfigData.DefaultOf(key)!.DeepClone();
        foreach (var (member, value) in changes) setting[member] = value?.DeepClone();
        return setting.ToJsonString();
    }
}

using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>What the publisher gives for watching films. A broken entry is reported, and leaves the others as they are.</remarks>
public static partial class RewardItemSystem
{
    const int ShortestLayout = 10;

    /// <summary>Those of the layout that was read last.</summary>
    public static List<VideoRewardItem?> VideoRewardItems { get; private set; } = [];

    /// <summary>A gift for watching.</summary>
    public sealed class VideoRewardItem
    {
        /// <summary>Seconds between two films.</summary>
        public int cdTime { get; set; }

        /// <summary>How often it can be had in a day.</summary>
        public int dayTimes { get; set; }

        /// <summary>Films for one gift; 0 for those that cost none.</summary>
        public int viewCount { get; set; }

        public bool freeReward { get; set; }

        /// <summary>One of them each time, in turn.</summary>
        public List<RewardGroup?> rewardGroup { get; set; } = [];

        public List<RewardID>? GetRewards(int index) => rewardGroup.Count == 0 ? null : rewardGroup[index % rewardGroup.Count]?.groupData;
    }

    /// <summary>Reads the layout that events and the island use.</summary>
    /// <returns>Null if it can't be read.</returns>
    public static List<VideoRewardItem?>? ParseData(JsonObject? layout, bool isFestival = false)
    {
        List<VideoRewardItem?> items = [];
        if (!Try(layout, read =>
        {
            if (read["free_7days"] is { } days) items.Add(ReadGift(days));
            foreach (var (_, film) in read["videos"]?.AsObject() ?? []) items.Add(ParseVideo(film as JsonObject, isFestival));
        })) return null;
        return VideoRewardItems = items;
    }

    /// <summary>Reads the layout of the home camp.</summary>
    /// <param name="level">1 to 4, by the player's pluck.</param>
    /// <param name="items">Gets the gifts.</param>
    /// <param name="accumulated">Gets what comes on top for many films in a day.</param>
    public static void ParseData_HomeArea(JsonObject? layout, int level, List<VideoRewardItem?> items, List<VideoRewardItem?> accumulated) => Try(layout, read =>
    {
        if (read["free_7days"] is { } days) items.Add(ReadGift(days));
        foreach (var (_, gifts) in read["accum_rewards"]?.AsObject() ?? []) accumulated.Add(ReadGift(gifts!));
        foreach (var (_, film) in read[$"videos_{level}"]?.AsObject() ?? []) items.Add(ParseVideo(film as JsonObject, isFestival: false));
    });

    /// <summary>Reads entries that were written as a whole.</summary>
    public static List<VideoRewardItem?>? ParseData(string json)
    {
        if (json.Length < ShortestLayout) return null;
        try
        {
            var items = JsonNode.Parse(json)?[nameof(VideoRewardItems)].Deserialize<List<VideoRewardItem?>>();
            return items is { Count: > 0 } ? items : null;
        }
        catch (Exception mistake) when (mistake is JsonException or InvalidOperationException)
        {
            EngineLog.Error($"{mistake.StackTrace}");
            return null;
        }
    }

    /// <returns>-1 when there is none.</returns>
    public static int GetFree7DaysRewardIdx() => VideoRewardItems.FindIndex(static item => item is { freeReward: true });

    public static int GetFree7DaysRewardGroupCount() => VideoRewardItems.Find(static item => item is { freeReward: true })?.rewardGroup.Count ?? 0;

    static VideoRewardItem? ParseVideo(JsonObject? film, bool isFestival)
    {
        var item = new VideoRewardItem();
        return Try(film, read =>
        {
            if (read["set"] is { } set) (item.viewCount, item.dayTimes, item.cdTime) = ReadSet($"{set}");
            item.rewardGroup = ReadGroups(read["items"], isFestival);
        }) ? item : null;
    }

    static (int Views, int Times, int Seconds) ReadSet(string set)
    {
        var usual = (1, 1, 60);
        string[] parts = set.Split(',');
        int[] numbers = [.. parts.Select(static part => int.TryParse(part, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        if (parts.Length == 3 && !numbers.Contains(-1)) return (numbers[0], numbers[1], numbers[2]);
        EngineLog.Error(set + (parts.Length == 3 ? "IntTryParse失败,已设置为1,1,60" : "set信息不完整,已设置为1,1,60"));
        return usual;
    }

    static VideoRewardItem ReadGift(JsonNode gifts) => new() { freeReward = true, dayTimes = 1, rewardGroup = ReadGroups(gifts, isFestival: false) };

    static List<RewardGroup?> ReadGroups(JsonNode? promises, bool isFestival) =>
        [.. (promises?.AsObject() ?? []).Select(promise => new ParseRewardGroup().ParseData($"{promise.Value}", GroupLibUseType.VideoShop, isFestival: isFestival))];

    static bool Try(JsonObject? layout, Action<JsonObject> read)
    {
        if (layout is null)
        {
            EngineLog.Error("没值啊");
            return false;
        }
        try
        {
            read(layout);
            return true;
        }
        catch (InvalidOperationException mistake)
        {
            EngineLog.Error($"视频商店远程下发数据读取失败{mistake.StackTrace}");
            return false;
        }
    }
}

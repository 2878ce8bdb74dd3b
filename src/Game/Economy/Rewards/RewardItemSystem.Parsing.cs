using System.Globalization;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <remarks>How rewards are written wherever something is promised: "gems,5;Mystery_Egg_1,2".</remarks>
public static partial class RewardItemSystem
{
    /// <summary>What stands for dew wherever its amount stands beside it.</summary>
    public const string Dew = "Premium_Currency_Root";

    const int Minute = 60, Hour = 60 * Minute;

    /// <summary>What a reward is. Stored by name.</summary>
    public enum RewardType
    {
        WakeElf,
        Item,
        Premium,
        Emblems,
        Energy,
        UnlimitedWork,
        IslandEnergy,
    }

    /// <param name="type">The name of a <see cref="RewardType"/>.</param>
    /// <param name="name">The thing, or what stands for a currency in a panel.</param>
    /// <param name="count">How many; seconds for work without a rest.</param>
    [method: JsonConstructor]
    public sealed record RewardID(string type, string name, int count)
    {
        public RewardID(string name, int count) : this(nameof(RewardType.Item), name, count) { }
    }

    /// <summary>The more dew, the larger what it is shown by where no number stands beside it.</summary>
    public static string PictureOf(RewardID reward) => reward.type != nameof(RewardType.Premium) ? reward.name : reward.count switch
    {
        <= 50 => "Premium_1_Root",
        <= 100 => "Premium_2_Root",
        <= 250 => "Premium_3_Root",
        <= 1000 => "Premium_4_Root",
        <= 2500 => "Premium_6_Root",
        _ => "Premium_7_Root",
    };

    /// <summary>All of one promise, in its order.</summary>
    public sealed class RewardGroup
    {
        public List<RewardID> groupData { get; } = [];
    }

    /// <summary>Reads promises. Names that stand for a group are drawn from it.</summary>
    public sealed class ParseRewardGroup
    {
        const int ShortestText = 3;

        /// <param name="groupLibUseType">Whose draw it is: each keeps its own.</param>
        /// <param name="differentEveryTime">Draws anew each time; otherwise a draw holds until midnight.</param>
        /// <returns>Null where nothing is promised.</returns>
        public RewardGroup? ParseData(
            string? data, GroupLibUseType groupLibUseType = GroupLibUseType.Default, bool differentEveryTime = false, bool isFestival = false)
        {
            if (data is not { Length: >= ShortestText }) return null;
            var group = new RewardGroup();
            foreach (string part in data.Split(';'))
            {
                if (part.Split(',') is not [var name, var amount, ..]) EngineLog.Error($"物品信息解析失败 ： {part}");
                else if (!int.TryParse(amount, CultureInfo.InvariantCulture, out int count)) EngineLog.Error($"物品数量解析失败 ： {part}");
                else group.groupData.Add(Read(name, count) ?? new(Choose(name, groupLibUseType, differentEveryTime, isFestival), count));
            }
            return group;
        }

        static RewardID? Read(string name, int count) => name switch
        {
            "WakeElf" => new(nameof(RewardType.WakeElf), "none", count),
            "Energy" => new(nameof(RewardType.Energy), "Energy_1", count),
            "Emblems" => new(nameof(RewardType.Emblems), "Element_ElvesCoins_0", count),
            "gems" or "Premium" => new(nameof(RewardType.Premium), Dew, count),
            "IslandEnergy" => new(nameof(RewardType.IslandEnergy), "UI_DemonIslandVigorCollect", count),
            "UnlimitedWork" => new(nameof(RewardType.UnlimitedWork),
                $"Element_UnlimitedElfEnergy_{(count <= 15 * Minute ? 1 : count <= Hour ? 2 : 3)}", count),
            _ => null,
        };

        static string Choose(string name, GroupLibUseType useType, bool differentEveryTime, bool isFestival)
        {
            string chosen = RewardWord.Read(name, isFestival);
            if (chosen != name) return chosen;
            var now = Clock.LocalDate;
            int seconds = differentEveryTime ? 1 : (int)(now.Date.AddDays(1) - now).TotalSeconds;
            return GroupLibData.GetRandomName(name, useType, seconds, name);
        }
    }
}

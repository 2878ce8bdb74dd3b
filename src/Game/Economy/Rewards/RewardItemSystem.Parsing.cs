using System.Globalization;

namespace Corvalis.Brambleton;

/// <remarks>How rewards are written wherever something is promised: "gems,5;Mystery_Egg_1,2".</remarks>
public static partial class RewardItemSystem
{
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
    public sealed record RewardID(string type, string name, int count)
    {
        public RewardID(string name, int count) : this(nameof(RewardType.Item), name, count) { }
    }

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
            "gems" or "Premium" => new(nameof(RewardType.Premium), "Premium_Currency_Root", count),
            "IslandEnergy" => new(nameof(RewardType.IslandEnergy), "UI_DemonIslandVigorCollect", count),
            "UnlimitedWork" => new(nameof(RewardType.UnlimitedWork),
                $"Element_UnlimitedElfEnergy_{(count <= 15 * Minute ? 1 : count <= Hour ? 2 : 3)}", count),
            _ => null,
        };

        /// <summary>Events have things of their own, so have the weeks of the leaves.</summary>
        static string Choose(string name, GroupLibUseType useType, bool differentEveryTime, bool isFestival)
        {
            string chosen = isFestival
                ? EventObjectConfig.GetFestivalObjPrefabName(LocalDB.curFestivalLevelId, name)
                : EventObjectConfig.GetEventObjPrefabName(LocalDB.curEventLevelId, name);
            if (chosen == name) chosen = LeafChestConfig.GetLeafChestPrefabName(LeafActivityManager.CurActivityType, name);
            if (chosen != name) return chosen;
            var now = Clock.LocalDate;
            int seconds = differentEveryTime ? 1 : (int)(now.Date.AddDays(1) - now).TotalSeconds;
            return GroupLibData.GetRandomName(name, useType, seconds, name);
        }
    }
}

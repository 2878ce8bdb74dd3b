using static Corvalis.Brambleton.GameActionTypeID;

namespace Corvalis.Brambleton.Content;

/// <summary>What a level asks for: "make 3 Tulips", "merge 5", "fives 2", "wake 12", "wake all", "hatch 1", "grow 1" (or "grow 1 Cinder"), "harvest 5" or "chase 3",
/// at home "open 3" (suitcases) or "win 12" (different levels), and on the island "clear 3" or "dig 5". Instead of a thing, a category counts all that are of it: "merge 20 EventPoint".
/// Home and the island have their goals in chains. "wake 40 for Magic_Coin_4_Root" pays something else than the others there, and "wake 40 or 5 dew" can be bought.
/// What joins a chain later has a name, { Harbour: make 1 ... }: saves know the others by their numbers.</summary>
sealed class StarGoals(ObjectBook objects, Worth worth)
{
    const string All = "all";

    /// <summary>What each word counts, and of which category.</summary>
    static readonly Dictionary<string, (GameActionTypeID Type, CategoryID Category, string Icon)> Words = new()
    {
        ["make"] = (Create, CategoryID.NONE, ""),
        ["merge"] = (Match, CategoryID.ANY, "GoalInfo_Merge"),
        ["fives"] = (Match5Plus, CategoryID.ANY, "GoalInfo_Fives"),
        ["wake"] = (HealLandCell, CategoryID.NONE, "GoalInfo_Land"),
        ["hatch"] = (Create, CategoryID.Dragons, "GoalInfo_Hatch"),
        ["grow"] = (Create, CategoryID.Lvl2Dragons, "GoalInfo_GrowUp"),
        ["harvest"] = (HarvestFrom, CategoryID.ANY, "GoalInfo_Harvest"),
        ["open"] = (Activate, CategoryID.TimedChests, "Suitcase_T1"),
        ["win"] = (CompleteLevel, CategoryID.NONE, "GoalInfo_Levels"),
        ["chase"] = (KillDevodavs, CategoryID.NONE, "Devodav_1_Root"),
        ["clear"] = (IslandClearPile, CategoryID.obstacle, "DI_A_Heap_1_Obstacle"),
        ["dig"] = (IslandUseMine, CategoryID.mine, "DI_A_Mine_1"),
    };

    /// <summary>Words of which not everybody knows how it is done. Their goals say it, too.</summary>
    static readonly string[] Helped = ["fives", "wake", "hatch", "grow", "harvest", "open", "win", "chase"];

    /// <summary>A row of the goals' sheet for each.</summary>
    public IEnumerable<Dictionary<string, string>> Read(LevelMap map, AuthoredValue? goals)
    {
        if (goals is null) yield break;
        int number = 0;
        foreach (var goal in goals.Items)
            if (RowOf(goal, map) is { } row) yield return Called($"{++number}", row, "");
        foreach (var (chain, links) in goals.Entries)
            foreach (var goal in links.Items)
            {
                var (name, named) = goal.Entries.FirstOrDefault();
                if (RowOf(named ?? goal, map) is { } row) yield return Called(name?.Text ?? $"{++number}", row, chain.Text);
            }

        Dictionary<string, string> Called(string name, Dictionary<string, string> row, string chain)
        {
            (row["Level ID"], row["Goal ID"], row["Chain"]) = (map.Id, chain + name, chain);
            return row;
        }
    }

    Dictionary<string, string>? RowOf(AuthoredValue goal, LevelMap map)
    {
        string[] prices = goal.Text.Split(" or "), halves = prices[0].Split(" for "), words = halves[0].Split(' ');
        string reward = halves.ElementAtOrDefault(1) ?? "";
        if (words.Length < 2 || !Words.TryGetValue(words[0], out var kind) || (words[1] != All && !int.TryParse(words[1], out _)))
        {
            goal.Reject($"'{goal.Text}' is no goal; write it as one of: {string.Join(" 3, ", Words.Keys)} 3, wake all");
            return null;
        }
        string target = words.Length > 2 ? words[2] : "", name = char.ToUpperInvariant(words[0][0]) + words[0][1..], help = name;
        if (target != "" && objects.Find(target) is null && Enum.TryParse<CategoryID>(target, out var category))
        {
            kind = (kind.Type, category, FindPicture(map, target) ?? kind.Icon);
            (name, target) = ($"{name}_{target}", "");
        }
        if (target != "") kind.Category = CategoryID.NONE;
        if (IsPutUp(target)) name = "Build";
        if (target != "" && words[0] == "grow") name = "Raise";
        foreach (string thing in new[] { target, reward })
            if (thing != "" && objects.Find(thing) is null) goal.Reject($"there is no object '{thing}'{objects.Suggest(thing)}");
        return new()
        {
            ["Key - Text"] = $"Goals/{name}{words[1] switch { All => CanBeWon(map) ? "_All" : "_AllHere", "1" => "_One", _ => "" }}",
            ["Key - Help"] = Helped.Contains(words[0]) ? $"Goals/Help/{help}" : "",
            ["Object Target Prefab Name"] = target,
            ["Object Target Category"] = kind.Category == CategoryID.NONE ? "" : $"{kind.Category}",
            ["Icon Prefab"] = target != "" ? target : kind.Icon,
            ["Bonus Prefab"] = reward,
            ["Count"] = words[1] == All ? "1" : words[1],
            ["Skip Cost"] = prices is [_, var price] ? ReadPrice(goal, price, reward) : "",
            ["Objective Type"] = $"{(words[1] == All ? HealAllLand : kind.Type)}",
        };
    }

    /// <summary>Whoever buys a goal is paid for it, too. That has to be worth his dew, or the price would be a trap.</summary>
    string ReadPrice(AuthoredValue goal, string price, string reward)
    {
        if (price.Split(' ') is not [var dew, "dew"] || !int.TryParse(dew, out int cost)) goal.Reject($"'{price}' is no price; write it as 20 dew");
        else if (worth.InDew(reward) < cost) goal.Reject($"this costs {cost} dew, but what it pays is worth {worth.InDew(reward):0.#}");
        else return dew;
        return "";
    }

    /// <summary>The first step of a category that stands on the map. Where bramblings pick something, that is the first that has some.</summary>
    string? FindPicture(LevelMap map, string category)
    {
        var steps = map.Objects.Order(StringComparer.Ordinal).Where(template => Cell(template, "Categories").Split(',').Contains(category)).ToList();
        return steps.Find(template => Cell(template, "Harvest Loot") != "") ?? steps.FirstOrDefault();
    }

    string Cell(string template, string column) => objects.Find(template)!.Cells.GetValueOrDefault(column, "");

    static bool CanBeWon(LevelMap map) => !map.Cells.ContainsKey("Event Type");

    /// <summary>The first house of a chain isn't merged: it comes from the shop.</summary>
    bool IsPutUp(string target) =>
        objects.Find(target)?.Cells.GetValueOrDefault("Categories") == $"{CategoryID.MonsterHouse}" && !objects.Entries.Exists(entry => entry.Becomes == target);
}

using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Four chests of an event, and below each the two things that are always in it. The window around it sells them.</summary>
public sealed class UIPanel_Halloween_DiamondPack : UIAssembly
{
    const int Chests = 4, Things = 2;

    readonly UICommonIconItem[] _chests = [.. Enumerable.Range(0, Chests).Select(static _ => new UICommonIconItem(210))];
    readonly UICommonIconItem[][] _loot;
    readonly UILabel[][] _amounts;

    /// <param name="buttons">What each chest costs; the first is free.</param>
    public UIPanel_Halloween_DiamondPack(params Widget[] buttons)
    {
        _loot = [.. _chests.Select(static _ => (UICommonIconItem[])[new(96), new(96)])];
        _amounts = [.. _chests.Select(static _ => (UILabel[])[Label(), Label()])];
        Whole = Row(Gap, [.. _chests.Select((chest, i) => Column(Gap, chest, Row(Gap, [.. _loot[i].Select((thing, j) => Column(4, thing, _amounts[i][j]))]), buttons[i]))]);
    }

    /// <summary>What always comes out of a chest, with how much of it.</summary>
    public static List<(string Thing, string Amount)> GetObjectLootInfo(MatchObjectDefinition chest)
    {
        if (chest.TapBehavior is not { } behavior) return [];
        return [.. Read(behavior.CreateOnTap, behavior.CreationCount_Range), .. Read(behavior.BonusLoot, behavior.BonusLootCount_Range), .. Read(behavior.BonusLoot_2, behavior.BonusLoot_2_CountRange)];

        static IEnumerable<(string, string)> Read(LootTable? table, RangeI count) => (table?.GetAllLootPairs() ?? [])
            .SelectMany(pair => pair.m_subLootTable is { } inner ? Read(inner, count) : [(pair.LootItemPrefabName, count.ToReadableString())]);
    }

    /// <param name="chests">Templates: the free one, then the others by their price.</param>
    /// <returns>False if one of them can't be told in two things; nothing changes then.</returns>
    public bool OnRefresh(IReadOnlyList<string> chests)
    {
        var previews = chests.Select(static name => MatchObjectDefinition.GetDefinition(name) is { } chest ? GetObjectLootInfo(chest) : []).ToArray();
        if (previews.Length != Chests || !Array.TrueForAll(previews, static things => things.Count == Things))
        {
            EngineLog.Error("DP 箱子数据错误");
            return false;
        }
        for (int i = 0; i < Chests; i++)
        {
            _chests[i].InitIcon(chests[i], count: 0);
            for (int j = 0; j < Things; j++)
            {
                _loot[i][j].InitIcon(previews[i][j].Thing, count: 0);
                _amounts[i][j].Text = $"x{previews[i][j].Amount}";
            }
        }
        return true;
    }
}

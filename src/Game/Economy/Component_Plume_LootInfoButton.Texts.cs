/*
 * Writes the drop rates of a chest or bag as lines of text. GetObjectLootInfo collects them in one
 * shared list, whose order is the order on screen: the number of taps, the sure things, then each
 * loot table under its own header. AddLootTable walks a table and the tables inside it, handing
 * the probability down, and LineOf turns each end point into a line. ListByWeight does the like
 * for bags, where a share is simply a weight divided by the sum.
 */
using static Corvalis.Brambleton.ScriptLocalization.Script;

namespace Corvalis.Brambleton;

/// <remarks>The lists themselves. What one draw may give adds up to a hundred percent.</remarks>
public sealed partial class Component_Plume_LootInfoButton
{
    /// <returns>Empty where a tap does nothing.</returns>
    public static string GetObjectLootInfo(MatchObjectDefinition def)
    {
        if (def.TapBehavior is not { } tap) return "";
        var lines = new List<string>();
        if (def.NumTaps.Max > 1) lines.Add(Terms.Fill(LootDropRates_TapCount, def.NumTaps.ToReadableString()));
        if (tap.BonusLootList is { } always)
        {
            lines.Add(LootDropRates_GuaranteedReward);
            AddLootList(always, lines);
        }
        if (tap.CreateOnTap is { } loot) Add(loot, Terms.Fill(LootDropRates_General_Body1, tap.CreationCount_Range.ToReadableString()));
        if (tap.BonusLoot is { } bonus) Add(bonus, Terms.Fill(LootDropRates_General_Body1, tap.BonusLootCount_Range.ToReadableString()));
        if (tap.BonusLoot_2 is { } chance) Add(chance, Terms.Fill(LootDropRates_General_Body2, tap.BonusLoot_2_Chance, tap.BonusLoot_2_CountRange.ToReadableString()));
        return string.Join('\n', lines);

        void Add(LootTable table, string header)
        {
            lines.Add(header);
            // Each table starts at 1, so its lines tell the odds within one draw. The chance that
            // BonusLoot_2 comes at all stands only in its header and isn't multiplied in.
            AddLootTable(table, lines, 1);
        }
    }

    /// <param name="items">How heavy each weighs in the bag, and how many of it come.</param>
    static string ListByWeight(IEnumerable<(string PrefabName, int Weight, RangeI Count)> items)
    {
        // A float, because whole numbers would divide to 0: weight 3 of 12 has to give 25 percent.
        // With no items nothing is divided, and only the heading remains.
        float weights = items.Sum(static item => item.Weight);
        return string.Join('\n', items.Select(item => $"{LineOf(item.Weight / weights, item.PrefabName)} ({item.Count.ToReadableString()}x)").Prepend(LootDropRates_SharedMysteryItemBody));
    }

    static void AddLootList(LootListDefinition list, List<string> lines) =>
        lines.AddRange(list.Items.Select(static item => $"{NameOf(item.ItemID)} ({item.Count}x)"));

    /// <summary>Each entry is only tried when none before it has come.</summary>
    static void AddLootTable(LootTable table, List<string> lines, float baseProbability)
    {
        float left = baseProbability;
        foreach (var pair in table.GetAllLootPairs())
        {
            // Chances of .5, .5 and 1 give shares of .5, .25 and .25. A chance above 1 counts as
            // 1, so left can't fall below zero.
            float share = left * Math.Min(1, pair.DropChanceModifiedByABTest);
            left -= share;
            // The inner table divides only the share it was given: with .5, its entries of .5 and
            // 1 come out as 25 percent each.
            if (pair.m_subLootTable is { } inner) AddLootTable(inner, lines, share);
            else lines.Add(LineOf(share, pair.LootItemPrefabName));
        }
    }

    /// <summary>
    /// A prefab without a definition has neither name nor level, and the trimming then leaves the
    /// bare percentage.
    /// </summary>
    static string LineOf(float probability, string prefabName) =>
        $"{probability:p1} {NameOf(prefabName)} {MatchObjectDefinition.GetDefinition(prefabName)?.GetVisibleLevelTextShortParenthetical()}".TrimEnd();

    internal static string NameOf(string prefabName) => MatchObjectDefinition.GetDefinition(prefabName)?.Name ?? "";
}

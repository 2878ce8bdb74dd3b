/*
 * Fills one line of a prize list from a definition, the tier it belongs to and whether it has been
 * earned. SetInfo does the work on widgets made once with the line; the tier's number doubles as
 * the count of stars, and its name becomes part of a text key.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A line in a list of prizes: the thing, and whether the player's stars are enough for it.</summary>
public sealed class Component_Plume_RewardScrollItem : UIAssembly
{
    const string Star = "2b50";

    readonly UIPrize m_button = new(120);
    readonly UILabel m_itemName = Label("", Lead, left: true);
    readonly UILabel m_itemLevel = Label("", Small, left: true);
    readonly UILabel m_rarity = Label("", Small, left: true);
    readonly UILabel m_itemDesc = Text(size: Small, left: true);
    readonly UILabel _only = Label("", Small, Red.Edge);
    readonly Row _stars = Row(2);

    public Component_Plume_RewardScrollItem() => Whole = Wide(Row(Gap,
        m_button, Fill(Column(4, Wide(m_itemName), Wide(Row(Gap, m_itemLevel, m_rarity)), m_itemDesc)), Column(4, _stars, _only)));

    /// <param name="enabled">Whether he has earned it.</param>
    public void SetInfo(MatchObjectDefinition definition, RewardTierID tier, bool enabled)
    {
        m_button.Show(definition.PrefabName, 1, enabled ? PrizeState.Taken : PrizeState.Missed);
        m_itemName.Text = definition.Name;
        m_itemLevel.Text = definition.HasVisibleLevel ? Terms.Join("{0} {1}", Terms.Find("Script/ObjectLevelLabel"), definition.VisibleLevel) : "";
        m_itemDesc.Text = definition.DescriptionShort_Base;
        m_rarity.Text = definition.Rarity?.Name ?? "";
        definition.Rarity?.FormatRarityLabel(m_rarity);
        // An earned prize has its name formatted by its rarity too; a missed one turns pale,
        // except for the rarity label.
        if (enabled) definition.Rarity?.FormatRarityLabel(m_itemName);
        else foreach (var label in new[] { m_itemName, m_itemLevel, m_itemDesc }) label.Style = label.Style with { Color = Soft, Edge = null };
        // Cleared first, or a second SetInfo would add its stars to the old ones.
        _stars.Clear();
        for (int i = 0; i < (int)tier; i++) _stars.Add(Icon(Star, 40, 2));
        // For a missed Elite prize the key is UI/Reward/EliteOnly, so whoever renames a tier must
        // rename its text.
        _only.Text = enabled || tier == RewardTierID.Free ? "" : Terms.Find($"UI/Reward/{tier}Only");
    }
}

/// <summary>How many stars a prize asks for.</summary>
public enum RewardTierID
{
    /// <summary>
    /// The order counts, as the value is the number of stars drawn: Free 0, Elite 1, Exalted 2.
    /// </summary>
    Free,
    Elite,
    Exalted,
}

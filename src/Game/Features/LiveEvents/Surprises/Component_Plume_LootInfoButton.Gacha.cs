/*
 * Lists a tier's points and the chance of each of its items as lines of text.
 */
using Corvalis.Module.Services.GameBackend.LiveEvent;
using static Corvalis.Brambleton.ScriptLocalization.Script;

namespace Corvalis.Brambleton;

public sealed partial class Component_Plume_LootInfoButton
{
    /// <summary>How likely each thing is to be among all that a draw gives.</summary>
    public static string GetGachaLootInfo(LiveEventGachaTierRO gachaTier)
    {
        const int Kinds = 5;
        // Takes the average number of draws: 2 to 3 gives 2.5. An item with weight 5 of 20 then
        // has 1 - 0.75^2.5, about 51%, to come at least once.
        float weights = gachaTier.Items.Sum(static item => item.Weight), draws = (gachaTier.MinRewards + gachaTier.MaxRewards) * .5f;
        return string.Join('\n', [
            LootDropRates_GuaranteedReward,
            Terms.Fill(LootDropRates_GachaEventPoints, $"{gachaTier.MinResource}-{gachaTier.MaxResource}"),
            Terms.Fill(LootDropRates_GachaItems, Kinds),
            .. gachaTier.Items.Select(item => LineOf(1 - MathF.Pow(1 - item.Weight / weights, draws), item.RewardId)),
        ]);
    }
}

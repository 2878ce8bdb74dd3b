using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>Something that the skipper may wish for.</summary>
[Sheet("DailyQuests")]
public sealed class DailyQuestData
{
    public static readonly SheetColumns<DailyQuestData> Columns = new()
    {
        { "Quest ID", d => ref d.questId, Required },
        { "Level Range", d => ref d.levelRange, Required },
        { "Weight", d => ref d.weight, Required },
        { "Requested Item ID", d => ref d.requestedItemId, Required },
        { "Requested Amount Range", d => ref d.requestItemCount, Required },
        { "Reward 1 ID", d => ref d.rewardLootID, Required },
        { "Reward 1 Amount", d => ref d.rewardItemCount, Required },
        { "Bonus Chance", d => ref d.bonusChance, Required },
        { "Bonus Reward ID", d => ref d.bonusLootID, Required },
        { "Bonus Reward Amount", d => ref d.bonusItemCount, Required },
    };

    public string questId = "";

    /// <summary>For whom it is: the levels that he has won.</summary>
    public RangeI levelRange = new(0, 0);

    /// <summary>How likely it is beside the others.</summary>
    public int weight;

    public string requestedItemId = "";
    public RangeI requestItemCount = new(0, 0);

    // He has always promised this; what he pays is the next step of his list.
    public string rewardLootID = "";
    public int rewardItemCount;
    public float bonusChance;
    public string bonusLootID = "";
    public int bonusItemCount;

    public LootTable? rewardLootTable => LootTable.LootTables.GetValueOrDefault(rewardLootID);

    public LootTable? bonusLootTable => LootTable.LootTables.GetValueOrDefault(bonusLootID);
}

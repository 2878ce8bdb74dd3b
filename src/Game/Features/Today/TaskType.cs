namespace Corvalis.Brambleton;

/// <summary>What a daily task counts. Saved by number.</summary>
public enum TaskType
{
    MergeItem,
    MagicOrbs,
    PlayLevel,
    GetEgg,
    WatchVideo,
    BuyItem,
    Diamond,
    Merge5Item,
}

namespace Corvalis.Brambleton;

/// <summary>What a buff makes better. Saved by name.</summary>
public enum BuffImproveID
{
    None,
    Dragon_Build_Speed,
    Dragon_Move_Speed,
    Dragon_Collection_Speed,
    Dragon_Reduce_Sleep_Time,
    Dragon_Energe_Recovery,
    Dragon_Storage_Capacity,
}

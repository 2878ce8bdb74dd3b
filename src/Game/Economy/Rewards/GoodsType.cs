namespace Corvalis.Brambleton;

/// <summary>What a reward is paid in. Saved by number.</summary>
public enum GoodsType
{
    None,
    Item,
    Emblems,
    Premium,
    Energy,
    Life,
    UnlimitedWork,
    EventObjectData,
    Billing,
    IslandEnergy,
    IslandPower,
    Special_ElfRetrieve = 101,
}

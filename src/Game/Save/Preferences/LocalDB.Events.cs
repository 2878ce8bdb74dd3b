namespace Corvalis.Brambleton;

/// <remarks>Which event and which festival are on.</remarks>
public static partial class LocalDB
{
    [NotBuilt]
    public static EventLevelID curEventLevelId => EventLevelID.Undefine;

    [NotBuilt]
    public static FestivalLevelID curFestivalLevelId => FestivalLevelID.Undefine;
}

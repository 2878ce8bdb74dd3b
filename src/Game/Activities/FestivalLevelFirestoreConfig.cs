namespace Corvalis.Brambleton;

/// <summary>When which festival takes place.</summary>
public static partial class FestivalLevelFirestoreConfig
{
    [NotBuilt]
    public static void RequestFestivalLevelConfigs() { }
}

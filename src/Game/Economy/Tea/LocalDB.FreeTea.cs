namespace Corvalis.Brambleton;

/// <remarks>For a while, island tea costs nothing, by the server's clock.</remarks>
public static partial class LocalDB
{
    const string FreeTeaUntil = "Key_DemonIslandInfiniteEnergyTime";

    /// <summary>Until when, in seconds since 1970.</summary>
    public static long IslandInfiniteEnergyTime => ReadSeconds(FreeTeaUntil);

    public static bool IsInfiniteEnergy => GetInfiniteEnergyLeftSeconds() > 0;

    public static int GetInfiniteEnergyLeftSeconds() => (int)Math.Max(0, IslandInfiniteEnergyTime - GetServerSecTimeNow());

    public static void UpdateDemonIslandInfiniteEnergyTime(long time) => WriteSeconds(FreeTeaUntil, time);
}

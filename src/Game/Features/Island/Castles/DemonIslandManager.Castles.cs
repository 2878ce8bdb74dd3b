using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>When each castle has rested, by the clock on the player's wall: home tells of it.</remarks>
public static partial class DemonIslandManager
{
    static Dictionary<string, DateTime>? s_castles;

    static Dictionary<string, DateTime> IslandCastleWorksheet => s_castles ??=
        Prefs.GetString(Consts.DIM_NextCastleTime) is { Length: > 0 } text ? QVJson.Deserialize<Dictionary<string, DateTime>>(text) ?? [] : [];

    static bool HasRestedCastle
    {
        get
        {
            foreach (var (_, rested) in IslandCastleWorksheet)
                if (rested <= Clock.LocalDate || Globals.IsFromWrongClock(rested)) return true;
            return false;
        }
    }

    /// <summary>Keeps when there is something to be had from a castle again.</summary>
    public static void UpdateCastleTime(string castleName, DateTime nextTime)
    {
        IslandCastleWorksheet[castleName] = nextTime;
        Prefs.SetString(Consts.DIM_NextCastleTime, JsonSerializer.Serialize(IslandCastleWorksheet));
    }

    /// <returns>What the first of its kind brings; null for others.</returns>
    public static RewardItemSystem.RewardGroup? GetCastleUnlockReward(string castleName) => DemonIslandCastleDefinition.GetCastleUnlockReward(castleName);
}

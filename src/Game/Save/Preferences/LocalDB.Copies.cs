namespace Corvalis.Brambleton;

/// <remarks>What follows the player from another machine beside the preferences that both have.</remarks>
public static partial class LocalDB
{
    const string BestPower = "BestPower268", BestCreatures = "ElvesString268", TownMark = "Town";

    /// <summary>By this mark, the copies of this town are told from those of another. Older towns have none, and neither have their copies.</summary>
    public static string Town => Prefs.GetString(TownMark);

    /// <summary>Where nobody has played yet, a town begins. If there was another, the player has just said that he wants a new one, and isn't asked again before the next start.</summary>
    internal static void MarkNewTown()
    {
        if (QVSaveLoad.HasGameData(QVSaveLoad.PLAYER)) return;
        Prefs.SetString(TownMark, $"{Guid.NewGuid():N}");
        TimeInTown.Begin();
        QVSaveLoad.PutOff();
    }

    /// <summary>The creatures that the home camp had when it was strongest, for friends to see.</summary>
    /// <param name="isHome">Elsewhere, nobody can count them.</param>
    public static string UpdateGardenElvesViaPower(bool isHome)
    {
        if (isHome && DrawnObject.TotalDragonPower > Prefs.GetInt(BestPower))
        {
            Prefs.SetInt(BestPower, DrawnObject.TotalDragonPower);
            Prefs.SetString(BestCreatures, Monster.GetGardenElvesString());
        }
        return Prefs.GetString(BestCreatures);
    }

    public static void TakeOver(SaveData_PlayerMetaData there)
    {
        Prefs.SetString(TownMark, there.town);
        if (!string.IsNullOrEmpty(there.gardenElves))
        {
            Prefs.SetString(BestCreatures, there.gardenElves);
            Prefs.SetInt(BestPower, there.homeDragonPower);
        }
        if (there.versionCode <= ErrorNestRemoveVersionCode) SetFlag(ErrorNestRemoveState, false);
        if (there.versionCode <= ErrorWorkerRemoveVersionCode) SetFlag(ErrorWorkerRemoveState, false);
        UpdateDemonIslandInfiniteEnergyTime(there.islandInfiniteEnergyTime);
        Prefs.SetInt("ElfWorkTimes", 0);
        UpdateUserPlayTime(there.playTime);
        Feature.Tell(it => it.OnCopyTaken(there));
    }
}

namespace Corvalis.Brambleton;

/// <summary>Answers what several parts of the island ask.</summary>
public static class UIHelper
{
    const string MagicCraftsman = "DI_Item_MagicCraftsman";

    /// <summary>Whether there is one more craftsman than usual.</summary>
    public static bool HasExWorker => GetExWorkerLeftSeconds > 0;

    public static int GetExWorkerLeftSeconds => (int)Math.Max(0, LocalDB.ExWorkerTime - LocalDB.GetServerSecTimeNow());

    /// <summary>Whether somebody could help while all craftsmen are busy.</summary>
    public static bool IsCanUseBoostWR =>
        Worker.GetIdleWorker() is null && DrawnObject.boostWorkers.Exists(static it => it.GetPrefabName() == MagicCraftsman && it.IsCanWorker());

    /// <returns>None for what is no currency.</returns>
    public static CurrencyID GetCurrencyIDByString(string word) => word.ToLowerInvariant() switch
    {
        "gold" or "golds" or "coin" or "coins" => CurrencyID.Emblems,
        "gem" or "gems" or "crystal" or "crystals" => CurrencyID.Premium,
        "energy" => CurrencyID.Energy,
        "islandenergy" => CurrencyID.IslandEnergy,
        _ => CurrencyID.NONE,
    };

    /// <returns>Whatever suits and is nearest to the middle of the screen. What lies in fog doesn't.</returns>
    public static DrawnObject? FindDrawnObjectByCondition(Func<DrawnObject, bool> suits)
    {
        var middle = CameraManager.Instance.Camera.ToWorld(Screen.Middle);
        return Board.Instance.AllCells
            .Where(cell => cell is { Fogged: false, Occupied: true } && suits(cell.Occupant!))
            .MinBy(cell => Vector2.DistanceSquared(cell.Center, middle))?.Occupant;
    }
}

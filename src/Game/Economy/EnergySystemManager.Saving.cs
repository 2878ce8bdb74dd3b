namespace Corvalis.Brambleton;

/// <remarks>Energy for those who watch an advert or tell a friend.</remarks>
public static partial class EnergySystemManager
{
    /// <summary>Until there are such offers, what was saved of them stays as it is.</summary>
    [NotBuilt]
    public static void OnSave(SaveData_PlayerData record)
    {
        if (ModelPlayerData.localSavePlayerData is not { } saved) return;
        record.m_energyADTimesLeft = saved.m_energyADTimesLeft;
        record.timeOfLastEnergyADWatched = saved.timeOfLastEnergyADWatched;
        record.timeOfLastEnergyFaceBookShared = saved.timeOfLastEnergyFaceBookShared;
    }

    [NotBuilt]
    public static void OnLoad(SaveData_PlayerData record) { }
}

using Google.Protobuf;
using Merge.Proto.SaveCloudProto;

namespace Corvalis.Brambleton;

/// <summary>Takes the garden that the game server has kept. It doesn't speak of everything: what it leaves out goes on as it is here.</summary>
public static class ModelDownLoadAll
{
    /// <summary>Whether the player has asked for it, and hasn't been told that it is lost. Nobody else may change his garden.</summary>
    public static bool IsAwaited { get; set; }

    public static void Load() => ResponseManager.RegisterMode<SaveCloud>(MergeModelConstant.MODEL_DOWNLOADALL, Receive);

    static void Receive(SaveCloud copy)
    {
        if (!IsAwaited) return;
        IsAwaited = false;
        Modal_CloudSaveFound.StopWaiting();
        if (ReadAll(copy) is { } files && QVSaveLoad.TakeOver(files)) return;
        Modal_CloudSaveFound.Event_RetrieveCloudSaveFailed();
    }

    /// <returns>Null unless all of it makes sense, and nothing is missing that has to be there.</returns>
    static Dictionary<string, QVSyncObject>? ReadAll(SaveCloud copy)
    {
        if (copy is not { PlayData: not null, ObjDef: not null, Monsters: not null }) return null;
        Dictionary<string, QVSyncObject> files = [];
        try
        {
            Read(copy.PlayData, SaveData_PlayerData.GetSaveDataObject(), QVSaveLoad.PLAYER);
            Read(copy.ObjDef, SaveData_ObjectDefState.GetSaveDataObject(), QVSaveLoad.OBJECT_STATES);
            Read(copy.Monsters, QVSaveLoad.LoadMonsters(), QVSaveLoad.MONSTERS);
            Read(copy.Tutorial, new SaveData_Tutorial(), QVSaveLoad.TUTORIAL);
            Read(copy.LevelHome, QVSaveLoad.LoadLevelData(Consts.LEVEL_HOME), QVSaveLoad.GetLevelFileName(Consts.LEVEL_HOME));
            Read(copy.LevelHomeStats, QVSaveLoad.LoadLevelStats(Consts.LEVEL_HOME), QVSaveLoad.GetLevelStatsFileName(Consts.LEVEL_HOME));
            Read(copy.HomeStats, QVSaveLoad.LoadHomeStats(), QVSaveLoad.HOME_STATS);
            return files;
        }
        catch (Exception mistake) when (mistake is ArgumentException or InvalidOperationException)
        {
            EngineLog.Notice($"The server's garden makes no sense: {mistake.Message}");
            return null;
        }

        void Read<R>(IMessage? message, R? current, string file) where R : SaveRecord<R>, new()
        {
            if (SyncDataParse.ParseS2C(message, current) is { } record) files[file] = QVSyncObject.Of(record);
        }
    }
}

using System.Text;

namespace Corvalis.Brambleton;

/// <remarks>Files for the back end of the service framework. The game itself sends none there.</remarks>
public static partial class QVSaveLoad
{
    /// <param name="done">Isn't called while there is no account for it.</param>
    public static void CloudSaveToOrrinServer(IEnumerable<string> files, Action<bool>? done)
    {
        if (!QVCloudSaveManager.Instance.CanSave) return;
        QVCloudSaveManager.Instance.SetPending(files);
        CloudSavePendingToOrrinServer(done);
    }

    /// <summary>Sends what waits, and what has come to wait meanwhile.</summary>
    public static void CloudSavePendingToOrrinServer(Action<bool>? done)
    {
        var copies = QVCloudSaveManager.Instance;
        if (!copies.CanSave || GetCloudPendingData() is not { Count: > 0 } data) return;
        copies.SaveToOrrinServer(data, isPartial: true, isSaved =>
        {
            if (isSaved && GetCloudPendingData().Count > 0) CloudSavePendingToOrrinServer(done);
            else done?.Invoke(isSaved);
        });
    }

    /// <summary>What waits, packed. A file that isn't there is an empty one.</summary>
    public static Dictionary<string, string> GetCloudPendingData(params IEnumerable<string> without)
    {
        string[] files = [.. QVCloudSaveManager.Instance.GetPending().Except(without)];
        var saved = Pack(files);
        return files.ToDictionary(static file => file, file => saved.GetValueOrDefault(file) ?? Compress("{}"));
    }

    /// <summary>Saves, and packs all that belongs to the player: his own files, his home, and how he has done in each level.</summary>
    public static Dictionary<string, string> GetGoogleSaveJsonData()
    {
        Game.SaveCurrentSceneAndPlayerData(isLeaving: false);
        return Pack([.. coreFiles, GetLevelFileName(Consts.LEVEL_HOME), GetLevelStatsFileName(Consts.LEVEL_HOME), .. Level_StatsList.Files]);
    }

    /// <summary>Fetches what the publisher's own server has of the player.</summary>
    public static void RequestAllOrrinServerCloudData(Action<bool> done)
    {
        if (QVCloudSaveManager.Instance.isActive) QVCloudSaveManager.Instance.RequestOrrinServerCloudData([.. QVSyncManager.ProtectedFiles, HOME_STATS, OBJECT_STATES, TUTORIAL], done);
    }

    /// <summary>Goes on with files as that server sends them.</summary>
    /// <param name="json">Their packed texts, by their names.</param>
    /// <returns>Whether they make sense, and took over.</returns>
    public static bool ReplaceLocalBinarySaveFilesWithCloudData(string json)
    {
        if (QVJson.TryRead<Dictionary<string, string>>(json) is not { } packed) return false;
        var files = QVCloudSaveManager.SplitMigratedData(packed);
        return QVSyncManager.ProtectedFiles.All(file => files.TryGetValue(file, out var tree) && QVSyncManager.SyncObjectHasData(file, tree)) && TakeOver(files);
    }

    static Dictionary<string, string> Pack(IEnumerable<string> files) =>
        QVSyncManager.Instance?.ReadTexts([.. files.Distinct()]).ToDictionary(static it => it.Key, static it => Compress(Encoding.UTF8.GetString(it.Value))) ?? [];
}

using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>Keeps a copy of the player's files at the back end of the service framework, and asks the publisher's cloud for those of old games.</summary>
public sealed class QVCloudSaveManager
{
    /// <summary>Where older versions have left what they knew.</summary>
    const string OldSyncTime = "last_sync_time", OldPending = "pending_data";

    const float LongestUpload = 5;
    const int Patience = 10;

    /// <summary>Files that are still to be sent.</summary>
    readonly HashSet<string> pendingData = [];

    /// <summary>Gives up an upload that nobody answers.</summary>
    Routine? _guard;

    public enum Result { Success, Fail_NotAuthenticated, Mismatch_Found, Fail_Backend, Apply_Fix_Fail, Fail_Mismatch_Not_Created }

    public readonly record struct SyncInfo(DateTime time, bool didFail);

    public static QVCloudSaveManager Instance { get; private set; } = new();

    public bool isSyncing { get; private set; }
    public SyncInfo? lastSync { get; private set; }
    public SyncInfo? lastSuccessfullSync { get; private set; }

    /// <summary>What the publisher's cloud has sent last, by the names of the files; null if nothing.</summary>
    public IReadOnlyDictionary<string, QVSyncObject>? orrinServerCloudData { get; private set; }

    public bool isReady => GameBackend.AuthenticationModule is { IsAuthenticated: true };

    /// <summary>Whether the player has an account with a name.</summary>
    public bool isActive => LocalDB.loginState == UserLoginState.FB && LocalDB.fbID != "" || LocalDB.loginState == UserLoginState.Google && LocalDB.googleID != "";

    public bool CanSave => isReady && isActive;

    public bool HasPending => pendingData.Count > 0;

    public bool didLastSyncFail => HasPending || lastSync is { didFail: true };

    public void SetPending(IEnumerable<string> files) => pendingData.UnionWith([.. files, QVSaveLoad.PlayerMetaDataFileName]);

    public void ClearPending(IEnumerable<string> files) => pendingData.ExceptWith(files);

    public IReadOnlySet<string> GetPending() => pendingData;

    /// <summary>Looks whether the back end still knows the player.</summary>
    /// <param name="done">Is called however that goes.</param>
    public void Initialize(Action? done = null)
    {
        TakeOverOldFigures();
        if (GameBackend.AuthenticationModule is not { } gate)
        {
            EngineLog.Notice("[CloudSave] Enabling cloud save failed! GameBackend Authentication module is not ready!");
            done?.Invoke();
            return;
        }
        gate.Authenticate(() =>
        {
            if (isActive) gate.IsPlayerActive(End);
            else done?.Invoke();
        });

        void End(bool isKnown, string? reason)
        {
            if (!isKnown) Deactivate();
            done?.Invoke();
        }
    }

    public void Deactivate() => EngineLog.Notice("[CloudSave] Deactivated cloud save");

    /// <summary>Sends files as texts. There is one such journey at a time; one that nobody answers is over after a while.</summary>
    public void SaveToOrrinServer(IReadOnlyDictionary<string, string> data, bool isPartial, Action<bool>? done)
    {
        if (!CanSave || isSyncing)
        {
            done?.Invoke(false);
            return;
        }
        isSyncing = true;
        lastSync = new(Clock.LocalDate, didFail: false);
        _guard = DelayInvoke.DelayDo(() => isSyncing = false, LongestUpload);
        QVCloudHandler.UploadSaveDataToOrrinServer(data, isPartial, result =>
        {
            _guard?.Stop();
            isSyncing = false;
            bool isSaved = result == QVCloudHandler.Result.Success;
            lastSync = new(Clock.LocalDate, !isSaved);
            if (isSaved)
            {
                ClearPending(data.Keys);
                lastSuccessfullSync = lastSync;
            }
            if (result == QVCloudHandler.Result.Fail_DeactivedDevice) Deactivate();
            done?.Invoke(isSaved);
        });
    }

    /// <summary>Ties the copy to a login, and learns whether there is one already.</summary>
    public void Activate(string accessToken, Action<Result, QVCloudSaveMismatch?> done)
    {
        if (!isReady || GameBackend.PersistencyModule is not { } store)
        {
            done(Result.Fail_NotAuthenticated, null);
            return;
        }
        store.SyncDataWithFacebookAuth(accessToken, found =>
        {
            if (!QVCloudHandler.HasRemoteSaveData(found)) done(Result.Success, null);
            else if (QVCloudHandler.CreateMismatchData(found) is { } mismatch) done(Result.Mismatch_Found, mismatch);
            else done(Result.Fail_Mismatch_Not_Created, null);
        }, _ => done(Result.Fail_Backend, null));
    }

    /// <summary>The player has said which garden goes on.</summary>
    /// <returns>Whether it does.</returns>
    public bool ResolveMismatch(QVCloudSaveMismatch mismatch, QVCloudSaveMismatch.Action action)
    {
        if (action == QVCloudSaveMismatch.Action.OverrideRemoteWithLocal) QVSaveLoad.CloudSaveToOrrinServer(QVSaveLoad.GetGoogleSaveJsonData().Keys, null);
        if (action != QVCloudSaveMismatch.Action.LoadFromRemote) return true;
        if (QVCloudHandler.ExtractSaveDataFromRemoteData(mismatch.remoteData) is not { } text) return false;
        bool isTaken = QVSaveLoad.ReplaceLocalBinarySaveFilesWithCloudData(text);
        if (!isTaken) Deactivate();
        return isTaken;
    }

    /// <summary>The game looks away: nobody will hear whether what is on its way arrives.</summary>
    public void OnApplicationPause()
    {
        if (isActive && isSyncing && lastSync is { } latest) lastSync = latest with { didFail = true };
    }

    /// <param name="files">Their names.</param>
    public void RequestOrrinServerCloudData(IEnumerable<string> files, Action<bool> done)
    {
        string id = LocalDB.loginState switch
        {
            UserLoginState.FB => LocalDB.fbID,
            UserLoginState.Apple => LocalDB.appleID,
            UserLoginState.Google => LocalDB.googleID,
            _ => "",
        };
        OrrinCloud.Instance.RequestUserMultiData(id, JsonSerializer.Serialize(files), answer =>
        {
            var reply = answer is null ? null : QVJson.TryRead<JsonObject>(answer);
            bool isThere = $"{reply?["status"]}" == "1" && reply?["data"] is JsonObject;
            if (isThere) orrinServerCloudData = SplitMigratedData(reply!["data"]!.AsObject().ToDictionary(static it => it.Key, static it => $"{it.Value}"));
            done(isThere);
        }, Patience);
    }

    public void ClearOrrinServerRequestedCloudData() => orrinServerCloudData = null;

    /// <summary>Files as others send them: packed texts, or the compact form of old games. What can't be read is left out.</summary>
    public static Dictionary<string, QVSyncObject> SplitMigratedData(IReadOnlyDictionary<string, string> files)
    {
        Dictionary<string, QVSyncObject> trees = [];
        Dictionary<string, byte[]> old = [];
        foreach (var (file, text) in files)
        {
            byte[] bytes = new byte[text.Length];
            if (!Convert.TryFromBase64String(text, bytes, out int length) || length == 0) continue;
            bytes = bytes[..length];
            if (!QVSaveLoad.IsGZipped(bytes)) old[file] = bytes;
            else if (QVSaveLoad.Decompress(bytes) is { } json && TryConvertFromJson(json) is { IsEmpty: false } tree) trees[file] = tree;
        }
        foreach (var (file, tree) in QVSaveLoad.DeserializeSaveDataIntoSyncObjects(old)) trees.TryAdd(file, tree);
        return trees;
    }

    /// <summary>They count once: what waited then has been sent since, or waits again.</summary>
    void TakeOverOldFigures()
    {
        if (QVServices.GetDB() is { } kept && kept.HasKey(OldSyncTime))
        {
            long ticks = Math.Clamp(kept.GetLong(OldSyncTime), 0, DateTime.MaxValue.AddDays(-1).ToFileTimeUtc());
            lastSuccessfullSync = new(DateTime.FromFileTime(ticks), didFail: false);
            kept.Remove(OldSyncTime);
        }
        if (QVJson.TryRead<HashSet<string>>(Prefs.GetString(OldPending, "[]")) is { } files) pendingData.UnionWith(files);
        Prefs.DeleteKey(OldPending);
    }

    static QVSyncObject? TryConvertFromJson(string json)
    {
        try
        {
            return QVSyncObject.ReadFromIntKeyJson(Encoding.UTF8.GetBytes(json));
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

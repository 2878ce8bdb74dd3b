using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>What lies at the back end of the service framework for a player, and what that says when it refuses.</summary>
public static class QVCloudHandler
{
    public const string SAVE_DATA_KEY = "save_data", SAVE_METADATA_KEY = "save_metadata";

    /// <summary>Without all of these there is no copy.</summary>
    public static readonly IReadOnlyList<string> requiredRemoteDataKeys = [SAVE_DATA_KEY, SAVE_METADATA_KEY];

    public enum Result { Success, Fail_BackendException, Fail_DeactivedDevice, Fail_Serialization, Fail_NoRemoteData, Fail_MissingFiles, Fail_IO }

    public static bool HasRemoteSaveData(IReadOnlyDictionary<string, string>? data) => data is not null && requiredRemoteDataKeys.All(data.ContainsKey);

    public static string? ExtractSaveDataFromRemoteData(IReadOnlyDictionary<string, string> data) => data.GetValueOrDefault(SAVE_DATA_KEY);

    /// <param name="isPartial">What isn't named stays there as it is.</param>
    public static void UploadSaveDataToOrrinServer(IReadOnlyDictionary<string, string> data, bool isPartial, Action<Result> done)
    {
        if (GameBackend.PersistencyModule is not { } store)
        {
            done(Result.Fail_BackendException);
            return;
        }
        string text = JsonSerializer.Serialize(data);
        if (isPartial) store.SetDataPartially(SAVE_DATA_KEY, text, Succeed, Fail);
        else store.SetData(SAVE_DATA_KEY, text, Succeed, Fail);

        void Succeed() => done(Result.Success);

        void Fail(GameBackendServiceException reason)
        {
            EngineLog.Notice($"[CloudSave] Exception while setting data to backend: {reason.Message}");
            done(ShouldDeactivatePlayer(reason) ? Result.Fail_DeactivedDevice : Result.Fail_BackendException);
        }
    }

    /// <summary>Whether the back end doesn't know this player any more, so that asking again is of no use.</summary>
    public static bool ShouldDeactivatePlayer(GameBackendServiceException reason) =>
        BackendResponse.TypeOf(reason) is "ERROR_GAME_DATA_NOT_FOUND" or "ERROR_INVALID_PLAYER_ID" or "ERROR_PLAYER_NOT_FOUND";

    /// <returns>Null if nobody can say how far the garden there is.</returns>
    public static QVCloudSaveMismatch? CreateMismatchData(IReadOnlyDictionary<string, string> data) =>
        data.TryGetValue(SAVE_METADATA_KEY, out var description) && QVJson.TryRead<QVSaveMetaData>(description) is { } remote ? new(new(), remote, data) : null;

    /// <summary>How the back end words a refusal.</summary>
    public sealed record BackendResponse(BackendResponse.Result? result)
    {
        public sealed record Result(string? status, string? type);

        /// <returns>Null if it has given no reason.</returns>
        public static string? TypeOf(GameBackendServiceException reason) =>
            reason.RawAsJSON is { Length: > 0 } text ? QVJson.TryRead<BackendResponse>(text)?.result?.type : null;
    }
}

namespace Corvalis.Brambleton;

/// <summary>A copy at the back end, beside the game here.</summary>
/// <param name="remoteData">All that lies there, under its keys.</param>
public sealed record QVCloudSaveMismatch(QVSaveMetaData localMetadata, QVSaveMetaData remoteMetadata, IReadOnlyDictionary<string, string> remoteData)
{
    public enum Action { LoadFromRemote, OverrideRemoteWithLocal, KeepLocalAndDisconnect }
}

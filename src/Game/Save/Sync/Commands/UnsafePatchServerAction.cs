namespace Corvalis.Brambleton;

/// <summary>As a patch, for files that other games may write, too.</summary>
public sealed class UnsafePatchServerAction(params QVKeyValuePair[] data) : FileServerAction(SyncCommandType.unsafe_patch, data);

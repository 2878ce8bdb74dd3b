namespace Corvalis.Brambleton;

/// <summary>Each file is to take over what its text names, and keeps the rest.</summary>
public sealed class PatchServerAction(params QVKeyValuePair[] data) : FileServerAction(SyncCommandType.patch, data);

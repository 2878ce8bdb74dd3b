namespace Corvalis.Brambleton;

/// <summary>The files are to go.</summary>
public sealed class ClearFileServerAction(params QVKeyValuePair[] data) : FileServerAction(SyncCommandType.clear_file, data);

namespace Corvalis.Brambleton;

/// <summary>Each file is to hold its text and nothing else.</summary>
public sealed class SaveServerAction(params QVKeyValuePair[] data) : FileServerAction(SyncCommandType.save, data);

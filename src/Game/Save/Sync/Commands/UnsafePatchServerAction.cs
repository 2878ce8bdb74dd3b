namespace Corvalis.Brambleton;

/// <summary>As a patch. The store makes no difference between them.</summary>
public sealed class UnsafePatchServerAction(params QVKeyValuePair[] data) : FileServerAction(SyncCommandType.unsafe_patch, data);

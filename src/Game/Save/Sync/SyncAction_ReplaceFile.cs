/*
 * Writes a file anew from a record or a tree, of which it keeps only the export method. HasData is
 * settled at construction, but the export runs in ToCommand and writes what it finds then.
 */
namespace Corvalis.Brambleton;

/// <summary>The file is to hold this and nothing else.</summary>
public sealed class SyncAction_ReplaceFile : SyncAction
{
    readonly Action<JsonBuffer> _export;

    public SyncAction_ReplaceFile(string file, SaveRecord record) : base(file) => (_export, HasData) = (record.Export, record.HasData);

    public SyncAction_ReplaceFile(string file, QVSyncObject tree) : base(file) => (_export, HasData) = (tree.Export, QVSyncManager.SyncObjectHasData(file, tree));

    public override bool HasData { get; }

    public override ISyncCommand ToCommand() => new SaveServerAction(new QVKeyValuePair(File, JsonBuffer.Of(_export)));
}

/*
 * Turns a command into one SaveCommit: Add fills it, going down into sequences, and Patch makes
 * whole files out of partial ones. Only a commit filled without a refusal goes on to Save.
 * Otherwise the commit is disposed here, and the command is left to the caller.
 */
namespace Corvalis.Brambleton;

/// <remarks>Whatever a command says reaches the disk in one piece, together with the preferences that wait.</remarks>
public sealed partial class QVSyncManagerSQLite
{
    protected override ErrorStatus? ExecuteSyncCommand(ISyncCommand command)
    {
        var commit = new SaveCommit();
        var refusal = Add(command, commit);
        if (refusal is null) Save(commit);
        else commit.Dispose();
        return refusal;
    }

    /// <summary>
    /// Empty commands are caught before the general cases. A sequence is added lazily and stops at
    /// its first refusal: if the second of three items is refused, the third isn't looked at.
    /// </summary>
    ErrorStatus? Add(ISyncCommand command, SaveCommit commit) => command switch
    {
        SaveServerAction { Data.Count: 0 } => new("SAVE_INVALID", "save command has an empty payload"),
        ClearFileServerAction { Data.Count: 0 } => new("CLEARFILE_INVALID", "clear file command has an empty payload"),
        SequenceServerAction { Items.Count: 0 } => new("SEQUENCE_INVALID", "sequence command has an empty payload"),
        SaveServerAction save => ForEach(save, (file, text) => commit.Put(file, text!)),
        ClearFileServerAction clear => ForEach(clear, (file, _) => commit.Delete(file)),
        PatchServerAction or UnsafePatchServerAction => ForEach((FileServerAction)command, (file, text) => Patch(file, text!, commit)),
        SequenceServerAction sequence => sequence.Items.Select(item => Add(item, commit)).FirstOrDefault(refusal => refusal is not null),
        _ => new("UNHANDLED_ACTION", $"unhandled server action: {command.ActionID}"),
    };

    static ErrorStatus? ForEach(FileServerAction command, Action<string, JsonBuffer?> change)
    {
        foreach (var (file, text) in command.Data) change(file, text);
        return null;
    }

    /// <summary>The store only knows whole files.</summary>
    void Patch(string file, JsonBuffer patch, SaveCommit commit)
    {
        using var names = patch;
        // What this commit already holds comes before the store, so a second patch of a file in
        // one sequence builds on the first.
        var tree = (commit.TryRead(file, out var changed) ? changed : _store.Read(file)) ?? new();
        tree.ApplyPatch(QVSyncObject.ReadFromIntKeyJson(names.Written));
        commit.Put(file, JsonBuffer.Of(tree.Export));
    }
}

/*
 * Pairs an action's id with its files; disposing it disposes the texts, passing over files that
 * have none.
 */
namespace Corvalis.Brambleton;

/// <summary>Does the same with some files.</summary>
public abstract class FileServerAction(SyncCommandType actionID, QVKeyValuePair[] data) : ISyncCommand
{
    public SyncCommandType ActionID => actionID;

    public IReadOnlyList<QVKeyValuePair> Data => data;

    public void Dispose()
    {
        foreach (var (_, text) in data) text?.Dispose();
    }
}

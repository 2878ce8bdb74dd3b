namespace Corvalis.Brambleton;

/// <summary>Commands that belong together: the store follows all of them in their order, or none.</summary>
public sealed class SequenceServerAction(IReadOnlyList<ISyncCommand> items) : ISyncCommand
{
    public SyncCommandType ActionID => SyncCommandType.sequence;

    public IReadOnlyList<ISyncCommand> Items => items;

    public void Dispose()
    {
        foreach (var item in items) item.Dispose();
    }
}

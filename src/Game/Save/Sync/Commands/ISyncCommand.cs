namespace Corvalis.Brambleton;

/// <summary>Something that the store is told to do. Dispose it if the store doesn't: it holds lent memory.</summary>
public interface ISyncCommand : IDisposable
{
    SyncCommandType ActionID { get; }
}

namespace Corvalis.Brambleton;

/// <summary>What becomes of one saved file.</summary>
public abstract class SyncAction(string file)
{
    public string File => file;

    /// <summary>Whether anything is left in the file afterwards.</summary>
    public abstract bool HasData { get; }

    /// <summary>Writes the texts at once, so the records may change afterwards.</summary>
    public abstract ISyncCommand ToCommand();
}

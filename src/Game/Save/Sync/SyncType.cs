namespace Corvalis.Brambleton;

/// <summary>Whether a save may take its time.</summary>
public enum SyncType
{
    /// <summary>The game goes on when all of it is on the disk.</summary>
    Synchronous = 2,

    /// <summary>The game goes on at once, and the next load finds the new state all the same.</summary>
    Asynchronous = 3,
}

namespace Corvalis.Brambleton;

/// <summary>What the store can be told to do.</summary>
public enum SyncCommandType
{
    Undefined,

    /// <summary>Replace whole files.</summary>
    save,

    /// <summary>Change a part of files.</summary>
    patch,
    unsafe_patch,
    clear_file,

    /// <summary>Follow several commands in their order.</summary>
    sequence,
}

namespace Corvalis.Brambleton.Desktop;

/// <summary>Where the player's data lies: in the folder that he names, or else where the system keeps such things.</summary>
sealed class PlayerFolder : IDisposable
{
    readonly bool _isTemporary;

    PlayerFolder(string path, bool isTemporary = false) => (Path, _isTemporary) = (path, isTemporary);

    public string Path { get; }

    /// <param name="named">Null for the usual place.</param>
    /// <exception cref="SaveStoreException">There can't be such a folder.</exception>
    public static PlayerFolder Open(string? named)
    {
        const Environment.SpecialFolder Usual = Environment.SpecialFolder.LocalApplicationData;

        string path = named ?? System.IO.Path.Combine(Environment.GetFolderPath(Usual, Environment.SpecialFolderOption.DoNotVerify), "Brambleton");
        try
        {
            return new(Directory.CreateDirectory(path).FullName);
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            throw new SaveStoreException(StoreTrouble.NotWritable, path, trouble);
        }
    }

    /// <summary>An empty one, which goes when the game ends.</summary>
    public static PlayerFolder OpenTemporary() => new(Directory.CreateTempSubdirectory("brambleton-").FullName, isTemporary: true);

    public void Dispose()
    {
        if (_isTemporary) Directory.Delete(Path, recursive: true);
    }
}

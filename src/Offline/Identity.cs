namespace Corvalis.Brambleton.Offline;

/// <summary>Who the player is in this world, and which game he plays.</summary>
sealed class Identity(string folder)
{
    public const string AppId = "brambleton";

    const string VersionCode = "1000";
    const string VersionName = "1.0.0";

    string? _account;

    /// <summary>Made once, by chance.</summary>
    public string Account => _account ??= ReadOrMake();

    string File => Path.Combine(folder, "account.txt");

    public string ConfigOf(int id) => id switch
    {
        VantorSdk.CONFIG_KEY_APP_ID => AppId,
        VantorSdk.CONFIG_KEY_VERSION_CODE => VersionCode,
        VantorSdk.CONFIG_KEY_VERSION_NAME => VersionName,
        VantorSdk.CONFIG_KEY_UUID => Account,
        _ => "",
    };

    /// <summary>For the rest of this run the player is a stranger, of whom nothing is written down.</summary>
    public void Forget()
    {
        System.IO.File.Delete(File);
        _account = Guid.NewGuid().ToString();
    }

    string ReadOrMake()
    {
        string made = Guid.NewGuid().ToString();
        try
        {
            if (System.IO.File.Exists(File) && Guid.TryParse(System.IO.File.ReadAllText(File), out var known)) return known.ToString();
            WholeFile.Write(File, made, isPrecious: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"Who the player is will be forgotten after this run: {e.Message}");
        }
        return made;
    }
}

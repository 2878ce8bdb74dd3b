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

    public void Renew()
    {
        System.IO.File.Delete(File);
        _account = null;
    }

    string ReadOrMake()
    {
        if (System.IO.File.Exists(File) && Guid.TryParse(System.IO.File.ReadAllText(File), out var known)) return known.ToString();
        string made = Guid.NewGuid().ToString();
        try
        {
            WholeFile.Write(File, made);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"Who the player is will be forgotten after this run: {e.Message}");
        }
        return made;
    }
}

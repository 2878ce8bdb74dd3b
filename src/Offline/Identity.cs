namespace Corvalis.Brambleton.Offline;

/// <summary>Who the player is in this world, and which game he plays. Logged in, he has an account that other machines know, too.</summary>
sealed class Identity(string folder)
{
    public const string AppId = "brambleton";

    const string VersionCode = "1000";
    const string VersionName = "1.0.0";

    string? _device;
    string? _login;
    string? _account;

    /// <summary>This machine. Made once, by chance.</summary>
    public string Device => _device ??= ReadOrMake();

    /// <summary>Whose documents are open.</summary>
    public string Account => _account ?? Device;

    public bool HasName => _account is not null;

    /// <summary>With whom the player is logged in; empty if he isn't.</summary>
    public string Login => _login ??= File.Exists(LoginFile) ? File.ReadAllText(LoginFile) : "";

    string DeviceFile => Path.Combine(folder, "account.txt");

    string LoginFile => Path.Combine(folder, "login.txt");

    public string ConfigOf(int id) => id switch
    {
        VantorSdk.CONFIG_KEY_APP_ID => AppId,
        VantorSdk.CONFIG_KEY_VERSION_CODE => VersionCode,
        VantorSdk.CONFIG_KEY_VERSION_NAME => VersionName,
        VantorSdk.CONFIG_KEY_UUID => Device,
        _ => "",
    };

    /// <returns>Whether it is written down. If it isn't, nothing has changed.</returns>
    public bool LogIn(string provider)
    {
        if (provider == Login) return true;
        try
        {
            if (provider != "") WholeFile.Write(LoginFile, provider, isPrecious: true);
            else File.Delete(LoginFile);
            _login = provider;
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The login can't be written down: {e.GetType().Name}");
            return false;
        }
    }

    public bool LogOut() => LogIn("");

    /// <param name="provider">Empty for the account without a name that each machine has.</param>
    public void Open(string provider) => _account = provider == "" ? null : provider;

    /// <summary>For the rest of this run the player is a stranger, of whom nothing is written down.</summary>
    public void Forget()
    {
        LogOut();
        if (File.Exists(DeviceFile)) File.Delete(DeviceFile);
        (_device, _account) = (Guid.NewGuid().ToString(), null);
    }

    string ReadOrMake()
    {
        string made = Guid.NewGuid().ToString();
        try
        {
            if (File.Exists(DeviceFile) && Guid.TryParse(File.ReadAllText(DeviceFile), out var known)) return known.ToString();
            WholeFile.Write(DeviceFile, made, isPrecious: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"Who the player is will be forgotten after this run: {e.GetType().Name}");
        }
        return made;
    }
}

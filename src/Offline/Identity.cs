namespace Corvalis.Brambleton.Offline;

/// <summary>Who the player is in this world, and which game he plays. Logged in, he has an account that other machines know, too.</summary>
/// <param name="folder">Where this machine keeps him.</param>
/// <param name="sharedFolder">Where accounts with a name lie.</param>
sealed class Identity(string folder, string sharedFolder)
{
    public const string AppId = "brambleton", Google = "google", Facebook = "facebook";

    /// <summary>Stands in the file of somebody who has logged out.</summary>
    const string Nobody = "nobody";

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

    /// <summary>The files of this machine begin with this. No other one writes them.</summary>
    public string Mark => Device[..8];

    /// <summary>With whom the player is logged in; empty if he isn't.</summary>
    public string Login => _login ??= Read(LoginFile) is var known && known is Google or Facebook ? known : known == Nobody ? "" : FindLogin();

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
        if (provider == Login && (provider == "" || provider == Read(LoginFile))) return true;
        try
        {
            WholeFile.Write(LoginFile, provider == "" ? Nobody : provider, isPrecious: true);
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

    /// <summary>Whether nothing may be written down of him any more.</summary>
    public bool IsForgotten { get; private set; }

    /// <summary>What is written down. Somebody else may have files of the same name.</summary>
    public IEnumerable<string> Files =>
        ((string[])[Guid.TryParse(Read(DeviceFile), out _) ? DeviceFile : "", Read(LoginFile) is Google or Facebook or Nobody ? LoginFile : ""]).Where(static file => file != "");

    /// <summary>For the rest of this run the player is a stranger, of whom nothing is written down.</summary>
    public void Forget() => (_device, _login, _account, IsForgotten) = (Guid.NewGuid().ToString(), "", null, true);

    /// <summary>Somebody new plays.</summary>
    public void Renew() => (_device, _login, _account) = (null, null, null);

    static string Read(string file) => File.Exists(file) ? File.ReadAllText(file) : "";

    /// <summary>If nobody has written it down, or that can't be read, his town knows it. If that is gone, too, it is the account that was used last.</summary>
    string FindLogin() => LocalDB.loginState switch
    {
        UserLoginState.Google => Google,
        UserLoginState.FB => Facebook,
        UserLoginState.None when Latest([.. OwnAccounts, Path.Combine(folder, Device)]) is { } account && account != Device => account,
        _ => "",
    };

    /// <summary>Accounts with a name that were used here, also those that can't be reached. In a shared folder, others have theirs, too.</summary>
    public IEnumerable<string> OwnAccounts =>
        from it in ((string Name, UserLoginState Login)[])[(Google, UserLoginState.Google), (Facebook, UserLoginState.FB)]
        let account = Path.Combine(sharedFolder, it.Name)
        where QVSaveLoad.HasUsed(it.Login) || Directory.Exists(account) && (sharedFolder == folder || Directory.EnumerateFiles(account, $"{Mark}-*").Any())
        select account;

    /// <returns>The name of the folder in which something has changed last; null if there is none.</returns>
    static string? Latest(IEnumerable<string> folders) => Path.GetFileName(folders.Where(Directory.Exists).MaxBy(Directory.GetLastWriteTimeUtc));

    string ReadOrMake()
    {
        string made = Guid.NewGuid().ToString();
        try
        {
            if (Guid.TryParse(Read(DeviceFile), out var known)) return known.ToString();
            if (Directory.Exists(folder) && Latest(Directory.GetDirectories(folder).Where(static it => Guid.TryParse(Path.GetFileName(it), out _))) is { } before) made = before;
            WholeFile.Write(DeviceFile, made, isPrecious: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"Who the player is will be forgotten after this run: {e.GetType().Name}");
        }
        return made;
    }
}

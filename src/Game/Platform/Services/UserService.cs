/*
 * Settles the player's ID in OnStart, which takes the stored one or makes and saves 32 random hex
 * digits. Until then the getters give "" and false.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;

namespace Corvalis.Module.Services.User;

/// <summary>Gives the player a name made of chance, once for all runs.</summary>
public sealed class UserService : IUserService, IService
{
    public const string PERSISTENCY__USER_ID_KEY = "userService_UserId";

    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService dataStoreProvider = null!;

    string userID = "";
    bool firstInstallFlag;

    public string GetUserID() => userID;

    public bool IsFirstInstall() => firstInstallFlag;

    public void OnStart()
    {
        // Asked before SetString below creates the key. A key that holds an empty text gets a new
        // ID but doesn't count as a first install.
        firstInstallFlag = !dataStoreProvider.HasKey(PERSISTENCY__USER_ID_KEY);
        userID = dataStoreProvider.GetString(PERSISTENCY__USER_ID_KEY);
        if (userID != "") return;
        userID = Guid.NewGuid().ToString("N");
        dataStoreProvider.SetString(PERSISTENCY__USER_ID_KEY, userID, flush: true);
    }
}

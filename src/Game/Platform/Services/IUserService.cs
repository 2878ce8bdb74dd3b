namespace Corvalis.Module.Services.User;

/// <summary>Knows who plays on this device.</summary>
public interface IUserService
{
    string GetUserID();

    /// <summary>What adverts would know the player by: nothing.</summary>
    string GetIDFA() => "";

    /// <summary>Whether nobody has played here before this run.</summary>
    bool IsFirstInstall();

    /// <summary>The same on every device: none is told from another by its parts.</summary>
    string GetDeviceID() => "DESKTOP-GET-DEVICEID";
}

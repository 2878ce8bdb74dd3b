namespace Corvalis.Module.Core.App;

/// <summary>Which game the services are for.</summary>
/// <param name="OnDeleteDataFromDeviceCallback">Deletes all that is known of the player.</param>
public sealed record QVAppConfig(string QVAppID, Action OnDeleteDataFromDeviceCallback);

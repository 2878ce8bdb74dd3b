namespace Corvalis.Module.Services.User;

/// <summary>Keeps by which names the player is known elsewhere. Each is given once.</summary>
public interface IIDService
{
    string? GetQVDeviceID();

    /// <param name="kind">Such as "facebook_id".</param>
    string? GetID(string kind);

    /// <returns>False if there is one already; it stays.</returns>
    bool AssignID(string kind, string id);
}

/*
 * Maps each kind of ID to one ID, read from a JSON text in OnStart and written back whole after
 * each assignment. Before OnStart, lookups give null and assignments are refused.
 */
using System.Text.Json;
using Corvalis.Brambleton;
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;

namespace Corvalis.Module.Services.User;

/// <summary>Keeps them all in one text.</summary>
public sealed class IDService : IIDService, IService
{
    const string Key = "sttg/id/idmap";
    const string Device = "qvdevice_id";

    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService persistencyService = null!;

    Dictionary<string, string>? idMap;

    public string? GetQVDeviceID() => GetID(Device);

    public string? GetID(string kind) => idMap?.GetValueOrDefault(kind);

    public bool AssignID(string kind, string id)
    {
        // An empty ID counts as none and may be replaced.
        if (idMap is null || !string.IsNullOrEmpty(GetID(kind))) return false;
        idMap[kind] = id;
        persistencyService.SetString(Key, JsonSerializer.Serialize(idMap), flush: true);
        return true;
    }

    public void OnStart()
    {
        idMap = QVJson.TryRead<Dictionary<string, string>>(persistencyService.GetString(Key, "{}")) ?? [];
        // Makes a new ID only in a run that finds none stored; otherwise AssignID returns false
        // and the old one stays.
        AssignID(Device, Guid.NewGuid().ToString("N"));
    }
}

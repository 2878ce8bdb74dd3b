using Corvalis.Module.Services.Database;

namespace Corvalis.Brambleton;

/// <summary>Where the services of the framework are found.</summary>
public static partial class QVServices
{
    static IPersistencyService _db = new PersistencyService();

    public static IPersistencyService GetDB() => _db;
}

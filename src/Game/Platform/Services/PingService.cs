/*
 * Stores the time of installation when the user service reports a first install, and leaves it
 * alone in later runs.
 */
using Corvalis.Module.Core;
using Corvalis.Module.Services.Database;
using Corvalis.Module.Services.User;

namespace Corvalis.Brambleton;

/// <summary>Writes it down in the first run.</summary>
public sealed class PingService : IPingService, IService
{
    [ServiceDependency(typeof(IUserService))]
    readonly IUserService _user = null!;

    [ServiceDependency(typeof(IPersistencyService))]
    readonly IPersistencyService _persistency = null!;

    public void OnStart()
    {
        // Kept as ticks of local time, not of UTC; a reader must compare like with like.
        if (_user.IsFirstInstall()) _persistency.SetLong("ping_install_timestamp", Clock.LocalDate.Ticks);
    }
}

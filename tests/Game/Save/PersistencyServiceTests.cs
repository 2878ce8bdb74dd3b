/*
 * Writes values through a PersistencyService, carries the changed preferences into a new start and
 * reads them with a second service. On the way it checks whom the Broadcaster tells of a change.
 */
using Corvalis.Module.Services.Database;

namespace Corvalis.Brambleton.Tests;

public class PersistencyServiceTests
{
    [Fact]
    public void TheServicesKnowTheirOwnValuesAfterARestart()
    {
        FreshStatics.Restore();
        var service = new PersistencyService();
        var heard = new List<object>();
        service.Broadcaster.AddListener("last login", Hear);
        // Added twice, Hear is still called once: heard ends with a single 5_000_000_000.
        service.Broadcaster.AddListener("last login", Hear);
        // Set past the service, so GetKeys must not list it.
        Prefs.SetInt("AdRemoved", 1);
        service.SetBool("asleep", true);
        service.SetLong("last login", 5_000_000_000);
        service.SetInt("asked", 3);
        service.Remove("asked");
        service.Broadcaster.RemoveListener("last login", Hear);
        service.SetLong("last login", 6_000_000_000);

        // A change without a value is a removed key, so it is left out.
        Prefs.Load(Prefs.TakeChanges().Where(it => it.Value is not null).ToDictionary(it => it.Key, it => it.Value!));
        var later = new PersistencyService();
        Assert.Equal(["asleep", "last login"], later.GetKeys());
        Assert.Equal((true, 6_000_000_000), (later.GetBool("asleep"), later.GetLong("last login")));
        Assert.Equal([5_000_000_000], heard);

        void Hear(string key, object value) => heard.Add(value);
    }
}

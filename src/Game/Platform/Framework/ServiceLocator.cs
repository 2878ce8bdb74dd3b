using System.Reflection;
using static Corvalis.Module.Core.EnumServiceStatus;

namespace Corvalis.Module.Core;

/// <summary>Starts services one after the other, and finds them by their interface.</summary>
public sealed class ServiceLocator
{
    readonly OrderedDictionary<Type, IService> serviceDict = [];
    readonly Dictionary<IService, EnumServiceStatus> _status = [];

    public static ServiceLocator Instance { get; private set; } = new();

    /// <summary>Whether the first ones run.</summary>
    public bool isBooted { get; private set; }

    /// <summary>A service finds those before it. If one fails, those after it don't start.</summary>
    public void LoadServices(params ReadOnlySpan<(Type Interface, IService Service)> batch)
    {
        foreach (var (type, service) in batch) BootService(type, service);
        isBooted = true;
    }

    /// <returns>False if there is one already; it stays.</returns>
    public bool BootService(Type serviceType, IService service)
    {
        if (HasService(serviceType)) return false;
        _status[service] = AWAKING;
        ResolveDependencies(service);
        service.OnAwake();
        _status[service] = STARTING;
        service.OnStart();
        _status[service] = STARTED;
        serviceDict[serviceType] = service;
        return true;
    }

    /// <returns>Null if there is none, which is an error.</returns>
    public IService? GetService(Type serviceType)
    {
        if (serviceDict.TryGetValue(serviceType, out var service)) return service;
        EngineLog.Error($"i_serviceType name:{serviceType.FullName}");
        return null;
    }

    public T? GetService<T>() where T : class => (T?)GetService(typeof(T));

    public bool HasService(Type serviceType) => serviceDict.ContainsKey(serviceType);

    public bool HasService<T>() => HasService(typeof(T));

    public bool IsServiceStarted(Type serviceType) => GetServiceStatus(serviceType) == STARTED;

    public EnumServiceStatus GetServiceStatus(Type serviceType) =>
        serviceDict.TryGetValue(serviceType, out var service) ? _status[service] : NOT_STARTED;

    /// <summary>Ends all services. They can still be found.</summary>
    public void Destroy()
    {
        foreach (var service in serviceDict.Values)
        {
            _status[service] = DESTROYING;
            service.OnDestroy();
            _status[service] = DESTROYED;
        }
        isBooted = false;
    }

    void ResolveDependencies(IService service)
    {
        foreach (var field in service.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (field.GetCustomAttribute<ServiceDependencyAttribute>()?.Dependency is { } needed)
                field.SetValue(service, GetService(needed) ?? throw new QVException(
                    QVCoreErrors.SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND, service.GetType(), needed.FullName!));
    }
}

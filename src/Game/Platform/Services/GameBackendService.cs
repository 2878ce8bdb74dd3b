using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Lets the player in at once, since nobody is there to ask.</summary>
public sealed class GameBackendService : IGameBackendService, IService
{
    readonly OrderedDictionary<Type, IService> gbsModuleMap = [];

    public bool IsAuthenticated => GetModule<AuthenticationGBSModule>()?.IsAuthenticated ?? false;

    public void AddModule<T>() where T : IService, new()
    {
        if (gbsModuleMap.ContainsKey(typeof(T))) return;
        var module = new T();
        module.OnAwake();
        module.OnStart();
        gbsModuleMap[typeof(T)] = module;
    }

    public T? GetModule<T>() where T : class, IService => gbsModuleMap.GetValueOrDefault(typeof(T)) as T;

    public void RemoveModule<T>() where T : IService => gbsModuleMap.Remove(typeof(T));

    public void OnStart()
    {
        AddModule<AuthenticationGBSModule>();
        AddModule<CommonGBSModule>();
        GetModule<AuthenticationGBSModule>()!.Authenticate();
    }

    public void OnDestroy()
    {
        foreach (var module in gbsModuleMap.Values) module.OnDestroy();
        gbsModuleMap.Clear();
    }
}

/*
 * Holds the back end's modules, one for each exact type, and runs their life cycle. OnAwake
 * registers this service with GameBackend, through which modules find each other, so it has to
 * come before OnStart fills the map and logs in. OnDestroy ends the modules and empties the map.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Lets the player in at once, since nobody is there to ask.</summary>
public sealed class GameBackendService : IGameBackendService, IService
{
    readonly OrderedDictionary<Type, AbstractGameBackendServiceModule> gbsModuleMap = [];

    public bool IsAuthenticated => GetModule<AuthenticationGBSModule>()?.IsAuthenticated ?? false;

    public void AddModule<T>() where T : AbstractGameBackendServiceModule, new() => AddModule(typeof(T));

    public T? GetModule<T>() where T : AbstractGameBackendServiceModule => gbsModuleMap.GetValueOrDefault(typeof(T)) as T;

    public void RemoveModule<T>() where T : AbstractGameBackendServiceModule => gbsModuleMap.Remove(typeof(T));

    public void OnAwake() => GameBackend.Init(this);

    public void OnStart()
    {
        AddModule<AuthenticationGBSModule>();
        AddModule<CommonGBSModule>();
        // The list may name the two modules added above; AddModule skips a type it already has.
        foreach (var type in Context.GetInstance().GetData<Type[]>("ctx/gamebackend", "enabledModules") ?? []) AddModule(type);
        // Comes last, so whoever hears the success event finds the other modules in place.
        GetModule<AuthenticationGBSModule>()!.Authenticate();
    }

    public void OnDestroy()
    {
        foreach (var module in gbsModuleMap.Values) module.OnDestroy();
        gbsModuleMap.Clear();
    }

    void AddModule(Type type)
    {
        if (gbsModuleMap.ContainsKey(type) || Activator.CreateInstance(type) is not AbstractGameBackendServiceModule module) return;
        module.OnAwake();
        module.OnStart();
        // Entered only after both callbacks, so GetModule can't find a module that is still
        // starting.
        gbsModuleMap[type] = module;
    }
}

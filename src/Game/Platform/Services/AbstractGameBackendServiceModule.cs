using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>A group of requests to the back end. It starts and ends with the service.</summary>
public abstract class AbstractGameBackendServiceModule : IService
{
    public EnumModuleStatus Status { get; private set; }

    public virtual void OnAwake() => Status = EnumModuleStatus.AWAKE;

    public virtual void OnStart() => Status = EnumModuleStatus.STARTED;

    public virtual void OnDestroy() => Status = EnumModuleStatus.DESTROYED;
}

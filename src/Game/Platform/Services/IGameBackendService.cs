using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>The way to a hosted back end. Each group of its requests is a module.</summary>
public interface IGameBackendService
{
    bool IsAuthenticated { get; }

    bool IsAvailable => GameBackendServiceUtils.IsAvailable;

    /// <summary>Starts a module, unless there is one of its type.</summary>
    void AddModule<T>() where T : AbstractGameBackendServiceModule, new();

    T? GetModule<T>() where T : AbstractGameBackendServiceModule;

    void RemoveModule<T>() where T : AbstractGameBackendServiceModule;
}

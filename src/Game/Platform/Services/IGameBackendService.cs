using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>The way to a hosted back end. Each group of its requests is a module.</summary>
public interface IGameBackendService
{
    bool IsAuthenticated { get; }

    /// <summary>Whether there is a back end at all. There is none.</summary>
    bool IsAvailable => false;

    /// <summary>Starts a module, unless there is one of its type.</summary>
    void AddModule<T>() where T : IService, new();

    T? GetModule<T>() where T : class, IService;

    void RemoveModule<T>() where T : IService;
}

namespace Corvalis.Module.Core;

/// <summary>Something that starts once, before the game does, and runs as long as it.</summary>
public interface IService
{
    /// <summary>Comes first. The services that it depends on are there.</summary>
    void OnAwake() { }

    void OnStart() { }

    void OnDestroy() { }
}

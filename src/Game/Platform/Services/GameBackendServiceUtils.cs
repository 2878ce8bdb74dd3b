using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

/// <summary>Which back end the game is set up for.</summary>
public static class GameBackendServiceUtils
{
    /// <summary>Whether it can answer. The hosted one doesn't any more.</summary>
    public static bool IsAvailable => Context.GetInstance().GetData<string>("ctx/gamebackend", "gameBackendAdapter") switch
    {
        "Gamesparks" => false,
        "Mock" => true,
        var name => throw new GameBackendServiceException($"You should implement the 'GameBackendServiceUtils.IsAvailable' method for the {name} adapter."),
    };
}

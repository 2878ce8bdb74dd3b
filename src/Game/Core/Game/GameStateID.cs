namespace Corvalis.Brambleton;

/// <summary>What the game as a whole is doing.</summary>
public enum GameStateID
{
    GameLoad,
    LoadingLevel,
    LoadingWorldMap,
    LoadingFriendCamp,
    WorldMap,
    InLevel,
    InFriendCamp,
    Error,
    GameInBlackBoard,
}
